#include "game/level/end_bonus/level_end_bonus_reward_provider.hpp"

namespace game::level {

std::shared_ptr<const data::IReward> LevelEndBonusRewardProvider::GetNextReward(const EpisodeSettings& finished) {
  data::Rewards rotation;
  for (auto& [_, bonus] : _bonuses.GetSheetData()) {
    if (bonus.Condition == data::SeasonEpisode{finished.SeasonID, finished.EpisodeNumber}) return bonus.Reward;
    if (!bonus.Condition.IsValid()) rotation.push_back(bonus.Reward);
  }
  if (rotation.empty()) return nullptr;
  int& next = _progress.GetData().LastLevelEndBonusIndex;
  const int count = int(rotation.size());
  // The table may have shrunk.
  const bool isThere = next >= 0 && next < count;
  const int now = isThere ? next : 0;
  next = isThere && now + 1 < count ? now + 1 : 0;
  _save.RequestSave();
  return rotation[std::size_t(now)];
}

}  // namespace game::level
