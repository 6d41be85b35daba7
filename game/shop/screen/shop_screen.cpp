#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/ui/image.hpp"
#include "engine/ui/scroll_view.hpp"
#include "engine/ui/tabs_group.hpp"
#include "game/currencies/api/valuable_display.hpp"
#include "game/shop/screen/shop_focus.hpp"
#include "game/shop/screen/shop_order.hpp"
#include "game/ui/api/common_windows.hpp"
#include "game/ui/api/window.hpp"

namespace game::shop {
namespace {

bool IsOnMarket(ShopBundle bundle) {
  return bundle == ShopBundle::MarketRefreshBundle || bundle == ShopBundle::MarketAvatarBundle ||
         bundle == ShopBundle::MarketExchangeGroup;
}

/// What stands at both ends of a board.
class ShelfGoods final : public Component {
 public:
  void OnCreated() override { Show(0); }
  void Show(int number) {
    constexpr int kKinds = 4;
    Put(*_left, fmt::format("shop/left-{}", number % kKinds));
    Put(*_right, fmt::format("shop/right-{}", (number + number / kKinds * 2) % kKinds));
  }

 private:
  /// Their pictures are equally wide, and as high as the goods.
  static void Put(Image& image, const std::string& name) {
    const Sprite sprite = FindSprite(name);
    Transform& place = image.GetTransform();
    place.SetHeight(place.GetSize().x * sprite.GetSize().y / sprite.GetSize().x);
    image.SetSprite(sprite);
  }

  Ref<Image> _left, _right;
  BOOST_DESCRIBE_CLASS(ShelfGoods, (), (), (), (_left, _right))
};
COMPONENT(ShelfGoods);

/// Two pages of groups, one for coins. What is there and where follows the player all the time.
class ShopScreen final : public Extends<Component, IShopScreen> {
 public:
  void Inject(const ShopOrder& order, ShopFocus& focus, const CoinMarket& market, const FreePresent& present,
              const core::IServerTimeProvider& clock, ui::IErrorWindowOpenerService& errors) {
    _order = &order, _focus = &focus, _market = &market, _present = &present, _clock = &clock, _errors = &errors;
  }
  void OnUpdate() override {
    if (auto groups = _order->GetGroups(); groups != _shown) Arrange(std::move(groups));
    GuardMarket();
    if (std::exchange(_stocked, _page) != _page) Stock();
    _mark->SetActive(_present->IsThere());
    Focus(_focus->TakeWanted());
  }
  void Focus(ShopBundle bundle) override {
    if (bundle != ShopBundle::None) _wanted = bundle;
  }
  /// The groups have their places by then.
  void OnLateUpdate() override {
    // Coins are spent on a page of their own, if there is a market.
    if (_wanted == ShopBundle::ExchangeGroup || _wanted == ShopBundle::MarketExchangeGroup)
      _wanted = _market->IsEnabled() ? ShopBundle::MarketExchangeGroup : ShopBundle::ExchangeGroup;
    if (std::exchange(_lastWanted, _wanted) != _wanted || _wanted == ShopBundle::None) return;
    const bool isOnMarket = IsOnMarket(std::exchange(_wanted, ShopBundle::None));
    const ShopBundle bundle = std::exchange(_lastWanted, ShopBundle::None);
    _tabs->Select(_page = isOnMarket ? "coins" : "premium");
    const auto group = _made.find(bundle);
    if (group == _made.end() || !group->second->IsActive()) return;
    // Its beginning, as it may be taller than the screen.
    const auto& parts = group->second->GetChildren();
    (isOnMarket ? _coins : _premium)->ScrollTo(parts.empty() ? *group->second : *parts.front());
  }

 private:
  /// The market counts by the trusted clock. The player's way there asks for it, the way back doesn't.
  void GuardMarket() {
    const std::string page = _tabs->GetCurrent().Get();
    if (std::exchange(_page, page) == page || page != "coins" || _clock->IsSynced().Get()) return;
    _tabs->Select(_page = "premium");
    _errors->TryOpenNoInternetWindow(true);
  }
  /// Neighbouring boards get different goods. A page has its boards once it has been seen.
  void Stock() {
    int number = 0;
    for (auto* goods : GetObject().FindAll<ShelfGoods>()) goods->Show(number++);
  }
  void Arrange(std::vector<IShopGroup*> groups) {
    _shown = std::move(groups);
    for (auto& [_, view] : _made) view->SetActive(false);
    for (auto* group : _shown) {
      auto& view = _made[group->GetBundle()];
      if (!view) {
        Object& page = (IsOnMarket(group->GetBundle()) ? _coins : _premium)->GetContent();
        view = GetWorld().templates.Instantiate(std::string(group->GetTemplate()), page);
        view->SetName(std::string(EnumName(group->GetBundle())));
      }
      view->SetActive(true);
      view->SetAsLastSibling();
    }
    _stocked.clear();
    const bool hasMarket = std::ranges::any_of(_shown, [](auto* group) { return IsOnMarket(group->GetBundle()); });
    _tabs->GetObject().SetActive(hasMarket);
    if (!hasMarket) _tabs->Select("premium");
  }

  Ref<TabsGroup> _tabs;
  Ref<ScrollView> _premium, _coins;
  Ref<Object> _mark;
  BOOST_DESCRIBE_CLASS(ShopScreen, (), (), (), (_tabs, _premium, _coins, _mark))

  const ShopOrder* _order = nullptr;
  ShopFocus* _focus = nullptr;
  const CoinMarket* _market = nullptr;
  const FreePresent* _present = nullptr;
  const core::IServerTimeProvider* _clock = nullptr;
  ui::IErrorWindowOpenerService* _errors = nullptr;
  std::string _page, _stocked;
  std::vector<IShopGroup*> _shown;
  std::map<ShopBundle, Ref<Object>> _made;
  /// What to scroll to, once a frame has passed.
  ShopBundle _wanted = ShopBundle::None, _lastWanted = ShopBundle::None;
};
COMPONENT(ShopScreen);

/// The same screen where there are no tabs.
class ShopWindow final : public ui::PayloadWindow<WindowShopPayload> {
 public:
  void Inject(const core::ICurrentGameStateProvider& states, currencies::IValuableDisplayController& counter) {
    _states = &states, _counter = &counter;
  }

 private:
  void OnOpening(const WindowShopPayload& payload) override {
    _untold = _counter->ForceRemoveAccess();  // what is bought here is celebrated
    GetObject().Find<IShopScreen>()->Focus(payload.Bundle);
    _money->SetActive(!_states->IsJourneyState());
    _supplies->SetActive(_states->IsJourneyState());
  }

  /// What the player has of what is paid with, or on the map of what is sold.
  Ref<Object> _money, _supplies;
  BOOST_DESCRIBE_CLASS(ShopWindow, (PayloadWindow<WindowShopPayload>), (), (), (_money, _supplies))

  const core::ICurrentGameStateProvider* _states = nullptr;
  currencies::IValuableDisplayController* _counter = nullptr;
  std::shared_ptr<void> _untold;
};
COMPONENT(ShopWindow);

}  // namespace
}  // namespace game::shop
