#pragma once
#include "engine/async/task.hpp"
#include "engine/scene/ref.hpp"

namespace engine {

class Container;
class Object;
class Scene;
class Transform;
class World;
struct ComponentType;

/// One ability of an object. Made without arguments; then its fields come from the template, then Inject(...) is
/// called if the class has one, then the hooks.
class Component : public Trackable {
 public:
  ~Component() override = default;

  Object& GetObject() const { return *_object; }
  Transform& GetTransform() const;
  Scene& GetScene() const;
  World& GetWorld() const;
  const ComponentType& GetType() const { return *_type; }

  /// The component's own flag.
  bool IsEnabled() const { return _isEnabled; }
  void SetEnabled(bool isEnabled);
  /// Enabled, and its object active in the tree.
  bool IsRunning() const { return _isRunning; }

  // Hooks, called by the object; public so that tests can call them too.

  /// Once, when the object first becomes active; all components of a new tree are injected before the first.
  virtual void OnCreated() {}
  /// At every change of activity, an ancestor's included.
  virtual void OnEnabled() {}
  virtual void OnDisabled() {}
  /// Once, before the first update.
  virtual void OnStarted() {}
  /// Every frame while it runs. The bodies here only run where no class replaces them, and end the calls.
  virtual void OnUpdate() { _updates = false; }
  virtual void OnLateUpdate() { _lateUpdates = false; }
  virtual void OnDestroyed() {}
  /// The size of its rectangle has changed; called before drawing.
  virtual void OnRectChanged() {}

  /// Flows and subscriptions that last until it is destroyed; coroutine members belong to it.
  Scope scope;
  /// The same, until it is disabled.
  Scope activeScope;

 private:
  friend class Object;
  friend class World;
  friend struct ComponentType;

  friend class TreeCopy;

  /// False if it lacks a service, which is reported.
  bool Inject();
  void Create();
  /// Calls the hook that a change of activity asks for.
  void Sync();
  void End();
  /// False if the call threw; the error is reported with the object's path.
  bool Guard(std::string_view hook, const std::function<void()>& call);

  Object* _object = nullptr;
  const ComponentType* _type = nullptr;
  bool _isEnabled = true, _isInjected = false, _isCreated = false, _isRunning = false, _isStarted = false;
  bool _updates = true, _lateUpdates = true, _isListed = false;
};

}  // namespace engine
