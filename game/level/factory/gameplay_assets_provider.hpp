#pragma once
#include <map>
#include <set>

#include "engine/async/task.hpp"
#include "engine/container/implements.hpp"
#include "engine/draw/sprite.hpp"
#include "engine/scene/world.hpp"
#include "game/game.hpp"

namespace game::level {

/// Loads what belongs to single levels. It stays loaded until it is released.
struct IGameplayAssetsProvider {
  virtual ~IGameplayAssetsProvider() = default;
  /// The template with this name, with everything that it shows. Throws if there is none.
  virtual Task<Object*> LoadTemplateAsync(std::string address) = 0;
  /// The clean picture of an item.
  virtual Task<Sprite> LoadSpriteAsync(std::string address) = 0;
  /// What was never loaded is ignored.
  virtual void Release(const std::string& address) = 0;
  virtual void CleanUp() = 0;
};

class GameplayAssetsProvider final : public Implements<IGameplayAssetsProvider> {
 public:
  explicit GameplayAssetsProvider(World& world) : _world(world) {}

  Task<Object*> LoadTemplateAsync(std::string address) override;
  Task<Sprite> LoadSpriteAsync(std::string address) override;
  void Release(const std::string& address) override;
  void CleanUp() override;

 private:
  World& _world;
  std::set<std::string> _templates;
  std::map<std::string, Sprite> _sprites;

 public:
  Scope scope;
};

}  // namespace game::level
