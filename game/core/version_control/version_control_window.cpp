#include "game/core/version_control/version_control_window.hpp"

#include "engine/container/message_broker.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/ui/button.hpp"
#include "game/core/api/messages.hpp"
#include "game/ui/api/window.hpp"
#include "services/device/device.hpp"

namespace game::core {
namespace {

/// The player agrees to an update.
struct MessageAppUpdateAgree final : Implements<IMessageActionButton> {
  std::string GetPlacement() const override { return "msg_app_update_agree"; }
};

class VersionControlWindow final : public ui::PayloadWindow<UIWindowVersionControl::Payload> {
 public:
  void Inject(IDevice& device, MessageBroker& broker) {
    _device = &device;
    _broker = &broker;
  }

 private:
  void OnOpening(const UIWindowVersionControl::Payload& payload) override {
    _status = payload.Status;
    SetClosableFromUser(!payload.IsForceUpdate);
    _dismiss->GetObject().SetActive(!payload.IsForceUpdate);
    scope.Add(_update->Clicked().Subscribe([this] { Update(); }));
    scope.Add(_dismiss->Clicked().Subscribe([this] { OnBackClick(); }));
  }
  void OnClosed() override { _status->Set(VersionFetchStatus::Rejected); }

  /// The window stays open behind the store.
  void Update() {
    _status->Set(VersionFetchStatus::Accepted);
    _device->OpenStorePage();
    _broker->Publish(MessageAppUpdateAgree());
  }

  Ref<Button> _update, _dismiss;
  BOOST_DESCRIBE_CLASS(VersionControlWindow, (ui::PayloadWindow<UIWindowVersionControl::Payload>), (), (),
                       (_update, _dismiss))

  IDevice* _device = nullptr;
  MessageBroker* _broker = nullptr;
  std::shared_ptr<Completion<VersionFetchStatus>> _status;
};
COMPONENT(VersionControlWindow);

}  // namespace
}  // namespace game::core
