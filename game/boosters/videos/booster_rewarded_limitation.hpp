#pragma once
#include "engine/container/implements.hpp"
#include "engine/container/parameters.hpp"
#include "engine/files/preferences.hpp"
#include "engine/records/ordered_map.hpp"
#include "game/boosters/api/boosters.hpp"
#include "game/core/api/clocks.hpp"
#include "game/daily/api/daily_reset.hpp"
#include "game/data/api/remote_models.hpp"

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

/// Keeps the counts on the device. The daily reset clears them.
class RewardedAdLimitationHandler final : public Implements<IRewardedAdLimitationHandler, daily::IRewardsTimeResetter> {
 public:
  static constexpr std::string_view kKey = "games.zelmor.boosters_rewarded_day_limits";

  RewardedAdLimitationHandler(Preferences& preferences, const core::ILocalTimeProvider& clock,
                              daily::IRewardsTimerService& reset)
      : _preferences(preferences), _clock(clock), _onReset(reset.Register(*this)) {}

  bool HasReachedLimitation(BoosterType booster, int initialLimit) override;
  void IncreaseShowCount(BoosterType booster, int initialLimit, int delta) override;
  void OnRewardsTimerReset() override { _preferences.SetRecord(kKey, BoosterButtonsRewardedAdLimitation()); }

 private:
  /// As it is saved; the booster's record is there.
  BoosterButtonsRewardedAdLimitation Read(BoosterType booster, int initialLimit);

  Preferences& _preferences;
  const core::ILocalTimeProvider& _clock;
  Subscription _onReset;
};

}  // namespace game::boosters
