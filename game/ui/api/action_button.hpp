#pragma once
#include "engine/scene/component.hpp"
#include "game/core/api/messages.hpp"

namespace game::ui {

/// A button was pressed. The placement is the class of the action behind it, or the name of a plain button.
struct MessageActionButton final : Implements<core::IMessageActionButton> {
  explicit MessageActionButton(std::string placement) : Placement(std::move(placement)) {}
  std::string GetPlacement() const override { return Placement; }

  std::string Placement;
};

/// Makes the button on its object do something. Each click is published before.
class ActionButton : public Component {
 public:
  void OnStarted() override;

 protected:
  virtual void Execute() = 0;
};

/// The same for what takes a while. Clicks are not refused meanwhile.
class ActionButtonContinuous : public Component {
 public:
  void OnStarted() override;
  /// For good: what is begun later gets a token that has fired.
  void Cancel() { _source.Cancel(); }
  bool IsExecuting() const { return _executing > 0 && !_source.GetToken().IsFired(); }

 protected:
  virtual Task<> ExecuteAsync(Token token) = 0;

 private:
  Task<> Run();

  TokenSource _source;
  int _executing = 0;
};

/// The button that leads from a level to the lobby.
struct IButtonBackToLobby {
  virtual ~IButtonBackToLobby() = default;
  /// What it does in this level in place of that.
  virtual void SetSpecificAction(std::function<void()> action) = 0;
};

/// Tells that the player leaves a level or the journey by a button.
struct IUIBridgeListener {
  virtual ~IUIBridgeListener() = default;
  virtual const Signal<>& OnEpisodeExitEvent() const = 0;
  /// The state of the game that is left.
  virtual const Signal<TypeKey>& OnEpisodeExitWithStateEvent() const = 0;
};
}  // namespace game::ui
