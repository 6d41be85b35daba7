#pragma once
#include "engine/async/waits.hpp"
#include "game/ads/api/ads.hpp"
#include "services/ads/ads.hpp"
#include "services/ads/consent.hpp"
#include "services/device/device.hpp"

namespace game::ads {

/// Lets the player decide again what ads may know. Where there is no form, the privacy page tells them how.
class GdprService final : public Implements<IGdprService> {
 public:
  GdprService(const services::IAds& ads, services::IConsent& consent, services::IDevice& device)
      : _ads(ads), _consent(consent), _device(device) {}

  bool CmpFlowOpened() const override { return _consent.IsOpen(); }
  bool HasCmpFlow() const override { return _consent.GetKind() == services::ConsentKind::Detailed; }
  Task<> TryLoadAndShowCmpFlowAsync() override {
    constexpr double kPatience = 5;
    co_await FirstOf(Until([this] { return _ads.IsStarted(); }), DelayReal(kPatience));
    if (!_ads.IsStarted() || !co_await _consent.Show()) _device.OpenPrivacyPage();
  }

 private:
  const services::IAds& _ads;
  services::IConsent& _consent;
  services::IDevice& _device;

 public:
  Scope scope;
};

}  // namespace game::ads
