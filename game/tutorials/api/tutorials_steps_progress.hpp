#pragma once
#include "game/core/api/booster_type.hpp"

namespace game::tutorials {

struct TutorialEventMode {
  std::vector<std::string> ShownEventsFirstEnter;
  bool EventRewardsWindowShown = false, EventRankingsWindowShown = false;
  BOOST_DESCRIBE_CLASS(TutorialEventMode, (),
                       (ShownEventsFirstEnter, EventRewardsWindowShown, EventRankingsWindowShown), (), ())
};
struct TutorialBoosters {
  std::vector<boosters::BoosterType> ShownBoosters;
  BOOST_DESCRIBE_CLASS(TutorialBoosters, (), (ShownBoosters), (), ())
};
/// The tutorials that the player has been through.
struct TutorialsStepsProgress {
  bool HasSwipeDone = false, HasZoomDone = false, HasBoosterDone = false;
  tutorials::TutorialEventMode TutorialEventMode;
  tutorials::TutorialBoosters TutorialBoosters;
  bool HasCoinMarketDone = false;
  /// How often the player was shown the way there.
  int CoinMarketShownTimes = 0;
  BOOST_DESCRIBE_CLASS(TutorialsStepsProgress, (),
                       (HasSwipeDone, HasZoomDone, HasBoosterDone, TutorialEventMode, TutorialBoosters,
                        HasCoinMarketDone, CoinMarketShownTimes),
                       (), ())
};

}  // namespace game::tutorials
