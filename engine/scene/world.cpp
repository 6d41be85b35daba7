#include "engine/scene/world.hpp"

#include "engine/async/waits.hpp"
#include "engine/container/container.hpp"

namespace engine {

World::World(Container& project, Hooks hooks)
    : templates(*this),
      _project(project),
      _hooks(std::move(hooks)),
      _kept(std::make_unique<Scene>(*this, "Kept", std::make_unique<Container>(&project))) {}

World::~World() {
  scope.Close();
  if (_active) _active->End();
  _kept->End();
  EndFrame();
}

Container& World::GetContainer() const { return _active ? _active->GetContainer() : _project; }

std::vector<Scene*> World::GetScenes() const {
  if (_active) return {_active.get(), _kept.get()};
  return {_kept.get()};
}

Object* World::FindByName(std::string_view name, Search which) const {
  for (Scene* scene : GetScenes())
    for (auto& top : scene->GetRoot().GetChildren())
      if (auto* found = top->FindByName(name, which)) return found;
  return nullptr;
}

Object* World::FindByTag(std::string_view tag, Search which) const {
  for (Scene* scene : GetScenes())
    if (auto* found = scene->GetRoot().FindByTag(tag, which)) return found;
  return nullptr;
}

// ---- loading

Task<void> World::Load(std::string name, float delay) {
  // The load belongs to the world: whoever asked for it may go with the old scene.
  auto done = std::make_shared<Completion<void>>();
  auto before = std::exchange(_lastLoad, done->GetTask());
  scope.Start([this, name = std::move(name), delay, before, done]() -> Task<void> {
    try {
      co_await Replace(name, delay, before);
      done->Set();
    } catch (const std::exception&) {
      done->Fail(std::current_exception());
    }
  });
  return done->GetTask();
}

Task<void> World::Replace(std::string name, float delay, Task<void> before) {
  if (!before.IsDone()) co_await Until([&] { return before.IsDone(); });
  if (_active && _active->GetName() == name) co_return;
  if (delay > 0) co_await Delay(delay);
  if (_hooks.prepare) co_await _hooks.prepare(name);
  if (!templates.Has(name)) throw std::runtime_error("there is no scene " + name);
  co_await NextFrame();  // nothing of the old scene is on the stack then

  auto old = std::move(_active);
  if (old) {
    old->End();
    sceneUnloaded.Emit(old->GetName());
  }
  _active = std::make_unique<Scene>(*this, name, std::make_unique<Container>(&_project));
  Scene& scene = *_active;
  if (_hooks.compose) _hooks.compose(scene);
  templates.Fill(scene);
  if (_hooks.start) _hooks.start(scene);
  activeSceneChanged.Emit(old.get(), &scene);
  sceneLoaded.Emit(scene);
  if (old) _deadScenes.push_back(std::move(old));
}

// ---- the frame

template <class F>
void World::ForRunning(F call) {
  for (std::size_t i = 0, count = _running.size(); i < count; ++i)
    if (Component* c = _running[i].Get(); c && c->_isRunning) call(*c);
}

void World::Start() {
  // A hook may add components; those start now too, before any update.
  for (std::size_t i = 0; i < _running.size(); ++i)
    if (Component* c = _running[i].Get(); c && c->_isRunning && !std::exchange(c->_isStarted, true))
      c->Guard("OnStarted", [c] { c->OnStarted(); });
}

void World::Update() {
  ForRunning([](Component& c) {
    if (c._updates && c._isStarted) c.Guard("OnUpdate", [&c] { c.OnUpdate(); });
  });
}

void World::LateUpdate() {
  ForRunning([](Component& c) {
    if (c._lateUpdates && c._isStarted) c.Guard("OnLateUpdate", [&c] { c.OnLateUpdate(); });
  });
  std::erase_if(_running, [](const Ref<Component>& ref) {
    Component* c = ref.Get();
    bool isIdle = !c || !c->_isRunning || (c->_isStarted && !c->_updates && !c->_lateUpdates);
    if (c && isIdle) c->_isListed = false;
    return isIdle;
  });
}

void World::TellRectChanges() {
  for (auto& object : std::exchange(_resized, {}))
    if (object)
      for (std::size_t i = 0; i < object->_components.size(); ++i) {
        Component& c = *object->_components[i];
        if (c._isCreated) c.Guard("OnRectChanged", [&] { c.OnRectChanged(); });
      }
}

void World::EndFrame() {
  while (!_doomed.empty())
    for (auto& object : std::exchange(_doomed, {}))
      if (object) object->DestroyNow();
  // Destructors may bury more.
  while (!_deadObjects.empty() || !_deadScenes.empty()) {
    std::exchange(_deadObjects, {}).clear();
    std::exchange(_deadScenes, {}).clear();
  }
}

}  // namespace engine
