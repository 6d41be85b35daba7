#include "game/level/factory/game_factory.hpp"

#include "engine/records/random.hpp"
#include "engine/scene/component_type.hpp"
#include "game/level/api/hud.hpp"
#include "game/level/camera/episode_camera.hpp"
#include "game/level/mediator/level_mediator.hpp"
#include "game/level/objects/level_all_hidden_objects.hpp"

namespace game::level {

GameFactory::GameFactory(World& world, IGameplayAssetsProvider& assets, IGameModesFactory& modes,
                         ui::ILoaderService& loader, Optional<boosters::ICoinsStacksOnEpisodeSpawner> coins,
                         Optional<events::IEventEpisodeInitialHiddenObjectsSetup> eventSetup)
    : _world(world), _assets(assets), _modes(modes), _loader(loader), _coins(coins), _eventSetup(eventSetup) {}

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
  Object* level = co_await _assets.LoadTemplateAsync(key);
  std::vector<Task<Sprite>> sprites;
  for (auto& config : level->Find<LevelAllHiddenObjects>()->GetUniqueObjectConfigsSet()) {
    needed.insert(config.ImageName);
    sprites.push_back(LoadItemSprite(config));
  }
  co_await WhenAll(std::move(sprites));
  _loadedAssets.insert(needed.begin(), needed.end());
  _neededAssets = std::move(needed);
  co_return level;
}

Task<Sprite> GameFactory::LoadItemSprite(data::HiddenObjectConfig config) {
  return _assets.LoadSpriteAsync(config.ImageName);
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
  return Create(std::move(episode), [=, this](Episode& created) {
    if (_eventSetup) _eventSetup->Setup(created, itemsAmount, interactiveAmount);
  });
}

Task<Ref<Episode>> GameFactory::CreateDailyModeEpisode(EpisodeSettings episode, int itemsAmount) {
  return Create(std::move(episode), [=](Episode& created) {
    auto objects = created.GetObject().FindAll<HiddenObject>();
    std::erase_if(objects,
                  [](auto* object) { return object->GetObject().template FindAbove<IHiddenObjectProducer>(); });
    Random::Shared().Shuffle(objects);
    for (std::size_t i = std::max(itemsAmount, 0); i < objects.size(); ++i) objects[i]->HideImmediately();
  });
}

Task<Ref<Episode>> GameFactory::Create(EpisodeSettings episode, std::function<void(Episode&)> choose) {
  Object* level = co_await Load(episode);
  auto* mediator = FindLevel();
  if (!mediator) throw std::runtime_error("a level needs an open level scene");
  if (_episodeOnScene) _episodeOnScene->GetObject().DestroyNow();

  Ref<Episode> created = _world.templates.Copy(*level, mediator->GetObject()).Need<Episode>();
  _episodeOnScene = created;
  created->EpisodeSettings = episode;
  created->GetObject().SetAsFirstSibling();
  if (choose) choose(*created);
  created->GetObject().Find<LevelAllHiddenObjects>()->InitAllObjects();
  if (auto* camera = _world.Find<IEpisodeCamera>()) camera->ShowEpisode(*created);
  ReleaseUnused();
  if (_coins) _coins->Spawn(*created);
  co_return created;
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
