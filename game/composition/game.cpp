#include "game/composition/game.hpp"

#include "engine/files/content.hpp"
#include "game/composition/common_installer.hpp"
#include "game/data/api/products.hpp"
#include "game/devtools/developer_installer.hpp"
#include "game/devtools/developers.hpp"
#include "services/local/installer.hpp"

namespace game {

Game::Game(Host& host, devtools::Developers* developers, const std::filesystem::path& settings)
    : _host(host),
      _outsideWorld(host.dataFolder, {settings, host.dataFolder.GetPath("services.json")}),
      _screen(host.device.GetView().Size()),
      _world(_project, GetSceneHooks()),
      _loop(host, _project, _world, _screen, _touchLock) {
  BindHost();
  InstallOutsideWorld();
  if (developers) _project.Install<devtools::DeveloperInstaller>(*developers);
  Install(GetProjectSteps(), _project);
  _world.templates.AddFolder(GetContentFolder() / "templates");
  _world.templates.AddFolder(GetContentFolder() / "levels");
}

Game::~Game() {
  // What flows give back when they end may lie in the world, which goes before the services do.
  ProgramScope().Cancel();
  _project.CloseScopes();
  _host.application.hasRestarted = true;
}

void Game::BindHost() {
  _project.BindInstance(_host.preferences).Self();
  _project.BindInstance(_host.dataFolder).Self();
  _project.BindInstance(_host.device).Self();
  _project.BindInstance(_host.painter).Self();
  _project.BindInstance(_host.application).Self();
  _project.BindInstance(_host.input).Self();
  _project.BindInstance(_host.backKey).Self();
  _project.BindInstance(_host.textInput).Self();
  _project.BindInstance(_host.queue).Self();
  _project.BindInstance(_host.sound).Self();
  _project.BindInstance(_host.vibrator).Self();
  _project.BindInstance(_screen).Self();
  _project.BindInstance(_touchLock).Self();
  _project.BindInstance(_world).Self();
  _project.BindInstance(_loop).Self();
  _project.BindInstance(_loop.renderer).Self();
}

void Game::InstallOutsideWorld() {
  _project.BindInstance(_outsideWorld).Self();
  _project.Install<LocalServicesInstaller>(
      LocalGame{.name = "Lost & Clover",
                .version = "1.0.0",
                .contentFolder = GetContentFolder() / "server",
                .getPrice = [this](const std::string& product) {
                  auto* products = _project.TryGet<data::IIAPProductProvider>();
                  return products ? std::llround(products->GetProduct(product).PriceUSD * 100) : 0;
                }});
}

World::Hooks Game::GetSceneHooks() {
  return {.prepare = nullptr,
          .compose = [](Scene& scene) { Install(GetSceneSteps(scene.GetName()), scene.GetContainer()); },
          .start = [](Scene& scene) { scene.GetContainer().Start(); }};
}

}  // namespace game
