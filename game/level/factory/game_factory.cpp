#include "game/level/factory/game_factory.hpp"

#include "engine/async/waits.hpp"
#include "engine/log/logger.hpp"
#include "engine/records/random.hpp"
#include "engine/scene/component_type.hpp"
#include "game/level/api/hud.hpp"
#include "game/level/camera/camera_on_level_control.hpp"
#include "game/level/mediator/level_mediator.hpp"
#include "game/level/objects/level_all_hidden_objects.hpp"
#include "game/level/puzzles/puzzle_facade.hpp"

namespace game::level {
namespace {

Object& GetObjectOf(auto& part) { return dynamic_cast<Component&>(part).GetObject(); }

/// So many things stay, drawn by lot. What lies in producers isn't counted.
void HideAllBut(int amount, const Episode& episode) {
  auto objects = episode.GetObject().FindAll<HiddenObject>();
  std::erase_if(objects, [](auto* object) { return object->GetObject().template FindAbove<IHiddenObjectProducer>(); });
  Random::Shared().Shuffle(objects);
  for (std::size_t i = std::size_t(std::max(amount, 0)); i < objects.size(); ++i) objects[i]->HideImmediately();
}

/// They can't be found, and don't count.
void HideObjectsInDisabledProducers(const Object& level) {
  for (auto* producer : level.FindAll<IHiddenObjectProducer>())
    if (!dynamic_cast<Component&>(*producer).IsEnabled())
      for (auto* object : GetObjectOf(*producer).FindAll<HiddenObject>()) object->HideImmediately();
}

/// What lies behind a puzzle that was put together wrongly doesn't count.
void HideWhatCannotBeSolved(const Object& location) {
  for (auto* puzzle : location.FindAll<PuzzleFacade>()) {
    if (puzzle->CanBeSolved()) continue;
    puzzle->GetObject().SetActive(false);
    Log(LogLevel::Error, puzzle->GetObject().GetPath() + " can't be solved, and is left out");
  }
}

}  // namespace

GameFactory::GameFactory(World& world, IGameplayAssetsProvider& assets, IGameModesFactory& modes,
                         ui::ILoaderService& loader, boosters::ICoinsStacksOnEpisodeSpawner& coins,
                         currencies::IAllSingleValuablesOnEpisodeSpawnerFacade& valuables,
                         Optional<IInternalLocationAccessProvider> locationAccess)
    : _world(world),
      _assets(assets),
      _modes(modes),
      _loader(loader),
      _coins(coins),
      _valuables(valuables),
      _locationAccess(locationAccess) {}

LevelMediator* GameFactory::FindLevel() const {
  if (!_mediator) _mediator = _world.Find<LevelMediator>();
  return _mediator.Get();
}

ILevelMediator* GameFactory::FindMediator() { return FindLevel(); }

IHudFacade* GameFactory::FindHud() {
  if (!_hud) _hud = _world.Find<IHudFacade>();
  return _hud.Get();
}

EpisodeSettings GameFactory::GetOpenedEpisodeSettings() const {
  auto* level = FindLevel();
  return level ? level->GetEpisodeSettings() : EpisodeSettings();
}

// ---- assets

Task<> GameFactory::WarmUpEpisodePrefab(EpisodeSettings episode) { co_await Load(std::move(episode)); }

Task<Object*> GameFactory::Load(EpisodeSettings episode) {
  std::string key = _modes.CreateGameModeFor(episode.GameModeType)->GetEpisodeAssetKey(episode);
  std::set<std::string> needed{key};
  auto loading = _assets.LoadTemplateAsync(key);
  // What it shows and asks for is known before its pictures are there.
  Object* level = _world.templates.Get(key);
  if (!level) co_return co_await loading;
  std::vector<Task<Sprite>> sprites;
  auto load = [&](const data::HiddenObjectConfig& config) {
    if (needed.insert(config.ImageName).second) sprites.push_back(LoadItemSprite(config));
  };
  auto* things = level->Find<LevelAllHiddenObjects>();
  if (!things) throw std::runtime_error(key + " has no list of its things");
  for (auto& config : things->GetUniqueObjectConfigsSet()) load(config);
  for (auto& name : GetInternalLocationNames(*level, episode)) {
    needed.insert(name);
    if (auto* location = LoadInternalLocation(name))
      for (auto* object : location->FindAll<HiddenObject>()) load(object->GetHiddenObjectConfig());
  }
  co_await loading;
  co_await WhenAll(std::move(sprites));
  _loadedAssets.insert(needed.begin(), needed.end());
  _neededAssets = std::move(needed);
  co_return level;
}

Task<Sprite> GameFactory::LoadItemSprite(data::HiddenObjectConfig config) {
  return _assets.LoadSpriteAsync(config.ImageName);
}

/// Nobody waits for its pictures: they are there before the player opens it. Null where it can't be had; its level is
/// played without it.
const Object* GameFactory::LoadInternalLocation(const std::string& name) {
  if (!_world.templates.Has(name)) {
    Log(LogLevel::Error, "there is no close-up " + name);
    return nullptr;
  }
  try {
    scope.Start([this, name]() -> Task<> { co_await _assets.LoadTemplateAsync(name); });
    return _world.templates.Get(name);
  } catch (const std::exception&) {
    LogException(std::current_exception(), name);
    return nullptr;
  }
}

void GameFactory::ReleaseUnused() {
  std::erase_if(_loadedAssets, [this](const std::string& asset) {
    if (_neededAssets.contains(asset)) return false;
    _assets.Release(asset);
    return true;
  });
}

void GameFactory::Cleanup() {
  _assets.CleanUp();
  _loadedAssets.clear();
}

// ---- levels

Task<Ref<Episode>> GameFactory::CreateEpisode(EpisodeSettings episode) { return Create(std::move(episode), {}); }

Task<Ref<Episode>> GameFactory::CreateEventModeEpisode(EpisodeSettings episode, int itemsAmount,
                                                       int interactiveAmount) {
  return Create(std::move(episode), [=](Episode& created) {
    HideAllBut(itemsAmount, created);
    auto producers = created.GetObject().FindAll<IHiddenObjectProducer>();
    std::erase_if(producers, [](auto* producer) {
      return !dynamic_cast<Component&>(*producer).IsEnabled() || !GetObjectOf(*producer).template Find<HiddenObject>();
    });
    Random::Shared().Shuffle(producers);
    for (std::size_t i = std::size_t(std::max(interactiveAmount, 0)); i < producers.size(); ++i)
      GetObjectOf(*producers[i]).SetActive(false);
  });
}

Task<Ref<Episode>> GameFactory::CreateDailyModeEpisode(EpisodeSettings episode, int itemsAmount) {
  return Create(std::move(episode), [=](Episode& created) { HideAllBut(itemsAmount, created); });
}

Task<Ref<Episode>> GameFactory::Create(EpisodeSettings episode, std::function<void(Episode&)> choose) {
  if (_episodeOnScene && _episodeOnScene->EpisodeSettings != episode) {
    // Its pictures go before others come: both together would be the most that the game ever takes.
    _episodeOnScene->GetObject().DestroyNow();
    _neededAssets.clear();
    ReleaseUnused();
    co_await Frames(2);
  }
  Object* level = co_await Load(episode);
  auto* mediator = FindLevel();
  if (!mediator) throw std::runtime_error("a level needs an open level scene");
  if (_episodeOnScene) _episodeOnScene->GetObject().DestroyNow();

  Ref<Episode> created = _world.templates.Copy(*level, mediator->GetObject()).Need<Episode>();
  _episodeOnScene = created;
  created->EpisodeSettings = episode;
  created->GetObject().SetAsFirstSibling();
  if (choose) choose(*created);
  co_await CreateInternalLocations(created);
  HideObjectsInDisabledProducers(created->GetObject());
  created->GetObject().Find<LevelAllHiddenObjects>()->InitAllObjects();
  if (auto* camera = _world.Find<CameraOnLevelControl>()) camera->ShowEpisode(*created);
  ReleaseUnused();
  _coins.Spawn(*created);
  _valuables.Spawn(*created);
  co_return created;
}

// ---- close-ups

/// Of the templates with what they show; none where the player has no access.
std::vector<std::string> GameFactory::GetInternalLocationNames(const Object& level,
                                                               const EpisodeSettings& episode) const {
  std::vector<std::string> names;
  if (episode.GameModeType == GameModeType::Event) return names;
  if (_locationAccess && !_locationAccess->HasAccess(episode)) return names;
  auto mode = _modes.CreateGameModeFor(episode.GameModeType);
  for (auto* opener : level.FindAll<IInternalLocationOpener>())
    names.push_back(mode->GetInternalLocationName(opener->GetLocationName(), episode));
  return names;
}

Task<> GameFactory::CreateInternalLocations(Ref<Episode> episode) {
  auto openers = episode->GetObject().FindAll<IInternalLocationOpener>();
  auto names = GetInternalLocationNames(episode->GetObject(), episode->EpisodeSettings);
  if (names.empty()) {
    for (auto* opener : openers) {
      opener->SetInteractable(false);
      Log(LogLevel::Debug, "SetInteractable False for " + GetObjectOf(*opener).GetName());
    }
    co_return;
  }
  const Object* frame = co_await _assets.LoadTemplateAsync("InternalLocationBase");
  for (std::size_t i = 0; i < openers.size(); ++i) {
    const Object* content = LoadInternalLocation(names[i]);
    if (!content) continue;
    Object& parent = *GetObjectOf(*openers[i]).GetParent();
    auto& location = _world.templates.Copy(*frame, parent).Need<IInternalLocation>();
    GetObjectOf(location).transform.SetLocalScale(0);  // until it opens
    try {
      HideWhatCannotBeSolved(_world.templates.Copy(*content, location.GetContentPoint()));
      openers[i]->SetLocation(location);
    } catch (const std::exception&) {
      LogException(std::current_exception(), names[i]);
      GetObjectOf(location).DestroyNow();
    }
  }
}

// ---- the curtain

void GameFactory::CreateCurtain() {
  if (_loader.IsActive()) return;
  _episodeLoaded.emplace();
  scope.Start(
      [this] { return _loader.RunAsync(FollowTime(0.5, _episodeLoaded->GetTask()), ui::TipsGameMode::None, false); });
}

void GameFactory::DestroyCurtain() {
  if (_episodeLoaded) _episodeLoaded->Set();
  _loader.DisableLoaderView();
}

}  // namespace game::level
