#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/texts/localized_text.hpp"
#include "game/collections/api/collections.hpp"

namespace game::collections {
namespace {

/// Says that there is a new set of collections, and why.
class CollectionExtNotificationPanelView final
    : public ui::PayloadNotificationPanelView<CollectionExtRegenerateMessage> {
 private:
  void OnInitialize(const CollectionExtRegenerateMessage& message) override {
    _text->SetLocalizationKey(message.Message);
  }

  Ref<LocalizedText> _text;
  BOOST_DESCRIBE_CLASS(CollectionExtNotificationPanelView, (), (), (), (_text))
};
COMPONENT(CollectionExtNotificationPanelView);

}  // namespace
}  // namespace game::collections
