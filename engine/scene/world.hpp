#pragma once
#include <memory>
#include <string>
#include <vector>

#include "engine/scene/scene.hpp"
#include "engine/scene/templates.hpp"

namespace engine {

/// All scenes of one run of the game, and the hooks of their components frame by frame.
class World {
 public:
  /// What the game adds to every load of a scene.
  struct Hooks {
    /// Ends when the scene's assets are there; the old scene lives on meanwhile.
    std::function<Task<void>(std::string name)> prepare;
    /// Binds the scene's services.
    std::function<void(Scene&)> compose;
    /// Runs after all components were injected and created.
    std::function<void(Scene&)> start;
  };

  World(Container& project, Hooks hooks);
  ~World();

  /// Objects here outlive scenes, and can be made before the first one exists.
  Scene& GetKept() { return *_kept; }
  /// Null before the first scene.
  Scene* GetActiveScene() const { return _active.get(); }
  /// The active scene's, or the project's before there is one.
  Container& GetContainer() const;
  Container& GetProject() const { return _project; }

  /// Opens the scene's template in place of the open scene, after a delay in game time. For the scene that is open
  /// already it ends at once.
  Task<void> Load(std::string name, float delay = 0);
  Signal<Scene*, Scene*> activeSceneChanged;  // previous (null at first), new
  Signal<Scene&> sceneLoaded;
  Signal<const std::string&> sceneUnloaded;

  // ---- searches in all open scenes, the kept objects last
  template <class T>
  T* Find(Search which = Search::Active) const {
    for (Scene* scene : GetScenes())
      if (auto* found = scene->GetRoot().template Find<T>(which)) return found;
    return nullptr;
  }
  template <class T>
  std::vector<T*> FindAll(Search which = Search::Active) const {
    std::vector<T*> all;
    for (Scene* scene : GetScenes())
      for (T* found : scene->GetRoot().template FindAll<T>(which)) all.push_back(found);
    return all;
  }
  Object* FindByName(std::string_view name, Search which = Search::Active) const;
  Object* FindByTag(std::string_view tag, Search which = Search::Active) const;
  std::vector<Scene*> GetScenes() const;

  Templates templates;

  /// Changes whenever an object or component comes, goes, moves in the tree, or starts or stops running.
  std::uint64_t GetTreeVersion() const { return _treeVersion; }
  /// For components: what others keep about the tree is out of date.
  void NoteTreeChange() { ++_treeVersion; }

  // ---- the frame, in this order
  void Start();
  void Update();
  void LateUpdate();
  void TellRectChanges();
  /// Destroys what was to go at the end of the frame.
  void EndFrame();

  Scope scope;

 private:
  friend class Component;
  friend class Object;
  friend class Scene;
  friend class Transform;

  Task<void> Replace(std::string name, float delay, Task<void> before);
  template <class F>
  void ForRunning(F call);

  Container& _project;
  Hooks _hooks;
  std::uint64_t _treeVersion = 0;
  std::unique_ptr<Scene> _kept, _active;
  std::vector<Ref<Component>> _running;
  std::vector<Ref<Object>> _resized, _doomed;
  // What was torn down this frame; its own calls may still be on the stack.
  std::vector<std::unique_ptr<Object>> _deadObjects;
  std::vector<std::unique_ptr<Scene>> _deadScenes;
  Task<void> _lastLoad;
};

}  // namespace engine
