#pragma once
#include "game/core/api/episode_settings.hpp"
#include "game/data/api/sheets.hpp"
#include "game/level/end_bonus/level_end_bonus_data.hpp"
#include "game/player_data/api/currencies_user_model.hpp"
#include "game/player_data/api/user_data.hpp"

namespace game::level {

/// Chooses the bonus after each level, and remembers whose turn it is.
class LevelEndBonusRewardProvider final {
 public:
  LevelEndBonusRewardProvider(const data::ISheetDataProvider<LevelEndBonusData>& bonuses,
                              player_data::IUserDataProvider<player_data::CurrenciesUserModel>& progress,
                              player_data::ISaveTriggerProvider& save)
      : _bonuses(bonuses), _progress(progress), _save(save) {}

  /// Null where the table has none.
  std::shared_ptr<const data::IReward> GetNextReward(const EpisodeSettings& finished);

 private:
  const data::ISheetDataProvider<LevelEndBonusData>& _bonuses;
  player_data::IUserDataProvider<player_data::CurrenciesUserModel>& _progress;
  player_data::ISaveTriggerProvider& _save;
};

}  // namespace game::level
