#pragma once
#include "engine/container/parameters.hpp"
#include "engine/log/logger.hpp"
#include "game/ads/api/ads.hpp"
#include "game/ads/units/full_screen_ad.hpp"
#include "game/core/api/build_settings.hpp"

namespace game::ads {

/// Tells the ad service of all units, once. Nothing is loaded before it has started, which may be never.
class AdsInitializer final : public Implements<IAdsInitializer> {
 public:
  AdsInitializer(services::IAds& ads, All<IAdUnitOwner> owners, const core::BuildSettings& settings)
      : _ads(ads), _owners(std::move(owners)), _settings(settings) {}

  Task<> Initialize() override {
    if (std::exchange(_isRequested, true)) co_return Log(LogLevel::Information, "Ads have been asked to start before");
    std::vector<services::AdUnit> units;
    for (auto* owner : _owners) std::ranges::copy(owner->GetUnits(), std::back_inserter(units));
    std::ranges::stable_sort(units, {}, &services::AdUnit::format);
    co_await _ads.Start(units);
    if (_settings.WithAdsDebugger) _ads.ShowDebugger();
    for (auto* owner : _owners) CallGuarded([&] { owner->OnAdsStarted(); });
  }

 private:
  services::IAds& _ads;
  All<IAdUnitOwner> _owners;
  const core::BuildSettings& _settings;
  bool _isRequested = false;

 public:
  Scope scope;
};

}  // namespace game::ads
