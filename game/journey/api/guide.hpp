#pragma once
#include "engine/async/property.hpp"
#include "game/game.hpp"

namespace game::journey {

/// What somebody new to the map is being shown.
enum class GuideStep { None, FirstGates, FirstQuestReceive, WaitAllItemsFound, QuestComplete, UnlockGates, Finished };
BOOST_DESCRIBE_ENUM(GuideStep, None, FirstGates, FirstQuestReceive, WaitAllItemsFound, QuestComplete, UnlockGates,
                    Finished)

/// Leads somebody new once through a quest. A service of the journey's scene.
struct IJourneyGuide {
  virtual ~IJourneyGuide() = default;
  /// `None` before it has begun, and for those who need no guide.
  virtual const Property<GuideStep>& GetStep() const = 0;
  bool IsRunning() const { return GetStep().Get() != GuideStep::None && GetStep().Get() != GuideStep::Finished; }
};

/// Kept on the device once the player has seen how the pass gives its rewards.
inline constexpr std::string_view kPassTutorialKey = "journey_pass_tutorial_complete";

}  // namespace game::journey
