#include "game/events/boxes/challenge_boxes.hpp"

#include "engine/records/random.hpp"

namespace game::events {

std::vector<ChallengeBoxStatus>& ChallengeBoxes::Find(const EventConfigData& event) {
  auto& all = _data.GetData().Challenge.ChallengeBoxStatuses;
  const DateTime now = _clock.GetServerTime(), tomorrow = now.Date().AddDays(1);
  std::erase_if(all, [&](auto& boxes) {
    const DateTime end = ReadDate(boxes._expiredAt);
    return end < now || core::IsFromWrongClock(end, tomorrow) || boxes.ChallengeBoxStatuses.size() != kTiers;
  });
  auto found = std::ranges::find(all, event.ID, &EventChallengeBoxStatus::EventId);
  if (found == all.end()) {
    found = all.insert(found, {._expiredAt = tomorrow.ToString(), .EventId = event.ID});
    for (int tier = 1; tier <= kTiers; ++tier) found->ChallengeBoxStatuses.push_back(Draw(event, tier));
    _saving.RequestSave();
  }
  return found->ChallengeBoxStatuses;
}

ChallengeBoxStatus ChallengeBoxes::Draw(const EventConfigData& event, int tier) const {
  std::vector<const EventChallengeBoxData*> rows;
  for (auto& [id, row] : _table.GetSheetData())
    if (row.EventId == event.Name && row.Tier == tier) rows.push_back(&row);
  ChallengeBoxStatus box{.EventId = event.ID};
  if (!rows.empty()) box.ChallengeBox = *Random::Shared().Pick(rows);
  return box;
}

const EventChallengeBoxData* ChallengeBoxes::TryClaim(const EventConfigData& event, int stars) {
  auto& boxes = Find(event);
  int tier = _events.IsPassBought(event) ? kTiers : kTiers - 1;
  while (tier > 0 && boxes[std::size_t(tier - 1)].IsClaimed()) --tier;
  tier = std::min(tier, stars);
  if (tier <= 0 || boxes[std::size_t(tier - 1)].IsClaimed()) return nullptr;
  auto& box = boxes[std::size_t(tier - 1)];
  box._claimedAt = _clock.GetServerTime().ToString();
  _saving.RequestSave();
  return &box.ChallengeBox;
}

}  // namespace game::events
