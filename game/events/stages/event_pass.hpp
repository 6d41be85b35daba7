#pragma once
#include "game/core/api/initialization.hpp"
#include "game/currencies/api/reward_runtime.hpp"
#include "game/data/api/products.hpp"
#include "game/events/extension/event_extension.hpp"

namespace game::events {

/// An event's pass, as the store sells it.
struct EventPassSheetData final : data::IAPSheetData {
  static constexpr data::Sheet kSheet{"EventPassSheetData", "[Events]EventPassData"};
  std::string EventID;
  BOOST_DESCRIBE_CLASS(EventPassSheetData, (data::IAPSheetData), (EventID), (), ())
};

/// The pass of an event. Whoever gets it is paid for the stages that were reached before, once.
class EventPass final : public Implements<currencies::RewardReceiveStrategy<data::RewardEventPass>,
                                          core::IInitializable<core::PostLoadProgressInitializeState>> {
 public:
  EventPass(const data::ISheetDataProvider<EventPassSheetData>& products, EventsFacade& events, EventStages& stages,
            const EventExtension& extension, player_data::IUserDataProvider<EventUserModel>& data,
            player_data::ISaveTriggerProvider& saving, Lazy<currencies::IRewardReceiver> receiver,
            Lazy<currencies::IValuableFlights> flights)
      : _products(products),
        _events(events),
        _stages(stages),
        _extension(extension),
        _data(data),
        _saving(saving),
        _receiver(receiver),
        _flights(flights) {}

  void Initialization() override { GiveToEvents(); }
  void Grant(const data::RewardEventPass& reward) override;
  Sprite GetSprite(const data::IReward&) const override { return FindSprite("ui/pass-icon"); }

  /// For its window, where it is sold.
  currencies::ShownTrack Show(const EventConfigData& event);
  /// What it has paid, and has yet to be shown. Once. Whoever takes it as soon as it is `Bought` unwraps it before it
  /// is counted.
  currencies::RevealedStages TakePaid(const EventConfigData& event) { return std::exchange(_paid[event.ID], {}); }
  const Signal<>& Bought() const { return _bought; }

 private:
  /// A pass waits while its event is unknown; and where it was bought on two devices, the second waits until the event
  /// comes back.
  void GiveToEvents();

  const data::ISheetDataProvider<EventPassSheetData>& _products;
  EventsFacade& _events;
  EventStages& _stages;
  const EventExtension& _extension;
  player_data::IUserDataProvider<EventUserModel>& _data;
  player_data::ISaveTriggerProvider& _saving;
  Lazy<currencies::IRewardReceiver> _receiver;
  Lazy<currencies::IValuableFlights> _flights;
  /// By event.
  std::map<std::string, currencies::RevealedStages> _paid;
  Signal<> _bought;
};

}  // namespace game::events
