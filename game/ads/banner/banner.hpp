#pragma once
#include "engine/container/lifecycle.hpp"
#include "engine/container/parameters.hpp"
#include "engine/input/input.hpp"
#include "engine/render/screen.hpp"
#include "game/ads/api/no_ads.hpp"
#include "game/ads/units/full_screen_ad.hpp"
#include "game/core/api/initialization.hpp"
#include "game/level/api/game_factory.hpp"
#include "game/tutorials/api/tutorials.hpp"
#include "game/ui/api/loader.hpp"
#include "game/ui/api/window_loaders.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::ads {

/// The ad at the lower edge of the screen. Once it is there, every screen stands on it; while something more important
/// is shown, only the ad goes, so that nothing jumps. It neither comes nor goes under a finger, whose tap would go
/// astray.
class Banner final
    : public Implements<IAdUnitOwner, core::IInitializable<core::PostLoadProgressInitializeState>, ITickable> {
 public:
  Banner(services::IAds& ads, Screen& screen, const Input& input, const INoAdsService& noAds,
         const ui::IWindowsService& windows, const ui::IWindowsAddressesProvider& rules,
         const ui::ILoaderService& loader, const tutorials::ITutorialEvents& tutorials, level::IGameFactory& levels)
      : _ads(ads),
        _screen(screen),
        _input(input),
        _noAds(noAds),
        _windows(windows),
        _rules(rules),
        _loader(loader),
        _tutorials(tutorials),
        _levels(levels) {}

  void Initialization() override;
  void Tick() override;
  std::vector<services::AdUnit> GetUnits() override;
  void OnAdsStarted() override;

 private:
  bool IsHidden();
  void MakeRoom(float pixels);

  services::IAds& _ads;
  Screen& _screen;
  const Input& _input;
  const INoAdsService& _noAds;
  const ui::IWindowsService& _windows;
  const ui::IWindowsAddressesProvider& _rules;
  const ui::ILoaderService& _loader;
  const tutorials::ITutorialEvents& _tutorials;
  level::IGameFactory& _levels;
  /// Nobody knows before the progress is there.
  bool _hasAds = false;
  bool _isShown = false, _isBehindWindow = false;
  /// In pixels, on a screen of that size.
  float _room = 0;
  Vec2 _size;
  Bag _subscriptions;
};

}  // namespace game::ads
