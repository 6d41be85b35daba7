#pragma once
#include "engine/async/property.hpp"
#include "engine/records/format.hpp"
#include "game/ads/api/rewarded_ad_context.hpp"
#include "game/currencies/api/spend_animation.hpp"
#include "game/data/api/rewards.hpp"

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
  /// The button's caption in place of the usual one. Its arguments are the payment's picture and amount, then these.
  std::string LocalizationKey;
  std::vector<FormatValue> LocalizationArguments;

  static PurchasePayment CreateForFree(std::string localizationKey = {});
  static PurchasePayment CreateForCurrency(data::RewardCurrency price, std::string localizationKey = {});
  static PurchasePayment CreateForAd(ads::RewardedAdContext context, std::function<void()> onNotWatched = {},
                                     std::string localizationKey = {},
                                     std::vector<FormatValue> localizationArguments = {});
  static PurchasePayment CreateForAdIfCurrencyNotEnough(data::RewardCurrency price, ads::RewardedAdContext context,
                                                        std::string localizationKey = {});
  static PurchasePayment CreateForAdIfTicketsNotEnough(data::RewardTickets price, ads::RewardedAdContext context,
                                                       std::string localizationKey = {});
};

/// What a purchase gives, and what happens after it.
struct PurchaseReward {
  data::Rewards Rewards;
  /// What the player sees of it: only while the button exists.
  std::function<void()> OnSuccessPurchase;
  /// What else the payment changes, such as a day that is claimed: comes first, and whatever has become of the button.
  /// So it may hold services, but nothing of a window or a scene.
  std::function<void()> OnPaid;
};

/// A purchase: what it costs and gives, and how its button behaves.
struct PurchaseModel {
  enum class Network { ForAds, Always, Never };

  PurchasePayment Payment;
  PurchaseReward Reward;
  /// For analytics. Videos are reported by their place.
  std::string PurchaseName;
  /// When being offline stops it, with a warning.
  Network NeedsNetwork = Network::ForAds;
  /// Hides the button where ads are switched off.
  bool IsDisableView = false;
};

/// What a request came to: what it was paid with.
enum class PurchaseRequestResult { None, Free, Ad, Currency, Tickets };

/// A button that sells something: `<use template="PurchaseButton"/>`. It takes the payment, grants the rewards, runs
/// the success action and then tells. Its caption follows what the player has.
struct IPurchaseButton {
  virtual ~IPurchaseButton() = default;
  /// At any time; a purchase that has begun goes on as it was.
  virtual void SetModel(PurchaseModel model) = 0;
  /// Another look for the price that rises when it is paid, in place of the usual one or of parts of it.
  virtual void SetSpendAnimationSettings(const ItemSpendAnimationSettings& settings,
                                         MergeConflictResolveStrategy strategy) = 0;
  /// Buys, as a click does.
  virtual void PurchaseRequest() = 0;
  virtual const Property<bool>& IsPurchaseAvailable() const = 0;
  /// After each request.
  virtual const Signal<PurchaseRequestResult>& OnPurchaseRequestResult() const = 0;
};

}  // namespace game::currencies
