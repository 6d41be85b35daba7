#include "game/level/close_ups/internal_location.hpp"

#include "engine/async/timers.hpp"
#include "engine/async/waits.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/render/camera.hpp"
#include "engine/render/collider.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/world.hpp"
#include "game/core/api/messages.hpp"
#include "game/core/api/placements.hpp"
#include "game/level/mediator/level_mediator.hpp"

namespace game::level {

COMPONENT(InternalLocation);

namespace {

constexpr float kOpenSeconds = 0.35f, kCelebrateSeconds = 2, kFindSeconds = 0.3f;
/// Then there is nothing left to do in it.
constexpr float kDoneSeconds = 1.5f;

}  // namespace

void InternalLocation::Inject(Screen& screen, MessageBroker& broker, TouchLock& touchLock, BackKey& backKey,
                              ui::IWindowsService& windows) {
  _screen = &screen;
  _broker = &broker;
  _touchLock = &touchLock;
  _backKey = &backKey;
  _windows = &windows;
}

void InternalLocation::OnEnabled() {
  activeScope.Add(_backKey->pressed.Subscribe([this] { OnBack(); }));
}

void InternalLocation::OnBack() {
  if (!_isOpened || _touchLock->IsLocked() || !_windows->AllClosedAndNotOpening()) return;
  Object& panels = _puzzles->GetPanels();
  panels.GetChildCount() ? panels.DestroyChildren() : Close();
}

void InternalLocation::OnStarted() {
  scope.Add(_close->Clicked().Subscribe([this] { Close(); }));
}

void InternalLocation::SetLevelMediator(ILevelMediator& mediator) {
  _mediator = dynamic_cast<LevelMediator&>(mediator);
}

void InternalLocation::SetupObjectsInside() { _hiddenObjects = GetObject().FindAll<HiddenObject>(); }

void InternalLocation::OnHiddenObjectsInitialized(LevelAllHiddenObjects&) {
  _puzzles->Initialize(*_contentPoint, _mediator.Get());
  _markers->Initialize({_hiddenObjects.begin(), _hiddenObjects.end()});
  GetObject().SetActive(false);
}

// ---- open and closed

void InternalLocation::Open() {
  GetTransform().SetLocalScale(1);
  GetObject().SetActive(true);
  StayInView();
  _contentPoint->transform.SetLocalScale(0.8f);
  Scale(*_contentPoint, 1, kOpenSeconds).Ease(Ease::OutBack);
  _allTasksDoneMessage->SetActive(false);
  _markers->OnEnter();
  _isOpened = true;
  if (AllItemsFoundInThisLocation()) ShowCompleted();
  _puzzles->OnOpen();
  _mediator->OnInternalLocationOpened(*this);
}

void InternalLocation::Close() {
  if (!_isOpened) return;
  GetObject().SetActive(false);
  _mediator->OnInternalLocationClosed(*this);
}

void InternalLocation::StayInView() {
  auto* camera = _screen->GetMainCamera();
  if (!camera) return;
  // A unit in it is as large as a hundred on the HUD.
  const float unit = camera->GetView().Height() / Screen::kCanvasReference.y * 100;
  // The HUD's bars keep off what covers the screen's ends, so it lies between them.
  const Rect room = _screen->GetSafeArea();
  const float height = _screen->GetSize().y, fit = std::min(_screen->GetFit(), room.Height() / height);
  const Vec2 middle{0, (room.Center().y / height - 0.5f) * Screen::kCanvasReference.y};
  const Vec3 eye = camera->GetTransform().GetPosition();
  _picture->transform.SetPosition({Vec2(eye) + middle * unit / 100, eye.z});
  _picture->transform.SetLocalScale(unit * fit);
  _box->transform.SetLocalPosition(middle);
  _box->transform.SetLocalScale(fit);
}

// ---- finds

void InternalLocation::OnCorrectFound(IHiddenObject& hiddenObject) {
  if (!_isOpened || std::ranges::find(_hiddenObjects, &hiddenObject) == _hiddenObjects.end()) return;
  _markers->OnCorrectFound(hiddenObject);
  if (AllItemsFoundInThisLocation()) activeScope.Start([this] { return Celebrate(); });
}

Task<> InternalLocation::Celebrate() {
  TouchLock::Guard guard(*_touchLock, "InternalLocation");
  _broker->Publish(core::MessagePlacement(core::placements::kInternalLocationCompleted));
  GetWorld().templates.Instantiate("ConffetiPS", GetObject()).DestroyAfter(5);
  co_await Delay(kCelebrateSeconds);
  ShowCompleted();
}

void InternalLocation::ShowCompleted() {
  for (auto* collider : _contentPoint->FindAll<Collider>()) collider->SetEnabled(false);
  _allTasksDoneMessage->SetActive(true);
  if (_mediator->GetAllHiddenObjects().GetTotalProgress().IsCompleted()) return;  // it goes with the won level
  activeScope.Add(After(kDoneSeconds, [this] { Close(); }));
}

Task<> InternalLocation::ForceCompleteAsync() {
  TouchLock::Guard guard(*_touchLock, "InternalLocation");
  for (auto* item : _hiddenObjects) {
    if (item->IsFound()) continue;
    item->ForceFind();
    co_await Delay(kFindSeconds);
  }
  // The last find celebrates.
  co_await Delay(kCelebrateSeconds);
}

// ---- what others ask

bool InternalLocation::AllItemsFoundInThisLocation() const { return GetTotalItemsFound() == GetTotalItemsToFind(); }

int InternalLocation::GetTotalItemsFound() const {
  return int(std::ranges::count_if(_hiddenObjects, [](auto* item) { return item->IsFound(); }));
}

IHiddenObject* InternalLocation::FindUnfound(bool isMarked) const {
  auto found = std::ranges::find_if(_hiddenObjects, [isMarked](auto* item) {
    return !item->IsFound() && item->GetMarkedWithHintBehaviour().IsMarkedWithHint() == isMarked;
  });
  return found == _hiddenObjects.end() ? nullptr : *found;
}

Vec2 InternalLocation::GetFoundMarkersGroupPosition() const {
  auto* camera = _screen->GetMainCamera();
  return camera ? camera->ScreenToWorld(_screen->GetPoint(_markers->GetObject())) : Vec2();
}

}  // namespace game::level
