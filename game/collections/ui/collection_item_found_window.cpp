#include "engine/container/message_broker.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/texts/localized_text.hpp"
#include "engine/ui/image.hpp"
#include "game/collections/content/collection_assets.hpp"
#include "game/collections/field/collection_item_view.hpp"
#include "game/core/api/messages.hpp"
#include "game/ui/api/window.hpp"

namespace game::collections {
namespace {

/// The find steps out of its shadow.
class CollectionItemFoundWindow final : public ui::PayloadWindow<UIWindowCollectionItemFound::Payload> {
 public:
  void Inject(MessageBroker& broker, AllCollectionsModel& collections, const ICollectionConfigsProvider& configs) {
    _broker = &broker, _collections = &collections, _configs = &configs;
  }

 private:
  void OnOpening(const std::string& itemId) override {
    _shadow->SetSprite(CollectionAssets::GetSpriteShadow(itemId));
    _item->SetSprite(CollectionAssets::GetSpriteBig(itemId));
    _item->GetTransform().SetLocalScale(0);
    _title->SetLocalizationKey(itemId);
    const auto* config = _configs->TryGetCollectionConfigByItem(itemId);
    if (const auto collection = config ? _collections->TryGet(config->ID) : std::nullopt) {
      _text->SetLocalizationKey("collection_item_found_of", {},
                                {collection->GetFoundCount(), collection->GetTargetCount()});
      _text->SetLocalizedArgumentToText("name", config->CollectionName);
    }
  }

  void OnOpenAnimFinished() override {
    _broker->Publish(core::MessagePlacement(core::placements::kItemFoundWindowOpened));
    _shine->SetActive(true);
    Sequence(*_item).Append(Scale(*_item, 1.15f, 0.3f).Ease(Ease::OutQuad)).Append(Scale(*_item, 1, 0.15f));
    Fade(*_shadow, 0, 0.3f);
  }

  Ref<Image> _shadow, _item;
  Ref<LocalizedText> _title, _text;
  Ref<Object> _shine;
  BOOST_DESCRIBE_CLASS(CollectionItemFoundWindow, (PayloadWindow<Payload>), (), (),
                       (_shadow, _item, _title, _text, _shine))

  MessageBroker* _broker = nullptr;
  AllCollectionsModel* _collections = nullptr;
  const ICollectionConfigsProvider* _configs = nullptr;
};
COMPONENT(CollectionItemFoundWindow);

}  // namespace
}  // namespace game::collections
