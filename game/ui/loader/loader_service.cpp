#include "game/ui/loader/loader_service.hpp"

#include "engine/render/screen.hpp"
#include "engine/scene/world.hpp"
#include "game/ads/api/ads.hpp"
#include "game/ui/loader/loader_view.hpp"
#include "game/ui/loader/tips.hpp"

namespace game::ui {

LoaderService::LoaderService(World& world, Screen& screen, Lazy<SelectTipsProvider> tips)
    : _screen(screen),
      _tips(tips),
      _view(world.templates.Instantiate<LoaderView>("LoaderView", world.GetKept().GetRoot())) {}

Task<> LoaderService::RunAsync(Progress progress, TipsGameMode tips, bool autoDisableLoaderView) {
  struct Guard {
    ~Guard() {
      if (hides && service._run == run) service.DisableLoaderView();
    }
    LoaderService& service;
    int run;
    bool hides;
  } guard{*this, ++_run, autoDisableLoaderView};

  if (_hasTips) ShowTip(tips);
  _view->Show();
  _isActive = true;
  _onProgress = progress.value->Bind([this](float value) { _view->SetProgress(value); });
  co_await progress.work;
}

void LoaderService::DisableLoaderView() {
  if (!std::exchange(_isActive, false)) return;
  _onProgress = {};
  _view->Hide();
}

void LoaderService::SetupBannerService(ads::IBannerService& banner) {
  auto fit = [this, &banner] {
    float unitsPerPixel = _screen.GetCanvasSize().y / _screen.GetSize().y;
    _view->SetCoveredHeight(banner.GetCurrentBannerPixelsHeight() * unitsPerPixel);
  };
  _onBanner = banner.BannerLoaded().Subscribe(fit);
  fit();
}

void LoaderService::SetText(std::string key) {
  _view->GetContext().SetLocalizationKey(std::move(key));
  SetActiveText(true);
}

void LoaderService::SetActiveText(bool isActive) { _view->GetContext().GetObject().SetActive(isActive); }

// ---- tips

Task<> LoaderService::PreloadAllAssets() {
  _hasTips = true;
  ShowTip(TipsGameMode::Classic);
  co_return;
}

void LoaderService::ShowTip(TipsGameMode mode) {
  _view->ShowTip(mode == TipsGameMode::None ? nullptr : _tips->SelectTipByGameMode(mode));
}

}  // namespace game::ui
