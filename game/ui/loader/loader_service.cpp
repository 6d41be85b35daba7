#include "game/ui/loader/loader_service.hpp"

#include "engine/scene/world.hpp"
#include "game/ui/loader/loader_view.hpp"

namespace game::ui {

LoaderService::LoaderService(World& world)
    : _view(world.templates.Instantiate<LoaderView>("LoaderView", world.GetKept().GetRoot())) {}

Task<> LoaderService::RunAsync(Progress progress, TipsGameMode tips, bool autoDisableLoaderView) {
  struct Guard {
    ~Guard() {
      if (hides && service._run == run) service.DisableLoaderView();
    }
    LoaderService& service;
    int run;
    bool hides;
  } guard{*this, ++_run, autoDisableLoaderView};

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

void LoaderService::SetupBannerService(ads::IBannerService&) {}

}  // namespace game::ui
