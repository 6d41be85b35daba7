#include "game/ui/notifications/notification_panel_service.hpp"

#include "engine/async/waits.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/render/wrappers.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/world.hpp"
#include "engine/ui/button.hpp"

namespace game::ui {

constexpr float kSlideSeconds = 0.35f, kPanelSeconds = 3;
/// Lessons and new helpers come first.
constexpr double kPatienceSeconds = 1.5;
/// Whoever has seen one for so long has read it.
constexpr double kReadSeconds = 1;

void NotificationPanelService::OnReceive(const INotificationMessage& message) {
  const auto panel = message.GetNotificationPanel();
  if (panel.empty()) return;
  _queue.push_back({std::string(panel), message.GetPayload(), message.GetIsNews()});
  TryOpen();
}

void NotificationPanelService::OpenPanel(std::string_view panelTemplate, std::any payload) {
  _queue.push_back({std::string(panelTemplate), std::move(payload), {}});
  TryOpen();
}

void NotificationPanelService::Allow(bool isEnabled, int pauseCount) {
  const bool wasAllowed = IsAllowed();
  _isEnabled = isEnabled;
  _pauseCount = pauseCount;
  if (IsAllowed() == wasAllowed) return;
  if (!wasAllowed) return TryOpen();
  PutBack();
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

/// Unless the player had time to read it.
void NotificationPanelService::PutBack() {
  if (_current && Now().game < _readAt) _queue.push_front(*_current);
}

void NotificationPanelService::TryOpen() {
  if (IsAllowed() && !_isShowing && !_queue.empty()) scope.Start([this] { return ShowAll(); });
}

Task<> NotificationPanelService::ShowAll() {
  _isShowing = true;
  co_await Delay(kPatienceSeconds);
  while (!_queue.empty()) {
    const auto turn = co_await _quiet.Wait();
    std::erase_if(_queue, [](const Request& request) { return request.isNews && !request.isNews(); });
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

Task<> NotificationPanelService::Show() {
  if (!_canvas) _canvas = _world.templates.Instantiate("NotificationCanvas", _world.GetKept().GetRoot());
  _panel =
      _world.templates.Instantiate<NotificationPanelBaseView>(_current->panelTemplate, *_canvas->FindByName("panels"));
  _panel->Open(_current->payload);
  Object& panel = _panel->GetObject();
  auto& group = panel.GetOrAdd<CanvasGroup>();
  const Vec2 size = panel.transform.GetSize();
  Subscription tap = panel.Need<Button>().Clicked().Subscribe([this] { _dismissed.Emit(); });
  _readAt = std::numeric_limits<double>::infinity();
  Subscription window = _windows.WindowOpened().Subscribe([this](BaseWindow&) {
    if (!_current) return;
    PutBack();
    _dismissed.Emit();
  });
  Task<> dismissed = Next(_dismissed);

  const Vec2 place = panel.transform.GetAnchoredPosition();
  panel.transform.SetAnchoredPosition(place + Vec2{0, 1.5f * size.y});
  group.SetAlpha(0);
  Fade(group, 1, kSlideSeconds);
  const Task<> slide = Move(panel, place, kSlideSeconds, Space::Anchored).With({});
  if (co_await FirstOf(dismissed, slide) == 1) {
    _readAt = Now().game + kReadSeconds;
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
