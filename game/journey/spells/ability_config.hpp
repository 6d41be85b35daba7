#pragma once
#include "game/core/api/ability_type.hpp"
#include "game/data/api/sheets.hpp"

namespace game::journey {

/// The numbers of a spell.
struct JourneyAbilityConfigData {
  static constexpr data::Sheet kSheet{"JourneyAbilityConfigData", "JourneyAbilities"};
  AbilityType ID = AbilityType::None;
  /// How many things it works on at once: so many, or from the first number to the second.
  std::vector<int> ItemsCount;
  /// Seconds for which it goes on; 0 for one that is over when it has worked.
  int BuffDuration = 0;
  /// Of a flight: seconds, or units a second.
  float DurationOrSpeed = 1;
  bool SpeedBased = false;
  /// Of its button.
  std::string Color;

  /// Can it be played with?
  bool IsComplete() const { return ID != AbilityType::None && !ItemsCount.empty() && DurationOrSpeed > 0; }
  float GetSeconds(float distance) const { return SpeedBased ? distance / DurationOrSpeed : DurationOrSpeed; }

  BOOST_DESCRIBE_CLASS(JourneyAbilityConfigData, (), (ID, ItemsCount, BuffDuration, DurationOrSpeed, SpeedBased, Color),
                       (), ())
};

}  // namespace game::journey
