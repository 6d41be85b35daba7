#pragma once
#include "engine/container/implements.hpp"
#include "engine/scene/ref.hpp"
#include "game/ui/api/loader.hpp"

namespace engine {
class World;
}

namespace game::ui {

class LoaderView;

/// Keeps the one loading screen, which outlives all scenes.
class LoaderService final : public Implements<ILoaderService> {
 public:
  explicit LoaderService(World& world);

  bool IsActive() const override { return _isActive; }
  Task<> RunAsync(Progress progress, TipsGameMode tips, bool autoDisableLoaderView = true) override;
  void DisableLoaderView() override;
  void SetupBannerService(ads::IBannerService& banner) override;

 private:
  Ref<LoaderView> _view;
  bool _isActive = false;
  /// The newest run has the bar.
  int _run = 0;
  Subscription _onProgress;

 public:
  Scope scope;
};

}  // namespace game::ui
