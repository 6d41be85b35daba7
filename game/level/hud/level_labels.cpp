#include "engine/container/container.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/texts/localized_text.hpp"
#include "engine/ui/progress_bar.hpp"
#include "game/daily/api/daily_levels.hpp"
#include "game/level/api/game_mode.hpp"
#include "game/level/api/hidden_object.hpp"
#include "game/level/api/level_mediator.hpp"

// What the HUD says about the level.
namespace game::level {
namespace {

/// How many items are found, of all.
class LevelFoundItemsCounter final
    : public Extends<Component, ILevelPart, ILevelStartListener, ICorrectItemFoundListener> {
 public:
  void SetLevelMediator(ILevelMediator& mediator) override { _mediator = mediator; }
  void OnLevelStarted() override { Show(); }
  void OnCorrectFound(IHiddenObject&) override { Show(); }

 private:
  void Show() {
    Progress progress = _mediator->GetAllHiddenObjects().GetTotalProgress();
    _foundProgress->SetCount(progress.Current, progress.Target);
  }

  Ref<ProgressBar> _foundProgress;
  BOOST_DESCRIBE_CLASS(LevelFoundItemsCounter, (), (), (), (_foundProgress))

  Ref<ILevelMediator> _mediator;
};
COMPONENT(LevelFoundItemsCounter);

/// The season and the number of the episode. Its text has the season as the variable "season".
class LevelNameSetController final : public Extends<Component, ILevelPart, ILevelStartListener> {
 public:
  void Inject(ILocalizationProvider& texts, daily::IDailyLevelBundleProvider& dailyLevels) {
    _texts = &texts;
    _dailyLevels = &dailyLevels;
  }
  void SetLevelMediator(ILevelMediator& mediator) override { _mediator = mediator; }

  void OnLevelStarted() override {
    const auto& episode = _mediator->GetEpisodeSettings();
    _levelName->GetObject().SetActive(episode.GameModeType != GameModeType::Event);
    if (episode.GameModeType == GameModeType::Event) return;
    _texts->SetGlobalVariable("season", GetSeason(episode));
    _levelName->SetArgumentsToLocalizationText({episode.EpisodeNumber});
  }

 private:
  LocalizedString GetSeason(const EpisodeSettings& episode) const {
    if (episode.GameModeType != GameModeType::Daily)
      return {.text = {_mediator->CreateGameMode()->GetSeasonName(episode)}};
    int day = _dailyLevels->GetDailyLevelDataBySheetID(episode.SeasonID).Position;
    return {.text = {"day_daily_reward"}, .arguments = {{"0", day}}};
  }

  Ref<LocalizedText> _levelName;
  BOOST_DESCRIBE_CLASS(LevelNameSetController, (), (), (), (_levelName))

  ILocalizationProvider* _texts = nullptr;
  daily::IDailyLevelBundleProvider* _dailyLevels = nullptr;
  Ref<ILevelMediator> _mediator;
};
COMPONENT(LevelNameSetController);

}  // namespace
}  // namespace game::level
