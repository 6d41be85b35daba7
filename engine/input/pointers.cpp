#include "engine/input/pointers.hpp"

#include "engine/scene/component_type.hpp"

namespace engine {

COMPONENT(ClickListener);
COMPONENT(PressListener);
COMPONENT(DragListener);

namespace {

/// The object or its nearest ancestor that handles this kind of event.
template <class Handler>
Ref<Object> FindHandling(Object* object) {
  for (; object; object = object->GetParent())
    for (auto& component : object->GetComponents())
      if (component->IsRunning() && dynamic_cast<Handler*>(component.get())) return object;
  return {};
}

template <class Handler>
void Tell(const Ref<Object>& object, PointerEvent& event, void (Handler::*handle)(PointerEvent&)) {
  if (!object) return;
  std::vector<Ref<Component>> components;
  for (auto& component : object->GetComponents()) components.emplace_back(*component);
  for (auto& component : components) {
    auto* handler = component && component->IsRunning() ? dynamic_cast<Handler*>(component.Get()) : nullptr;
    if (!handler) continue;
    std::string path = "touching " + component->GetObject().GetPath();
    try {
      (handler->*handle)(event);
    } catch (...) {
      ReportError(std::current_exception(), path);
    }
  }
  Pump();
}

}  // namespace

Pointers::Pointers(const Input& input, TouchLock& lock, Screen& screen, Renderer& renderer)
    : _input(input), _lock(lock), _screen(screen), _renderer(renderer) {
  _onLocked = lock.locked.Subscribe([this] {
    for (Press& press : _presses) press.isLost = true;
  });
}

void Pointers::Update() {
  for (const TouchSample& sample : _input.GetSamples()) Handle(sample);
  for (Press& press : _presses)
    if (press.isLost) End(press, false);
  std::erase_if(_presses, [](const Press& press) { return press.isLost; });
}

void Pointers::Handle(const TouchSample& sample) {
  if (sample.phase == TouchPhase::Began) return Begin(sample);
  auto press = std::ranges::find(_presses, sample.id, [](const Press& p) { return p.event.touch; });
  if (press == _presses.end() || press->isLost) return;
  Move(*press, sample.position);
  if (sample.phase < TouchPhase::Ended) return;
  End(*press, sample.phase == TouchPhase::Ended && !press->isLost);
  _presses.erase(press);
}

void Pointers::Begin(const TouchSample& sample) {
  if (_lock.IsLocked()) return;
  Object* target = _renderer.FindAt(sample.position).object;
  if (!target) return;
  Press& press = _presses.emplace_back();
  press.event = {.touch = sample.id, .position = sample.position, .pressPosition = sample.position, .target = target};
  press.released = FindHandling<IReleaseHandler>(target);
  press.clicked = FindHandling<IClickHandler>(target);
  press.dragged = FindHandling<IDragHandler>(target);
  Tell(FindHandling<IPressHandler>(target), press.event, &IPressHandler::OnPress);
}

void Pointers::Move(Press& press, Vec2 position) {
  press.event.movement = position - press.event.position;
  press.event.position = position;
  if (!press.isDragging) {
    float distance = (position - press.event.pressPosition).Length();
    if (press.isLost || distance < _screen.GetFingertip()) return;
    press.isDragging = true;
    Tell(press.dragged, press.event, &IDragHandler::OnDragBegin);
  }
  if (press.event.movement != Vec2{}) Tell(press.dragged, press.event, &IDragHandler::OnDrag);
  if (press.event.cancelsClick) Release(press);
}

void Pointers::End(Press& press, bool canClick) {
  Release(press);
  if (canClick && !press.isLost && !press.event.cancelsClick && press.clicked &&
      FindHandling<IClickHandler>(_renderer.FindAt(press.event.position).object) == press.clicked)
    Tell(press.clicked, press.event, &IClickHandler::OnClick);
  if (press.isDragging) Tell(press.dragged, press.event, &IDragHandler::OnDragEnd);
}

void Pointers::Release(Press& press) {
  Tell(std::exchange(press.released, {}), press.event, &IReleaseHandler::OnRelease);
}

}  // namespace engine
