#pragma once
#include "engine/async/property.hpp"
#include "engine/container/message_broker.hpp"
#include "engine/records/random.hpp"
#include "game/core/api/build_settings.hpp"
#include "game/core/api/initialization.hpp"
#include "game/currencies/api/reward_runtime.hpp"
#include "game/daily/api/daily_renewal.hpp"
#include "game/daily/api/task_message.hpp"
#include "game/data/api/sheets.hpp"
#include "game/player_data/api/user_data.hpp"

namespace game::daily {

/// What a spin may win. The row of the player's group and spin decides: its own prize without a chance, a draw among
/// all of the group with one, and nothing if it has neither.
struct WofRewardsData final : data::RewardableSheetData {
  static constexpr data::Sheet kSheet{"WofRewardsData", "[WOF]Rewards"};
  int Group = 0;
  /// Of the day, from 1.
  int Spin = 0;
  float Chance = 0;
  BOOST_DESCRIBE_CLASS(WofRewardsData, (data::RewardableSheetData), (Group, Spin, Chance), (), ())
};

/// What is only there to be seen. A wheel has one of a type at most.
struct WofFakeRewardsData final : data::SheetData {
  static constexpr data::Sheet kSheet{"WofFakeRewardsData", "[WOF]FakeRewards"};
  int Type = 0;
  /// Null for an empty field.
  std::shared_ptr<const data::IReward> Reward;
  BOOST_DESCRIBE_CLASS(WofFakeRewardsData, (data::SheetData), (Type, Reward), (), ())
};

struct WofSpinPriceData {
  static constexpr data::Sheet kSheet{"WofSpinPriceData", "[WOF]SpinPrice"};
  int Spin = 0;
  std::shared_ptr<const data::IReward> Price;
  BOOST_DESCRIBE_CLASS(WofSpinPriceData, (), (Spin, Price), (), ())
};

struct WheelOfFortuneUserModel {
  /// Of spins for ads, which only older versions of the game count.
  std::string ResetDateTimeSerialized = "1/1/0001 12:00:00 AM";
  Property<int> AdSpinCountMade{-1};
  /// Whether the button in levels is unfolded.
  bool IsOpened = true;
  /// The next one of the day, from 1.
  int SpinCount = 1;
  int Group = 1;
  /// All groups were there once.
  bool RandomGroup = false;

  BOOST_DESCRIBE_CLASS(WheelOfFortuneUserModel, (),
                       (ResetDateTimeSerialized, AdSpinCountMade, IsOpened, SpinCount, Group, RandomGroup), (), ())
};

/// The wheel was spun.
struct WoFSpinEndMessage final : Implements<ITaskMessage> {
  std::vector<TaskActionType> GetTasksActionType() const override { return {TaskActionType::WoFSpin}; }
};

/// What lies on the wheel, clockwise, and where it will stop.
struct WheelSectors {
  /// Null for an empty field.
  std::vector<std::shared_ptr<const data::IReward>> rewards;
  std::size_t winner = 0;

  const std::shared_ptr<const data::IReward>& GetPrize() const { return rewards.at(winner); }
};

/// The wheel of fortune. Who has paid for a spin has its prize at once, whatever happens while it turns.
class WheelOfFortune final : public Implements<IDailyRenewal, core::IInitializable<core::PreloaderInitializeState>> {
 public:
  static constexpr std::size_t kSectors = 8;

  WheelOfFortune(data::ISheetDataProvider<WofRewardsData>& prizes, data::ISheetDataProvider<WofFakeRewardsData>& decoys,
                 data::ISheetDataProvider<WofSpinPriceData>& prices,
                 player_data::IUserDataProvider<WheelOfFortuneUserModel>& data,
                 player_data::ISaveTriggerProvider& saving, currencies::IRewardExchanger& exchanger,
                 currencies::IRewardEvents& rewards, const core::BuildSettings& settings, MessageBroker& broker)
      : _prizes(prizes),
        _decoys(decoys),
        _prices(prices),
        _data(data),
        _saving(saving),
        _exchanger(exchanger),
        _rewards(rewards),
        _settings(settings),
        _broker(broker) {}

  void Initialization() override;
  void OnNewDay() override;

  /// False without tables.
  bool IsThere() const;
  /// The same until they are dealt anew, or another day begins.
  const WheelSectors& GetSectors();
  /// Once the player has seen the prize.
  void Deal();
  /// Of the next spin; null if it is free.
  std::shared_ptr<const data::IReward> GetPrice() const;
  const Property<bool>& CanSpin() const { return _canSpin; }
  /// The player has paid and got the prize.
  void CountSpin();

  WheelOfFortuneUserModel& GetModel() const { return _data.GetData(); }
  /// Another day has other prizes, as has another progress.
  const Signal<>& Cleared() const { return _cleared; }
  /// The next spin has another price.
  const Signal<>& PriceChanged() const { return _priceChanged; }

 private:
  std::vector<const WofRewardsData*> GetGroup(int group) const;
  void KeepSpinInGroup();
  /// Null for none.
  std::shared_ptr<const data::IReward> DrawPrize() const;
  void Clear();
  void Update();

  data::ISheetDataProvider<WofRewardsData>& _prizes;
  data::ISheetDataProvider<WofFakeRewardsData>& _decoys;
  data::ISheetDataProvider<WofSpinPriceData>& _prices;
  player_data::IUserDataProvider<WheelOfFortuneUserModel>& _data;
  player_data::ISaveTriggerProvider& _saving;
  currencies::IRewardExchanger& _exchanger;
  currencies::IRewardEvents& _rewards;
  const core::BuildSettings& _settings;
  MessageBroker& _broker;

  std::optional<WheelSectors> _sectors;
  Property<bool> _canSpin;
  Signal<> _cleared, _priceChanged;

 public:
  Scope scope;
};

}  // namespace game::daily
