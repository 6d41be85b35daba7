#pragma once
#include "engine/container/implements.hpp"
#include "services/ads/ads.hpp"
#include "services/local/world.hpp"

namespace services {

/// Pretends to show ads.
class LocalAds final : public engine::Implements<IAds> {
 public:
  explicit LocalAds(LocalWorld& world) : _world(world) {}

  engine::Task<void> Start(const std::vector<AdUnit>& units) override;
  bool IsStarted() const override { return _isStarted; }
  void Load(const std::string& unit) override;
  bool IsReady(const std::string& unit) const override;
  void Show(const std::string& unit, const std::string& placement) override;
  void CreateBanner(const std::string& unit) override { Load(unit); }
  void ShowBanner() override { _world.Record("ads", "banner shown"); }
  void HideBanner() override { _world.Record("ads", "banner hidden"); }
  float GetBannerHeight() const override { return _world.GetSettings().ads.bannerHeight; }
  engine::Task<std::optional<std::string>> RequestBid(std::string slot) override;
  const engine::Signal<AdEvent>& Happened() const override { return _happened; }

 private:
  struct Unit {
    AdFormat format = AdFormat::Rewarded;
    bool isLoading = false;
    bool isReady = false;
  };

  engine::Task<void> RunLoad(std::string id);
  engine::Task<void> RunShow(std::string id, std::string placement);
  void Tell(AdEventKind kind, const std::string& id, const std::string& placement = {});

  LocalWorld& _world;
  std::map<std::string, Unit, std::less<>> _units;
  engine::Signal<AdEvent> _happened;
  bool _isStarted = false;

 public:
  engine::Scope scope;
};

}  // namespace services
