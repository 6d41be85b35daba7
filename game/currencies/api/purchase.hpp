#pragma once
#include "engine/async/property.hpp"
#include "engine/scene/ref.hpp"
#include "game/ads/api/rewarded_ad_context.hpp"
#include "game/data/api/localization_key.hpp"
#include "game/data/api/rewards.hpp"

namespace engine {
class Object;
}

namespace game::currencies {

/// What a purchase costs.
struct PurchasePayment {
  enum class Type { None, Free, Ad, Currency, CurrencyThenAd, TicketsThenAd };

  Type TypeOfPayment = Type::None;
  /// Also the reason that analytics get.
  ads::RewardedAdContext ADContext = ads::RewardedAdContext::no_booster;
  std::optional<data::RewardCurrency> SpendCurrency;
  std::optional<data::RewardTickets> SpendTickets;
  std::function<void()> OnNotWatchedAd;
  /// The button's caption; empty for the usual one.
  std::string LocalizationKey;

  static PurchasePayment CreateForFree(std::string localizationKey = {});
  static PurchasePayment CreateForCurrency(data::RewardCurrency price, std::string localizationKey = {});
  static PurchasePayment CreateForAd(ads::RewardedAdContext context, std::function<void()> onNotWatched = {},
                                     std::string localizationKey = {});
  static PurchasePayment CreateForAdIfCurrencyNotEnough(data::RewardCurrency price, ads::RewardedAdContext context,
                                                        std::string localizationKey = {});
  static PurchasePayment CreateForAdIfTicketsNotEnough(data::RewardTickets price, ads::RewardedAdContext context,
                                                       std::string localizationKey = {});
};

/// What a purchase gives, and what happens after it.
struct PurchaseReward {
  data::Rewards Rewards;
  std::function<void()> OnSuccessPurchase;
};

/// A purchase: what it costs and gives, and how its button behaves.
struct PurchaseModel {
  enum class Network { ForAds, Always, Never };

  PurchasePayment Payment;
  PurchaseReward Reward;
  /// For analytics.
  std::string PurchaseName;
  /// When being offline stops it, with a warning.
  Network NeedsNetwork = Network::ForAds;
  /// Hides the button where ads are switched off.
  bool IsDisableView = false;
};

/// What a request came to.
enum class PurchaseRequestResult { None, Free, Ad, Currency, Tickets };

/// A button that sells something. It lives as long as its owner keeps it.
struct IPurchaseViewModel {
  virtual ~IPurchaseViewModel() = default;
  virtual void SetModel(PurchaseModel model) = 0;
  /// Buys, as a click does.
  virtual PurchaseRequestResult PurchaseRequest() = 0;
  virtual const Property<bool>& IsPurchaseAvailable() const = 0;
  virtual const Signal<PurchaseRequestResult>& OnPurchaseRequestResult() const = 0;

  virtual void SetActive(bool isActive) = 0;
  virtual void SetInteractable(bool isInteractable) = 0;
  /// The payment's picture is the text's first argument.
  virtual void SetText(data::LocalizationKey text) = 0;
};

/// Makes such buttons of objects that look like one.
struct IPurchaseButtonViewModelFactory {
  virtual ~IPurchaseButtonViewModelFactory() = default;
  virtual std::unique_ptr<IPurchaseViewModel> Create(Ref<Object> view, PurchaseModel model) = 0;
};

}  // namespace game::currencies
