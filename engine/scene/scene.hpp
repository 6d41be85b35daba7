#pragma once
#include <memory>
#include <string>

#include "engine/scene/object.hpp"

namespace engine {

class Container;
class World;

/// A tree of objects with a container of its own. It ends as a whole: flows first, then the container, then objects.
class Scene final : public Trackable {
 public:
  /// Without a container nothing in it is injected and no hook runs: that is how templates are kept.
  Scene(World& world, std::string name, std::unique_ptr<Container> container);
  ~Scene() override;

  const std::string& GetName() const { return _name; }
  World& GetWorld() const { return _world; }
  bool IsLive() const { return _container != nullptr; }
  Container& GetContainer() const;

  /// Its children are the scene's topmost objects.
  Object& GetRoot() { return _root; }
  Object& AddObject(std::string name) { return _root.AddChild(std::move(name)); }

  /// Lasts as long as the scene.
  Scope scope;

 private:
  friend class World;
  void End();

  World& _world;
  std::string _name;
  std::unique_ptr<Container> _container;
  Object _root;
};

}  // namespace engine
