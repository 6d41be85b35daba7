#include "game/composition/game.hpp"

#include "engine/draw/texture.hpp"

namespace game {

Game::Game(Host& host)
    : _host(host),
      _screen(host.device.GetView().Size()),
      _world(_project, GetSceneHooks()),
      _loop(host, _project, _world, _screen, _touchLock) {
  _project.BindInstance(_host.preferences).Self();
  _project.BindInstance(_host.dataFolder).Self();
  _project.BindInstance(_host.application).Self();
  _project.BindInstance(_host.input).Self();
  _project.BindInstance(_host.backKey).Self();
  _project.BindInstance(_host.textInput).Self();
  _project.BindInstance(_host.queue).Self();
  _project.BindInstance(_screen).Self();
  _project.BindInstance(_touchLock).Self();
  _project.BindInstance(_world).Self();
  _project.BindInstance(_loop.renderer).Self();
  _world.templates.AddFolder(GetContentFolder() / "templates");
}

Game::~Game() { ProgramScope().Cancel(); }

World::Hooks Game::GetSceneHooks() {
  return {.prepare = nullptr, .compose = nullptr, .start = [](Scene& scene) { scene.GetContainer().Start(); }};
}

}  // namespace game
