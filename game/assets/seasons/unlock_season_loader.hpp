#pragma once
#include "engine/container/lifecycle.hpp"
#include "game/assets/api/content_loaders.hpp"
#include "game/level/api/game_mode.hpp"

namespace game::assets {

/// Downloads a season as soon as it opens, so that it is there when the player comes to it.
class UnlockSeasonLoader final : public Implements<engine::IInitializable> {
 public:
  UnlockSeasonLoader(ISeasonLoader& seasons, level::IGameEvents& events) : _seasons(seasons), _events(events) {}

  void Initialize() override {
    scope.Add(_events.OnSeasonUnlock().Subscribe([this](const std::string& season) {
      scope.Start([this, season] { return _seasons.LoadSeason(season, false); });
    }));
  }

 private:
  ISeasonLoader& _seasons;
  level::IGameEvents& _events;

 public:
  Scope scope;
};

}  // namespace game::assets
