#include "game/tutorials/lessons/level_lesson.hpp"

#include "engine/async/waits.hpp"
#include "engine/scene/world.hpp"
#include "game/analytics/api/level_events.hpp"
#include "game/data/api/seasons.hpp"
#include "game/level/api/hud.hpp"
#include "game/player_data/api/mode_progress.hpp"

namespace game::tutorials {

void LevelLesson::OnLevelStarted() {
  _idleSeconds = 0;
  _isHurried = false;
  _teaching = {};
  if (IsDue()) _teaching = Teach();
}

void LevelLesson::Begin() {
  _isHurried = true;
  _teaching = {};
  _teaching = Teach();
}

void LevelLesson::OnUpdate() {
  if (GetQuiet().IsFree() && !(_level && _level->IsInternalLocationOpened())) _idleSeconds += Now().frame;
}

void LevelLesson::OnCorrectFound(level::IHiddenObject&) {
  _idleSeconds = 0;
  _isHurried = false;
  found.Emit();
}

void LevelLesson::OnProduced(level::IHiddenObject& item) {
  _idleSeconds = 0;
  _isHurried = false;
  produced.Emit(&item);
}

bool LevelLesson::IsClassic(int season, int episode) const {
  const auto& settings = _level->GetEpisodeSettings();
  return settings.GameModeType == level::GameModeType::Classic && settings.EpisodeNumber == episode &&
         settings.SeasonID == data::TryGetSeasonID(season);
}

bool LevelLesson::IsUntouched() const {
  const auto* progress = _level->GetModeProgress();
  const auto* season = progress ? progress->SeasonsProgress.FindSeason(_level->GetEpisodeSettings().SeasonID) : nullptr;
  return season && season->GetRecentEpisodeNumber() == _level->GetEpisodeSettings().EpisodeNumber &&
         season->FoundIndexes.empty();
}

Task<std::shared_ptr<void>> LevelLesson::WaitUntilStuck() {
  constexpr double kSeconds = 10;
  return ui::WaitUntil(&GetQuiet(), [this] {
    return _isHurried || (IsTakingPart() && _idleSeconds >= kSeconds &&
                          std::ranges::all_of(_level->GetAllHiddenObjects().GetNotFoundObjects(), [](auto* item) {
                            return item->IsInsideProducer() || item->IsInsideLocation();
                          }));
  });
}

ITutorialStage& LevelLesson::GetStage() const { return *GetWorld().Find<ITutorialStage>(); }

ITutorialStage::Shown LevelLesson::Show(std::string text, const level::ITransformPoint& thing) const {
  GetWorld().Find<level::ICameraOnLevelControl>()->ScrollAndZoomToObject(thing.GetTransform());
  return GetStage().Teach({std::move(text), dynamic_cast<const Component&>(thing).GetObject()});
}

void LevelLesson::Report(std::string_view step) const { _services->tracker.ReportTutorialStepCompleted(step); }

}  // namespace game::tutorials
