#pragma once
#include "engine/async/timers.hpp"
#include "engine/files/content.hpp"
#include "game/core/timers/timer_service.hpp"
#include "game/currencies/rewards/reward_service.hpp"
#include "game/currencies/valuables/spendings.hpp"
#include "game/currencies/valuables/user_data_valuable_storage_adapter.hpp"
#include "game/daily/calendar/weekly_rewards.hpp"
#include "game/daily/installers.hpp"
#include "game/daily/levels/daily_bundles.hpp"
#include "game/daily/new_day/progress_day.hpp"
#include "game/daily/reset/rewards_timer_service.hpp"
#include "game/daily/tasks/task_book.hpp"
#include "game/daily/wheel/wheel_of_fortune.hpp"
#include "game/data/sheets/spread_sheets_database.hpp"
#include "game/platform/api/audio.hpp"
#include "game/player_data/user_date_time_provider.hpp"
#include "game/shop/present/free_present.hpp"
#include "tests/game/player_data/profile.hpp"
#include "tests/support/captured_log.hpp"
#include "tests/support/manual_clock.hpp"

namespace game::daily {

struct NoSubscriptions final : Implements<shop::IUserSubscriptionProvider, shop::ISubscriptionBenefitsProvider> {
  void ActivateSubscription(std::string_view) override {}
  void DeactivateSubscription(std::string_view) override {}
  bool IsSubscriptionActive(std::string_view) const override { return false; }
  bool IsAnySubscriptionActive() const override { return false; }
  bool IsSubscriptionFeatureEnabled() const override { return false; }
  std::vector<std::string> GetActiveSubscriptions() const override { return {}; }
  data::Rewards GetSubscriptionBenefits(std::string_view) const override { return {}; }
  data::Rewards GetSubscriptionBonusRewards(std::string_view) const override { return {}; }
};

/// A player with one device after the other, and the game's own tables.
class DailyStage final : public Implements<tutorials::IFeatureUnlockProvider, platform::IAudioEvents,
                                           data::IRemoteModelProvider<RewardsTimerRemoteModel>> {
 public:
  explicit DailyStage(const std::filesystem::path& tables = GetContentFolder()) : _tables(tables) { Start(); }
  explicit DailyStage(DateTime now) : _tables(GetContentFolder()) {
    clock.now = now.ToUtc();
    Start();
  }
  ~DailyStage() { Quit(); }

  // ---- the device
  void Start() {
    run.emplace(profile, [this](Container& container) {
      container.BindInstance(*this).Interfaces();
      container.BindInstance(clock).Interfaces();
      container.BindInstance(broker).Self();
      container.BindInstance(settings).Self();
      container.BindInstance(std::make_unique<data::SpreadSheetsDatabase>(_tables, "Game")).Interfaces();
      container.Bind<currencies::UserDataValuableStorageAdapter>().Interfaces();
      container.Bind<currencies::RewardService>().Interfaces();
      container.Bind<currencies::Spendings>().Interfaces();
      container.Bind<player_data::UserDateTimeProvider>().Interfaces();
      container.Bind<core::TimerService>().Interfaces();
      container.Bind<RewardsTimerService>().Interfaces();
      container.Install<CalendarInstaller>();
      container.Install<DailyBundlesInstaller>();
      container.Install<WheelInstaller>();
      container.Install<TasksServicesInstaller>();
      container.Bind<NoSubscriptions>().Interfaces();
      data::BindSheet<shop::FreePresentBundleData>(container);
      container.Bind<shop::FreePresent>().Interfaces().Self();
      container.Bind<ProgressDay>().Interfaces();
    });
    core::RunStage<core::PreloaderInitializeState>(run->container);
    PassTime(0);  // the game loads for some frames
    core::RunStage<core::PostPreloaderInitializeState>(run->container);
    PassTime(0);
  }
  void Quit() {
    run->PassFrames(2);
    run.reset();
  }
  /// The same player some days later, with a device that has not seen a reset yet.
  void TakeOtherDevice(int days = 0) {
    Quit();
    clock.now = clock.now.AddDays(days);
    profile.preferences.Delete("games.zelmor.rewards_timer");
    Start();
  }
  /// While the game runs.
  void PassTime(double hours) {
    clock.now = clock.now.AddHours(hours);
    for (int frame = 0; frame < 3; ++frame) EmitEveryFrame();
  }

  template <class T>
  T& Get() {
    return run->container.Get<T>();
  }

  const RewardsTimerRemoteModel& GetModel() const override { return timerSettings; }
  bool IsUnlocked(tutorials::FeatureType) const override { return areFeaturesOpen; }
  std::optional<data::SeasonEpisode> GetUnlockCondition(tutorials::FeatureType) const override { return {}; }
  void TryUnlockAllFeatures() override {}
  void TryUnlockAllFeaturesFromLobby() override {}
  void PlayOneShot(std::string_view, float) override {}
  void StopOneShot() override {}
  void PlayAmbient(std::string_view) override {}
  void PauseAmbient() override {}

  player_data::Profile profile;
  core::ManualClock clock;
  core::BuildSettings settings;
  MessageBroker broker;
  CapturedLog log;
  RewardsTimerRemoteModel timerSettings;
  bool areFeaturesOpen = true;
  std::optional<player_data::GameRun> run;

 private:
  std::filesystem::path _tables;
};

}  // namespace game::daily
