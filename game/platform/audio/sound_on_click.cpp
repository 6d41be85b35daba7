#include "engine/container/message_broker.hpp"
#include "engine/input/pointer.hpp"
#include "engine/render/screen.hpp"
#include "engine/scene/component_type.hpp"
#include "game/platform/api/audio.hpp"

namespace game::platform {
namespace {

/// Answers a tap on its object with a sound.
class SoundOnClick final : public Extends<Component, IClickHandler> {
 public:
  void Inject(MessageBroker& broker, const Screen& screen) { _broker = &broker, _screen = &screen; }
  void OnClick(PointerEvent& event) override {
    if ((event.position - event.pressPosition).Length() < _screen->GetFingertip())
      _broker->Publish(MessageLegacyInteractionSound{_clip});
  }

 private:
  std::string _clip;
  BOOST_DESCRIBE_CLASS(SoundOnClick, (), (), (), (_clip))

  MessageBroker* _broker = nullptr;
  const Screen* _screen = nullptr;
};
COMPONENT(SoundOnClick);

}  // namespace
}  // namespace game::platform
