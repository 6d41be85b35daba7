#include "game/level/puzzles/drag_n_drop_bundle.hpp"

#include "engine/motion/tweens.hpp"
#include "engine/render/camera.hpp"
#include "engine/render/collider.hpp"
#include "engine/render/sprite_renderer.hpp"
#include "engine/scene/component_type.hpp"
#include "game/level/objects/jump_out.hpp"
#include "game/level/puzzles/puzzle_facade.hpp"

namespace game::level {

COMPONENT(DragPuzzleSingleObject);
COMPONENT(DragNDropBundle);

namespace {

/// So high above the finger it is held, as a share of what can be seen.
constexpr float kAboveFinger = 0.035f;
constexpr float kBackSeconds = 0.2f, kShowSeconds = 1;
constexpr int kLiftedOrder = 10000;
/// What is let go so near to its place, as a share of its own size, falls into it.
constexpr float kNearMiss = 0.5f;

bool Reaches(const Object& piece, const Collider& target) {
  const Rect bounds = piece.Need<Collider>().GetWorldBounds();
  return bounds.Grown(std::max(bounds.Width(), bounds.Height()) * kNearMiss).Overlaps(target.GetWorldBounds());
}

}  // namespace

// ---- a piece

void DragPuzzleSingleObject::SetDropped() {
  LieDown();
  _isDropped = true;
  GetObject().SetActive(false);
}

Vec2 DragPuzzleSingleObject::GetPositionCenter() const {
  return GetObject().Need<Collider>().GetWorldBounds().Center();
}

void DragPuzzleSingleObject::SetColliderEnabled(bool isEnabled) {
  for (auto* collider : GetObject().FindAll<Collider>()) collider->SetEnabled(isEnabled);
}

void DragPuzzleSingleObject::OnClick(PointerEvent&) {
  if (!_isLifted) PunchRotation(*this, 8, 0.3f);
}

void DragPuzzleSingleObject::OnDragBegin(PointerEvent& event) {
  event.cancelsClick = true;
  _bundle->OnStartDrag();
  LiftUp();
}

void DragPuzzleSingleObject::OnDrag(PointerEvent& event) {
  auto* camera = _screen->GetMainCamera();
  if (!camera || !_isLifted) return;
  GetTransform().SetPosition(camera->ScreenToWorld(event.position) +
                             Vec2{0, camera->GetView().Height() * kAboveFinger});
}

void DragPuzzleSingleObject::OnDragEnd(PointerEvent&) {
  if (!_isLifted || _bundle->TryDrop(*this)) return;
  const Vec2 origin = _originPosition;
  Move(*this, origin, kBackSeconds, Space::Local).Ease(Ease::InOutQuad).OnComplete([this] { LieDown(); });
}

void DragPuzzleSingleObject::LiftUp() {
  for (auto& tween : GetTweens(*this)) tween.Finish();
  if (std::exchange(_isLifted, true)) return;
  _originPosition = GetTransform().GetLocalPosition();
  auto& picture = GetObject().Need<SpriteRenderer>();
  _order = picture.GetSorting().order;
  picture.SetOrder(kLiftedOrder);
  for (auto& around : GetObject().GetChildren()) around->SetActive(false);
}

void DragPuzzleSingleObject::LieDown() {
  if (!std::exchange(_isLifted, false)) return;
  KillTweens(*this);
  GetTransform().SetLocalPosition(_originPosition);
  GetObject().Need<SpriteRenderer>().SetOrder(_order);
  for (auto& around : GetObject().GetChildren()) around->SetActive(true);
}

// ---- the step

void DragNDropBundle::Initialize(PuzzleFacade& puzzle) {
  _drags = GetObject().FindAll<DragPuzzleSingleObject>();
  for (auto* piece : _drags) piece->Initialize(*this);
  PuzzleBundle::Initialize(puzzle);
}

void DragNDropBundle::SetCurrent(bool isCurrent) {
  PuzzleBundle::SetCurrent(isCurrent);
  for (std::size_t i = 0; i < _drags.size(); ++i) {
    Object& piece = _drags[i]->GetObject();
    const bool isThere = !_drags[i]->IsDropped() && IsGivenOut(i), isNew = isThere && !piece.IsActive();
    piece.SetActive(isThere);
    if (isNew) JumpOut(piece, _tapBundle->GetPositionCenter());
    _drags[i]->SetColliderEnabled(isCurrent);
  }
  for (auto& piece : _dragsWithAlwaysEnabledColliders) piece->SetColliderEnabled(true);
}

bool DragNDropBundle::IsGivenOut(std::size_t piece) const {
  return !_tapBundle || int(piece) < _tapBundle->GetStepsDone();
}

void DragNDropBundle::ShowSolved() {
  PuzzleBundle::ShowSolved();
  for (auto* piece : _drags) piece->SetDropped();
}

DragPuzzleSingleObject* DragNDropBundle::FindNextPiece() const {
  auto next = std::ranges::find_if(_drags, [](auto* piece) { return !piece->IsDropped(); });
  return next == _drags.end() || !(*next)->GetObject().IsActive() ? nullptr : *next;
}

void DragNDropBundle::OnStartDrag() { GetPuzzle().OnPickedUp(); }

bool DragNDropBundle::TryDrop(DragPuzzleSingleObject& piece) {
  const bool isItsTurn = !_isOrderMatters || &piece == FindNextPiece();
  auto* target = GetStages().Find<Collider>();
  if (!isItsTurn || !target || !target->IsEnabled() || !Reaches(piece.GetObject(), *target)) {
    GetPuzzle().OnPutBack();
    return false;
  }
  piece.SetDropped();
  CountStep();
  return true;
}

HintPlaces DragNDropBundle::GetHintPlaces() {
  auto* piece = FindNextPiece();
  if (!piece) return _tapBundle ? _tapBundle->GetHintPlaces() : HintPlaces();
  return {{piece, this}, {piece, this}};
}

Task<> DragNDropBundle::DoNextStep() {
  auto* piece = FindNextPiece();
  if (!piece) co_return;
  // However this ends, it doesn't stay in mid-air.
  struct Guard {
    ~Guard() {
      if (piece) piece->LieDown();
    }
    Ref<DragPuzzleSingleObject> piece;
  } guard{*piece};
  piece->LiftUp();
  co_await Move(*piece, GetPositionCenter(), kShowSeconds).Ease(Ease::InOutQuad);
  if (guard.piece) TryDrop(*piece);
}

}  // namespace game::level
