#pragma once
#include "engine/container/container.hpp"
#include "engine/input/touch_lock.hpp"
#include "engine/scene/world.hpp"
#include "game/core/api/initialization.hpp"
#include "game/journey/api/avatar.hpp"
#include "game/journey/api/journey.hpp"
#include "game/journey/api/map.hpp"
#include "game/journey/api/progress.hpp"
#include "game/journey/avatar/avatar_view.hpp"
#include "game/player_data/api/user_data.hpp"

namespace game::journey {

/// Leads the player's figure over the map. It does one thing at a time, each of them a flow; with nothing to do it
/// strolls about where the player doesn't look.
class AvatarFacade final : public Implements<IAvatarFacade, core::IInitializable<JourneyInitStage>> {
 public:
  AvatarFacade(World& world, player_data::IUserDataProvider<JourneyModeProgress>& progress,
               player_data::ISaveTriggerProvider& save, IRegionContentConfigProvider& layouts,
               ITossItemsService& tosses, TouchLock& touches)
      : _world(world), _progress(progress), _save(save), _layouts(layouts), _tosses(tosses), _touches(touches) {}

  void Initialization() override;

  characters::ICharacterView* GetView() const override { return _view ? &_view->GetCharacter() : nullptr; }
  Vec2 GetPosition() const override { return _view ? _view->GetPosition() : Vec2{}; }
  Vec2 GetHand() const override { return _view ? _view->GetHand() : Vec2{}; }
  const Property<AvatarState>& GetState() const override { return _state; }

  void StandBeside(std::string_view questGiverId) override;
  Task<bool> GoToGates(std::string regionId) override;
  Task<bool> UnlockGates(std::string regionId) override;
  Task<bool> UseAbility(AbilityType ability) override;

 private:
  /// Where it stands for somebody or something, in the world.
  struct Spot {
    std::string regionId;
    Vec2 position, target;
  };
  std::optional<Spot> FindPerson(std::string_view questGiverId) const;
  std::optional<Spot> FindGates(const std::string& regionId) const;

  /// Ends what it does, and begins something else. With `false` where that ends early.
  Task<bool> Do(AvatarState state, std::function<Task<>()> act);
  Task<> TeleportTo(Spot spot, float seconds);
  /// Stands there while the player looks at it, and then takes a walk.
  Task<> Rest();
  /// Through its region, each time that it can be seen another way. Where there is none, it stands.
  Task<> Stroll(bool atOnce);
  bool IsInView() const { return _map->IsInView(_view->GetPosition() + Vec2{0, 1}, 1); }
  bool IsInView(const RegionContentConfig& region) const;

  World& _world;
  player_data::IUserDataProvider<JourneyModeProgress>& _progress;
  player_data::ISaveTriggerProvider& _save;
  IRegionContentConfigProvider& _layouts;
  ITossItemsService& _tosses;
  TouchLock& _touches;

  Ref<IJourneyMap> _map;
  Ref<AvatarView> _view;
  Property<AvatarState> _state;
  std::size_t _lastPath = std::size_t(-1);

 public:
  /// Holds nothing but what the figure does.
  Scope scope;
};

}  // namespace game::journey
