#pragma once
#include <any>

#include "engine/records/fields.hpp"
#include "engine/scene/component.hpp"
#include "game/game.hpp"

namespace engine {
class MessageBroker;
}

namespace game::ui {

struct IWindowsService;

/// How a window comes and goes.
enum class AnimationId { None, FadeAndScale, Fade, TranslateFromLeft };
BOOST_DESCRIBE_ENUM(AnimationId, None, FadeAndScale, Fade, TranslateFromLeft)

/// Base of every window. The button named "close" in its template closes it, and so does the Back key, unless the
/// template says `closableFromUser="false"`.
class BaseWindow : public Component {
 public:
  bool IsClosableFromUser() const { return _closableFromUser; }
  void SetClosableFromUser(bool isClosable) { _closableFromUser = isClosable; }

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

 private:
  friend class WindowsService;
  void Construct(IWindowsService& windows, MessageBroker& broker, std::function<void()> onBack,
                 std::shared_ptr<Completion<bool>> gone);
  /// It goes now, however it was closed.
  void End();

  AnimationId _animationId = AnimationId::FadeAndScale;
  bool _closableFromUser = true;
  BOOST_DESCRIBE_CLASS(BaseWindow, (), (), (), (_animationId, _closableFromUser))

  IWindowsService* _windows = nullptr;
  MessageBroker* _broker = nullptr;
  std::function<void()> _onBack;
  std::shared_ptr<Completion<bool>> _gone;
  bool _hasEnded = false;
};

/// Base of the windows that are opened with nothing.
class Window : public BaseWindow {
 protected:
  virtual void OnOpening() {}

 private:
  void Open(const std::any&) final { OnOpening(); }
  BOOST_DESCRIBE_CLASS(Window, (BaseWindow), (), (), ())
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
  BOOST_DESCRIBE_CLASS(PayloadWindow, (BaseWindow), (), (), ())
};

}  // namespace game::ui
