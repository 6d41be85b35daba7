#pragma once
#include "engine/async/signal.hpp"
#include "engine/async/task.hpp"
#include "engine/container/implements.hpp"
#include "engine/draw/sprite.hpp"
#include "game/core/api/booster_type.hpp"
#include "game/data/api/hidden_object_config.hpp"

namespace engine {
class Transform;
}

namespace game::level {

/// Something in a level that can be pointed at.
struct ITransformPoint {
  virtual ~ITransformPoint() = default;
  virtual Transform& GetTransform() const = 0;
  /// The middle of what can be touched, in the world.
  virtual Vec2 GetPositionCenter() const = 0;
};

/// The circle that a hint draws around something.
struct IMarkedWithHintBehaviour {
  virtual ~IMarkedWithHintBehaviour() = default;
  virtual Task<> MarkWithHint(std::string sortingLayer) = 0;
  virtual bool IsMarkedWithHint() const = 0;
  virtual bool WasMarkedWithHintBeforeFound() const = 0;
  virtual void HideMark() = 0;
};

/// An item that the player looks for.
struct IHiddenObject : Implements<ITransformPoint> {
  /// The name of its picture. Items that share it count towards one goal.
  virtual const std::string& GetID() const = 0;
  /// Saved progress names it by this place in the level.
  virtual int GetIndexOnMap() const = 0;
  virtual const data::HiddenObjectConfig& GetHiddenObjectConfig() const = 0;
  virtual Sprite GetSprite() const = 0;
  /// The size of its picture in the world.
  virtual Vec2 GetSpriteLossyScale() const = 0;

  virtual bool IsFound() const = 0;
  /// It still waits in a producer, whose hint mark it then has.
  virtual bool IsInsideProducer() const = 0;
  virtual bool IsInsideLocation() const = 0;
  virtual IMarkedWithHintBehaviour& GetMarkedWithHintBehaviour() const = 0;

  virtual void HideImmediately() = 0;
  virtual void ShowImmediately() = 0;
  virtual void AnimateShow() = 0;

  /// Finds it as a tap does; nothing happens if it is found already.
  virtual void ForceFind() = 0;
  /// The same; the find counts as one with help.
  virtual void FindWithMagnet() = 0;

  virtual const Signal<IHiddenObject&>& Found() const = 0;
  virtual const Signal<>& Tapped() const = 0;
};

/// Something that releases hidden objects, one with each tap.
struct IHiddenObjectProducer : Implements<ITransformPoint> {
  /// The picture of what it holds.
  virtual const std::string& GetHiddenObjectConfigName() const = 0;
  virtual int GetObjectsCount() const = 0;
  virtual int GetProducedCount() const = 0;
  virtual int GetFoundCount() const = 0;
  virtual IMarkedWithHintBehaviour& GetMarkedWithHintBehaviour() const = 0;
  /// Comes with the last one.
  virtual const Signal<>& OnAllObjectsProduced() const = 0;
};

/// How many of how many.
struct Progress {
  int Current = 0, Target = 0;

  bool IsCompleted() const { return Current >= Target; }
  /// "3/5".
  std::string GetTextProgress() const { return fmt::format("{}/{}", Current, Target); }
};

/// A goal of the level: all items with one picture.
struct HiddenObjectProgressDTO {
  data::HiddenObjectConfig HiddenObjectConfig;
  level::Progress Progress;
  /// Nowhere else.
  bool IsInsideLocation = false;
};

struct IInternalLocationOpener;

/// All hidden objects of the running level.
struct ILevelAllHiddenObjects {
  using Objects = std::vector<IHiddenObject*>;

  virtual ~ILevelAllHiddenObjects() = default;

  virtual const Objects& GetNotFoundObjects() const = 0;
  /// Those of them that are not inside a producer.
  virtual Objects GetCurrentStaticOrProducedObjects() const = 0;
  /// Those of them that can be seen, and found: while a close-up is open, only what lies in it.
  virtual Objects GetCurrentStaticOrProducedActiveObjects() const = 0;
  virtual std::vector<IHiddenObjectProducer*> GetAllProducers() const = 0;
  virtual std::vector<IHiddenObjectProducer*> GetAllNotEmptyProducers() const = 0;
  virtual const std::vector<IInternalLocationOpener*>& GetInternalLocationOpeners() const = 0;

  virtual std::vector<HiddenObjectProgressDTO> GetGoalsData() const = 0;
  virtual Progress GetTotalProgress() const = 0;

  // The nearest, in the plane; of those within the tolerance the last. Null if there is none.

  /// What this booster may show; `Search` leaves out what is marked already.
  virtual IHiddenObject* FindNearestForCompassOrSearch(const Transform& target, boosters::BoosterType booster,
                                                       float tolerance, const Objects& excluded = {}) const = 0;
  /// Among those that can be seen.
  virtual IHiddenObject* FindNearestHiddenObject(const Transform& target, float tolerance,
                                                 const Objects& excluded = {}) const = 0;
  /// With items left inside.
  virtual IInternalLocationOpener* FindNearestNotMarkedLocationOpener(const Transform& target) const = 0;
  /// The nearest first.
  virtual Objects FindNearestStaticOrProducedObjectsOfCount(const Transform& target, int preferredCount) const = 0;
};

}  // namespace game::level
