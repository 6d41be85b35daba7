#pragma once
#include "engine/scene/world.hpp"
#include "game/characters/api/characters.hpp"
#include "game/core/api/initialization.hpp"
#include "game/journey/api/avatar.hpp"
#include "game/journey/api/guide.hpp"
#include "game/journey/api/journey.hpp"
#include "game/journey/api/quests.hpp"
#include "game/ui/api/quiet_moment.hpp"

namespace game::journey {

/// Leads once to the wardrobe's button.
class WardrobeTutorial final : public Implements<core::IInitializable<JourneyInitStage>> {
 public:
  WardrobeTutorial(World& world, characters::IWardrobeWindowOpenObserver& wardrobe,
                   characters::IWardrobeItemsFacade& pieces, IQuestsFacade& quests, IAvatarFacade& avatar,
                   IJourneyGuide& guide, ui::IQuietMoment& quiet)
      : _world(world),
        _wardrobe(wardrobe),
        _pieces(pieces),
        _quests(quests),
        _avatar(avatar),
        _guide(guide),
        _quiet(quiet) {}

  void Initialization() override;
  /// Whether the player has yet to open the wardrobe.
  bool CanRun() const { return !_wardrobe.HasOpenedEarlier(); }
  /// After a new piece for the wardrobe. It stays until the wardrobe opens; nothing happens where it can't run.
  void Run() { Start(false); }

 private:
  /// One that brings a spell along is taken into the hand at once, and needs no words.
  bool IsToWear(const QuestModel& quest) const;
  void Start(bool isAfterQuest);
  Task<> Lead();

  World& _world;
  characters::IWardrobeWindowOpenObserver& _wardrobe;
  characters::IWardrobeItemsFacade& _pieces;
  IQuestsFacade& _quests;
  IAvatarFacade& _avatar;
  IJourneyGuide& _guide;
  ui::IQuietMoment& _quiet;

  bool _isRunning = false;

 public:
  Scope scope;
};

}  // namespace game::journey
