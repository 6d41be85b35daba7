#include "services/achievements/local_achievements.hpp"

#include "engine/async/waits.hpp"

namespace services {

const std::string kName = "achievement_";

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
  const double before = std::exchange(percents[id], std::max(percents[id], std::min(percent, 100.0)));
  _world.Save("achievements", percents);
  if (auto* prompt = _world.prompt; prompt && before < 100 && percents[id] == 100)
    prompt->Say(fmt::format("{}: {}", prompt->GetText("device_achievements"), prompt->GetText(kName + id)));
  co_return true;
}

void LocalAchievements::Show() {
  if (!_account.IsSignedIn().Get()) return;
  Question question{.text = "device_achievements", .answers = {"device_close"}};
  for (const auto& [id, percent] : _world.Load<Percents>("achievements"))
    question.list.emplace_back(kName + id, fmt::format("{:.0f} %", percent));
  scope.Start([this, question]() -> engine::Task<void> { co_await _world.Ask(question); });
}

void LocalAchievements::ResetAll() { _world.Save("achievements", Percents()); }

}  // namespace services
