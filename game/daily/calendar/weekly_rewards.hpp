#pragma once
#include "engine/container/message_broker.hpp"
#include "game/core/api/clocks.hpp"
#include "game/core/api/initialization.hpp"
#include "game/daily/api/daily_renewal.hpp"
#include "game/daily/api/task_message.hpp"
#include "game/data/api/sheets.hpp"
#include "game/level/api/messages.hpp"
#include "game/player_data/api/user_data.hpp"

namespace game::daily {

/// One gift of a week: seven rows for its days, the eighth for whoever has all of them.
struct DailyRewardWeeklyData final : data::RewardableSheetData {
  static constexpr data::Sheet kSheet{"DailyRewardWeeklyData", "DailySignInReward"};
  std::string bundle;
  int num = 0;
  std::string nextBundle;
  BOOST_DESCRIBE_CLASS(DailyRewardWeeklyData, (data::RewardableSheetData), (bundle, num, nextBundle), (), ())
};

enum class DailyRewardStatus {
  None,
  ReadyToClaim,
  /// The earliest day that was missed.
  ReadyToClaimForAd,
  Claimed,
  /// Today, before the player has completed an episode.
  WaitingEpisode,
  /// A day to come.
  WaitingTime,
  Missed
};
BOOST_DESCRIBE_ENUM(DailyRewardStatus, None, ReadyToClaim, ReadyToClaimForAd, Claimed, WaitingEpisode, WaitingTime,
                    Missed)

inline constexpr int kDaysInWeek = 7;

struct DailyRewardUserModel {
  DateTime LastEpisodeCompletionTime;
  /// Of the week's first day.
  DateTime FirstRewardDate;
  /// For which date the statuses are.
  DateTime ForceUpdateDate;
  std::vector<DailyRewardStatus> Statuses = std::vector(std::size_t(kDaysInWeek), DailyRewardStatus::None);
  bool IsExtraRewardClaimed = false;
  std::string Bundle;
  /// Whether the button in levels is unfolded.
  bool IsOpened = true;

  void Repair() { Statuses.resize(std::size_t(kDaysInWeek)); }

  BOOST_DESCRIBE_CLASS(DailyRewardUserModel, (),
                       (LastEpisodeCompletionTime, FirstRewardDate, ForceUpdateDate, Statuses, IsExtraRewardClaimed,
                        Bundle, IsOpened),
                       (), ())
};

/// The player has taken a day's gift.
struct DailyRewardClaimedMessage final : Implements<ITaskMessage> {
  std::vector<TaskActionType> GetTasksActionType() const override { return {TaskActionType::DailyRewardReceived}; }
};

/// The calendar: a gift for each day on which the player completes an episode, and one more for all seven.
class WeeklyRewards final : public Extends<MessageReceiver<level::MessageEpisodeCompleted>, IDailyRenewal,
                                           core::IInitializable<core::PreloaderInitializeState>> {
 public:
  WeeklyRewards(player_data::IUserDataProvider<DailyRewardUserModel>& data,
                data::ISheetDataProvider<DailyRewardWeeklyData>& gifts, player_data::ISaveTriggerProvider& saving,
                const core::IServerTimeProvider& clock, MessageBroker& broker)
      : Extends(broker), _data(data), _gifts(gifts), _saving(saving), _clock(clock), _broker(broker) {}

  void Initialization() override;
  void OnNewDay() override { Update(); }

  /// Days count from 0; 7 stands for the whole week.
  DailyRewardStatus GetStatus(int day) const;
  /// Nothing while there are no gifts.
  data::Rewards GetRewards(int day) const;
  /// For nothing: those that were missed wait for a video.
  bool IsAnyReadyToClaim() const;
  /// By which a claim says what it is for: the player may have paid when the week ended.
  DateTime GetWeek() const { return GetModel().FirstRewardDate; }
  /// After the rewards were granted.
  void Claim(DateTime week, int day);
  DailyRewardUserModel& GetModel() const { return _data.GetData(); }

  /// After each change of a status.
  const Signal<>& Updated() const { return _updated; }

 private:
  using Week = std::vector<const DailyRewardWeeklyData*>;

  void OnReceive(const level::MessageEpisodeCompleted&) override;
  void Update();
  void StartWeek(DateTime today);
  void UpdateDays(DateTime today);
  /// One day at a time can be fetched with a video, the earliest.
  void OfferEarliestMissed();
  int GetDayIndex(DateTime date) const { return (date.Date() - GetWeek().Date()).Days(); }

  const OrderedMap<std::string, Week>& GetWeeks() const;
  const Week* FindWeek(std::string_view bundle) const;

  player_data::IUserDataProvider<DailyRewardUserModel>& _data;
  data::ISheetDataProvider<DailyRewardWeeklyData>& _gifts;
  player_data::ISaveTriggerProvider& _saving;
  const core::IServerTimeProvider& _clock;
  MessageBroker& _broker;
  mutable std::optional<OrderedMap<std::string, Week>> _weeks;
  Signal<> _updated;

 public:
  Scope scope;
};

}  // namespace game::daily
