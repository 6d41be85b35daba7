#pragma once
#include <any>

#include "engine/scene/component.hpp"
#include "game/game.hpp"

namespace game::ui {

/// Base of every window: it opens and closes with an animation, by the close button and the Back key too unless its
/// template forbids it.
class BaseWindow : public Component {
 public:
  bool IsClosableFromUser() const { return _isClosableFromUser; }

  /// The close button and the Back key.
  virtual void OnBackClick();
  /// Closes the window, or does what its opener wants instead.
  virtual void Close();
  void ForceClose();

 protected:
  /// Before the opening animation.
  virtual void Open(const std::any& payload) = 0;
  virtual void OnOpenAnimFinished() {}
  virtual void OnOpenAnimFinishedAndTouchUnlocked() {}
  /// After the closing animation.
  virtual void OnClosed() {}

  void SetClosableFromUser(bool isClosable) { _isClosableFromUser = isClosable; }

 private:
  bool _isClosableFromUser = true;
};

/// Base of the windows that are opened with nothing.
class Window : public BaseWindow {
 protected:
  virtual void OnOpening() {}

 private:
  void Open(const std::any&) final { OnOpening(); }
};

/// Base of the windows that are opened with a payload.
template <class P>
class PayloadWindow : public BaseWindow {
 public:
  using Payload = P;

 protected:
  virtual void OnOpening(const P& payload) = 0;

 private:
  void Open(const std::any& payload) final { OnOpening(std::any_cast<const P&>(payload)); }
};

}  // namespace game::ui
