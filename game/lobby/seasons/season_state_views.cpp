#include "engine/motion/tweens.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/ui/progress_bar.hpp"
#include "game/core/api/messages.hpp"
#include "game/currencies/api/purchase.hpp"
#include "game/level/api/game_mode.hpp"
#include "game/lobby/seasons/season_view.hpp"
#include "game/platform/api/season_release.hpp"
#include "game/player_data/api/mode_progress.hpp"
#include "game/tutorials/api/tutorials.hpp"
#include "game/ui/api/common_windows.hpp"
#include "game/ui/api/window_service.hpp"

// What a season's card shows in each state.
namespace game::lobby {
namespace {

/// It can be played, for energy or for nothing.
class SeasonUnlockView final : public Extends<Component, ISeasonStateView> {
 public:
  void Inject(ISeasonLaunch& launch, MessageBroker& messages, level::IGameModesFactory& modes) {
    _launch = &launch, _messages = &messages, _modes = &modes;
  }
  void Show(const data::ISeasonConfig& season) override {
    const std::string& id = season.GetID();
    const auto mode = _modes->CreateGameModeFor(season.GetGameMode());
    const int episode = mode->GetModeProgress()->RecentEpisodeInSeason(id).value_or(1);
    if (episode > season.GetEpisodesCount())
      _episode->SetLocalizationKey("lobby_later_episode", {}, {episode});
    else
      _episode->SetLocalizationKey("lobby_episode", {}, {episode, season.GetEpisodesCount()});
    auto purchase = _launch->CreatePurchase(id);
    purchase.Reward.OnPaid = [messages = _messages, id, start = std::move(purchase.Reward.OnPaid)] {
      messages->Publish(core::MessagePlacement("msg_season_launch_" + id));
      start();
    };
    GetObject().Find<currencies::IPurchaseButton>(Search::All)->SetModel(std::move(purchase));
  }

 private:
  Ref<LocalizedText> _episode;
  BOOST_DESCRIBE_CLASS(SeasonUnlockView, (), (), (), (_episode))

  ISeasonLaunch* _launch = nullptr;
  MessageBroker* _messages = nullptr;
  level::IGameModesFactory* _modes = nullptr;
};
COMPONENT(SeasonUnlockView);

/// It is for sale. What it is, its window tells.
class SeasonPurchaseRequiredView final : public Extends<Component, ISeasonStateView> {
 public:
  void Inject(ui::IWindowsService& windows, MessageBroker& messages) { _windows = &windows, _messages = &messages; }
  void Show(const data::ISeasonConfig& season) override {
    _episodes->SetLocalizationKey("lobby_season_for_sale", {}, {season.GetEpisodesCount()});
    const auto* premium = dynamic_cast<const data::IPremiumSeasonConfig*>(&season);
    if (!premium) return;
    scope.Add(_buy->Find<Button>()->Clicked().Subscribe([this, premium] {
      _messages->Publish(core::MessagePlacement("msg_season_purchase_" + premium->GetID()));
      _windows->OpenInHigherLayer<assets::UIWindowSeasonPurchaseRequest>({premium->GetID(), premium->GetEventID()});
    }));
  }

 private:
  Ref<LocalizedText> _episodes;
  Ref<Object> _buy;
  BOOST_DESCRIBE_CLASS(SeasonPurchaseRequiredView, (), (), (), (_episodes, _buy))

  ui::IWindowsService* _windows = nullptr;
  MessageBroker* _messages = nullptr;
};
COMPONENT(SeasonPurchaseRequiredView);

/// It has to be downloaded first.
class SeasonDownloadRequiredView final : public Extends<Component, ISeasonStateView> {
 public:
  void Inject(assets::ISeasonLoader& loader, assets::IRemoteContentUserDataProvider& downloaded,
              ui::IErrorWindowOpenerService& errors, MessageBroker& messages) {
    _loader = &loader, _downloaded = &downloaded, _errors = &errors, _messages = &messages;
  }
  void Show(const data::ISeasonConfig& season) override {
    const auto& content = _loader->GetSeasonLoadStatus(season.GetID());
    _size->SetLocalizationKey("lobby_download_size", {}, {int(content.GetDownloadSizeMegabytes())});
    scope.Add(_load->Clicked().Subscribe([this, id = season.GetID()] { Load(id); }));
  }

 private:
  void Load(const std::string& season) {
    _messages->Publish(core::MessagePlacement("msg_season_download_" + season));
    if (_errors->TryOpenNoInternetWindow()) return;
    const auto number = data::TryGetSeasonNumber(season);
    _downloaded->GetSeasonsModelContainer().GetSeasonModel(number ? std::to_string(*number) : season).IsLoaded = true;
    // The download goes on without this view, which makes room for its progress.
    ProgramScope().Start([loader = _loader, season] { return loader->LoadSeason(season, true); });
  }

  Ref<LocalizedText> _size;
  Ref<Button> _load;
  BOOST_DESCRIBE_CLASS(SeasonDownloadRequiredView, (), (), (), (_size, _load))

  assets::ISeasonLoader* _loader = nullptr;
  assets::IRemoteContentUserDataProvider* _downloaded = nullptr;
  ui::IErrorWindowOpenerService* _errors = nullptr;
  MessageBroker* _messages = nullptr;
};
COMPONENT(SeasonDownloadRequiredView);

/// It is on its way.
class SeasonLoadingView final : public Extends<Component, ISeasonStateView> {
 public:
  void Inject(assets::ISeasonLoader& loader) { _loader = &loader; }
  void Show(const data::ISeasonConfig& season) override {
    _bar->SetProgress(_loader->GetSeasonLoadStatus(season.GetID()).Progress.Get());
    scope.Add(
        _loader->LoadingProcess().Subscribe([this, id = season.GetID()](const assets::ContentLoadingProcess& now) {
          if (now.ContentID == id) _bar->SetProgress(now.Progress, 0.2f);
        }));
  }

 private:
  Ref<ProgressBar> _bar;
  BOOST_DESCRIBE_CLASS(SeasonLoadingView, (), (), (), (_bar))

  assets::ISeasonLoader* _loader = nullptr;
};
COMPONENT(SeasonLoadingView);

enum class LockReason { Season, Progress, Day };
BOOST_DESCRIBE_ENUM(LockReason, Season, Progress, Day)

/// It can't be played yet, and this is why.
class SeasonLockView final : public Extends<Component, ISeasonStateView> {
 public:
  void Inject(data::ISeasonConfigsProvider& seasons, tutorials::IFeatureUnlockProvider& features,
              const platform::ISeasonReleaseHooks& releases, ui::IWindowsService& windows) {
    _seasons = &seasons, _features = &features, _releases = &releases, _windows = &windows;
  }
  void Show(const data::ISeasonConfig& season) override {
    const bool isAnnounced = season.GetGameMode() == level::GameModeType::Classic && !season.IsContentInGame();
    for (auto* button : GetObject().FindAll<Button>())
      scope.Add(button->Clicked().Subscribe([this, isAnnounced, &season] {
        PunchRotation(*_lock, 16, 0.5f, 8);
        if (isAnnounced)
          _windows->OpenInHigherLayer<platform::UIWindowSeasonReleaseNotification>(
              {season.GetID(), season.GetLocalizationKey()});
      }));
    const auto mark = [this, id = season.GetID()] { _mark->SetActive(_releases->HasNotificationHook(id)); };
    scope.Add(_releases->HooksChanged().Subscribe(mark));
    mark();
    const auto feature = _features->GetUnlockCondition(tutorials::FeatureType::CompletedSeasons);
    if (_reason == LockReason::Day) return;  // its text counts down
    if (_reason == LockReason::Progress && feature)
      Explain("text_to_unlock_season_progress", feature->SeasonID, feature->Episode);
    else if (const auto* classic = dynamic_cast<const data::IClassicSeasonConfig*>(&season);
             const auto before =
                 classic ? _seasons->TryGetPreviousSeasonID(season.GetGameMode(), season.GetID()) : std::nullopt)
      Explain("text_to_unlock_season", *before, classic->GetCompleteEpisodeToUnlock());
    else if (const auto* premium = dynamic_cast<const data::IPremiumSeasonConfig*>(&season);
             premium && _seasons->GetSeasonIndex(level::GameModeType::Event, premium->GetEventID()) >= 0)
      ExplainEvent(premium->GetEventID());
    else
      _text->SetLocalizationKey("coming_soon_text");
  }

 private:
  void Explain(std::string key, std::string_view season, int episode) {
    _text->SetLocalizationKey(std::move(key), {}, {episode});
    _text->SetLocalizedArgumentToText("season_name", _seasons->GetSeasonConfig(season).GetLocalizationKey());
  }
  void ExplainEvent(std::string_view event) {
    _text->SetLocalizationKey("text_to_unlock_season_event");
    _text->SetLocalizedArgumentToText("event_name", _seasons->GetSeasonConfig(event).GetLocalizationKey());
  }

  LockReason _reason = LockReason::Season;
  Ref<LocalizedText> _text;
  Ref<Button> _lock;
  Ref<Object> _mark;
  BOOST_DESCRIBE_CLASS(SeasonLockView, (), (), (), (_reason, _text, _lock, _mark))

  data::ISeasonConfigsProvider* _seasons = nullptr;
  tutorials::IFeatureUnlockProvider* _features = nullptr;
  const platform::ISeasonReleaseHooks* _releases = nullptr;
  ui::IWindowsService* _windows = nullptr;
};
COMPONENT(SeasonLockView);

}  // namespace
}  // namespace game::lobby
