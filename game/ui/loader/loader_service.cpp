#include "game/ui/loader/loader_service.hpp"

#include "engine/async/timers.hpp"
#include "engine/render/renderer.hpp"
#include "engine/scene/world.hpp"
#include "engine/ui/image.hpp"
#include "game/ui/loader/loader_view.hpp"
#include "game/ui/loader/tips.hpp"

namespace game::ui {

/// What is loaded sooner comes in place of the picture before, without a flash of the loading screen.
constexpr double kPatience = 0.25;

LoaderService::LoaderService(World& world, Renderer& renderer, Lazy<SelectTipsProvider> tips)
    : _world(world),
      _renderer(renderer),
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
  Show();
  _onProgress = progress.value->Bind([this](float value) { _view->SetProgress(value); });
  co_await progress.work;
}

void LoaderService::Show() {
  _view->Show();
  if (std::exchange(_isActive, true)) return;
  _haste.emplace();
  auto appear = [this] {
    _renderer.isHeld = false;
    _view->Appear();
  };
  if (!_world.GetActiveScene()) return appear();  // there is no picture before
  _renderer.isHeld = true;
  _onPatienceOver = After(kPatience, appear);
}

void LoaderService::DisableLoaderView() {
  if (!std::exchange(_isActive, false)) return;
  _haste.reset();
  _renderer.isHeld = false;
  if (auto* scene = _world.GetActiveScene()) WaitForImages(scene->GetRoot());  // the new picture comes whole
  _onProgress = {};
  _onPatienceOver = {};
  _view->Hide();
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
