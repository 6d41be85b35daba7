/*
 * Builds a scene around its root object and ends it in a fixed order.
 */
#include "engine/scene/scene.hpp"

#include "engine/container/container.hpp"
#include "engine/scene/world.hpp"

namespace engine {

Scene::Scene(World& world, std::string name, std::unique_ptr<Container> container)
    : _world(world), _name(std::move(name)), _container(std::move(container)), _root(*this, _name) {
  _root._isActiveInTree = IsLive();
}

Scene::~Scene() = default;

Container& Scene::GetContainer() const {
  if (!_container) throw std::logic_error(_name + " has no container");
  return *_container;
}

void Scene::End() {
  scope.Close();
  _root.CloseScopes();
  _container->End();
  _root.TearDown();
  // Comes last, so references to the scene still work while its objects are torn down; the
  // destructor's own Forget then does nothing.
  Forget();
}

}  // namespace engine
