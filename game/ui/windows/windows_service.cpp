#include "game/ui/windows/windows_service.hpp"

#include "engine/async/waits.hpp"
#include "engine/input/touch_lock.hpp"
#include "engine/log/logger.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/render/canvas.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/ui/image.hpp"
#include "game/ui/windows/window_animations.hpp"

namespace game::ui {

constexpr std::size_t kMaxLayers = 3;
constexpr int kCanvasOrder = 500;
const Logger kLogger("WindowsService");

/// A window and the darken below it, which go when it does.
struct WindowsService::Layer {
  ~Layer() {
    if (window) window->End();
    if (object) object->Destroy();
  }

  std::string name;
  /// All of it, and its part that nothing of the device covers.
  Ref<Object> object, safeArea;
  Ref<Image> darken;
  float darkness = 0;  ///< how opaque that is while nothing lies above
  Ref<BaseWindow> window;
};

/// Keeps touches locked as long as it lives.
class WindowsService::Transition {
 public:
  Transition(WindowsService& service, const std::string& window, bool opens)
      : _service(&service), _round(service._round), _opens(opens), _lock(std::in_place, service._touchLock, window) {
    ++service._transitions;
    service._isOpening |= opens;
  }
  Transition(Transition&& other) noexcept
      : _service(std::exchange(other._service, nullptr)),
        _round(other._round),
        _opens(other._opens),
        _lock(std::move(other._lock)) {}
  ~Transition() { End(); }

  void End() {
    _lock.reset();
    auto* service = std::exchange(_service, nullptr);
    if (!service || service->_round != _round) return;
    if (_opens) service->_isOpening = false;
    --service->_transitions;
  }

 private:
  WindowsService* _service;
  int _round;
  bool _opens;
  std::optional<TouchLock::Guard> _lock;
};

WindowsService::WindowsService(World& world, TouchLock& touchLock, MessageBroker& broker,
                               assets::IAssetsProvider& assets)
    : _world(world), _touchLock(touchLock), _broker(broker), _assets(assets) {
  _onSceneUnloaded = world.sceneUnloaded.Subscribe([this](const std::string&) {
    if (!AllClosedAndNotOpening()) ForceCloseAllOpenWindowsImmediately();
  });
}

WindowsService::~WindowsService() = default;

// ---- layers

Scene& WindowsService::GetScene() const {
  return _world.GetActiveScene() ? *_world.GetActiveScene() : _world.GetKept();
}

std::unique_ptr<WindowsService::Layer> WindowsService::AddLayer(float fadeSeconds) {
  Scene& scene = GetScene();
  Object* root = scene.GetRoot().FindChild("Windows");
  if (!root) {
    root = &scene.AddObject("Windows");
    root->Add<Canvas>().SetOrder(kCanvasOrder);
  }
  auto layer = std::make_unique<Layer>();
  layer->object = root->AddChild("Layer");
  layer->object->transform.MakeRect();
  layer->object->transform.StretchToParent();
  Image& darken = _world.templates.Instantiate<Image>("Darken", *layer->object);
  layer->darkness = darken.GetAlpha();
  darken.SetAlpha(0);
  Fade(darken, layer->darkness, fadeSeconds);
  layer->darken = darken;
  FadeTopmostDarken(false, fadeSeconds);
  layer->safeArea = layer->object->AddChild("SafeArea");
  layer->safeArea->Add<SafeArea>();
  return layer;
}

std::unique_ptr<WindowsService::Layer> WindowsService::TakeTopmostLayer() {
  auto layer = std::move(_layers.back());
  _layers.pop_back();
  return layer;
}

BaseWindow* WindowsService::GetTopmostWindow() const {
  return _layers.empty() ? nullptr : _layers.back()->window.Get();
}

std::string_view WindowsService::GetTopmostName() const {
  return _layers.empty() ? std::string_view() : _layers.back()->name;
}

/// Only one layer darkens what lies below it: all of them together would be black.
void WindowsService::FadeTopmostDarken(bool isDark, float seconds) {
  if (_layers.empty()) return;
  Layer& layer = *_layers.back();
  KillTweens(*layer.darken);
  Fade(*layer.darken, isDark ? layer.darkness : 0, seconds);
}

void WindowsService::DisableTopmostDarken() {
  if (!_layers.empty()) _layers.back()->darken->GetObject().SetActive(false);
}

// ---- opening

Task<bool> WindowsService::ShowWhenFree(Scope&, WindowsService* service, std::string name, std::any payload,
                                        bool inHigherLayer) {
  while (service->_isOpening) co_await NextFrame();  // another one who waits may be first
  auto gone = std::make_shared<Completion<bool>>();
  const Task<bool> isGone = gone->GetTask();
  // The window has the only hold on it: where it isn't made, the wait ends too.
  service->Open({std::move(name), std::move(payload), {}, std::move(gone)}, inHigherLayer);
  co_return (co_await isGone.Quiet()).value_or(false);
}

bool WindowsService::Open(Request request, bool inHigherLayer) {
  if (_isOpening) {
    kLogger.Warning("Can't open window while touch is locked");
    return false;
  }
  const BaseWindow* source = FindTemplate(request.name);
  if (!source) return false;
  bool replaces = inHigherLayer ? _layers.size() == kMaxLayers : !_layers.empty();
  Transition transition(*this, request.name, true);
  if (!replaces) return Show(request, AddLayer(GetOpenDuration(source->_animationId)), std::move(transition));
  scope.Start([&] { return Replace(std::move(request), TakeTopmostLayer(), std::move(transition)); });
  return true;
}

const BaseWindow* WindowsService::FindTemplate(const std::string& name) {
  // It is loaded now; but the player waits for it.
  if (!_assets.HasAsset<Object>(name))
    LogException(std::runtime_error(
        fmt::format("Asset {} is not loaded at scene {}. Check windows.json config", name, GetScene().GetName())));
  try {
    if (Object* source = _world.templates.Get(name)) return &source->Need<BaseWindow>();
    kLogger.Error("There is no window {0}", name);
  } catch (const std::exception&) {
    LogException(std::current_exception());
  }
  return nullptr;
}

Task<> WindowsService::Replace(Request request, std::unique_ptr<Layer> layer, Transition transition) {
  co_await PlayClosing(layer->window);
  auto old = std::exchange(layer->window, nullptr);
  old->GetObject().Destroy();
  Show(request, std::move(layer), std::move(transition));
  _windowClosingFinished.Emit(*old);
  old->End();
}

bool WindowsService::Show(const Request& request, std::unique_ptr<Layer> layer, Transition transition) {
  try {
    layer->name = request.name;
    layer->window = _world.templates.Instantiate<BaseWindow>(request.name, *layer->safeArea);
    layer->window->Construct(*this, _broker, request.onBack, request.gone);
    layer->window->Open(request.payload);
  } catch (const std::exception&) {
    LogException(std::current_exception(), request.name);
    FadeTopmostDarken(true, 0);
    return false;
  }
  Ref<BaseWindow> window = layer->window;
  _layers.push_back(std::move(layer));
  scope.Start([&] { return PlayOpening(window, std::move(transition)); });
  return true;
}

Task<> WindowsService::PlayOpening(Ref<BaseWindow> window, Transition transition) {
  _windowOpened.Emit(*window);
  co_await AnimateOpening(window->GetObject(), window->_animationId);
  CallGuarded([&] { window->OnOpenAnimFinished(); });
  transition.End();
  _windowOpeningFinished.Emit(*window);
  CallGuarded([&] { window->OnOpenAnimFinishedAndTouchUnlocked(); });
}

// ---- closing

void WindowsService::CloseWindow(BaseWindow& window) {
  if (_isOpening)
    return scope.Start([this, window = Ref(window)]() -> Task<> {
      co_await While([this] { return _isOpening; });
      if (window) CloseWindow(*window);
    });
  const auto place = std::ranges::find(_layers, &window, [](auto& layer) { return layer->window.Get(); });
  if (place == _layers.end()) return;  // it goes already
  if (place + 1 == _layers.end()) return void(CloseTopmostWindow());
  const auto layer = std::move(*place);  // nobody sees it
  _layers.erase(place);
  _windowBeginClosing.Emit(window);
  _windowClosingFinished.Emit(window);
}

bool WindowsService::CloseTopmostWindow(Action onClosed) {
  if (_layers.empty() || _isOpening) return false;
  auto layer = TakeTopmostLayer();
  Transition transition(*this, layer->name, false);
  scope.Start([&] { return Close(std::move(layer), std::move(onClosed), std::move(transition)); });
  return true;
}

Task<> WindowsService::Close(std::unique_ptr<Layer> layer, Action onClosed, Transition transition) {
  BaseWindow& window = *layer->window;
  KillTweens(*layer->darken);
  Fade(*layer->darken, 0, GetCloseDuration(window._animationId));
  FadeTopmostDarken(true, GetCloseDuration(window._animationId));
  co_await PlayClosing(window);
  layer->object->Destroy();
  transition.End();
  if (onClosed) CallGuarded(onClosed);
  _windowClosingFinished.Emit(window);
}

Task<> WindowsService::PlayClosing(Ref<BaseWindow> window) {
  _windowBeginClosing.Emit(*window);
  co_await AnimateClosing(window->GetObject(), window->_animationId);
}

void WindowsService::ForceCloseAllOpenWindowsImmediately() {
  ++_round;
  _transitions = 0;
  _isOpening = false;
  scope.Cancel();
  while (!_layers.empty()) TakeTopmostLayer();
  _touchLock.Unlock();
}

}  // namespace game::ui
