#pragma once
#include "engine/container/message_broker.hpp"
#include "engine/container/parameters.hpp"
#include "engine/texts/localization_provider.hpp"
#include "game/core/api/clocks.hpp"
#include "game/core/api/initialization.hpp"
#include "game/currencies/api/energy.hpp"
#include "game/currencies/api/reward_runtime.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/currencies/energy/energy_tables.hpp"
#include "game/player_data/api/feature_models.hpp"

namespace game::currencies {

/// Refills the player's energy period by period, also for the time that the game was closed. The end of the running
/// period is saved; while there is enough energy, none runs.
class FreeEnergyChargeService final
    : public Implements<core::IInitializable<core::PreloaderInitializeState>, IFreeChargeTimer> {
 public:
  FreeEnergyChargeService(const data::IRemoteModelProvider<EnergyFeatureStatusRemoteModel>& status,
                          const data::ISheetDataProvider<EnergyConfigData>& config,
                          IUserDataValuableStorageAdapter& valuables, IRewardReceiver& receiver,
                          player_data::IUserDateTimeProvider& dates, const core::ILocalTimeProvider& clock,
                          const ITextSpriteProvider& pictures, const ILocalizationProvider& texts,
                          MessageBroker& broker)
      : _status(status),
        _config(config),
        _valuables(valuables),
        _receiver(receiver),
        _dates(dates),
        _clock(clock),
        _pictures(pictures),
        _texts(texts),
        _broker(broker) {}

  void Initialization() override;
  const Property<data::LocalizationKey>& GetFreeChargeTimerText() const override { return _text; }

 private:
  void Tick(const EnergyConfigData& config);
  void Charge(const EnergyConfigData& config);

  const data::IRemoteModelProvider<EnergyFeatureStatusRemoteModel>& _status;
  const data::ISheetDataProvider<EnergyConfigData>& _config;
  IUserDataValuableStorageAdapter& _valuables;
  IRewardReceiver& _receiver;
  player_data::IUserDateTimeProvider& _dates;
  const core::ILocalTimeProvider& _clock;
  const ITextSpriteProvider& _pictures;
  const ILocalizationProvider& _texts;
  MessageBroker& _broker;
  Property<data::LocalizationKey> _text;
  /// Of the period that stopped when there was enough.
  std::optional<TimeSpan> _timeLeft;
  Subscription _onTick;
};

}  // namespace game::currencies
