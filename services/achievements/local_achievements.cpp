#include "services/achievements/local_achievements.hpp"

#include "engine/async/waits.hpp"

namespace services {

engine::Task<std::vector<Achievement>> LocalAchievements::Load() {
  co_await engine::DelayReal(0);
  std::vector<Achievement> all;
  if (!_account.IsSignedIn().Get()) co_return all;
  for (const auto& [id, percent] : _world.Load<Percents>("achievements")) all.push_back({id, percent});
  co_return all;
}

engine::Task<bool> LocalAchievements::Report(std::string id, double percent) {
  co_await engine::DelayReal(0);
  if (!_account.IsSignedIn().Get()) co_return false;
  auto percents = _world.Load<Percents>("achievements");
  percents[id] = std::max(percents[id], std::min(percent, 100.0));
  _world.Save("achievements", percents);
  co_return true;
}

void LocalAchievements::Show() {
  if (!_account.IsSignedIn().Get() || !_world.prompt) return;
  std::string text = "Achievements";
  for (const auto& [id, percent] : _world.Load<Percents>("achievements"))
    text += fmt::format("\n{}: {:.0f} %", id, percent);
  _world.prompt->Say(text);
}

void LocalAchievements::ResetAll() { _world.Save("achievements", Percents()); }

}  // namespace services
