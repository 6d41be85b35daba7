#pragma once
#include "engine/container/implements.hpp"
#include "engine/container/parameters.hpp"
#include "engine/files/preferences.hpp"
#include "engine/records/ordered_map.hpp"
#include "game/boosters/api/boosters.hpp"
#include "game/core/api/clocks.hpp"
#include "game/daily/api/daily_reset.hpp"
#include "game/data/api/remote_models.hpp"
#include "game/player_data/api/user_data.hpp"

namespace game::boosters {

/// A remote setting replaces all limits at once: what it doesn't name has none.
class BoosterRewardedLimitationProvider final : public Implements<IBoosterRewardedLimitationProvider> {
 public:
  explicit BoosterRewardedLimitationProvider(
      const data::IRemoteModelProvider<data::BoosterRewardedLimitationRemoteModel>& remote)
      : _remote(remote) {}
  int GetLimitation(BoosterType booster) const override;

 private:
  const data::IRemoteModelProvider<data::BoosterRewardedLimitationRemoteModel>& _remote;
};

/// The videos that the player has watched for a booster on one day.
struct RewardedAdLimitation {
  /// The next day's beginning, in local time.
  DateTime ResetDate;
  int MaxAmount = 0, CurrentAmount = 0;
  BOOST_DESCRIBE_CLASS(RewardedAdLimitation, (), (ResetDate, MaxAmount, CurrentAmount), (), ())
};
struct BoosterButtonsRewardedAdLimitation {
  OrderedMap<BoosterType, RewardedAdLimitation> Limitations;
  BOOST_DESCRIBE_CLASS(BoosterButtonsRewardedAdLimitation, (), (Limitations), (), ())
};

/// Keeps the counts on the device. The daily reset clears them. They are written with the progress: a booster and the
/// video that paid for it must not be parted.
class RewardedAdLimitationHandler final : public Implements<IRewardedAdLimitationHandler, daily::IRewardsTimeResetter> {
 public:
  static constexpr std::string_view kKey = "games.zelmor.boosters_rewarded_day_limits";

  RewardedAdLimitationHandler(Preferences& preferences, const core::ILocalTimeProvider& clock,
                              daily::IRewardsTimerService& reset, player_data::ISaveTriggerProvider& saving,
                              player_data::ISaveTriggerObserver& saves)
      : _clock(clock),
        _saving(saving),
        _counts(preferences.GetRecord<BoosterButtonsRewardedAdLimitation>(kKey)),
        _onReset(reset.Register(*this)),
        _onSave(saves.OnSaveRequested().Subscribe([this, &preferences] { preferences.SetRecord(kKey, _counts); })) {}

  bool HasReachedLimitation(BoosterType booster, int initialLimit) override;
  void IncreaseShowCount(BoosterType booster, int initialLimit, int delta) override;
  void OnRewardsTimerReset() override;

 private:
  RewardedAdLimitation& Get(BoosterType booster, int initialLimit);

  const core::ILocalTimeProvider& _clock;
  player_data::ISaveTriggerProvider& _saving;
  BoosterButtonsRewardedAdLimitation _counts;
  Subscription _onReset, _onSave;
};

}  // namespace game::boosters
