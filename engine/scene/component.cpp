/*
 * Takes a component through its life: Inject(), Create(), Sync() at changes of activity, then
 * End(). Hooks go through Guard(), so one that throws is reported and the rest still run. Create()
 * and Sync() set their flags before the hook, so a hook that leads back here finds the new state.
 */
#include "engine/scene/component.hpp"

#include "engine/scene/component_type.hpp"
#include "engine/scene/world.hpp"

namespace engine {

Transform& Component::GetTransform() const { return _object->transform; }
Scene& Component::GetScene() const { return _object->GetScene(); }
World& Component::GetWorld() const { return _object->GetWorld(); }

void Component::SetEnabled(bool isEnabled) {
  _isEnabled = isEnabled;
  // Before it is attached there is no object to ask; the flag then waits for a later Sync().
  if (_object) Sync();
}

bool Component::Guard(std::string_view hook, const std::function<void()>& call) {
  try {
    call();
    return true;
  } catch (...) {
    ReportError(std::current_exception(), fmt::format("{} of {} at {}", hook, _type->name, _object->GetPath()));
    return false;
  }
}

bool Component::Inject() {
  return _isInjected = Guard("Inject", [&] { _type->inject(_type->self(*this), GetScene().GetContainer()); });
}

void Component::Create() {
  // One that couldn't be injected never runs: it would find its services missing at every step.
  if (_isCreated || !_isInjected || !_object->IsActiveInTree()) return;
  _isCreated = true;
  Guard("OnCreated", [&] { OnCreated(); });
}

void Component::Sync() {
  bool shouldRun = _isEnabled && _isCreated && _object->IsActiveInTree();
  if (shouldRun == _isRunning) return;
  _isRunning = shouldRun;
  GetWorld().NoteTreeChange();
  if (shouldRun) {
    // Off and on again adds no second entry while the flag is set.
    if (!std::exchange(_isListed, true)) GetWorld()._running.emplace_back(*this);
    Guard("OnEnabled", [&] { OnEnabled(); });
  } else {
    Guard("OnDisabled", [&] { OnDisabled(); });
    // After the hook, so that OnDisabled() still finds its flows.
    activeScope.Cancel();
  }
}

void Component::End() {
  if (_isCreated) Guard("OnDestroyed", [&] { OnDestroyed(); });
  Forget();
}

}  // namespace engine
