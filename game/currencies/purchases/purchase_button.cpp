#include "engine/container/parameters.hpp"
#include "engine/log/logger.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/render/canvas.hpp"
#include "engine/render/screen.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/scene/world.hpp"
#include "engine/texts/localized_text.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/currencies/purchases/till.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/shop/api/paid_user_type.hpp"
#include "game/shop/api/shop_bundle.hpp"
#include "game/ui/api/action_button.hpp"
#include "game/ui/api/tooltip.hpp"

namespace game::currencies {
namespace {

constexpr ItemSpendAnimationSettings kUsualSpending{
    .FontSize = 84, .ShowHideDuration = 0.25f, .StayDuration = 0.5f, .Distance = 120};
/// Of a price that the player can't pay.
constexpr float kTooDearAlpha = 0.65f;

/// The shop's group that sells it.
shop::ShopBundle GetSeller(CurrencyType currency) {
  using enum shop::ShopBundle;
  switch (currency) {
    case CurrencyType::Coin:
      return Legacy;
    case CurrencyType::Vararoz:
      return Vararoz;
    case CurrencyType::Star:
      return CollectionsGroup;
    case CurrencyType::WofToken:
      return ExchangeGroup;
    case CurrencyType::Energy:
      return EnergyGroup;
  }
  return None;
}

/// Its one state is whether a purchase is being made: until it has ended, the button takes no other.
class PurchaseButton final : public Extends<ui::ActionButton, IPurchaseButton> {
 public:
  void Inject(Till& till, const IRewardEvents& rewards, player_data::IUserDataContainerBinder& progress,
              const shop::IPaidUserStatusProvider& player, const ITextSpriteProvider& pictures, ui::IUITooltip& tooltip,
              Screen& screen, Optional<shop::IShopBundleFocus> shop, IEffectsRewardsService& effects) {
    _till = &till, _rewards = &rewards, _progress = &progress, _player = &player, _effects = &effects;
    _pictures = &pictures, _tooltip = &tooltip, _screen = &screen, _shop = shop;
  }

  void OnEnabled() override {
    activeScope.Add(_rewards->OnAnyChange().Subscribe([this] { Refresh(); }));
    activeScope.Add(_progress->OverrideCompleted().Subscribe([this] { Refresh(); }));
    // What may be paid with videos depends on what the player has paid.
    activeScope.Add(_player->GetPaidUserType().Changed().Subscribe([this](auto) {
      Refresh();
      if (!CanBeSeen()) GetObject().SetActive(false);
    }));
    Refresh();
  }

  void SetModel(PurchaseModel model) override {
    _model = std::move(model);
    GetObject().SetActive(CanBeSeen());
    Refresh();
  }

  void SetSpendAnimationSettings(const ItemSpendAnimationSettings& settings,
                                 MergeConflictResolveStrategy strategy) override {
    _spending = Merge(kUsualSpending, settings, strategy);
  }

  void PurchaseRequest() override {
    if (_isBuying) return;
    if (!_isAvailable.Get()) return Refuse();
    _isBuying = true;
    // Whoever watches a video gets what it is for and sees it, even if the button has gone meanwhile.
    _till->scope.Start([button = Ref(*this), model = _model, till = _till, effects = _effects]() -> Task<> {
      PurchasePrice paid;
      try {
        paid = co_await till->Buy(model);
      } catch (const std::exception&) {
        LogException(std::current_exception(), "purchase");
      }
      const auto& [rewards, show, _] = model.Reward;
      const bool isPaid = paid.Means != PurchaseRequestResult::None;
      if (!button && isPaid && !rewards.empty()) co_return co_await effects->PlayReceive(rewards);
      if (button && show && isPaid) CallGuarded(show);
      if (button) button->Finish(paid);
    });
  }

  const Property<bool>& IsPurchaseAvailable() const override { return _isAvailable; }
  const Signal<PurchaseRequestResult>& OnPurchaseRequestResult() const override { return _result; }

 private:
  void Execute() override { PurchaseRequest(); }

  void Finish(const PurchasePrice& paid) {
    _isBuying = false;
    Refresh();
    if (paid.Payment) ShowSpent(*paid.Payment);
    _result.Emit(paid.Means);
  }

  // ---- what it shows

  bool CanBeSeen() const { return !_model.IsDisableView || !_till->IsDisabled(_model.Payment); }

  void Refresh() {
    const PurchasePrice price = _till->GetPrice(_model.Payment);
    _isAvailable.Set(_till->CanPay(price));
    _caption->GetObject().Need<Text>().SetAlpha(_isAvailable.Get() ? 1 : kTooDearAlpha);
    if (price.Means == PurchaseRequestResult::None) return _caption->SetLocalizationKey("");
    const auto& key = _model.Payment.LocalizationKey;
    std::vector<FormatValue> arguments{GetPicture(price), price.Payment ? price.Payment->Value : 0};
    std::ranges::copy(_model.Payment.LocalizationArguments, std::back_inserter(arguments));
    _caption->SetLocalizationKey(key.empty() ? std::string(GetUsualCaption(price)) : key, {}, std::move(arguments));
  }

  static std::string_view GetUsualCaption(const PurchasePrice& price) {
    if (price.Means == PurchaseRequestResult::Free) return "purchase_free";
    return price.Means == PurchaseRequestResult::Ad ? "purchase_watch" : "purchase_price";
  }

  std::string GetPicture(const PurchasePrice& price) const {
    if (price.Payment) {
      const std::string picture = _pictures->GetTextSprite(*price.Payment);
      // Texts for videos leave no room for the price of what is taken instead.
      const bool isForVideo = !_model.Payment.SpendCurrency && !_model.Payment.LocalizationKey.empty();
      return isForVideo ? fmt::format("{} {}", picture, price.Payment->Value) : picture;
    }
    return price.Means == PurchaseRequestResult::Ad ? _pictures->GetAdTextSprite() : "";
  }

  /// The player can't pay. The shop sells what is missing.
  void Refuse() {
    const PurchasePrice price = _till->GetPrice(_model.Payment);
    if (!price.Payment) return;
    PunchPosition(*this, {24, 0}, 0.4f, 8);
    const auto* missing = dynamic_cast<const data::RewardCurrency*>(price.Payment.get());
    if (_shop && missing) return _shop->OpenShopWindowAndFocusBundle(GetSeller(missing->CurrencyType));
    _tooltip->Show(ui::TooltipAbove(GetObject(), {"purchase_not_enough", {GetPicture(price)}}));
  }

  /// "-30" rises from the button. Energy is spent so often that it only changes its counter.
  void ShowSpent(const data::AReward& payment) {
    if (GetRewardValuableType(payment) == Valuable(CurrencyType::Energy)) return;
    Object& spent = GetWorld().templates.Instantiate("SpentAmount", GetScene().GetRoot());
    auto& text = *spent.Find<Text>();
    text.SetText(fmt::format("{} -{}", _pictures->GetTextSprite(payment), payment.Value));
    text.SetFontSize(_spending.FontSize);
    text.SetAlpha(0);
    spent.Need<Canvas>().SetOrder(_spending.SortingOrder);
    Object& amount = text.GetObject();
    amount.transform.SetPosition(_screen->GetPositionAt(_screen->GetPoint(GetObject(), {0.5f, 1}), amount));
    const float fade = _spending.ShowHideDuration, stay = _spending.StayDuration;
    MoveY(amount, _spending.Distance, 2 * fade + stay, Space::Anchored).Relative();
    Sequence(spent)
        .Append(Fade(text, 1, fade))
        .Interval(stay)
        .Append(Fade(text, 0, fade))
        .OnComplete([spent = Ref(spent)] { spent->Destroy(); });
  }

  Ref<LocalizedText> _caption;
  BOOST_DESCRIBE_CLASS(PurchaseButton, (), (), (), (_caption))

  Till* _till = nullptr;
  const IRewardEvents* _rewards = nullptr;
  player_data::IUserDataContainerBinder* _progress = nullptr;
  const shop::IPaidUserStatusProvider* _player = nullptr;
  const ITextSpriteProvider* _pictures = nullptr;
  ui::IUITooltip* _tooltip = nullptr;
  Screen* _screen = nullptr;
  Optional<shop::IShopBundleFocus> _shop;
  IEffectsRewardsService* _effects = nullptr;

  PurchaseModel _model;
  ItemSpendAnimationSettings _spending = kUsualSpending;
  bool _isBuying = false;
  Property<bool> _isAvailable;
  Signal<PurchaseRequestResult> _result;
};
COMPONENT(PurchaseButton);

}  // namespace
}  // namespace game::currencies
