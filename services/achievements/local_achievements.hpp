#pragma once
#include "engine/container/implements.hpp"
#include "services/achievements/achievements.hpp"
#include "services/local/world.hpp"
#include "services/saved_games/saved_games.hpp"

namespace services {

/// Keeps the achievements in a file, for a player who is signed in.
class LocalAchievements final : public engine::Implements<IAchievements> {
 public:
  LocalAchievements(LocalWorld& world, ISavedGames& account) : _world(world), _account(account) {}

  engine::Task<std::vector<Achievement>> Load() override;
  engine::Task<bool> Report(std::string id, double percent) override;
  void Show() override;
  void ResetAll() override;

 private:
  using Percents = engine::OrderedMap<std::string, double>;

  LocalWorld& _world;
  ISavedGames& _account;

 public:
  engine::Scope scope;
};

}  // namespace services
