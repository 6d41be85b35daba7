#include "game/ui/api/action_button.hpp"

#include "engine/container/message_broker.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/scene.hpp"
#include "engine/ui/button.hpp"

namespace game::ui {
namespace {

void ListenToClicks(Component& action, std::function<void()> execute) {
  std::string_view name = action.GetType().name;
  MessageActionButton message(std::string(name.substr(name.rfind(':') + 1)));
  auto& broker = action.GetScene().GetContainer().Get<MessageBroker>();
  action.scope.Add(action.GetObject().Need<Button>().Clicked().Subscribe([=, &broker] {
    broker.Publish(message);
    execute();
  }));
}

}  // namespace

void ActionButton::OnStarted() {
  ListenToClicks(*this, [this] { Execute(); });
}

void ActionButtonContinuous::OnStarted() {
  ListenToClicks(*this, [this] { scope.Start([this] { return Run(); }); });
}

Task<> ActionButtonContinuous::Run() {
  struct Guard {
    ~Guard() { --count; }
    int& count;
  } guard{++_executing};
  co_await ExecuteAsync(_source.GetToken());
}

}  // namespace game::ui
