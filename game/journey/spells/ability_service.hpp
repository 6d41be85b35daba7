#pragma once
#include "engine/container/parameters.hpp"
#include "engine/input/touch_lock.hpp"
#include "engine/render/camera.hpp"
#include "engine/ui/pan_and_zoom.hpp"
#include "game/core/api/build_settings.hpp"
#include "game/daily/api/task_message.hpp"
#include "game/journey/api/abilities.hpp"
#include "game/journey/api/avatar.hpp"
#include "game/journey/api/map.hpp"
#include "game/journey/spells/spells.hpp"
#include "game/platform/api/achievement_type.hpp"
#include "game/player_data/api/valuable_storage.hpp"
#include "game/ui/api/quiet_moment.hpp"

namespace game::analytics {
struct IJourneyEventsTracker;
}

namespace game::journey {

/// A spell has worked.
struct JourneyAbilityUsedMessage final : Implements<platform::IAchievementMessage, daily::ITaskMessage> {
  platform::AchievementType GetAchievementType() const override {
    return platform::AchievementType::JourneyAbilityUsed;
  }
  std::vector<daily::TaskActionType> GetTasksActionType() const override {
    return {daily::TaskActionType::JourneyAbilityUsed, daily::TaskActionType::AnyBoosterUsed};
  }
};

/// Works the spells: the figure's gesture first, then one round, or as many as there is time for.
class AbilityService final : public Extends<Component, IAbilityService> {
 public:
  using Charges = player_data::ValuableStorage<AbilityType>;

  void Inject(data::ISheetDataProvider<JourneyAbilityConfigData>& configs,
              player_data::IUserDataProvider<JourneyModeProgress>& progress,
              player_data::IUserDataProvider<Charges>& charges, player_data::ISaveTriggerProvider& save,
              const core::BuildSettings& settings, MessageBroker& broker, Optional<IAvatarFacade> figure,
              analytics::IJourneyEventsTracker& tracker, ui::IQuietMoment& quiet, const TouchLock& touches);
  void OnUpdate() override;

  const Property<bool>& IsAbilityActive() const override { return _isActive; }
  bool CanUseAbility(AbilityType ability) const override;
  Task<> UseAbilityAsync(AbilityType ability) override;
  const Signal<AbilityType>& OnAbilityUseSuccess() const override { return _used; }

  /// The one that works now.
  AbilityType GetActive() const { return _active; }
  /// How much time is left to it, if it takes any.
  float GetSecondsLeft() const { return _secondsLeft; }
  int GetCharges(AbilityType ability) const { return _charges->GetData().GetAmount(ability); }
  bool IsFree() const { return _settings->WithFreeBoosters; }
  /// There is something on the map for a spell.
  bool HasWork() const {
    return _things->HasAnyToChoose() || _things->FindFarAway(GetCamera().GetTransform().GetPosition(), *_map);
  }
  /// Null, and logged once, for a spell that can't be played with.
  const JourneyAbilityConfigData* FindConfig(AbilityType ability) const;

 private:
  Task<> Travel();
  /// Its gesture. False where it was told to do something else.
  Task<bool> ShowFigure(AbilityType ability);
  Task<> PlayRounds(const Spell& spell, const JourneyAbilityConfigData& config);
  void TakeCharge(AbilityType ability);
  /// The player sees where the spell comes from and, as far as they fit, what it is for; unless something else is being
  /// shown, such as gates that open.
  void Frame(const Spell& spell, const std::vector<Ref<LostThing>>& things);
  bool IsKnownStaff(AbilityType ability) const;
  const Camera& GetCamera() const { return _map->GetCamera().GetObject().Need<Camera>(); }

  Ref<LostThings> _things;
  Ref<IJourneyMap> _map;
  Ref<SpellStage> _stage;
  BOOST_DESCRIBE_CLASS(AbilityService, (), (), (), (_things, _map, _stage))

  data::ISheetDataProvider<JourneyAbilityConfigData>* _configs = nullptr;
  player_data::IUserDataProvider<JourneyModeProgress>* _progress = nullptr;
  player_data::IUserDataProvider<Charges>* _charges = nullptr;
  player_data::ISaveTriggerProvider* _save = nullptr;
  const core::BuildSettings* _settings = nullptr;
  MessageBroker* _broker = nullptr;
  Optional<IAvatarFacade> _figure;
  analytics::IJourneyEventsTracker* _tracker = nullptr;
  ui::IQuietMoment* _quiet = nullptr;
  const TouchLock* _touches = nullptr;

  Property<bool> _isActive;
  AbilityType _active = AbilityType::None;
  float _secondsLeft = 0;
  float _usualSize = 0;  // of the camera, before the figure was shown
  Task<> _cameraFlight;
  Signal<AbilityType> _used;
  mutable std::set<AbilityType> _reported;
};

}  // namespace game::journey
