#pragma once
#include "engine/async/property.hpp"
#include "engine/async/task.hpp"
#include "engine/draw/sprite.hpp"
#include "game/characters/api/character_view.hpp"
#include "game/core/api/ability_type.hpp"

namespace game::journey {

/// What the player's figure is busy with. It does one thing at a time; a new one ends what it does.
enum class AvatarState { None, ImmediateQuestGiver, ReceiveQuest, CompleteQuest, TeleportToGates, Idle, Path, Ability };
BOOST_DESCRIBE_ENUM(AvatarState, None, ImmediateQuestGiver, ReceiveQuest, CompleteQuest, TeleportToGates, Idle, Path,
                    Ability)

/// The player's figure on the map. What it takes and hands in by itself follows from `IQuestsFacade`.
struct IAvatarFacade {
  virtual ~IAvatarFacade() = default;
  /// Null until the map is open.
  virtual characters::ICharacterView* GetView() const = 0;
  /// In the world, at the feet, and in the hand that throws.
  virtual Vec2 GetPosition() const = 0;
  virtual Vec2 GetHand() const = 0;
  virtual const Property<AvatarState>& GetState() const = 0;

  // All of them end when the figure is done, or has been told to do something else: then with `false`.

  /// Stands beside somebody at once, and waits there.
  virtual void StandBeside(std::string_view questGiverId) = 0;
  virtual Task<bool> GoToGates(std::string regionId) = 0;
  /// Goes there and throws the keys at them.
  virtual Task<bool> UnlockGates(std::string regionId) = 0;
  /// Comes to where the player looks, and works a spell in a darkened picture. Ends when the spell takes effect.
  virtual Task<bool> UseAbility(AbilityType ability) = 0;
};

/// Throws things from somebody's hand to a place on the map.
struct ITossItemsService {
  virtual ~ITossItemsService() = default;
  /// Ends when the last one has arrived. Whatever still flies when it is dropped is gone.
  virtual Task<> Toss(std::vector<Sprite> things, Vec2 from, Vec2 to) = 0;
};

}  // namespace game::journey
