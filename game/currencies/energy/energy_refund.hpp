#pragma once
#include "engine/container/message_broker.hpp"
#include "engine/container/parameters.hpp"
#include "game/core/api/messages.hpp"
#include "game/currencies/api/reward_runtime.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/ui/api/quiet_moment.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::currencies {

struct EnergyUserModel {
  /// What was paid for a level that has yet to start.
  int LevelPrice = 0;
  BOOST_DESCRIBE_CLASS(EnergyUserModel, (), (LevelPrice), (), ())
};

/// Gives energy back where the level that it was paid for doesn't start, at the latest when the game is started again.
class EnergyRefund final : public MessageReceiver<core::IMessagePlacement> {
 public:
  EnergyRefund(MessageBroker& broker, const IRewardSpender& spender, Lazy<IRewardReceiver> receiver,
               player_data::IUserDataProvider<EnergyUserModel>& data, player_data::ISaveTriggerProvider& saving,
               ui::IWindowsService& windows, Lazy<ui::IQuietMoment> quiet)
      : MessageReceiver(broker),
        _spender(spender),
        _receiver(receiver),
        _data(data),
        _saving(saving),
        _windows(windows),
        _quiet(quiet) {}

  void Initialize() override;

 private:
  void OnReceive(const core::IMessagePlacement& message) override;
  Task<> GiveBack(int energy);
  void SetPrice(int energy);

  const IRewardSpender& _spender;
  Lazy<IRewardReceiver> _receiver;
  player_data::IUserDataProvider<EnergyUserModel>& _data;
  player_data::ISaveTriggerProvider& _saving;
  ui::IWindowsService& _windows;
  Lazy<ui::IQuietMoment> _quiet;

 public:
  Scope scope;
};

}  // namespace game::currencies
