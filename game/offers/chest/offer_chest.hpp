#pragma once
#include "engine/async/task.hpp"
#include "engine/container/parameters.hpp"
#include "engine/input/pointer.hpp"
#include "engine/input/touch_lock.hpp"
#include "engine/scene/component.hpp"
#include "game/platform/api/audio.hpp"

namespace game::offers {

/// Lies in a level until somebody looks into it.
class OfferChest final : public Extends<Component, IClickHandler> {
 public:
  void Inject(TouchLock& touches, platform::IAudioEvents& audio) { _touches = &touches, _audio = &audio; }
  void OnClick(PointerEvent&) override;

  const Signal<>& Opened() const { return _opened; }

 private:
  /// It shakes, and shines.
  Task<> Open();

  Ref<Object> _light;
  BOOST_DESCRIBE_CLASS(OfferChest, (), (), (), (_light))

  TouchLock* _touches = nullptr;
  platform::IAudioEvents* _audio = nullptr;
  Task<> _opening;
  Signal<> _opened;
};

}  // namespace game::offers
