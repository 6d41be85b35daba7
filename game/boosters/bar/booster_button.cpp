#include "game/boosters/bar/booster_button.hpp"

namespace game::boosters {

constexpr float kUnusableAlpha = 0.5f;

void BoosterButton::Inject(player_data::IUserDataProvider<Stock>& stock, player_data::ISaveTriggerProvider& saves,
                           ui::IUITooltip& tooltip) {
  _stock = &stock;
  _saves = &saves;
  _tooltip = &tooltip;
}

void BoosterButton::OnEnabled() {
  activeScope.Add(_stock->GetData().GetReactiveProperty(GetType()).Bind([this](int) { Refresh(); }));
  if (!_offer) return;
  _offer->SetActive(true);
  _offer->Find<currencies::IPurchaseButton>()->SetModel(
      {.Payment = currencies::PurchasePayment::CreateForAd(ads::RewardedAdContext::no_booster),
       .Reward = {{std::make_shared<data::RewardBooster>(GetType(), 1)}, {}}});
  Refresh();
}

void BoosterButton::Refresh() {
  const int amount = GetAmount();
  _amount->SetText(std::to_string(amount));
  _amount->GetObject().GetParent()->SetActive(amount > 0);
  if (_offer) _offer->SetActive(amount == 0);
  _picture->SetAlpha(!_mediator || CanBeUsed() ? 1 : kUnusableAlpha);
}

void BoosterButton::Explain(std::string key) {
  ui::TooltipModel model;
  model.Parent = GetObject();
  const auto corners = GetTransform().GetWorldCorners();
  model.Position = (corners[1] + corners[2]) * 0.5f;
  model.Content.Key = {std::move(key)};
  model.Content.FontSize = 56;
  _tooltip->Show(model);
}

Task<> BoosterButton::ExecuteAsync(Token token) {
  if (_isBusy) co_return;  // two quick taps cost one
  struct Guard {
    ~Guard() { isBusy = false; }
    bool& isBusy;
  } guard{_isBusy = true};

  if (GetAmount() == 0) {
    _offer ? _offer->Find<currencies::IPurchaseButton>()->PurchaseRequest() : Explain("booster_none_left");
  } else if (CanBeUsed()) {
    co_await Use(token);
  } else {
    Explain(std::string(EnumName(GetType())) + "_usage_tooltip");
  }
}

Task<> BoosterButton::Use(Token token) {
  struct Loan {
    Loan(BoosterButton& button) : button(button) { Change(-1); }
    ~Loan() {
      if (!hasWorked) Change(1);
    }
    void Change(int amount) {
      button._stock->GetData().TryChangeAmount(button.GetType(), amount);
      button._saves->RequestSave();
    }
    BoosterButton& button;
    bool hasWorked = false;
  } loan(*this);
  co_await GetLevel().OnBoosterClicked(GetType(), token);
  loan.hasWorked = true;
  Refresh();
}

Task<> BoosterButton::OnBoosterApplyAsync(BoosterType booster, Token) {
  if (booster == GetType()) co_await Apply();
}

}  // namespace game::boosters
