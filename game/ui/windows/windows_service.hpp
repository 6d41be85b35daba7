#pragma once
#include "engine/async/task.hpp"
#include "engine/container/container.hpp"
#include "engine/container/implements.hpp"
#include "engine/scene/world.hpp"
#include "game/assets/api/assets_provider.hpp"
#include "game/ui/api/window.hpp"
#include "game/ui/api/window_service.hpp"

namespace engine {
class TouchLock;
}

namespace game::ui {

/// Keeps the open windows in layers, each above a darken of its own, and touches locked while one comes or goes.
class WindowsService final : public Implements<IWindowsService> {
 public:
  WindowsService(World& world, TouchLock& touchLock, MessageBroker& broker, assets::IAssetsProvider& assets);
  ~WindowsService() override;

  void CloseWindow(BaseWindow& window) override;
  bool CloseTopmostWindow(Action onClosed = {}) override;
  void ForceCloseAllOpenWindowsImmediately() override;
  BaseWindow* GetTopmostWindow() const override;
  bool AllClosedAndNotOpening() const override { return _layers.empty() && _transitions == 0; }
  void DisableTopmostDarken() override;

  const Signal<BaseWindow&>& WindowOpened() const override { return _windowOpened; }
  const Signal<BaseWindow&>& WindowOpeningFinished() const override { return _windowOpeningFinished; }
  const Signal<BaseWindow&>& WindowBeginClosing() const override { return _windowBeginClosing; }
  const Signal<BaseWindow&>& WindowClosingFinished() const override { return _windowClosingFinished; }

 protected:
  bool Open(std::string_view name, std::any payload, bool inHigherLayer, Action onBack) override {
    return Open({std::string(name), std::move(payload), std::move(onBack), nullptr}, inHigherLayer);
  }
  Task<bool> OpenWhenFree(std::string name, std::any payload, bool inHigherLayer) override {
    return ShowWhenFree(_waiting, this, std::move(name), std::move(payload), inHigherLayer);
  }
  std::string_view GetTopmostName() const override;

 private:
  struct Request {
    std::string name;
    std::any payload;
    Action onBack;
    std::shared_ptr<Completion<bool>> gone;
  };
  struct Layer;
  class Transition;

  /// Windows live in the scene whose services they use.
  Scene& GetScene() const;
  std::unique_ptr<Layer> AddLayer(float fadeSeconds);
  std::unique_ptr<Layer> TakeTopmostLayer();
  bool Open(Request request, bool inHigherLayer);
  static Task<bool> ShowWhenFree(Scope&, WindowsService* service, std::string name, std::any payload,
                                 bool inHigherLayer);
  void FadeTopmostDarken(bool isDark, float seconds);
  /// Null if the window can't be made, which is logged.
  const BaseWindow* FindTemplate(const std::string& name);
  /// False if the window fails, which is logged. The transition ends with the animation.
  bool Show(const Request& request, std::unique_ptr<Layer> layer, Transition transition);
  Task<> PlayOpening(Ref<BaseWindow> window, Transition transition);
  Task<> Replace(Request request, std::unique_ptr<Layer> layer, Transition transition);
  Task<> Close(std::unique_ptr<Layer> layer, Action onClosed, Transition transition);
  Task<> PlayClosing(Ref<BaseWindow> window);

  World& _world;
  TouchLock& _touchLock;
  MessageBroker& _broker;
  assets::IAssetsProvider& _assets;
  std::vector<std::unique_ptr<Layer>> _layers;
  /// Those under way. A forced closing ends them all: what is left of them belongs to an earlier round.
  int _transitions = 0, _round = 0;
  bool _isOpening = false;
  Signal<BaseWindow&> _windowOpened, _windowOpeningFinished, _windowBeginClosing, _windowClosingFinished;
  Subscription _onSceneUnloaded;

  /// Those who wait for a window; a forced closing lets them go on.
  Scope _waiting;

 public:
  Scope scope;
};

}  // namespace game::ui
