#pragma once
#include "game/game.hpp"
#include "services/analytics/analytics.hpp"
#include "services/attribution/attribution.hpp"
#include "services/publisher/publisher.hpp"

namespace game {

/// The services that reports go to. Nobody hears them; a test overrides what it wants to hear.
struct UnheardServices : Implements<IAnalytics, IPublisher, IAttribution> {
  /// Of the analytics service and of the publisher.
  void Track(std::string_view, const boost::json::object&) override {}
  void SetUserProperty(std::string_view, std::string_view) override {}
  bool IsStarted() const override { return true; }
  void SetGlobalData(std::string_view, std::string_view) override {}
  void SetCohort(std::string_view, std::string_view) override {}
  void SetSoftCurrencyBalance(int) override {}
  PlayerIdentity GetIdentity() const override { return {}; }
  PlayerHistory GetHistory() const override { return {}; }
  void Track(const AttributionEvent&) override {}
  void TrackAdRevenue(const AdRevenue&) override {}
  Task<std::string> GetAdvertisingId() override { co_return ""; }

  Scope scope;
};

}  // namespace game
