#pragma once
#include "engine/files/preferences.hpp"
#include "engine/scene/world.hpp"
#include "game/characters/api/characters.hpp"
#include "game/core/api/initialization.hpp"
#include "game/journey/api/guide.hpp"
#include "game/journey/api/journey.hpp"
#include "game/journey/api/progress.hpp"
#include "game/player_data/api/user_data.hpp"

namespace game::journey {

/// Shows for the first few quests that a tap on a finished goal hands the things in. Never beside another lesson.
class GoalHand final : public Implements<core::IInitializable<JourneyInitStage>> {
 public:
  GoalHand(World& world, Preferences& preferences, player_data::IUserDataProvider<JourneyModeProgress>& progress,
           player_data::ISaveTriggerProvider& save, characters::IWardrobeWindowOpenObserver& wardrobe,
           IJourneyGuide& guide, IQuestsFacade& quests)
      : _world(world),
        _preferences(preferences),
        _progress(progress),
        _save(save),
        _wardrobe(wardrobe),
        _guide(guide),
        _quests(quests) {}

  void Initialization() override;

 private:
  bool IsWanted(const QuestModel& quest) const;
  Task<> Show(std::string questId);

  World& _world;
  Preferences& _preferences;
  player_data::IUserDataProvider<JourneyModeProgress>& _progress;
  player_data::ISaveTriggerProvider& _save;
  characters::IWardrobeWindowOpenObserver& _wardrobe;
  IJourneyGuide& _guide;
  IQuestsFacade& _quests;
  std::weak_ptr<char> _turn;  ///< of the quest that is pointed at

 public:
  Scope scope;
};

}  // namespace game::journey
