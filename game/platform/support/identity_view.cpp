#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/ui/button.hpp"
#include "engine/ui/text.hpp"
#include "game/core/api/build_settings.hpp"
#include "services/device/device.hpp"

namespace game::platform {
namespace {

/// The version and the device, for whoever is asked for them. Every fifth tap copies the device's name.
class IdentityView final : public Component {
 public:
  void Inject(IDevice& device, const core::BuildSettings& build) { _device = &device, _build = &build; }

  void OnCreated() override {
    const char* kind = _build->IsDebugRunningOnProduction ? ".cheat" : _build->WithDebugFeat ? ".dev" : "";
    _text->SetText(fmt::format("v. {}{}<br>{}", _device->GetVersion(), kind, _device->GetId()));
    scope.Add(GetObject().Need<Button>().Clicked().Subscribe([this] {
      constexpr int kTapsToCopy = 5;
      if (++_taps % kTapsToCopy) return;
      _device->SetClipboard(_device->GetId());
      _device->ShowMessage("Device ID copied to clipboard");
    }));
  }

 private:
  Ref<Text> _text;
  BOOST_DESCRIBE_CLASS(IdentityView, (), (), (), (_text))

  IDevice* _device = nullptr;
  const core::BuildSettings* _build = nullptr;
  int _taps = 0;
};
COMPONENT(IdentityView);

}  // namespace
}  // namespace game::platform
