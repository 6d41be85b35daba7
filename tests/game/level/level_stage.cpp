#include "tests/game/level/level_stage.hpp"

#include "engine/files/content.hpp"
#include "tests/game/characters/bound_characters.hpp"

namespace game::level {

LevelStage::LevelStage() {
  world.templates.AddFolder(GetContentFolder() / "templates");
  project.BindInstance(world).Self();
  characters::BindCharacters(project);
  project.BindInstance(broker).Self();
  project.BindInstance(lock).Self();
  project.BindInstance(events).Self();
  project.BindInstance(seasons).Interfaces();
  project.BindInstance(saves).Interfaces();
  project.BindInstance(windows).Interfaces();
  project.BindInstance(classic).Interfaces();
  project.BindInstance(premium).Interfaces();
  project.BindInstance(owned).Interfaces();
  project.BindInstance(modes).Interfaces();
  BindSeasonLevels(project);
  Object& root = Add("Level");
  mediator = &root.Add<LevelMediator>();
  root.Add<LevelFinishHandler>();
}

void LevelStage::StartLevel(const std::vector<std::string>& items, EpisodeSettings episode) {
  if (level) level->GetObject().DestroyNow();
  Object& root = Add("episode", &mediator->GetObject());
  level = root.Add<Episode>();
  level->EpisodeSettings = std::move(episode);
  auto& all = root.Add<LevelAllHiddenObjects>();
  for (auto& name : items) {
    Object& item = Add(name, &root);
    item.SetActive(false);  // its name is set before it's created
    auto& hidden = item.Add<HiddenObject>();
    FieldsOf<HiddenObject>().SetText(&hidden, name + " 1");
    item.SetActive(true);
  }
  all.InitAllObjects();
  mediator->StartLevel(*level, nullptr);
}

}  // namespace game::level
