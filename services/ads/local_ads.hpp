#pragma once
#include "engine/container/implements.hpp"
#include "services/ads/ads.hpp"
#include "services/ads/consent.hpp"
#include "services/local/world.hpp"

namespace services {

/// Ads of the village baker, which the settings let fail in every way.
class LocalAds final : public engine::Implements<IAds> {
 public:
  LocalAds(LocalWorld& world, const IConsent& consent) : _world(world), _consent(consent) {}

  engine::Task<void> Start(const std::vector<AdUnit>& units) override;
  bool IsStarted() const override { return _isStarted; }
  void Load(const std::string& unit) override;
  bool IsReady(const std::string& unit) const override;
  void Show(const std::string& unit, const std::string& placement) override;
  void CreateBanner(const std::string& unit) override;
  void ShowBanner() override { SetBannerShown(true); }
  void HideBanner() override { SetBannerShown(false); }
  float GetBannerHeight() const override { return _bannerHeight; }
  const engine::Signal<AdEvent>& Happened() const override { return _happened; }
  void ShowDebugger() override;

 private:
  struct Unit {
    AdFormat format = AdFormat::Rewarded;
    bool isLoading = false;
    bool isReady = false;
  };

  LocalSettings::Ad GetSettings(AdFormat format);
  engine::Task<void> RunLoad(std::string id);
  engine::Task<void> RunShow(std::string id, std::string placement);
  engine::Task<bool> Play(LocalSettings::Ad ad, bool isVideo);
  engine::Task<void> RunBanner(std::string id);
  void SetBannerShown(bool isShown);
  void DrawBanner();
  void Tell(AdEventKind kind, const std::string& id, const std::string& placement = {});

  LocalWorld& _world;
  const IConsent& _consent;
  engine::Subscription _onConsent;
  std::map<std::string, Unit, std::less<>> _units;
  engine::Signal<AdEvent> _happened;
  bool _isStarted = false, _isShowing = false, _isBannerShown = false;
  float _bannerHeight = 0;

 public:
  engine::Scope scope;
};

}  // namespace services
