#include "game/currencies/api/reward_track.hpp"

namespace game::currencies {

bool RewardTrack::TryAdd(int points, data::Rewards silver, data::Rewards platinum) {
  const int before = _stages.empty() ? 0 : _stages.back().Points;
  if (points <= before) return false;
  _stages.push_back({int(_stages.size()) + 1, points, points - before, std::move(silver), std::move(platinum)});
  return true;
}

int RewardTrack::GetReached(int points) const {
  return int(std::ranges::upper_bound(_stages, points, {}, &RewardStage::Points) - _stages.begin());
}

const RewardStage& RewardTrack::GetCurrent(int points) const {
  return _stages.at(std::min(std::size_t(GetReached(points)), _stages.size() - 1));
}

std::vector<RewardStage> RewardTrack::GetUnpaid(int reached, int paidSilver, int paidPlatinum) const {
  std::vector<RewardStage> unpaid;
  for (auto& stage : _stages) {
    if (stage.Number > reached || stage.Number <= std::min(paidSilver, paidPlatinum)) continue;
    unpaid.push_back(stage);
    if (stage.Number <= paidSilver) unpaid.back().Silver.clear();
    if (stage.Number <= paidPlatinum) unpaid.back().Platinum.clear();
  }
  return unpaid;
}

void HoldBack(std::vector<RewardStage>& paid, IValuableFlights& flights) {
  for (auto& stage : paid) stage.Unseen = std::make_shared<NewGifts>(stage.GetRewards(), flights);
}

}  // namespace game::currencies
