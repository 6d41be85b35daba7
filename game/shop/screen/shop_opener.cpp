#include "engine/async/timers.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "game/ads/api/ads_user_model.hpp"
#include "game/ads/api/no_ads.hpp"
#include "game/analytics/api/shop_events.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/shop/api/no_ads_offers.hpp"
#include "game/shop/api/shop_bundle.hpp"
#include "game/shop/market/coin_market.hpp"
#include "game/ui/api/action_button.hpp"

namespace game::shop {
namespace {

constexpr double kStaySeconds = 5;
constexpr float kSlideSeconds = 0.2f;

/// Opens the shop outside of the lobby. Icons named after groups follow each other on it while these are worth a look,
/// and it leads to the one in front.
class ButtonShopOpener final : public ui::ActionButton {
 public:
  void Inject(CoinMarket& market, const ads::INoAdsService& noAds, const INoAdsOffersService& offers,
              player_data::IUserDataProvider<ads::AdsUserModel>& ads, const core::IServerTimeProvider& clock,
              IShopBundleFocus& shop, analytics::IShopEventsTracker& tracker) {
    _market = &market, _noAds = &noAds, _offers = &offers, _ads = &ads, _clock = &clock, _shop = &shop;
    _tracker = &tracker;
  }
  void OnEnabled() override {
    Place();
    activeScope.Add(Every(kStaySeconds, kStaySeconds, [this] { Slide(); }));
  }
  void OnUpdate() override {
    std::vector<Object*> wanted;
    for (auto& icon : _icons->GetChildren())
      if (IsWorthALook(GetBundle(*icon))) wanted.push_back(icon.get());
    if (!std::ranges::is_permutation(wanted, _shown)) Arrange(std::move(wanted));
  }

 private:
  static ShopBundle GetBundle(const Object& icon) {
    return ParseEnum<ShopBundle>(icon.GetName()).value_or(ShopBundle::None);
  }
  bool IsWorthALook(ShopBundle bundle) {
    if (bundle == ShopBundle::ExchangeGroup) return _market->CanBuyAny();
    if (bundle == ShopBundle::NoAds)
      return !_noAds->GetNoAds() && _clock->IsSynced().Get() &&
             !_ads->GetData().HasInterstitialDisabledTemporary(_clock->GetServerTime()) &&
             _offers->NeedShowNoAdsAnimWithShopButton();
    return bundle == ShopBundle::None;
  }

  void Arrange(std::vector<Object*> icons) {
    _shown = std::move(icons);
    for (auto& icon : _icons->GetChildren()) icon->SetActive(std::ranges::count(_shown, icon.get()) > 0);
    Place();
  }
  void Place() {
    for (int place = 0; auto* icon : _shown) {
      KillTweens(*icon);
      icon->transform.SetAnchoredPosition({float(place++) * GetStep(), 0});
    }
  }
  /// The first one leaves, and comes back behind the others.
  void Slide() {
    if (_shown.size() < 2) return;
    for (auto* icon : _shown) MoveX(*icon, -GetStep(), kSlideSeconds, Space::Anchored).Relative();
    activeScope.Add(After(kSlideSeconds, [this] {
      if (!_shown.empty()) std::ranges::rotate(_shown, _shown.begin() + 1);
      Place();
    }));
  }
  float GetStep() const { return _icons->transform.GetRect().Width(); }

  void Execute() override {
    _shop->OpenShopWindowAndFocusBundle(_shown.empty() ? ShopBundle::None : GetBundle(*_shown.front()));
    _tracker->ReportShopOpen(_placement);
  }

  analytics::ShopPlacement _placement = analytics::ShopPlacement::level_shop;
  Ref<Object> _icons;
  BOOST_DESCRIBE_CLASS(ButtonShopOpener, (), (), (), (_placement, _icons))

  CoinMarket* _market = nullptr;
  const ads::INoAdsService* _noAds = nullptr;
  const INoAdsOffersService* _offers = nullptr;
  player_data::IUserDataProvider<ads::AdsUserModel>* _ads = nullptr;
  const core::IServerTimeProvider* _clock = nullptr;
  IShopBundleFocus* _shop = nullptr;
  analytics::IShopEventsTracker* _tracker = nullptr;
  /// From the front.
  std::vector<Object*> _shown;
};
COMPONENT(ButtonShopOpener);

}  // namespace
}  // namespace game::shop
