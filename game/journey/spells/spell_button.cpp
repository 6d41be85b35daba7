#include "engine/container/parameters.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/render/wrappers.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/scene.hpp"
#include "engine/ui/image.hpp"
#include "engine/ui/text.hpp"
#include "game/currencies/api/purchase.hpp"
#include "game/currencies/api/valuable_display.hpp"
#include "game/journey/spells/ability_service.hpp"
#include "game/shop/api/shop_bundle.hpp"
#include "game/ui/api/action_button.hpp"
#include "game/ui/api/tooltip.hpp"

namespace game::journey {
namespace {

/// The button of a spell. Whoever has none left gets one for a video, or learns where they come from.
class SpellButton final : public Extends<ui::ActionButtonContinuous, currencies::IValuableCounter> {
 public:
  void Inject(ui::IUITooltip& tooltip, MessageBroker& broker, Optional<shop::IShopBundleFocus> shop,
              currencies::IValuableFlights& flights) {
    _tooltip = &tooltip, _broker = &broker, _shop = shop, _flights = &flights;
  }

  void OnCreated() override {
    _spells = GetScene().GetRoot().Find<AbilityService>();
    _shown = CountCharges();
    if (const auto* config = _spells->FindConfig(_ability)) {
      if (const auto color = Color::Parse(config->Color)) _plate->SetColor(*color);
    }
    _offer->Find<currencies::IPurchaseButton>(Search::All)
        ->SetModel({.Payment = currencies::PurchasePayment::CreateForAd(ads::RewardedAdContext::journey_ability, {},
                                                                        "booster_offer"),
                    .Reward = {{std::make_shared<data::RewardAbility>(_ability, 1)}}});
  }

  std::optional<currencies::Valuable> GetValuable() const override { return _ability; }
  Object& GetIcon() const override { return _picture->GetObject(); }

  /// Whether it has a place on the map now.
  bool IsWanted() const {
    return _spells->FindConfig(_ability) && (IsOwned() || IsActive() || GetNoneLeft() != NoneLeft::Hide);
  }

  void OnUpdate() override {
    constexpr float kUnusableAlpha = 0.5f;
    const bool isIdle = !_spells->IsAbilityActive().Get(), isOwned = IsOwned();
    const int charges = CountCharges();
    const float left = IsActive() ? _spells->GetSecondsLeft() : 0;
    _picture->SetAlpha(IsActive() || (isIdle && (!isOwned || _spells->HasWork())) ? 1 : kUnusableAlpha);
    _amount->GetObject().GetParent()->SetActive(isOwned && !IsActive() && charges > 0);
    _amount->SetText(std::to_string(charges));
    if (std::exchange(_shown, charges) < charges) Shine();
    _plus->SetActive(!isOwned && !IsActive() && GetNoneLeft() == NoneLeft::Shop);
    _offer->SetActive(!isOwned && !IsActive() && GetNoneLeft() == NoneLeft::Video);
    _timeLeft->GetObject().SetActive(left > 0);
    if (left <= 0) return;
    const int seconds = int(std::ceil(left));
    _timeLeft->SetFill(left / float(_spells->FindConfig(_ability)->BuffDuration));
    _time->SetText(fmt::format("{:02}:{:02}", seconds / 60 % 60, seconds % 60));
  }

 private:
  bool IsActive() const { return _spells->GetActive() == _ability; }
  /// Those that have arrived.
  int CountCharges() const { return _flights->CountArrived(_ability, _spells->GetCharges(_ability)); }
  bool IsOwned() const { return _spells->IsFree() || _spells->GetCharges(_ability) > 0; }
  NoneLeft GetNoneLeft() const { return FindSpell(_ability)->noneLeft; }

  Task<> ExecuteAsync(Token) override {
    _broker->Publish(core::MessagePlacement("msg_journey_ability_button_click"));
    if (IsActive()) co_return;
    if (_spells->IsAbilityActive().Get()) co_return Explain("journey_ability_wait");
    if (!IsOwned()) {
      if (GetNoneLeft() == NoneLeft::Shop && _shop)
        co_return _shop->OpenShopWindowAndFocusBundle(_ability == AbilityType::Windhorn
                                                          ? shop::ShopBundle::WindhornBundles
                                                          : shop::ShopBundle::JourneyUltimateBundles);
      if (GetNoneLeft() == NoneLeft::Shop) co_return Explain("journey_ability_none_left");
      // The offer shows from the next frame on.
      co_return _offer->Find<currencies::IPurchaseButton>(Search::All)->PurchaseRequest();
    }
    if (!_spells->CanUseAbility(_ability)) co_return Explain("journey_ability_use_failed");
    Shine();
    co_await _spells->UseAbilityAsync(_ability);
  }

  void Shine() {
    _shine->SetActive(false);
    _shine->SetActive(true);
  }

  void Explain(std::string_view text) { _tooltip->Show(ui::TooltipAbove(GetObject(), {std::string(text)})); }

  AbilityType _ability = AbilityType::None;
  Ref<CanvasGroup> _picture;
  Ref<Image> _plate, _timeLeft;
  Ref<Text> _amount, _time;
  Ref<Object> _shine, _plus, _offer;
  BOOST_DESCRIBE_CLASS(SpellButton, (), (), (),
                       (_ability, _picture, _plate, _timeLeft, _amount, _time, _shine, _plus, _offer))

  ui::IUITooltip* _tooltip = nullptr;
  MessageBroker* _broker = nullptr;
  currencies::IValuableFlights* _flights = nullptr;
  AbilityService* _spells = nullptr;
  Optional<shop::IShopBundleFocus> _shop;
  int _shown = 0;
};
COMPONENT(SpellButton);

/// Those of the spells. The ones that the player has only now and then lie on a panel that folds away.
class SpellButtons final : public Component {
 public:
  void OnCreated() override { _buttons = GetObject().FindAll<SpellButton>(Search::All); }
  void OnUpdate() override {
    bool hasExtra = false;
    for (auto* button : _buttons) {
      button->GetObject().SetActive(button->IsWanted());
      if (button->GetObject().IsBelow(*_extra)) hasExtra |= button->IsWanted();
    }
    _extra->SetActive(hasExtra);
  }

 private:
  Ref<Object> _extra;
  BOOST_DESCRIBE_CLASS(SpellButtons, (), (), (), (_extra))
  std::vector<SpellButton*> _buttons;
};
COMPONENT(SpellButtons);

}  // namespace
}  // namespace game::journey
