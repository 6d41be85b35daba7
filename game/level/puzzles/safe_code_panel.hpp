#pragma once
#include "engine/container/message_broker.hpp"
#include "engine/input/touch_lock.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/ui/button.hpp"
#include "engine/ui/text.hpp"
#include "game/game.hpp"

namespace game::level {

class AllLocationPuzzles;
class Safe;

/// The keypad of a safe: nine digits, and the code so far.
class SafeCodePanel final : public Component {
 public:
  void Inject(TouchLock& touchLock, MessageBroker& broker) { _touchLock = &touchLock, _broker = &broker; }
  void OnDestroyed() override;
  void Setup(Safe& safe, AllLocationPuzzles& all);

 private:
  void OnButtonClick(int digit);
  void ShowEntered();
  Task<> Check();

  Ref<Object> _buttonsParent, _plate;
  Ref<Text> _entered;
  Ref<Image> _display;
  Ref<Button> _close;
  BOOST_DESCRIBE_CLASS(SafeCodePanel, (), (), (), (_buttonsParent, _plate, _entered, _display, _close))

  TouchLock* _touchLock = nullptr;
  MessageBroker* _broker = nullptr;
  Ref<Safe> _safe;
  Ref<AllLocationPuzzles> _all;
  std::string _code;
};

}  // namespace game::level
