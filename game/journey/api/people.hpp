#pragma once
#include "game/characters/api/character_view.hpp"
#include "game/journey/api/layout.hpp"
#include "game/journey/api/quests.hpp"

namespace game::journey {

/// Somebody on the map who has lost something.
struct IQuestGiver {
  virtual ~IQuestGiver() = default;
  virtual const std::string& GetID() const = 0;
  virtual const std::string& GetRegionID() const = 0;
  /// In the world, at the feet. Its object is that of the character.
  virtual Vec2 GetPosition() const = 0;
  virtual characters::ICharacterView& GetCharacter() const = 0;
  /// Where the player's figure stands when it comes, and the side from which it does.
  virtual const QuestGiverData& GetPlace() const = 0;

  /// As if the player had tapped them: takes a quest, hands one in, shows how long to wait.
  virtual void OnTap() = 0;
  /// The hand is empty, until somebody has a new reward to give.
  virtual void HideReward() = 0;
  /// Says what there is to say about the quest that was just taken or handed in. For the player's figure, once it has
  /// come or has handed the things over; without it, they speak after a while.
  virtual void Speak() = 0;
};

/// The people that can be met now: those of the regions near the player. A component of the map.
struct IQuestGiverFacade {
  virtual ~IQuestGiverFacade() = default;
  /// Null where they aren't there.
  virtual IQuestGiver* Find(std::string_view questGiverId) const = 0;
  virtual std::vector<IQuestGiver*> GetSpawned() const = 0;
};

}  // namespace game::journey
