#pragma once
#include "game/currencies/api/reward_runtime.hpp"
#include "game/data/api/products.hpp"
#include "game/events/api/auto_extension.hpp"
#include "game/events/stages/event_stages.hpp"

namespace game::events {

/// More days of an event, as the store sells them.
struct EventExtensionSheetData final : data::IAPSheetData {
  static constexpr data::Sheet kSheet{"EventExtensionSheetData", "[Events]EventExtensionData"};
  std::string EventID;
  /// Counted from the purchase.
  int ExtensionDays = 0;
  /// So often each find counts in them.
  int ExtensionItemMultiplier = 1;
  /// They are offered for so many days after the event's last one.
  int EventExtensionDayLimit = 0;
  BOOST_DESCRIBE_CLASS(EventExtensionSheetData, (data::IAPSheetData),
                       (EventID, ExtensionDays, ExtensionItemMultiplier, EventExtensionDayLimit), (), ())
};

/// Some days that a player has more of an event, after its end. Its levels are free then, things found count several
/// times, and there are no points.
class EventExtension final : public Implements<currencies::RewardReceiveStrategy<data::RewardEventExtension>> {
 public:
  EventExtension(const data::ISheetDataProvider<EventExtensionSheetData>& products, EventsFacade& events,
                 const EventStages& stages, player_data::IUserDataProvider<EventUserModel>& data,
                 player_data::ISaveTriggerProvider& saving, const core::IServerTimeProvider& clock)
      : _products(products), _events(events), _stages(stages), _data(data), _saving(saving), _clock(clock) {}

  /// Null for an event that can't be extended.
  const EventExtensionSheetData* TryGetProduct(const EventConfigData& event) const;
  /// Those who have found something may have more, as long as something is left to be won.
  bool IsOffered(const EventConfigData& event) const;
  /// Not set for who has bought none.
  DateTime GetEnd(const EventConfigData& event) const;
  /// It begins where the event's own days end.
  bool IsRunning(const EventConfigData& event) const;
  /// The event's last moment for this player.
  DateTime GetLastMoment(const EventConfigData& event) const {
    return IsRunning(event) ? GetEnd(event) : event.Term.EndDate;
  }

  /// Where they were bought on two devices, the second ones follow the first.
  void Grant(const data::RewardEventExtension& reward) override;
  Sprite GetSprite(const data::IReward&) const override { return FindSprite("ui/calendar-icon"); }

 private:
  /// Days that were bought begin with the first time that is certain. Where the event is back by then, they follow on
  /// its new run, which they would hide otherwise.
  void Begin() const;

  const data::ISheetDataProvider<EventExtensionSheetData>& _products;
  EventsFacade& _events;
  const EventStages& _stages;
  player_data::IUserDataProvider<EventUserModel>& _data;
  player_data::ISaveTriggerProvider& _saving;
  const core::IServerTimeProvider& _clock;
};

}  // namespace game::events
