#pragma once
#include "engine/container/container.hpp"
#include "engine/input/touch_lock.hpp"
#include "game/core/api/initialization.hpp"
#include "game/journey/api/map.hpp"
#include "game/journey/api/progress.hpp"
#include "game/journey/avatar/avatar_view.hpp"
#include "game/journey/avatar/handing_in.hpp"
#include "game/platform/api/audio.hpp"

namespace game::journey {

/// Leads the player's figure over the map. It does one thing at a time, each of them a flow; with nothing to do it
/// strolls about where the player doesn't look.
class AvatarFacade final : public Implements<IAvatarFacade, core::IInitializable<JourneyInitStage>> {
 public:
  AvatarFacade(World& world, TouchLock& touches, player_data::IUserDataProvider<JourneyModeProgress>& progress,
               player_data::IUserDataProvider<player_data::AvatarData>& clothes,
               player_data::ISaveTriggerProvider& save, IRegionContentConfigProvider& layouts,
               INextRegionProvider& regions, IKeysProgressUserModelController& keys, IQuestsFacade& quests,
               ITossItemsService& tosses, HandingIn& handingIn, currencies::IValuableFlights& flights,
               platform::IAudioEvents& audio)
      : _world(world),
        _touches(touches),
        _progress(progress),
        _clothes(clothes),
        _save(save),
        _layouts(layouts),
        _regions(regions),
        _keys(keys),
        _quests(quests),
        _tosses(tosses),
        _handingIn(handingIn),
        _flights(flights),
        _audio(audio) {}

  void Initialization() override;

  characters::ICharacterView* GetView() const override { return _view ? &_view->GetCharacter() : nullptr; }
  Vec2 GetPosition() const override { return _view ? _view->GetPosition() : Vec2{}; }
  Vec2 GetHand() const override { return _view ? _view->GetCharacter().GetHand() : Vec2{}; }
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
    Vec2 GetMiddle() const { return (position + target) / 2; }
  };
  /// Of the very first one where the id is empty.
  std::optional<Spot> FindPerson(std::string_view questGiverId) const;
  std::optional<Spot> FindGates(std::string_view regionId) const;
  /// On a way, and near the middle of what the player sees.
  std::optional<Spot> FindSpotInView() const;

  /// Ends what it does, and begins something else.
  Task<bool> Do(AvatarState state, std::function<Task<>()> act);
  Task<> TeleportTo(Spot spot, bool atOnce = false);
  /// Stands there while the player looks at it, and then takes a walk.
  Task<> Rest();
  /// Through its region, each time that this can be seen another way. Where there is none, it stands.
  Task<> Stroll(bool atOnce);
  Task<> Show(Vec2 place, float zoom);
  Task<> ThrowKeys(Vec2 lock);
  bool IsInView() const;

  // ---- quests
  void OnQuestStarted(const QuestModel& quest);
  void OnQuestCompleted(const QuestModel& quest);
  /// Where the player has all keys for the next gates, it waits there.
  bool CanUnlockGates() const;
  Task<> WaitAtGates();

  World& _world;
  TouchLock& _touches;
  player_data::IUserDataProvider<JourneyModeProgress>& _progress;
  player_data::IUserDataProvider<player_data::AvatarData>& _clothes;
  player_data::ISaveTriggerProvider& _save;
  IRegionContentConfigProvider& _layouts;
  INextRegionProvider& _regions;
  IKeysProgressUserModelController& _keys;
  IQuestsFacade& _quests;
  ITossItemsService& _tosses;
  HandingIn& _handingIn;
  currencies::IValuableFlights& _flights;
  platform::IAudioEvents& _audio;

  Ref<IJourneyMap> _map;
  Ref<AvatarView> _view;
  Property<AvatarState> _state;
  int _lastPath = -1;
  Bag _subscriptions;
  Subscription _newClothes, _emptyHand;

 public:
  /// Of what the figure does, and nothing else.
  Scope scope;
};

}  // namespace game::journey
