#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "game/collections/extended/extended_mode.hpp"
#include "game/collections/ui/windows.hpp"
#include "game/ui/api/action_button.hpp"
#include "game/ui/api/window.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::collections {
namespace {

class CollectionsTipsWindow final : public ui::Window {
 public:
  void Inject(const ICollectionsExtendedModeProvider& mode) { _mode = &mode; }

 private:
  void OnOpening() override {
    _baseModeContent->SetActive(!_mode->IsExtendedMode());
    _extModeContent->SetActive(_mode->IsExtendedMode());
  }

  Ref<Object> _baseModeContent, _extModeContent;
  BOOST_DESCRIBE_CLASS(CollectionsTipsWindow, (Window), (), (), (_baseModeContent, _extModeContent))

  const ICollectionsExtendedModeProvider* _mode = nullptr;
};
COMPONENT(CollectionsTipsWindow);

/// A button that opens it.
class CollectionsTipsOpener final : public ui::ActionButton {
 public:
  void Inject(ui::IWindowsService& windows) { _windows = &windows; }

 private:
  void Execute() override { _windows->OpenInCurrentLayer<UIWindowCollectionsTips>(); }
  ui::IWindowsService* _windows = nullptr;
};
COMPONENT(CollectionsTipsOpener);

}  // namespace
}  // namespace game::collections
