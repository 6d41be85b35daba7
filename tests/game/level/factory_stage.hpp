#pragma once
#include <fstream>

#include "engine/input/back_key.hpp"
#include "game/level/factory/game_factory.hpp"
#include "tests/game/level/level_stage.hpp"

namespace game::level {

/// Knows what is loaded.
struct TestAssets final : Implements<IGameplayAssetsProvider> {
  explicit TestAssets(World& world) : world(world) {}
  Task<Object*> LoadTemplateAsync(std::string address) override {
    loaded.insert(address);
    co_return world.templates.Get(address);
  }
  Task<Sprite> LoadSpriteAsync(std::string address) override {
    loaded.insert(address);
    co_return Sprite();
  }
  void Release(const std::string& address) override { loaded.erase(address); }
  void CleanUp() override { loaded.clear(); }

  World& world;
  std::set<std::string> loaded;
  Scope scope;
};

struct TestLoader final : Implements<ui::ILoaderService> {
  bool IsActive() const override { return false; }
  Task<> RunAsync(engine::Progress, ui::TipsGameMode, bool) override { co_return; }
  void DisableLoaderView() override {}
  Scope scope;
};

/// A level scene in which levels are built out of templates, as in the game.
struct FactoryStage : LevelStage {
  /// When all that it asks for is bound.
  void CreateFactory() {
    project.BindInstance(backKey).Self();
    project.BindInstance(assets).Interfaces();
    project.BindInstance(loader).Interfaces();
    factory = project.Create<GameFactory>();
  }

  void AddTemplate(std::string name, std::string content) {
    std::ofstream(folder / (name + ".xml")) << fmt::format(R"(<object name="{}">{}</object>)", name, content);
    world.templates.AddFolder(folder.GetPath());
  }
  void AddLevel(int episode, const std::string& items) {
    AddTemplate(fmt::format("Classic_1_{}", episode), "<Episode/><LevelAllHiddenObjects/>" + items);
  }
  Object& Start(int episode, std::string season = "countryside") {
    auto created = factory->CreateEpisode({GameModeType::Classic, std::move(season), episode});
    RunFrames(3);
    mediator->StartLevel(*created.GetResult(), nullptr);
    RunFrames(2);
    return created.GetResult()->GetObject();
  }
  int CountItems() { return mediator->GetAllHiddenObjects().GetTotalProgress().Target; }

  TestAssets assets{world};
  TestLoader loader;
  BackKey backKey;
  std::unique_ptr<GameFactory> factory;
};

}  // namespace game::level
