#pragma once
#include "engine/scene/reference_fields.hpp"
#include "game/level/api/level_mediator.hpp"
#include "game/level/objects/hidden_object.hpp"

// A level whose picture is shown twice, one above the other: what is found in one half is found in both. No mode asks
// for it; a level whose template carries these components is played so.
namespace game::level {

/// Puts a copy of each hidden object into the lower half. It stands beside `LevelAllHiddenObjects`, above both halves.
class DuplicateAllHiddenObjects final : public Extends<Component, ILevelPart> {
 public:
  void SetLevelMediator(ILevelMediator&) override { Initialize(); }
  void Initialize();

  /// Null where no object has this index.
  HiddenObject* TopHiddenObjectWith(int indexOnMap) const { return Find(_objects, indexOnMap); }
  HiddenObject* BottomHiddenObjectWith(int indexOnMap) const { return Find(_objectsBottom, indexOnMap); }
  /// The level knows the upper one only.
  void OnHiddenObjectClicked(const IHiddenObject& hiddenObject);

 private:
  using Objects = std::vector<Ref<HiddenObject>>;
  static HiddenObject* Find(const Objects& objects, int indexOnMap);

  Ref<Object> _bottom;
  BOOST_DESCRIBE_CLASS(DuplicateAllHiddenObjects, (), (), (), (_bottom))

  Objects _objects, _objectsBottom;
};

/// Draws a circle in both halves where something was found in one of them.
class FoundSpotObjectsMediator final
    : public Extends<Component, ILevelPart, ILevelProgressReader, ICorrectItemFoundListener> {
 public:
  using Needs = Types<DuplicateAllHiddenObjects>;
  void SetLevelMediator(ILevelMediator& mediator) override { _mediator = &mediator; }
  void ReadProgressOnStartLevel() override;
  void OnCorrectFound(IHiddenObject& hiddenObject) override;

 private:
  void MarkFound(int indexOnMap, bool isAnimated);

  ILevelMediator* _mediator = nullptr;
};

}  // namespace game::level
