#pragma once
#include "engine/async/property.hpp"
#include "engine/async/task.hpp"
#include "game/core/api/ability_type.hpp"

namespace game::journey {

/// What the figure holds while it works a spell, such as "item_special_staff".
std::string GetAbilityItemID(AbilityType ability);

/// The spells of the player's figure. One works at a time.
struct IAbilityService {
  virtual ~IAbilityService() = default;
  /// Also while a spell goes on for a time.
  virtual const Property<bool>& IsAbilityActive() const = 0;
  /// Whether it would work now, and somebody has a charge for it.
  virtual bool CanUseAbility(AbilityType ability) const = 0;
  /// Takes a charge and works. Ends with the spell; at once where it can't be used.
  virtual Task<> UseAbilityAsync(AbilityType ability) = 0;
  /// The charge has been taken.
  virtual const Signal<AbilityType>& OnAbilityUseSuccess() const = 0;
};

}  // namespace game::journey
