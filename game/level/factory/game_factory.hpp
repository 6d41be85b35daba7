#pragma once
#include <set>

#include "engine/container/container.hpp"
#include "engine/scene/world.hpp"
#include "game/boosters/api/boosters.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/level/api/game_factory.hpp"
#include "game/level/api/game_mode.hpp"
#include "game/level/api/internal_location.hpp"
#include "game/level/factory/gameplay_assets_provider.hpp"
#include "game/ui/api/loader.hpp"

namespace game::level {

class LevelMediator;

/// Builds the levels that the open scene plays, one after the other.
class GameFactory final : public Implements<IGameFactory> {
 public:
  GameFactory(World& world, IGameplayAssetsProvider& assets, IGameModesFactory& modes, ui::ILoaderService& loader,
              boosters::ICoinsStacksOnEpisodeSpawner& coins,
              currencies::IAllSingleValuablesOnEpisodeSpawnerFacade& valuables,
              Optional<IInternalLocationAccessProvider> locationAccess);

  EpisodeSettings GetOpenedEpisodeSettings() const override;
  ILevelMediator* FindMediator() override;
  IHudFacade* FindHud() override;

  Task<> WarmUpEpisodePrefab(EpisodeSettings episode) override;
  Task<Ref<Episode>> CreateEpisode(EpisodeSettings episode) override;
  Task<Ref<Episode>> CreateEventModeEpisode(EpisodeSettings episode, int itemsAmount, int interactiveAmount) override;
  Task<Ref<Episode>> CreateDailyModeEpisode(EpisodeSettings episode, int itemsAmount) override;

  void CreateCurtain() override;
  void DestroyCurtain() override;

  Task<Sprite> LoadItemSprite(data::HiddenObjectConfig config) override;
  void Cleanup() override;

 private:
  /// `choose` may still take objects out of the level.
  Task<Ref<Episode>> Create(EpisodeSettings episode, std::function<void(Episode&)> choose);
  Task<Object*> Load(EpisodeSettings episode);
  const Object* LoadInternalLocation(const std::string& name);
  std::vector<std::string> GetInternalLocationNames(const Object& level, const EpisodeSettings& episode) const;
  Task<> CreateInternalLocations(Ref<Episode> episode);
  void ReleaseUnused();
  LevelMediator* FindLevel() const;

  World& _world;
  IGameplayAssetsProvider& _assets;
  IGameModesFactory& _modes;
  ui::ILoaderService& _loader;
  boosters::ICoinsStacksOnEpisodeSpawner& _coins;
  currencies::IAllSingleValuablesOnEpisodeSpawnerFacade& _valuables;
  Optional<IInternalLocationAccessProvider> _locationAccess;

  // Those found last.
  mutable Ref<LevelMediator> _mediator;
  Ref<IHudFacade> _hud;
  Ref<Episode> _episodeOnScene;
  /// The names of what the last level needs, and of what is loaded in all.
  std::set<std::string> _neededAssets, _loadedAssets;
  std::optional<Completion<>> _episodeLoaded;

 public:
  Scope scope;
};

}  // namespace game::level
