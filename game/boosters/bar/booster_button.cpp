#include "game/boosters/bar/booster_button.hpp"

#include "engine/async/raised.hpp"
#include "engine/async/timers.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/scene/component_type.hpp"
#include "game/analytics/api/level_events.hpp"
#include "game/boosters/bar/boosters_group.hpp"
#include "game/boosters/bar/extra_boosters_panel.hpp"

namespace game::boosters {

COMPONENT(BoosterButton);

void BoosterButton::Inject(IPlayerResourcesStorage& stock, const BoosterAccessProvider& access, ui::IUITooltip& tooltip,
                           const IBoosterRewardedLimitationProvider& limits, IRewardedAdLimitationHandler& videos,
                           const data::ISeasonConfigsProvider& seasons, const ILocalizationProvider& texts,
                           const core::BuildSettings& settings, platform::IAudioEvents& audio, ui::IQuietMoment& quiet,
                           Optional<shop::IShopBundleFocus> shop, Optional<shop::ICoinMarket> market,
                           analytics::ILevelEventsTracker& tracker, currencies::IValuableFlights& flights) {
  _stock = &stock, _access = &access, _tooltip = &tooltip, _limits = &limits, _videos = &videos;
  _seasons = &seasons, _texts = &texts, _settings = &settings, _audio = &audio;
  _quiet = &quiet, _shop = shop, _market = market;
  _tracker = &tracker, _flights = &flights;
}

void BoosterButton::OnCreated() {
  _booster = GetObject().Need<Booster>();
  _bar = GetObject().FindAbove<BoostersGroup>();
  _wasUnlocked = IsUnlocked();
  _lock->SetActive(!_wasUnlocked);
  _shownAmount = CountArrived();
  if (!_offer) return;
  const auto context =
      GetType() == BoosterType::Pepper ? ads::RewardedAdContext::no_event_booster : ads::RewardedAdContext::no_booster;
  _offer->SetActive(true);
  _offer->Find<currencies::IPurchaseButton>()->SetModel(
      {.Payment = currencies::PurchasePayment::CreateForAd(context, {}, "booster_offer"),
       .Reward = {.Rewards = {std::make_shared<data::RewardBooster>(GetType(), 1)},
                  .OnPaid = [videos = _videos, limits = _limits, type = GetType()] {
                    videos->IncreaseShowCount(type, limits->GetLimitation(type));
                  }}});
}

// ---- what it shows

bool BoosterButton::IsWanted() const {
  return _booster->IsInPlay() && (!_onlyWhileOwned || IsActivated() || (GetAmount() > 0 && IsUnlocked()));
}

std::string BoosterButton::GetObstacle() const {
  const bool isWand = GetType() == BoosterType::Magic || GetType() == BoosterType::ExtraMagic;
  if (!isWand && _bar->FindActivated()) return "_uninteractable_tooltip";
  return _booster->CanBeUsed() ? "" : "_usage_tooltip";
}

void BoosterButton::OnUpdate() {
  if (!_level || !_level->HasLevel()) return;
  if (IsActivated()) {
    _bar->IsPaused() ? _timer->Pause() : _timer->Resume();
    _timeLeft->SetFill(_timer->GetLeftTime() / _booster->GetSeconds());
  }
  Refresh();
}

void BoosterButton::Refresh() {
  constexpr float kUnusableAlpha = 0.5f;
  const int amount = CountArrived();
  if (IsUnlocked() && !std::exchange(_wasUnlocked, true)) OpenLock();
  const bool isLocked = _lock->IsActive(), isOffered = IsVideoOffered();
  const bool isSold = amount == 0 && LeadsToShop();
  _amountPlate->GetObject().SetActive(!isLocked && !IsActivated() && !isOffered);
  _amount->SetText(isSold ? "+" : std::to_string(amount));
  if (std::exchange(_shownAmount, amount) < amount) PlayAttraction();
  _amountPlate->SetSprite(amount > 0 || isSold ? _some : _none);
  if (_offer) _offer->SetActive(!isLocked && isOffered);
  _picture->SetAlpha(!isLocked && (IsActivated() || GetObstacle().empty()) ? 1 : kUnusableAlpha);
}

/// The flying picture arrives first.
void BoosterButton::OpenLock() {
  constexpr double kFlySeconds = 1.3;
  scope.Add(After(kFlySeconds, [this] {
    _lock->SetActive(false);
    _audio->PlayOneShot("unlock");
    PlayAttraction();
  }));
}

void BoosterButton::PlayAttraction() {
  if (auto* panel = GetObject().FindAbove<ExtraBoostersPanel>()) panel->Reveal();
  _shine->SetActive(false);
  _shine->SetActive(true);
  Punch(*_picture, {0.16f, 0.16f}, 0.8f, 3, 0.6f);
}

// ---- a press

Task<> BoosterButton::ExecuteAsync(Token token) {
  if (_isBusy || IsActivated()) co_return;  // two quick taps cost one
  const Raised busy(_isBusy);

  if (!IsUnlocked())
    TellWhereItUnlocks();
  else if (GetAmount() == 0)
    OnNotEnough();
  else if (auto obstacle = GetObstacle(); !obstacle.empty())
    Explain({std::string(EnumName(GetType())) + obstacle});
  else
    co_await Use(token);
}

void BoosterButton::Explain(data::LocalizationKey text) {
  constexpr float kSeconds = 2;
  scope.Start([this, model = ui::TooltipAbove(GetObject(), std::move(text))] {
    return _tooltip->ShowForSeconds(model, kSeconds);
  });
}

Task<> BoosterButton::Use(Token token) {
  auto undisturbed = _quiet->KeepAway();
  const int price = _settings->WithFreeBoosters ? 0 : 1;
  _stock->Change(GetType(), -price);
  try {
    co_await _level->OnBoosterClicked(GetType(), token);
  } catch (const std::exception&) {
    // Not when the player leaves meanwhile: it may have done its work already.
    _stock->Change(GetType(), price);
    throw;
  }
  if (_booster->GetSeconds() > 0) {
    _undisturbed = std::move(undisturbed);
    Activate();
  }
  if (!_stock->BoosterTutorialCompleted()) _tracker->ReportTutorialStepCompleted("booster");
  _stock->SaveAsAnyBoosterTutorialCompleted();
}

void BoosterButton::TellWhereItUnlocks() {
  if (const auto level = _access->GetProgressUnlockCondition(GetType()))
    Explain({"booster_unlock_condition",
             {_texts->GetLocalizationTextByKey(_seasons->GetSeasonConfig(level->SeasonID).GetLocalizationKey()),
              level->EpisodeNumber}});
  else
    Explain({"booster_unlock_close_up"});
}

// ---- none left

bool BoosterButton::IsVideoOffered() const {
  if (!_offer || GetAmount() > 0) return false;
  const int limit = _limits->GetLimitation(GetType());
  return limit < 1 || !_videos->HasReachedLimitation(GetType(), limit);
}

void BoosterButton::OnNotEnough() {
  using enum shop::ShopBundle;
  if (IsVideoOffered())
    _offer->Find<currencies::IPurchaseButton>(Search::All)->PurchaseRequest();
  else if (LeadsToShop())
    _shop->OpenShopWindowAndFocusBundle(_market && _market->CanBuy(GetType()) ? MarketExchangeGroup
                                        : GetType() == BoosterType::Search    ? HintGroup
                                        : GetType() == BoosterType::Magic     ? MagicGroup
                                                                              : None);
  else
    Explain({_offer ? "booster_none_today" : "booster_none_left"});
}

// ---- its time

void BoosterButton::Activate() {
  _isActivated = true;
  _timeLeft->GetObject().SetActive(true);
  _timer->StartTimer(_booster->GetSeconds(), [this] {
    Deactivate();
    _level->OnBoosterTimeFinished(GetType());
  });
}

void BoosterButton::Deactivate() {
  if (!std::exchange(_isActivated, false)) return;
  _undisturbed.reset();
  _timer->Pause();
  _timeLeft->GetObject().SetActive(false);
}

}  // namespace game::boosters
