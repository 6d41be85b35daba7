#include "engine/container/message_broker.hpp"
#include "engine/ui/button.hpp"
#include "game/core/api/messages.hpp"
#include "game/ui/api/window.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::ui {
namespace {

/// The player has closed a window by its button or the Back key.
struct MessageWindowCloseButtonPressed final : Implements<core::IMessageActionButton> {
  std::string GetPlacement() const override { return "MessageWindowCloseButtonPressed"; }
};

}  // namespace

void BaseWindow::Construct(IWindowsService& windows, MessageBroker& broker, std::function<void()> onBack,
                           std::shared_ptr<Completion<bool>> gone) {
  _windows = &windows;
  _broker = &broker;
  _onBack = std::move(onBack);
  _gone = std::move(gone);
  if (Object* close = GetObject().FindByName("close", Search::All))
    scope.Add(close->Need<Button>().Clicked().Subscribe([this] {
      if (_closableFromUser) OnBackClick();
    }));
}

void BaseWindow::OnBackClick() {
  _broker->Publish(MessageWindowCloseButtonPressed());
  Close();
}

void BaseWindow::Close() {
  if (_onBack)
    _onBack();
  else
    ForceClose();
}

void BaseWindow::ForceClose() { _windows->CloseWindow(*this); }

void BaseWindow::End() {
  if (std::exchange(_hasEnded, true)) return;
  GetObject().Destroy();
  CallGuarded([this] { OnClosed(); });
  if (auto gone = std::exchange(_gone, nullptr)) gone->Set(true);
}

}  // namespace game::ui
