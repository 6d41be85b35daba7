#pragma once
#include "engine/container/message_broker.hpp"
#include "game/core/api/initialization.hpp"
#include "game/currencies/api/valuable_changed.hpp"
#include "game/daily/api/task_message.hpp"
#include "game/platform/api/achievement_type.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/player_data/api/valuable_storage.hpp"

namespace game::currencies {

/// The player has less of something, because it was used or paid. Tasks and achievements count it.
template <class T>
struct ValuableSpendMessage : Implements<IValuableChangedMessage, platform::IAchievementMessage, daily::ITaskMessage> {
  ValuableSpendMessage(T type, int delta) : Type(type), Delta(delta) {}
  int GetDelta() const override { return Delta; }
  int GetTaskAmount() const override { return -Delta; }

  T Type;
  int Delta;
};

struct ClassicBoosterUsedMessage final : ValuableSpendMessage<boosters::BoosterType> {
  using ValuableSpendMessage::ValuableSpendMessage;
  /// The one of live events only counts as any.
  bool IsClassic() const { return Type != boosters::BoosterType::Pepper; }
  platform::AchievementType GetAchievementType() const override {
    return IsClassic() ? platform::AchievementType::ClassicBoosterUsed : platform::AchievementType::None;
  }
  std::vector<daily::TaskActionType> GetTasksActionType() const override {
    using enum daily::TaskActionType;
    return IsClassic() ? std::vector{ClassicBoosterUsed, AnyBoosterUsed} : std::vector{AnyBoosterUsed};
  }
};

struct CurrencySpentMessage final : ValuableSpendMessage<CurrencyType> {
  using ValuableSpendMessage::ValuableSpendMessage;
  platform::AchievementType GetAchievementType() const override {
    return Type == CurrencyType::Coin ? platform::AchievementType::CoinsSpent : platform::AchievementType::None;
  }
  std::vector<daily::TaskActionType> GetTasksActionType() const override {
    return {Type == CurrencyType::Coin ? daily::TaskActionType::CoinsSpent : daily::TaskActionType::None};
  }
};

/// Tells of all that is spent of one kind.
template <class T, class M>
class Spendings final : public Implements<core::IInitializable<core::PreloaderInitializeState>> {
 public:
  using Stock = player_data::ValuableStorage<T>;

  Spendings(player_data::IUserDataProvider<Stock>& stock, MessageBroker& broker) : _stock(stock), _broker(broker) {}

  void Initialization() override {
    Follow();
    _onOverride = _stock.OnDataOverride().Subscribe([this] { Follow(); });
  }

 private:
  void Follow() {
    _onChange = _stock.GetData().OnValuableChanged().Subscribe([this](T type, int, int delta) {
      if (delta < 0) _broker.Publish(M(type, delta));
    });
  }

  player_data::IUserDataProvider<Stock>& _stock;
  MessageBroker& _broker;
  Subscription _onOverride, _onChange;
};

}  // namespace game::currencies
