#include "engine/motion/tweens.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/scene/world.hpp"
#include "engine/texts/localized_text.hpp"
#include "engine/ui/button.hpp"
#include "game/characters/api/character_view.hpp"
#include "game/core/api/game_state_machine.hpp"
#include "game/core/api/level_payload.hpp"
#include "game/core/api/lobby_payload.hpp"
#include "game/currencies/api/reward_runtime.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/data/api/seasons.hpp"
#include "game/level/api/episode.hpp"
#include "game/level/end_bonus/level_end_bonus_mode.hpp"
#include "game/level/windows/completed_episode_model.hpp"
#include "game/level/windows/next_button.hpp"
#include "game/level/windows/season_preview_progress.hpp"
#include "game/ui/api/window.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::level {
namespace {

/// Shows the tidied level with somebody who is glad about it, and how near the next season has come, and leads on.
class LevelCompleteWindow final : public ui::PayloadWindow<LevelCompletePayload> {
 public:
  void Inject(Container& container, core::IGameStateMachine& states, ui::IWindowsService& windows,
              IGameModesFactory& modes, data::ISeasonConfigsProvider& seasons,
              lobby::ISeasonPreviewSpriteProvider& pictures, currencies::IRewardExchanger& exchanger,
              const currencies::ITextSpriteProvider& textPictures) {
    _container = &container;
    _states = &states;
    _windows = &windows;
    _modes = &modes;
    _seasons = &seasons;
    _pictures = &pictures;
    _exchanger = &exchanger;
    _textPictures = &textPictures;
  }

 private:
  void OnOpening(const LevelCompletePayload& payload) override {
    const EpisodeSettings& completed = payload.EpisodeSettings;
    auto mode = _modes->CreateGameModeFor(completed.GameModeType);
    CompletedEpisodeModel model(payload, *mode, *_seasons);
    _episode->SetArgumentsToLocalizationText({completed.EpisodeNumber});
    const bool wasLastNewOne = completed.EpisodeNumber == model.SeasonConfig.GetEpisodesCount();
    if (wasLastNewOne) _title->SetLocalizationKey("season_complete_header");
    ShowHost();
    ShowWay(completed.EpisodeNumber, model.SeasonConfig.GetEpisodesCount());
    ShowSeason(model, completed.GameModeType != GameModeType::Premium && model.CanUnlockNextSeason);
    ShowNews(model, wasLastNewOne);
    ShowButtonLate();
    _levelEndBonusMode->Offer(completed);

    _next = _container->Create<WindowNextButtonActionsProvider>(completed);
    auto button = _next->ChooseButton(model);
    std::vector<FormatValue> arguments;
    if (button.price) arguments = {_textPictures->GetTextSprite(*button.price), button.price->Value};
    _nextEpisodeText->SetLocalizationKey(button.text, {}, std::move(arguments));
    auto following = button.leadsToLobby ? std::nullopt : mode->NextEpisodeSettingsAfterCompleted(completed);
    scope.Add(_nextEpisodeButton->Clicked().Subscribe(
        [=, this] { following ? Play(*following, button.price) : ExitToLobby(); }));
    scope.Add(_homeButton->Clicked().Subscribe([this] { ExitToLobby(); }));
  }

  /// Where nobody lives, the player is glad.
  void ShowHost() {
    if (const auto* level = GetWorld().Find<Episode>(); level && !level->GetHost().empty()) {
      _host->TakeOff(characters::CharacterPart::Item);
      _host->ChangeConcretes(level->GetHost());
    }
  }
  void OnOpenAnimFinishedAndTouchUnlocked() override { _host->Play(characters::CharacterClip::Happiness); }

  /// Clover grows for each level of the season that is behind the player.
  void ShowWay(int episode, int count) {
    constexpr float kFarthest = 100;
    const Vec2 room = _way->transform.GetSize();
    const float apart = std::min(room.x / float(std::max(count, 1)), kFarthest);
    const int done = (episode - 1) % std::max(count, 1) + 1;
    for (int step = 1; step <= count; ++step) {
      Object& mark = GetWorld().templates.Instantiate(step <= done ? "WayClover" : "WayPrint", *_way);
      const float left = (float(count - step) + 0.5f) * apart;  // until the next season
      mark.transform.SetAnchoredPosition({room.x / 2 - left, (step % 2 ? -0.5f : 0.5f) * room.y});
      if (step == done) PopUp(mark).Delay(0.8f);
    }
  }

  /// The next one, or this one's own where no other can follow.
  void ShowSeason(const CompletedEpisodeModel& model, bool leadsToNext) {
    const auto& season = leadsToNext ? *model.NextSeasonConfig : model.SeasonConfig;
    Sprite grey = _pictures->GetSprite({season.GetID(), lobby::Placement::Circular, false});
    Sprite colored = _pictures->GetSprite({season.GetID(), lobby::Placement::Circular, true});
    _season->AnimateFill(grey, colored, model.Progress, model.PreviousEpisodeProgress);
    if (!leadsToNext || model.NextSeasonIsUnlockedBefore) _season->HideLockImmediately();
    if (leadsToNext && model.JustUnlockedNextSeason) UnlockSeason(model.SeasonConfig.GetID());
  }

  void UnlockSeason(const std::string& completedSeasonId) {
    Tween unlocking = _season->AnimateUnlock();
    if (completedSeasonId == data::TryGetSeasonID(1))  // the player doesn't know yet
      unlocking.OnComplete([season = _season] { season->PlaySeasonUnlockedTooltip(); });
  }

  /// Of the next season: that it is open now, or yet to come.
  void ShowNews(const CompletedEpisodeModel& model, bool wasLastNewOne) {
    bool hasNews = model.JustUnlockedNextSeason || (wasLastNewOne && !model.CanUnlockNextSeason);
    _unlockedLocationText->GetObject().SetActive(hasNews);
    if (!hasNews) return;
    if (model.JustUnlockedNextSeason)
      _unlockedLocationText->SetLocalizedArgumentToText("0", model.NextSeasonConfig->GetLocalizationKey());
    else
      _unlockedLocationText->SetLocalizationKey("season_to_come");
    Transform& background = GetObject().transform;
    background.SetHeight(background.GetSize().y + 140);
  }

  /// It isn't hit by who still taps wildly for the last item.
  void ShowButtonLate() {
    Object& button = _nextEpisodeButton->GetObject();
    auto& group = button.GetOrAdd<CanvasGroup>();
    group.SetBlocksTouches(false);
    PopUp(button).Delay(1.5f).OnComplete([&group] { group.SetBlocksTouches(true); });
  }

  // This window is gone when the next scene opens.

  /// The price is paid when the way is free.
  void Play(const EpisodeSettings& episode, const std::optional<data::RewardCurrency>& price) {
    auto payload = std::make_shared<core::LoadGameSceneStatePayload>();
    payload->EpisodeSettings = episode;
    payload->WithCurtain = true;
    data::Rewards payment;
    if (price) payment.push_back(std::make_shared<data::RewardCurrency>(*price));
    const auto lobby = _next->CreateLobbyPayload();
    // What follows loads while the window still closes.
    if (!_windows->CloseTopmostWindow()) return;
    if (payment.empty() || _exchanger->Exchange(payment, {}, "episode_launch"))
      _states->Enter<core::ILoadGameSceneState>(payload);
    else
      _states->Enter<core::ILoadLobbySceneState>(lobby);
  }
  void ExitToLobby() {
    const auto payload = _next->CreateLobbyPayload();
    if (_windows->CloseTopmostWindow()) _states->Enter<core::ILoadLobbySceneState>(payload);
  }

  Ref<characters::ICharacterView> _host;
  Ref<Object> _way;
  Ref<SeasonPreviewProgress> _season;
  Ref<LocalizedText> _title, _episode, _unlockedLocationText, _nextEpisodeText;
  Ref<Button> _nextEpisodeButton, _homeButton;
  Ref<LevelEndBonusMode> _levelEndBonusMode;
  BOOST_DESCRIBE_CLASS(LevelCompleteWindow, (PayloadWindow<LevelCompletePayload>), (), (),
                       (_host, _way, _season, _title, _episode, _unlockedLocationText, _nextEpisodeText,
                        _nextEpisodeButton, _homeButton, _levelEndBonusMode))

  Container* _container = nullptr;
  core::IGameStateMachine* _states = nullptr;
  ui::IWindowsService* _windows = nullptr;
  IGameModesFactory* _modes = nullptr;
  data::ISeasonConfigsProvider* _seasons = nullptr;
  lobby::ISeasonPreviewSpriteProvider* _pictures = nullptr;
  currencies::IRewardExchanger* _exchanger = nullptr;
  const currencies::ITextSpriteProvider* _textPictures = nullptr;
  std::unique_ptr<WindowNextButtonActionsProvider> _next;
};
COMPONENT(LevelCompleteWindow);

}  // namespace
}  // namespace game::level
