#include "game/tutorials/lessons/tutorial_controller.hpp"

#include "game/data/api/seasons.hpp"

namespace game::tutorials {

bool TutorialController::NeedStaticItemsTutorial() const {
  const auto* season = _progress.GetData().SeasonsProgress.FindSeason(data::TryGetSeasonID(1).value());
  return season && season->GetRecentEpisodeNumber() == 1 && season->FoundIndexes.empty();
}

}  // namespace game::tutorials
