#pragma once
#include "engine/records/ordered_map.hpp"
#include "game/level/api/game_mode.hpp"
#include "game/level/api/level_mediator.hpp"
#include "game/level/objects/hidden_object.hpp"

namespace game::analytics {
struct IAnalyticsEventsLevelObjects;
}

namespace game::level {

class LevelAllHiddenObjects;
class LevelMediator;

/// Something that has hidden objects inside, as producers and close-ups do. The level tells it about them.
struct IHiddenObjectsHolder {
  virtual ~IHiddenObjectsHolder() = default;
  /// They are about to be numbered.
  virtual void SetupObjectsInside() {}
  /// Those that were found before are gone.
  virtual void OnHiddenObjectsInitialized(LevelAllHiddenObjects& level) = 0;
};

/// Knows all hidden objects of a level, numbers them, restores the saved finds and counts the new ones.
class LevelAllHiddenObjects final
    : public Extends<Component, ILevelAllHiddenObjects, ILevelPart, ILevelProgressReader, ILevelStartListener> {
 public:
  void Inject(analytics::IAnalyticsEventsLevelObjects& tracker) { _tracker = &tracker; }

  /// Each picture once. Works on the template too.
  std::vector<data::HiddenObjectConfig> GetUniqueObjectConfigsSet() const;
  /// Takes in all active objects below. Saved progress names them by their order here.
  void InitAllObjects();

  void SetLevelMediator(ILevelMediator& mediator) override;
  void ReadProgressOnStartLevel() override;
  void OnLevelStarted() override;

  /// While a close-up is open, only what lies in it can be found.
  bool CanFind(const HiddenObject& object) const;
  void OnHiddenObjectClicked(HiddenObject& object);
  /// Takes it off the picture, without counting it as a find.
  void RemoveFromNotFound(HiddenObject& object);
  HiddenObjectProgressDTO CreateObjProgressDataFor(const std::string& imageName) const;

  const Objects& GetNotFoundObjects() const override { return _notFoundObjects; }
  Objects GetCurrentStaticOrProducedObjects() const override;
  Objects GetCurrentStaticOrProducedActiveObjects() const override;
  std::vector<IHiddenObjectProducer*> GetAllProducers() const override;
  std::vector<IHiddenObjectProducer*> GetAllNotEmptyProducers() const override;
  const std::vector<IInternalLocationOpener*>& GetInternalLocationOpeners() const override { return _locationOpeners; }

  std::vector<HiddenObjectProgressDTO> GetGoalsData() const override;
  Progress GetTotalProgress() const override;

  IHiddenObject* FindNearestForCompassOrSearch(const Transform& target, boosters::BoosterType booster, float tolerance,
                                               const Objects& excluded) const override;
  IHiddenObject* FindNearestHiddenObject(const Transform& target, float tolerance,
                                         const Objects& excluded) const override;
  IInternalLocationOpener* FindNearestNotMarkedLocationOpener(const Transform& target) const override;
  Objects FindNearestStaticOrProducedObjectsOfCount(const Transform& target, int preferredCount) const override;

 private:
  void RestoreFoundObjects();
  void WatchProducers();
  void RemoveFoundObject(HiddenObject& object);

  /// Of those not found.
  std::vector<HiddenObject*> Where(const std::function<bool(HiddenObject&)>& isWanted) const;

  analytics::IAnalyticsEventsLevelObjects* _tracker = nullptr;
  Ref<LevelMediator> _mediator;
  std::vector<HiddenObject*> _objectsOriginAll;
  Objects _notFoundObjects;
  /// How many of each picture are found.
  OrderedMap<std::string, Progress> _goals;
  std::unique_ptr<ILevelObjectsSpawnStrategy> _spawnStrategy;
  std::vector<IInternalLocationOpener*> _locationOpeners;
};

}  // namespace game::level
