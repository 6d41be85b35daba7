#pragma once
#include "engine/container/parameters.hpp"
#include "game/data/api/remote_configuration.hpp"
#include "game/events/progress/events_facade.hpp"
#include "game/lobby/api/seasons.hpp"

namespace game::events {

struct EventPremiumLocationRemoteModel {
  static constexpr std::string_view kKey = "event_premium_location";
  bool CanPurchaseWhileEventActive = false;
  BOOST_DESCRIBE_CLASS(EventPremiumLocationRemoteModel, (), (CanPurchaseWhileEventActive), (), ())
};

/// A premium season that belongs to an event is sold once that was announced. As long as the event runs for the first
/// time, remote values decide.
class PremiumSeasonSale final : public Implements<lobby::ISeasonPreviewState> {
 public:
  PremiumSeasonSale(Inner<lobby::ISeasonPreviewState> inner, const EventsFacade& events,
                    const core::IServerTimeProvider& clock,
                    const data::IRemoteModelProvider<EventPremiumLocationRemoteModel>& rule)
      : _inner(inner), _events(events), _clock(clock), _rule(rule) {}

  lobby::SeasonState GetState(const data::ISeasonConfig& season) const override {
    const auto state = _inner->GetState(season);
    return state == lobby::SeasonState::PurchaseRequired && !IsSold(season) ? lobby::SeasonState::Lock : state;
  }
  lobby::SeasonState GetUnlockedState(const data::ISeasonConfig& season) const override {
    return _inner->GetUnlockedState(season);
  }

 private:
  bool IsSold(const data::ISeasonConfig& season) const {
    const auto* premium = dynamic_cast<const data::IPremiumSeasonConfig*>(&season);
    const auto runs = premium ? _events.GetRuns(premium->GetEventID()) : std::vector<const EventConfigData*>();
    if (runs.empty()) return true;
    const DateTime now = _clock.GetServerTime();
    const EventTerm& first = runs.front()->Term;
    return first.UpcomingStartDate <= now && (!first.IsInTerm(now) || _rule.GetModel().CanPurchaseWhileEventActive);
  }

  Inner<lobby::ISeasonPreviewState> _inner;
  const EventsFacade& _events;
  const core::IServerTimeProvider& _clock;
  const data::IRemoteModelProvider<EventPremiumLocationRemoteModel>& _rule;
};

}  // namespace game::events
