#include "engine/async/waits.hpp"
#include "engine/container/message_broker.hpp"
#include "engine/input/touch_lock.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/render/wrappers.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/scene/world.hpp"
#include "engine/texts/localized_text.hpp"
#include "engine/ui/button.hpp"
#include "engine/ui/progress_bar.hpp"
#include "game/analytics/api/collection_events.hpp"
#include "game/collections/content/collection_assets.hpp"
#include "game/collections/stars/collection_stars.hpp"
#include "game/collections/ui/portrait.hpp"
#include "game/collections/ui/season_badge.hpp"
#include "game/collections/ui/windows.hpp"
#include "game/core/api/messages.hpp"
#include "game/currencies/api/valuable_display.hpp"
#include "game/shop/api/purchases.hpp"
#include "game/ui/api/window.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::collections {
namespace {

constexpr float kAppearDelay = 0.75f, kChargeDelay = 1.5f;
constexpr int kMostFlyingStars = 8;
constexpr std::array kTilts{-3.f, 2.f, -1.f, 3.f, -2.f};

/// An item of the collection: its picture, or its shadow with a way to find it.
class CollectionItemPanelView final : public Component {
 public:
  void Inject(ui::IWindowsService& windows) { _windows = &windows; }

  void Setup(const CollectionModel& collection, const std::string& itemId) {
    // Each is glued in by hand.
    _mount->transform.SetLocalRotation(kTilts[(GetObject().GetParent()->GetChildCount() - 1) % kTilts.size()]);
    const bool isFound = collection.IsFound(itemId);
    _shadow->SetSprite(CollectionAssets::GetSpriteShadow(itemId));
    _found->SetSprite(CollectionAssets::GetSpriteBig(itemId));
    _mount->SetActive(isFound);
    _shadow->GetObject().SetActive(!isFound);
    _name->SetLocalizationKey(itemId);
    _info->GetObject().SetActive(!isFound);
    scope.Add(_info->Clicked().Subscribe([this, itemId, id = collection.GetConfig().ID] {
      _windows->OpenInCurrentLayer<UIWindowCollectionBuy>(
          {id, itemId}, [windows = _windows, id] { windows->OpenInCurrentLayer<UIWindowCollection>(id); });
    }));
  }

  /// It was found since the player last looked.
  void Appear(std::function<void()> onBegin) {
    _shadow->GetObject().SetActive(true);
    _mount->transform.SetLocalScale(0);
    Sequence(*this)
        .Interval(kAppearDelay)
        .Call([this, onBegin = std::move(onBegin)] {
          _sparkles->SetActive(true);
          onBegin();
        })
        .Append(Scale(*_mount, 1.2f, 0.35f).Ease(Ease::OutQuad))
        .Append(Scale(*_mount, 1, 0.15f))
        .Call([this] { _shadow->GetObject().SetActive(false); });
  }

 private:
  Ref<Image> _shadow, _found;
  Ref<LocalizedText> _name;
  Ref<Button> _info;
  Ref<Object> _mount, _sparkles;
  BOOST_DESCRIBE_CLASS(CollectionItemPanelView, (), (), (), (_shadow, _found, _name, _info, _mount, _sparkles))

  ui::IWindowsService* _windows = nullptr;
};
COMPONENT(CollectionItemPanelView);

class CollectionWindow final : public ui::PayloadWindow<UIWindowCollection::Payload> {
 public:
  void Inject(AllCollectionsModel& collections, const ICollectionConfigsProvider& configs,
              CollectionItemsController& items, CollectionStars& stars, const data::ISeasonConfigsProvider& seasons,
              MessageBroker& broker, ui::IWindowsService& windows, TouchLock& touches,
              currencies::IValuableFlights& flights, analytics::ICollectionEventsTracker& tracker,
              const shop::IPurchaseService& purchases) {
    _flights = &flights, _purchases = &purchases;
    _collections = &collections, _configs = &configs, _items = &items, _stars = &stars, _seasons = &seasons;
    _broker = &broker, _windows = &windows, _touches = &touches, _tracker = &tracker;
  }

 private:
  void OnOpening(const std::string& id) override {
    _id = id;
    const auto collection = _collections->TryGet(id);
    if (!collection || !collection->IsUnlocked()) return;
    const CollectionConfig& config = collection->GetConfig();
    _title->SetLocalizationKey(config.CollectionName);
    _season->SetLocalizedArgumentToText("0", _seasons->GetSeasonConfig(config.SeasonID).GetLocalizationKey());
    _rewardBackground->SetSprite(GetRewardBackground(config.GetCompleteToUnlockNew().SeasonID));
    _rewards->Find<currencies::IRewardsRow>()->SetRewards(_configs->GetBaseRewards(config));
    ShowPremium(_configs->GetRewardById(config.PremiumRewardID));
    ShowPortrait(config.AvatarID, *_figure);
    _price->SetText(std::to_string(config.StarsToCharge));
    ShowItems(*collection);
    scope.Add(_charge->Clicked().Subscribe([this] { Charge(); }));
    scope.Add(_collections->AnyValueChanged().Subscribe([this] { Refresh(); }));
    _items->SetLastItemShownInWindowCollection(id);
    Refresh();
  }

  /// What can be bought with the reward.
  void ShowPremium(const CollectionRewardConfig* premium) {
    const bool isSold = premium && data::IsPurchasableProduct(premium->GetStoreProductId());
    _premium->SetActive(isSold);
    if (!isSold) return;
    _premium->Find<currencies::IRewardsRow>()->SetRewards(premium->rewards);
    const std::string& product = premium->GetStoreProductId();
    // What the store doesn't know would cost "Buy", which is for buttons.
    _premiumPrice->SetText(_purchases->TryGetProduct(product) ? _purchases->PriceOf(product) : "");
  }

  void ShowItems(const CollectionModel& collection) {
    const auto& fresh = collection.GetSaved()->ItemsUserModel.NotShownInWindowFoundItems;
    bool isSilent = false;
    for (auto& rule : collection.GetConfig().ItemSpawnConfig) {
      auto& cell = GetWorld().templates.Instantiate<CollectionItemPanelView>("CollectionItemPanelView", *_panels);
      cell.Setup(collection, rule.Item);
      if (std::ranges::find(fresh, rule.Item) == fresh.end()) continue;
      // Those that appear together make one sound.
      cell.Appear([this, isSilent] { isSilent ? void() : Tell(core::placements::kCollectionItemAddEffect); });
      isSilent = true;
    }
  }

  void Refresh() {
    const auto collection = _collections->TryGet(_id);
    if (!collection || !collection->IsUnlocked() || _isCharging) return;
    _progress->SetCount(collection->GetFoundCount(), collection->GetTargetCount());
    const bool canCharge = collection->AllFound() && !collection->IsCharged();
    _charge->SetInteractable(canCharge);
    _lock->GetObject().SetActive(!canCharge);
    _lock->SetAlpha(1);
    if (!canCharge || std::exchange(collection->GetSaved()->IsChargeAnimShown, true)) return;
    Tell(core::placements::kCollectionCompleteEffect);
    _complete->SetActive(true);
    _lock->GetObject().SetActive(true);
    Sequence(*_charge)
        .Interval(kChargeDelay)
        .Append(Scale(*_charge, 0.9f, 0.167f))
        .Append(Scale(*_charge, 1.2f, 0.167f))
        .Join(Fade(*_lock, 0, 0.167f))
        .Append(Scale(*_charge, 1, 0.333f))
        .Call([this] { _lock->GetObject().SetActive(false); });
  }

  // ---- charging

  void Charge() {
    if (_isCharging) return;
    const auto collection = _collections->TryGet(_id);
    if (!collection || collection->IsCharged()) return;
    const int price = collection->GetConfig().StarsToCharge;
    _isCharging = true;
    auto seen = _flights->HoldBack(currencies::CurrencyType::Star, -price);  // until they fly
    if (_stars->TryCharge(_id)) {
      _tracker->TrackCollectionCharge(_id);
      scope.Start([this, price, seen = std::move(seen)]() mutable { return FlyStars(price, std::move(seen)); });
    } else {
      seen.reset();
      _isCharging = false;
      _windows->OpenInCurrentLayer<UIWindowCollectionBuy>(
          {_id, {}}, [windows = _windows, id = _id] { windows->OpenInCurrentLayer<UIWindowCollection>(id); });
    }
  }

  /// From the player's counter into the collection, while its price counts down.
  Task<> FlyStars(int price, std::shared_ptr<void> seen) {
    TouchLock::Guard untouched(*_touches, "CollectionWindow");
    seen.reset();
    const int count = std::min(price, kMostFlyingStars);
    for (int i = 0; i < count; ++i) {
      Object& star = GetWorld().templates.Instantiate("CollectionStarFlight", GetObject());
      const Vec2 from = _counter->transform.GetPosition(), goal = _target->transform.GetPosition();
      star.transform.SetPosition(from);
      Path(star, {from, (from + goal) * 0.5f + Vec2{i % 2 ? 260.f : -260.f, 0}, goal}, 0.6f)
          .Ease(Ease::InOutSine)
          .OnComplete([this, star = Ref(star)] {
            if (star) star->Destroy();
            KillTweens(*_target);
            _target->transform.SetLocalScale(1);
            Punch(*_target, {0.16f, 0.16f}, 0.25f, 4);
          });
      _price->SetText(std::to_string(price - price * (i + 1) / count));
      if (i == count / 2) Tell(core::placements::kCollectionUseStar);
      co_await Delay(0.12);
    }
    co_await Delay(1.1);
    _windows->OpenInCurrentLayer<UIWindowCollectionReward>(_id);
  }

  void Tell(std::string_view placement) { _broker->Publish(core::MessagePlacement(placement)); }

  Ref<LocalizedText> _title, _season;
  Ref<ProgressBar> _progress;
  Ref<Object> _panels, _figure, _rewards, _premium, _counter, _target, _complete;
  Ref<Button> _charge;
  Ref<CanvasGroup> _lock;
  Ref<Text> _price, _premiumPrice;
  Ref<Image> _rewardBackground;
  BOOST_DESCRIBE_CLASS(CollectionWindow, (PayloadWindow<Payload>), (), (),
                       (_title, _season, _progress, _panels, _figure, _rewards, _premium, _counter, _target, _complete,
                        _charge, _lock, _price, _premiumPrice, _rewardBackground))

  AllCollectionsModel* _collections = nullptr;
  const ICollectionConfigsProvider* _configs = nullptr;
  CollectionItemsController* _items = nullptr;
  CollectionStars* _stars = nullptr;
  const data::ISeasonConfigsProvider* _seasons = nullptr;
  MessageBroker* _broker = nullptr;
  ui::IWindowsService* _windows = nullptr;
  TouchLock* _touches = nullptr;
  currencies::IValuableFlights* _flights = nullptr;
  const shop::IPurchaseService* _purchases = nullptr;
  analytics::ICollectionEventsTracker* _tracker = nullptr;

  std::string _id;
  bool _isCharging = false;
};
COMPONENT(CollectionWindow);

}  // namespace
}  // namespace game::collections
