#include "game/ui/notifications/notification_panel_service.hpp"

#include "engine/async/waits.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/render/wrappers.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/world.hpp"
#include "engine/ui/button.hpp"

namespace game::ui {

/// Below what stands at the upper edge of levels; at home also below the buttons that they often speak of.
constexpr float kHeight = -590, kHeightAtHome = -1010;
constexpr float kSlideSeconds = 0.35f, kPanelSeconds = 3;

void NotificationPanelService::OnReceive(const INotificationMessage& message) {
  if (const auto panel = message.GetNotificationPanel(); !panel.empty()) OpenPanel(panel, message.GetPayload());
}

void NotificationPanelService::OpenPanel(std::string_view panelTemplate, std::any payload) {
  _queue.push_back({std::string(panelTemplate), std::move(payload)});
  TryOpen();
}

void NotificationPanelService::SetIsEnabled(bool isEnabled) {
  if (_isEnabled == isEnabled) return;
  _isEnabled = isEnabled;
  if (isEnabled) return TryOpen();
  if (_current) _queue.push_back(*_current);
  CloseCurrentPanel(true);
}

void NotificationPanelService::CloseCurrentPanel(bool immediately) {
  if (!_isShowing) return;
  if (!immediately) return void(_dismissed.Emit());
  scope.Cancel();
  _current.reset();
  _isShowing = false;
  if (_panel) _panel->GetObject().DestroyNow();
  _closed.Emit();
  TryOpen();
}

void NotificationPanelService::TryOpen() {
  if (_isEnabled && !_isShowing && !_queue.empty()) scope.Start([this] { return ShowAll(); });
}

Task<> NotificationPanelService::ShowAll() {
  _isShowing = true;
  while (!_queue.empty()) {
    if (HasToWait()) co_await While([this] { return HasToWait(); });
    if (_queue.empty()) break;
    _current = std::move(_queue.front());
    _queue.pop_front();
    try {
      co_await Show();
    } catch (const std::exception&) {  // one without its template, or with another payload
      ReportError(std::current_exception());
      if (_panel) _panel->GetObject().DestroyNow();
    }
    _current.reset();
  }
  _isShowing = false;
}

bool NotificationPanelService::HasToWait() const {
  return _tutorials.IsTutorialActive() || (IsAtHome() && !_windows.AllClosedAndNotOpening());
}

bool NotificationPanelService::IsAtHome() const {
  const Scene* scene = _world.GetActiveScene();
  return scene && scene->GetName() == "Lobby";
}

Task<> NotificationPanelService::Show() {
  if (!_canvas) _canvas = _world.templates.Instantiate("NotificationCanvas", _world.GetKept().GetRoot());
  Object& panels = *_canvas->FindByName("panels");
  panels.transform.SetAnchoredPosition({0, IsAtHome() ? kHeightAtHome : kHeight});
  _panel = _world.templates.Instantiate<NotificationPanelBaseView>(_current->panelTemplate, panels);
  _panel->Open(_current->payload);
  Object& panel = _panel->GetObject();
  auto& group = panel.GetOrAdd<CanvasGroup>();
  const Vec2 size = panel.transform.GetSize();
  Subscription tap = panel.Need<Button>().Clicked().Subscribe([this] { _dismissed.Emit(); });
  Subscription window = _windows.WindowOpened().Subscribe([this](BaseWindow&) {
    if (!IsAtHome() || !_current) return;
    _queue.push_front(*_current);
    _dismissed.Emit();
  });
  Task<> dismissed = Next(_dismissed);

  const Vec2 place = panel.transform.GetAnchoredPosition();
  panel.transform.SetAnchoredPosition(place + Vec2{0, 1.5f * size.y});
  group.SetAlpha(0);
  Fade(group, 1, kSlideSeconds);
  const Task<> slide = Move(panel, place, kSlideSeconds, Space::Anchored).With({});
  if (co_await FirstOf(dismissed, slide) == 1) {
    _panel->OnOpened();
    _opened.Emit();
    co_await FirstOf(dismissed, Delay(kPanelSeconds));
  }

  _current.reset();
  Fade(group, 0, kSlideSeconds);
  co_await Move(panel, panel.transform.GetAnchoredPosition() + Vec2{size.x, 0}, kSlideSeconds, Space::Anchored);
  panel.DestroyNow();
  _closed.Emit();
}

}  // namespace game::ui
