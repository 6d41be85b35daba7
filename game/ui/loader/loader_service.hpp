#pragma once
#include "engine/async/pace.hpp"
#include "engine/container/container.hpp"
#include "engine/container/implements.hpp"
#include "engine/scene/ref.hpp"
#include "game/ui/api/loader.hpp"

namespace engine {
class Renderer;
class World;
}  // namespace engine

namespace game::ui {

class LoaderView;
class SelectTipsProvider;

/// Keeps the one loading screen, which outlives all scenes.
class LoaderService final : public Implements<ILoaderService, ILoaderContext, IPreloaderTipLoadAssetProvider> {
 public:
  LoaderService(World& world, Renderer& renderer, Lazy<SelectTipsProvider> tips);

  bool IsActive() const override { return _isActive; }
  Task<> RunAsync(Progress progress, TipsGameMode tips, bool autoDisableLoaderView = true) override;
  void DisableLoaderView() override;
  void SetText(std::string key) override;
  void SetActiveText(bool isActive) override;
  /// Tips come with the game; they are only to be had once its texts and tables are there.
  Task<> PreloadAllAssets() override;

 private:
  void Show();
  void ShowTip(TipsGameMode mode);

  World& _world;
  Renderer& _renderer;
  Lazy<SelectTipsProvider> _tips;
  Ref<LoaderView> _view;
  bool _isActive = false, _hasTips = false;
  /// The newest run has the bar.
  int _run = 0;
  std::optional<Haste> _haste;
  Subscription _onProgress, _onPatienceOver;

 public:
  Scope scope;
};

}  // namespace game::ui
