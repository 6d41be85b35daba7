#include "game/daily/wheel/wheel_of_fortune.hpp"

#include <numeric>
#include <set>

#include "engine/log/logger.hpp"

namespace game::daily {

const Logger kLogger("WheelOfFortune");

void WheelOfFortune::Initialization() {
  KeepSpinInGroup();
  Update();
  scope.Add(_rewards.OnAnyChange().Subscribe([this] { Update(); }));
  scope.Add(_data.OnDataOverride().Subscribe([this] {
    KeepSpinInGroup();
    Clear();
  }));
}

bool WheelOfFortune::IsThere() const {
  return !_prizes.GetSheetData().empty() && !_decoys.GetSheetData().empty() && !_prices.GetSheetData().empty();
}

// ---- groups and spins

std::vector<const WofRewardsData*> WheelOfFortune::GetGroup(int group) const {
  std::vector<const WofRewardsData*> rows;
  for (auto& [id, row] : _prizes.GetSheetData())
    if (row.Group == group) rows.push_back(&row);
  return rows;
}

void WheelOfFortune::KeepSpinInGroup() {
  if (!IsThere()) return;
  auto& model = GetModel();
  if (GetGroup(model.Group).empty()) model.Group = _prizes.GetSheetData().begin()->second.Group;
  const auto [first, last] = std::ranges::minmax(GetGroup(model.Group), {}, &WofRewardsData::Spin);
  model.SpinCount = std::clamp(model.SpinCount, first->Spin, last->Spin);
}

/// One group after the other; once all were there, any of them.
void WheelOfFortune::OnNewDay() {
  if (!IsThere()) return;
  std::set<int> groups;
  for (auto& [id, row] : _prizes.GetSheetData()) groups.insert(row.Group);
  auto& model = GetModel();
  if (model.RandomGroup)
    model.Group = Random::Shared().Pick(groups);
  else if (model.Group < *groups.rbegin())
    model.Group = std::clamp(model.Group + 1, *groups.begin(), *groups.rbegin());
  else
    model.Group = *groups.rbegin(), model.RandomGroup = true;
  model.SpinCount = 0;
  KeepSpinInGroup();
  Clear();
}

void WheelOfFortune::Clear() {
  _sectors.reset();
  _cleared.Emit();
  Update();
}

void WheelOfFortune::CountSpin() {
  ++GetModel().SpinCount;
  KeepSpinInGroup();
  _saving.RequestSave();
  _broker.Publish(WoFSpinEndMessage());
  Update();
}

// ---- prices

std::shared_ptr<const data::IReward> WheelOfFortune::GetPrice() const {
  const auto& prices = _prices.GetSheetData();
  if (_settings.InfinityWheelOfFortune || prices.empty()) return nullptr;
  int dearest = 0;
  for (auto& [id, row] : prices) dearest = std::max(dearest, row.Spin);
  const int spin = std::min(_data.GetData().SpinCount, dearest);
  const auto row = std::ranges::find_if(prices, [&](auto& price) { return price.second.Spin == spin; });
  return (row == prices.end() ? std::prev(prices.end()) : row)->second.Price;
}

void WheelOfFortune::Update() {
  const auto price = GetPrice();
  _canSpin.Set(IsThere() && (!price || _exchanger.CanSpend(*price)));
  _priceChanged.Emit();
}

// ---- what lies on the wheel

const WheelSectors& WheelOfFortune::GetSectors() {
  if (!_sectors) Deal();
  return *_sectors;
}

void WheelOfFortune::Deal() {
  std::vector<std::shared_ptr<const data::IReward>> rewards;
  const auto prize = DrawPrize();
  rewards.push_back(prize);
  std::vector<const WofFakeRewardsData*> decoys;
  for (auto& [id, row] : _decoys.GetSheetData()) decoys.push_back(&row);
  Random::Shared().Shuffle(decoys);
  std::set<int> types;
  for (auto* decoy : decoys)
    if (rewards.size() < kSectors && types.insert(decoy->Type).second) rewards.push_back(decoy->Reward);
  rewards.resize(kSectors);  // where decoys are missing, fields are empty

  std::vector<std::size_t> places(kSectors);
  std::iota(places.begin(), places.end(), 0);
  Random::Shared().Shuffle(places);
  _sectors.emplace();
  for (std::size_t place = 0; place < kSectors; ++place) {
    _sectors->rewards.push_back(rewards[places[place]]);
    if (places[place] == 0) _sectors->winner = place;
  }
}

std::shared_ptr<const data::IReward> WheelOfFortune::DrawPrize() const {
  const auto& model = _data.GetData();
  const auto group = GetGroup(model.Group);
  const auto row = std::ranges::find(group, model.SpinCount, &WofRewardsData::Spin);
  if (row == group.end()) {
    kLogger.Error("No data for group {0} and spin {1}", model.Group, model.SpinCount);
    return nullptr;
  }
  const auto getPrize = [](const WofRewardsData* prize) {
    return prize->rewards.empty() ? nullptr : prize->rewards[0];
  };
  if ((*row)->Chance <= 0) return getPrize(*row);
  WeightedRandomHolder<std::shared_ptr<const data::IReward>> prizes;
  for (auto* prize : group)
    if (prize->Chance > 0 && getPrize(prize)) prizes.AddEntry(getPrize(prize), prize->Chance);
  return prizes.GetRandom();
}

}  // namespace game::daily
