#pragma once
#include "engine/input/input.hpp"
#include "game/journey/api/avatar.hpp"
#include "game/journey/api/guide.hpp"
#include "game/journey/api/journey.hpp"
#include "game/journey/api/people.hpp"
#include "game/journey/api/progress.hpp"
#include "game/journey/guide/spotlight.hpp"
#include "game/player_data/api/user_data.hpp"

namespace game::journey {

class MapGates;

/// One flow with a step for each lesson: the gates, somebody who has lost something, looking for it, bringing it back,
/// and the gates once more. It keeps nothing: where it begins follows from the quests.
class JourneyGuide final : public Implements<IJourneyGuide> {
 public:
  JourneyGuide(World& world, Input& input, player_data::IUserDataProvider<JourneyModeProgress>& progress,
               IRegionContentConfigProvider& layouts, INextRegionProvider& regions,
               IKeysProgressUserModelController& keys, IQuestsFacade& quests, IAvatarFacade& avatar)
      : _world(world),
        _input(input),
        _progress(progress),
        _layouts(layouts),
        _regions(regions),
        _keys(keys),
        _quests(quests),
        _avatar(avatar) {}

  /// Once the player sees the map.
  void Begin();
  const Property<GuideStep>& GetStep() const override { return _step; }

 private:
  Task<> Lead(GuideStep first);

  /// Until it is dropped.
  Task<> ShowPerson(Spotlight& light, IQuestGiver& person, std::string text);
  /// Until the player has had all that somebody wants for a while.
  Task<> WaitUntilReminded(std::string questGiverId);

  /// Those that wait for the player; null where there are none.
  MapGates* FindGates() const;
  /// They, and the picture that stands in their place.
  static std::vector<Ref<Object>> GetGatehouse(const MapGates& gates);
  bool CanOpenGates() const;
  Task<> ShowFirstGates(Spotlight& light);
  Task<> LeadThroughGates(Spotlight& light);

  /// A ray falls on one thing after the other, each time that the player finds nothing for a while.
  Task<> ShineOnThings();
  Object* Shine() const;
  Ref<Object> GetFigure() const;

  World& _world;
  Input& _input;
  player_data::IUserDataProvider<JourneyModeProgress>& _progress;
  IRegionContentConfigProvider& _layouts;
  INextRegionProvider& _regions;
  IKeysProgressUserModelController& _keys;
  IQuestsFacade& _quests;
  IAvatarFacade& _avatar;

  Property<GuideStep> _step;

 public:
  Scope scope;
};

}  // namespace game::journey
