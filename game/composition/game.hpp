#pragma once
#include "engine/container/container.hpp"
#include "engine/loop/main_loop.hpp"
#include "game/game.hpp"
#include "services/local/world.hpp"

namespace game {

namespace devtools {
class Developers;
}

/// One run of the game, from its composition to a restart or the end. A restart makes a new one on the same host.
class Game {
 public:
  /// Only a program for developers has some.
  /// `settings` of the outside world count before those in the profile.
  explicit Game(Host& host, devtools::Developers* developers = nullptr, const std::filesystem::path& settings = {});
  ~Game();

  /// Initialises all services, the last of which enters the first state of the game.
  void Start() { _project.Start(); }
  /// Plays until the program quits, or the game wants to begin anew.
  void Run() { _loop.Run(); }
  void RunFrame(double elapsed) { _loop.RunFrame(elapsed); }

  MainLoop& GetLoop() { return _loop; }
  World& GetWorld() { return _world; }
  Screen& GetScreen() { return _screen; }
  TouchLock& GetTouchLock() { return _touchLock; }
  Container& GetProject() { return _project; }

 private:
  World::Hooks GetSceneHooks();
  void BindHost();
  void InstallOutsideWorld();

  Host& _host;
  LocalWorld _outsideWorld;
  Container _project;
  Screen _screen;
  TouchLock _touchLock;
  World _world;
  MainLoop _loop;
};

}  // namespace game
