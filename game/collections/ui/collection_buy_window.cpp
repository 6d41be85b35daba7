#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/scene/world.hpp"
#include "engine/texts/localized_text.hpp"
#include "engine/ui/image.hpp"
#include "game/collections/content/collection_assets.hpp"
#include "game/collections/ui/windows.hpp"
#include "game/core/api/build_settings.hpp"
#include "game/currencies/api/purchase.hpp"
#include "game/lobby/api/seasons.hpp"
#include "game/ui/api/window.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::collections {
namespace {

using currencies::PurchasePayment;

/// What is missing is found by playing its season, or an item, now and then, for a video.
class CollectionBuyWindow final : public ui::PayloadWindow<UIWindowCollectionBuy::Payload> {
 public:
  void Inject(const ICollectionConfigsProvider& configs, CollectionItemsController& items,
              const data::ISeasonConfigsProvider& seasons, lobby::ISeasonPreviewSpriteProvider& previews,
              lobby::ISeasonLaunch& launch, ui::IWindowsService& windows, const core::BuildSettings& settings) {
    _configs = &configs, _items = &items, _seasons = &seasons, _previews = &previews;
    _launch = &launch, _windows = &windows, _settings = &settings;
  }

 private:
  void OnOpening(const Payload& payload) override {
    auto& collections = _configs->GetCollectionsByIds();
    const auto found = collections.find(payload.CollectionID);
    if (found == collections.end()) return;
    const std::string season = found->second.SeasonID;
    const bool isItem = !payload.ItemID.empty();
    _title->SetLocalizationKey(isItem ? payload.ItemID : "shop_collections_charge_bundle_name");
    _itemPlate->SetActive(isItem);
    _star->SetActive(!isItem);
    if (isItem) {
      _shop->SetActive(false);
      _item->SetSprite(CollectionAssets::GetSpriteShadow(payload.ItemID));
    }

    const data::ISeasonConfig& config = _seasons->GetSeasonConfig(season);
    const std::string& name = config.GetLocalizationKey();
    _seasonName->SetLocalizationKey(name);
    _seasonPlate->SetColor(config.GetColor());
    _seasonInfo->SetLocalizationKey(isItem ? "collection_buy_item_info" : "collection_buy_star_info");
    _seasonInfo->SetLocalizedArgumentToText("0", name);
    _picture->SetSprite(_previews->GetSprite({season, lobby::Placement::Rect}));
    OfferPlay(season);
    OfferVideo(payload.ItemID, payload.CollectionID);
    constexpr float kButtonRoom = 224;
    if (!_video->IsActive() && !_shop->IsActive()) GetTransform().SetHeight(GetTransform().GetSize().y - kButtonRoom);
  }

  void OfferPlay(const std::string& season) {
    auto purchase = _launch->CreatePurchase(season);
    purchase.Payment.LocalizationKey =
        purchase.Payment.SpendCurrency ? "collection_item_find_btn_for_currency" : "collection_item_find_btn";
    _play->Find<currencies::IPurchaseButton>()->SetModel(std::move(purchase));
  }

  void OfferVideo(const std::string& item, const std::string& collection) {
    constexpr auto kCaption = "collection_item_get_now_btn_with_arg";
    const bool isFree = _settings->CollectibleItemInWindowCheat;
    const bool isOffered = !item.empty() && (isFree || _items->CanCollectWithRv(item));
    if (isOffered)
      _video->Find<currencies::IPurchaseButton>()->SetModel(
          {.Payment =
               isFree ? PurchasePayment::CreateForFree(kCaption)
                      : PurchasePayment::CreateForAd(ads::RewardedAdContext::collection_item_requested, {}, kCaption),
           .Reward = {{},
                      [this, collection] { _windows->OpenInCurrentLayer<UIWindowCollection>(collection); },
                      [items = _items, item] { items->CollectItemWithRv(item); }}});
    _video->SetActive(isOffered);
  }

  Ref<LocalizedText> _title, _seasonName, _seasonInfo;
  Ref<Image> _seasonPlate, _item, _picture;
  Ref<Object> _itemPlate, _star, _play, _video, _shop;
  BOOST_DESCRIBE_CLASS(CollectionBuyWindow, (PayloadWindow<Payload>), (), (),
                       (_title, _seasonName, _seasonInfo, _seasonPlate, _item, _picture, _itemPlate, _star, _play,
                        _video, _shop))

  const ICollectionConfigsProvider* _configs = nullptr;
  CollectionItemsController* _items = nullptr;
  const data::ISeasonConfigsProvider* _seasons = nullptr;
  lobby::ISeasonPreviewSpriteProvider* _previews = nullptr;
  lobby::ISeasonLaunch* _launch = nullptr;
  ui::IWindowsService* _windows = nullptr;
  const core::BuildSettings* _settings = nullptr;
};
COMPONENT(CollectionBuyWindow);

}  // namespace
}  // namespace game::collections
