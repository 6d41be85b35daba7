#pragma once
#include "engine/input/pointer.hpp"
#include "engine/render/screen.hpp"
#include "game/level/puzzles/puzzle_bundle.hpp"
#include "game/level/puzzles/tap_bundle.hpp"

namespace game::level {

class DragNDropBundle;

/// A piece to be dragged. It jumps back when it is dropped where it doesn't belong.
class DragPuzzleSingleObject final : public Extends<Component, ITransformPoint, IDragHandler, IClickHandler> {
 public:
  void Inject(Screen& screen) { _screen = &screen; }
  void Initialize(DragNDropBundle& bundle) { _bundle = bundle; }
  void OnDisabled() override { LieDown(); }

  Transform& GetTransform() const override { return Component::GetTransform(); }
  Vec2 GetPositionCenter() const override;
  void SetColliderEnabled(bool isEnabled);

  void OnDragBegin(PointerEvent& event) override;
  void OnDrag(PointerEvent& event) override;
  void OnDragEnd(PointerEvent& event) override;
  /// It only says that it can be moved.
  void OnClick(PointerEvent& event) override;

  /// Above everything else, without its shadow.
  void LiftUp();
  void LieDown();

  /// It is where it belongs, and part of that now.
  void SetDropped();
  bool IsDropped() const { return _isDropped; }

 private:
  Screen* _screen = nullptr;
  Ref<DragNDropBundle> _bundle;
  Vec3 _originPosition;
  int _order = 0;
  bool _isLifted = false, _isDropped = false;
};

/// Pieces that belong on another thing, which changes with each of them.
class DragNDropBundle final : public PuzzleBundle {
 public:
  void Initialize(PuzzleFacade& puzzle) override;
  bool CanBeSolved() const override { return HasStages() && GetObject().Find<DragPuzzleSingleObject>(); }
  int GetTotalSteps() const override { return int(_drags.size()); }
  void SetCurrent(bool isCurrent) override;
  void ShowSolved() override;
  HintPlaces GetHintPlaces() override;
  Task<> DoNextStep() override;

  void OnStartDrag();
  /// True if the piece lies where it belongs, and it is its turn.
  bool TryDrop(DragPuzzleSingleObject& piece);

 private:
  std::string_view GetTrigger() const override { return "Drop"; }
  /// Null where none is to be had now.
  DragPuzzleSingleObject* FindNextPiece() const;
  bool IsGivenOut(std::size_t piece) const;

  /// The pieces are wanted in their order.
  bool _isOrderMatters = true;
  /// Gives out a piece with each tap; without it all are there from the start.
  Ref<TapBundle> _tapBundle;
  /// They can be picked up before it is the step's turn, too.
  std::vector<Ref<DragPuzzleSingleObject>> _dragsWithAlwaysEnabledColliders;
  BOOST_DESCRIBE_CLASS(DragNDropBundle, (), (), (), (_isOrderMatters, _tapBundle, _dragsWithAlwaysEnabledColliders))

  std::vector<DragPuzzleSingleObject*> _drags;
};

}  // namespace game::level
