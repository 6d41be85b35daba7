#pragma once
#include "engine/scene/component.hpp"
#include "game/core/api/messages.hpp"

namespace engine {
class MessageBroker;
}

namespace game::ui {

/// A button was pressed. The placement is the name of its class.
struct MessageActionButton final : Implements<core::IMessageActionButton> {
  explicit MessageActionButton(std::string placement) : Placement(std::move(placement)) {}
  std::string GetPlacement() const override { return Placement; }

  std::string Placement;
};

/// Base of the components that make the button on their object do something. Each click is published before.
class ActionButton : public Component {
 public:
  void OnStarted() override;

 protected:
  virtual void Execute() = 0;
};

/// The same for what takes a while.
class ActionButtonContinuous : public Component {
 public:
  void OnStarted() override;
  void Cancel();
  bool IsExecuting() const;

 protected:
  virtual Task<> ExecuteAsync(Token token) = 0;
};

/// Tells that the player leaves a level or the journey by a button.
struct IUIBridgeListener {
  virtual ~IUIBridgeListener() = default;
  virtual const Signal<>& OnEpisodeExitEvent() const = 0;
  /// The state of the game that is left.
  virtual const Signal<TypeKey>& OnEpisodeExitWithStateEvent() const = 0;
};
/// Says so, just before it happens.
struct IUIBridgeNotifier {
  virtual ~IUIBridgeNotifier() = default;
  virtual void NotifyEpisodeExitEvent() = 0;
};

}  // namespace game::ui
