#pragma once
#include "engine/container/container.hpp"
#include "services/local/world.hpp"

namespace services {

/// What the stand-ins must be told of the game.
struct LocalGame {
  std::string name, version;
  std::filesystem::path contentFolder;                  ///< of the content server and the store's packs
  std::function<int64_t(const std::string&)> getPrice;  ///< of a store product, in hundredths of the currency
};

/// Binds a local stand-in for every service. Needs a bound `LocalWorld`.
class LocalServicesInstaller {
 public:
  LocalServicesInstaller(LocalWorld& world, const LocalGame& game) : _world(world), _game(game) {}
  void Install(engine::Container& container);

 private:
  LocalWorld& _world;
  const LocalGame& _game;
};

}  // namespace services
