#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/texts/localized_text.hpp"
#include "engine/ui/image.hpp"
#include "engine/ui/rows.hpp"
#include "game/collections/content/collection_assets.hpp"
#include "game/collections/ui/portrait.hpp"
#include "game/collections/ui/season_badge.hpp"
#include "game/collections/ui/windows.hpp"
#include "game/currencies/api/valuable_display.hpp"
#include "game/shop/api/shop.hpp"
#include "game/ui/api/window.hpp"

namespace game::collections {
namespace {

/// The medals of collections side by side, with whom they belong to.
void ShowBadges(Object& row, const std::vector<std::string>& ids, const ICollectionConfigsProvider& configs) {
  FillRow(row, ids, [&](Object& badge, const std::string& id) {
    const auto& collections = configs.GetCollectionsByIds();
    const auto found = collections.find(id);
    badge.SetActive(found != collections.end());
    if (found == collections.end()) return;  // its set is over
    const CollectionConfig& collection = found->second;
    badge.FindChild("circle")->Need<Image>().SetSprite(GetBadgeSprite(collection.SeasonID));
    ShowPortrait(collection.AvatarID, *badge.FindChild("figure"));
  });
}

/// What is still to be done for some collections.
class CollectionIntermediateWindow final : public ui::PayloadWindow<UIWindowCollectionIntermediate::Payload> {
 public:
  void Inject(const ICollectionConfigsProvider& configs) { _configs = &configs; }

 private:
  void OnOpening(const Payload& payload) override {
    _text->SetArgumentsToLocalizationText({payload.CollectionRequiredNum, payload.RestDays});
    ShowBadges(*_badges, payload.CollectionIDs, *_configs);
  }

  Ref<Object> _badges;
  Ref<LocalizedText> _text;
  BOOST_DESCRIBE_CLASS(CollectionIntermediateWindow, (PayloadWindow<Payload>), (), (), (_badges, _text))

  const ICollectionConfigsProvider* _configs = nullptr;
};
COMPONENT(CollectionIntermediateWindow);

/// What has come of them.
class CollectionFinishedWindow final : public ui::PayloadWindow<UIWindowCollectionFinished::Payload> {
 public:
  void Inject(const ICollectionConfigsProvider& configs) { _configs = &configs; }

 private:
  void OnOpening(const Payload& payload) override {
    _rewards->Find<currencies::IRewardsRow>()->SetRewards(payload.Rewards);
    _text->SetArgumentsToLocalizationText({payload.CompletedCollectionsNum, payload.TotalCollectionsNum});
    ShowBadges(*_badges, payload.CollectionIDs, *_configs);
  }

  Ref<Object> _badges, _rewards;
  Ref<LocalizedText> _text;
  BOOST_DESCRIBE_CLASS(CollectionFinishedWindow, (PayloadWindow<Payload>), (), (), (_badges, _rewards, _text))

  const ICollectionConfigsProvider* _configs = nullptr;
};
COMPONENT(CollectionFinishedWindow);

/// One collection with its items: a new one, or one that the store keeps open.
class SingleCollectionWindow final : public ui::PayloadWindow<std::string> {
 public:
  void Inject(const ICollectionConfigsProvider& configs) { _configs = &configs; }

 private:
  void OnOpening(const std::string& id) override {
    const auto& collections = _configs->GetCollectionsByIds();
    const auto found = collections.find(id);
    if (found == collections.end()) return;
    const CollectionConfig& collection = found->second;
    _name->SetLocalizationKey(collection.CollectionName);
    ShowBadges(*_badge, {id}, *_configs);
    FillRow(*_items, collection.ItemSpawnConfig, [](Object& item, const ItemSpawnRule& rule) {
      item.FindChild("picture")->Need<Image>().SetSprite(CollectionAssets::GetSpriteBig(rule.Item));
    });
    if (!_buy) return;
    _buy->SetProductID("collection_" + id);
    scope.Add(_buy->Bought().Subscribe([this] { Close(); }));
  }

  Ref<Object> _badge, _items;
  Ref<LocalizedText> _name;
  /// Only where it is sold.
  Ref<shop::IPurchaseItem> _buy;
  BOOST_DESCRIBE_CLASS(SingleCollectionWindow, (PayloadWindow<Payload>), (), (), (_badge, _items, _name, _buy))

  const ICollectionConfigsProvider* _configs = nullptr;
};
COMPONENT(SingleCollectionWindow);

}  // namespace
}  // namespace game::collections
