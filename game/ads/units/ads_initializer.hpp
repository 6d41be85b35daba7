#pragma once
#include "engine/container/parameters.hpp"
#include "game/ads/api/ads.hpp"
#include "game/ads/units/full_screen_ad.hpp"

namespace game::ads {

/// Nothing is loaded before the ad service has started, which may be never.
class AdsInitializer final : public Implements<IAdsInitializer> {
 public:
  AdsInitializer(services::IAds& ads, All<IAdUnitOwner> owners) : _ads(ads), _owners(std::move(owners)) {}

  Task<> Initialize() override {
    std::vector<services::AdUnit> units;
    for (auto* owner : _owners) std::ranges::copy(owner->GetUnits(), std::back_inserter(units));
    co_await _ads.Start(units);
    for (auto* owner : _owners) CallGuarded([&] { owner->OnAdsStarted(); });
  }

 private:
  services::IAds& _ads;
  All<IAdUnitOwner> _owners;

 public:
  Scope scope;
};

}  // namespace game::ads
