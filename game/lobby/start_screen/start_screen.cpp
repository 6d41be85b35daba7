#include "engine/async/waits.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/scene/world.hpp"
#include "engine/texts/localized_text.hpp"
#include "engine/ui/button.hpp"
#include "engine/ui/progress_bar.hpp"
#include "game/assets/api/content_loaders.hpp"
#include "game/data/api/seasons.hpp"
#include "game/lobby/api/seasons.hpp"
#include "game/player_data/api/mode_progress.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/ui/api/common_windows.hpp"

namespace game::lobby {
namespace {

/// Shows one season at a time, and what the player can do with it: play, download it, or wait until it opens.
class StartScreen final : public Component {
 public:
  void Inject(IGameplayStartService& game, data::ISeasonConfigsProvider& seasons, assets::ISeasonLoader& loader,
              assets::IRemoteContentUserDataProvider& downloaded, ui::IErrorWindowOpenerService& errors,
              player_data::IUserDataProvider<player_data::ClassicModeProgress>& progress) {
    _game = &game, _loader = &loader, _downloaded = &downloaded, _errors = &errors, _progress = &progress.GetData();
    _seasons = seasons.GetSeasonConfigs(level::GameModeType::Classic);
    std::erase_if(_seasons, [](auto* season) { return !season->IsContentInGame(); });
  }

  void OnCreated() override {
    if (_seasons.empty()) {
      _lock->GetParent()->SetActive(false);
      return scope.Start([this] { return ShowPicture(*data::TryGetSeasonID(1)); });
    }
    scope.Add(_play->Clicked().Subscribe([this] { _game->StartClassicEpisode(GetSeason()); }));
    scope.Add(_download->Clicked().Subscribe([this] { Download(); }));
    scope.Add(_previous->Clicked().Subscribe([this] { Show(_shown - 1); }));
    scope.Add(_next->Clicked().Subscribe([this] { Show(_shown + 1); }));
    scope.Add(_loader->OnSeasonLoadStatusChange().Subscribe([this](auto&) { ShowState(); }));
    scope.Add(_loader->LoadingProcess().Subscribe([this](const assets::ContentLoadingProcess& process) {
      if (process.ContentID == GetSeason()) _bar->SetProgress(process.Progress, 0.2f);
    }));
    auto recent = std::ranges::find(_seasons, _progress->GetMostRecentSeasonID(), &data::ISeasonConfig::GetID);
    Show(int(recent - _seasons.begin()) % std::ssize(_seasons));
  }

 private:
  const data::ISeasonConfig& GetConfig() const { return *_seasons.at(std::size_t(_shown)); }
  const std::string& GetSeason() const { return GetConfig().GetID(); }

  void Show(int index) {
    if (std::exchange(_shown, index) != index) scope.Start([this] { return ShowPicture(GetSeason()); });
    _title->SetLocalizationKey(GetConfig().GetLocalizationKey());
    _previous->GetObject().SetActive(index > 0);
    _next->GetObject().SetActive(index + 1 < std::ssize(_seasons));
    ShowState();
  }

  void ShowState() {
    using enum assets::AssetLoadStatus::Status;
    const auto& content = _loader->GetSeasonLoadStatus(GetSeason());
    const auto status = content.LoadStatus.Get();
    const auto episode = _progress->RecentEpisodeInSeason(GetSeason());
    _lock->SetActive(!episode);
    _play->GetObject().SetActive(episode && status == Loaded);
    _download->GetObject().SetActive(episode && status == NotLoaded);
    _bar->GetObject().SetActive(episode && status == Loading);

    if (!episode)
      _text->SetLocalizationKey("lobby_season_locked");
    else if (status == Loading)
      _text->SetLocalizationKey("lobby_downloading");
    else if (status != Loaded)
      _text->SetLocalizationKey("lobby_download_size", {}, {int(content.GetDownloadSizeMegabytes())});
    else if (*episode > GetConfig().GetEpisodesCount())
      _text->SetLocalizationKey("lobby_season_played");
    else
      _text->SetLocalizationKey("lobby_episode", {}, {*episode});
  }

  /// The picture is only in memory while it is seen. It takes the place of the one before when it can be drawn.
  Task<> ShowPicture(std::string season) {
    const std::string name = "SeasonPicture_" + season;
    Ref<Object> before = std::exchange(_shownPicture, GetWorld().templates.Instantiate(name, *_picture));
    GetWorld().templates.Drop(name);
    if (before) co_await Until([] { return !Texture::IsLoading(); });
    Texture::WaitForAll();
    if (before) before->Destroy();
  }

  void Download() {
    if (_errors->TryOpenNoInternetWindow()) return;
    const auto number = data::TryGetSeasonNumber(GetSeason());
    auto& seasons = _downloaded->GetSeasonsModelContainer();
    seasons.GetSeasonModel(number ? std::to_string(*number) : GetSeason()).IsLoaded = true;
    _bar->SetProgress(0);
    scope.Start([this] { return _loader->LoadSeason(GetSeason(), true); });
  }

  IGameplayStartService* _game = nullptr;
  assets::ISeasonLoader* _loader = nullptr;
  assets::IRemoteContentUserDataProvider* _downloaded = nullptr;
  ui::IErrorWindowOpenerService* _errors = nullptr;
  const player_data::ClassicModeProgress* _progress = nullptr;
  std::vector<const data::ISeasonConfig*> _seasons;
  int _shown = -1;
  Ref<Object> _shownPicture;

  Ref<LocalizedText> _title, _text;
  Ref<Button> _play, _download, _previous, _next;
  Ref<ProgressBar> _bar;
  Ref<Object> _picture, _lock;
  BOOST_DESCRIBE_CLASS(StartScreen, (), (), (),
                       (_picture, _title, _text, _play, _download, _previous, _next, _bar, _lock))
};
COMPONENT(StartScreen);

}  // namespace
}  // namespace game::lobby
