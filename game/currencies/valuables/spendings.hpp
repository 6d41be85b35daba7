#pragma once
#include "engine/container/message_broker.hpp"
#include "game/core/api/initialization.hpp"
#include "game/currencies/api/valuable_changed.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/daily/api/task_message.hpp"
#include "game/platform/api/achievement_type.hpp"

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

/// Tells of the boosters and currencies that are spent.
class Spendings final : public Implements<core::IInitializable<core::PreloaderInitializeState>> {
 public:
  Spendings(IUserDataValuableStorageAdapter& valuables, MessageBroker& broker)
      : _valuables(valuables), _broker(broker) {}

  void Initialization() override {
    _onChange = _valuables.OnValuableChanged().Subscribe([this](const Valuable& type, int, int change) {
      if (change >= 0) return;
      if (auto* booster = std::get_if<boosters::BoosterType>(&type))
        _broker.Publish(ClassicBoosterUsedMessage(*booster, change));
      if (auto* currency = std::get_if<CurrencyType>(&type)) _broker.Publish(CurrencySpentMessage(*currency, change));
    });
  }

 private:
  IUserDataValuableStorageAdapter& _valuables;
  MessageBroker& _broker;
  Subscription _onChange;
};

}  // namespace game::currencies
