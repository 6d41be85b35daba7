#pragma once
#include "game/level/api/game_factory.hpp"

namespace game::level {

/// None is open, and none can be.
struct NoLevels : Implements<IGameFactory> {
  EpisodeSettings GetOpenedEpisodeSettings() const override { return {}; }
  ILevelMediator* FindMediator() override { return nullptr; }
  IHudFacade* FindHud() override { return nullptr; }
  Task<> WarmUpEpisodePrefab(EpisodeSettings) override { co_return; }
  Task<Ref<Episode>> CreateEpisode(EpisodeSettings) override { co_return {}; }
  Task<Ref<Episode>> CreateEventModeEpisode(EpisodeSettings, int, int) override { co_return {}; }
  Task<Ref<Episode>> CreateDailyModeEpisode(EpisodeSettings, int) override { co_return {}; }
  void CreateCurtain() override {}
  void DestroyCurtain() override {}
  Task<Sprite> LoadItemSprite(data::HiddenObjectConfig) override { co_return {}; }
  void Cleanup() override {}

  Scope scope;
};

}  // namespace game::level
