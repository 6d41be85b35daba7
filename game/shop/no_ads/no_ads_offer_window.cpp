#include "engine/files/preferences.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/texts/localized_text.hpp"
#include "game/analytics/api/shop_events.hpp"
#include "game/shop/no_ads/no_ads_cards.hpp"
#include "game/shop/no_ads/no_ads_offer_windows.hpp"
#include "game/ui/api/window.hpp"

namespace game::shop {
namespace {

constexpr std::string_view kShowCount = "games.zelmor.no_ads_offer_show_count";

/// Sells freedom from ads, with one card or with three. Closes itself when one of them was bought.
class NoAdsOfferWindow final : public ui::PayloadWindow<NoAdsOfferPayload> {
 public:
  void Inject(Preferences& preferences, const NoAdsProductProvider& products, analytics::IShopEventsTracker& tracker) {
    _preferences = &preferences, _products = &products, _tracker = &tracker;
  }

 private:
  void OnOpening(const Payload& payload) override {
    if (payload.IsBeforeAd) _text->SetLocalizationKey("no_ads_offer_before_ad");
    _count = _preferences->GetInt(kShowCount) + 1;
    _preferences->SetInt(kShowCount, _count);
    if (const auto* product = _products->GetProduct()) _productId = product->ProductId;
    _isTriple ? _tracker->TrackNoAdsTripleOfferStarted(_count) : _tracker->TrackNoAdsOfferStarted(_count, _productId);
    scope.Add(_cards->Bought().Subscribe([this](const std::string& productId) {
      _isTriple ? _tracker->TrackNoAdsTripleOfferCompleted(_count, productId)
                : _tracker->TrackNoAdsOfferCompleted(_count, productId);
      Close();
    }));
  }
  /// After a purchase, too: reports know an offer's end by it.
  void OnClosed() override {
    _isTriple ? _tracker->TrackNoAdsTripleOfferAbandoned(_count)
              : _tracker->TrackNoAdsOfferAbandoned(_count, _productId);
  }

  Ref<NoAdsCards> _cards;
  Ref<LocalizedText> _text;
  bool _isTriple = false;
  BOOST_DESCRIBE_CLASS(NoAdsOfferWindow, (PayloadWindow<Payload>), (), (), (_cards, _text, _isTriple))

  Preferences* _preferences = nullptr;
  const NoAdsProductProvider* _products = nullptr;
  analytics::IShopEventsTracker* _tracker = nullptr;
  int _count = 0;
  std::string _productId;
};
COMPONENT(NoAdsOfferWindow);

}  // namespace
}  // namespace game::shop
