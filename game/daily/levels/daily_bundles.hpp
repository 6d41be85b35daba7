#pragma once
#include "engine/container/message_broker.hpp"
#include "game/core/api/build_settings.hpp"
#include "game/core/api/clocks.hpp"
#include "game/core/api/initialization.hpp"
#include "game/currencies/api/new_gifts.hpp"
#include "game/currencies/api/reward_runtime.hpp"
#include "game/daily/api/daily_renewal.hpp"
#include "game/daily/api/task_message.hpp"
#include "game/daily/levels/daily_level_tables.hpp"
#include "game/lobby/api/tabs.hpp"
#include "game/player_data/api/mode_progress.hpp"
#include "game/player_data/api/user_data.hpp"

namespace game::analytics {
struct IDailyEventsTracker;
}

namespace game::daily {

enum class DayState {
  Locked,
  Active,
  /// Opens with the first new day at or after its start date.
  Cooldown,
  Complete
};
BOOST_DESCRIBE_ENUM(DayState, Locked, Active, Cooldown, Complete)

struct DayInBundleProgress {
  int DayNumber = 0;
  /// One for each completed level.
  int StarCount = 0;
  DayState State = DayState::Locked;
  DateTime StartDate;
  BOOST_DESCRIBE_CLASS(DayInBundleProgress, (), (DayNumber, StarCount, State, StartDate), (), ())
};

struct DailyBundleProgress {
  std::string BundleID;
  bool IsActive = false;
  /// By its number, from 1.
  OrderedMap<int, DayInBundleProgress> DayProgress;

  int GetTotalStarCount() const;
  bool IsComplete() const;

  BOOST_DESCRIBE_CLASS(DailyBundleProgress, (), (BundleID, IsActive, DayProgress), (), ())
};

struct DailyBundleUserModel {
  /// In the order in which they were begun. The last one is played.
  std::vector<DailyBundleProgress> BundleProgress;
  /// All were played once.
  bool IsLoop = false;

  /// Every bundle has its seven days, and no others.
  void Repair();

  BOOST_DESCRIBE_CLASS(DailyBundleUserModel, (), (BundleProgress, IsLoop), (), ())
};

/// A daily level was completed.
struct DailyLevelsStarReceivedMessage final : Implements<ITaskMessage> {
  std::vector<TaskActionType> GetTasksActionType() const override { return {TaskActionType::DailyLevelsStarReceived}; }
};

/// Another level can be played, or none any more.
struct MessageDailyLevelsChanged final : Implements<lobby::IMessageAlertUpdate> {};

/// A completed level that the player has yet to see the star of.
struct DailyLevelNews {
  /// With the star.
  DailyBundleProgress bundle;
  int day = 0;
  /// Null if there are none.
  std::shared_ptr<currencies::NewGifts> gifts;
};

/// The player's way through the bundles of daily levels: each day three levels, one after the other.
class DailyBundles final : public Implements<IDailyRenewal, core::IInitializable<core::PostPreloaderInitializeState>> {
 public:
  DailyBundles(const DailyLevelTables& tables, player_data::IUserDataProvider<DailyBundleUserModel>& data,
               player_data::IUserDataProvider<player_data::ClassicModeProgress>& seasons,
               player_data::ISaveTriggerProvider& saving, const core::IServerTimeProvider& clock,
               const core::BuildSettings& settings, currencies::IRewardReceiver& receiver,
               currencies::IValuableFlights& flights, MessageBroker& broker, analytics::IDailyEventsTracker& tracker)
      : _tables(tables),
        _data(data),
        _seasons(seasons),
        _saving(saving),
        _clock(clock),
        _settings(settings),
        _receiver(receiver),
        _flights(flights),
        _broker(broker),
        _tracker(tracker) {}

  void Initialization() override;
  void OnNewDay() override;

  /// Null if there are no daily levels.
  const DailyBundleProgress* GetCurrent() const;
  /// The one that comes next today, or null.
  const DailyLevelBundleData* GetPlayableLevel() const;
  const Property<bool>& HasActiveLevel() const { return _hasActiveLevel; }

  /// Records its star, and what that leads to; after the last level that is the next bundle.
  void Complete(const DailyLevelBundleData& level);
  /// It can't be played: its star is a present.
  void LeaveOut(const DailyLevelBundleData& level);
  /// Once.
  std::optional<DailyLevelNews> TakeNews() { return std::exchange(_news, std::nullopt); }

  /// After every change of days and bundles.
  const Signal<>& Changed() const { return _changed; }

 private:
  DailyBundleProgress* FindCurrent() const;
  /// False if there is one already.
  bool AddStar(const DailyLevelBundleData& level);
  DateTime GetTomorrow() const;
  /// Begins the first one where none is played, or only one that nobody knows any more.
  void Select();
  std::string ChooseNext();
  void Start(std::string bundleId, DateTime date, DayState state);
  void OpenNextDay();
  /// Null if the star leads to none.
  std::shared_ptr<currencies::NewGifts> GrantGifts(const DailyBundleProgress& bundle,
                                                   const DailyLevelBundleData& level);
  void Tell();

  const DailyLevelTables& _tables;
  player_data::IUserDataProvider<DailyBundleUserModel>& _data;
  player_data::IUserDataProvider<player_data::ClassicModeProgress>& _seasons;
  player_data::ISaveTriggerProvider& _saving;
  const core::IServerTimeProvider& _clock;
  const core::BuildSettings& _settings;
  currencies::IRewardReceiver& _receiver;
  currencies::IValuableFlights& _flights;
  MessageBroker& _broker;
  analytics::IDailyEventsTracker& _tracker;

  Property<bool> _hasActiveLevel;
  std::optional<DailyLevelNews> _news;
  Signal<> _changed;

 public:
  Scope scope;
};

/// From 1 to 21.
inline int GetLevelNumber(const DailyLevelBundleData& level) {
  return level.LaunchIndex + 1 + kLevelsInDay * (level.Position - 1);
}

}  // namespace game::daily
