#pragma once
#include "engine/container/message_broker.hpp"
#include "game/core/api/initialization.hpp"
#include "game/daily/api/task_message.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/player_data/api/valuable_storage.hpp"

namespace game::daily {

/// The player has used boosters out of the stock.
struct ClassicBoosterUsedMessage final : Implements<ITaskMessage> {
  ClassicBoosterUsedMessage(boosters::BoosterType type, int delta) : BoosterType(type), Delta(delta) {}
  /// The one of live events only counts as any.
  std::vector<TaskActionType> GetTasksActionType() const override {
    if (BoosterType == boosters::BoosterType::Pepper) return {TaskActionType::AnyBoosterUsed};
    return {TaskActionType::ClassicBoosterUsed, TaskActionType::AnyBoosterUsed};
  }
  int GetTaskAmount() const override { return -Delta; }

  boosters::BoosterType BoosterType;
  /// Of the stock: below 0.
  int Delta;
};

/// Tells of them.
class BoostersUsed final : public Implements<core::IInitializable<core::PreloaderInitializeState>> {
 public:
  using Stock = player_data::ValuableStorage<boosters::BoosterType>;

  BoostersUsed(player_data::IUserDataProvider<Stock>& stock, MessageBroker& broker) : _stock(stock), _broker(broker) {}

  void Initialization() override {
    Follow();
    _onOverride = _stock.OnDataOverride().Subscribe([this] { Follow(); });
  }

 private:
  void Follow() {
    _onChange = _stock.GetData().OnValuableChanged().Subscribe([this](boosters::BoosterType type, int, int delta) {
      if (delta < 0) _broker.Publish(ClassicBoosterUsedMessage(type, delta));
    });
  }

  player_data::IUserDataProvider<Stock>& _stock;
  MessageBroker& _broker;
  Subscription _onOverride, _onChange;
};

}  // namespace game::daily
