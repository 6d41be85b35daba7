#pragma once
#include "engine/texts/localization_provider.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/shop/api/subscriptions.hpp"
#include "game/shop/purchases/purchase_ledger.hpp"
#include "game/ui/api/common_windows.hpp"
#include "game/ui/api/quiet_moment.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::shop {

/// Leads the player through a purchase, and answers the store.
class PurchaseService final : public Implements<IPurchaseService, services::IStoreListener> {
 public:
  PurchaseService(services::IStore& store, PurchaseLedger& ledger, const data::IIAPProductProvider& catalogue,
                  IUserSubscriptionProvider& subscriptions, currencies::IEffectsRewardsService& effects,
                  const ILocalizationProvider& texts, ui::IWindowsService& windows, ui::IWaitingScreenService& waiting,
                  ui::IQuietMoment& quiet)
      : _store(store),
        _ledger(ledger),
        _catalogue(catalogue),
        _subscriptions(subscriptions),
        _effects(effects),
        _texts(texts),
        _windows(windows),
        _waiting(waiting),
        _quiet(quiet) {}

  void Initialize() override;
  const Property<bool>& IsInitialized() const override { return _isInitialized; }
  Task<bool> InitiatePurchase(std::string productId) override;
  Task<> RestorePurchases() override;
  void Celebrate(std::string_view productId) override;

  std::string PriceOf(std::string_view productId) const override;
  std::string PriceWithoutDiscount(std::string_view productId, float discount) const override;
  const services::StoreProduct* TryGetProduct(std::string_view productId) const override;

  const Signal<data::GameProduct>& ProductBought() const override { return _ledger.ProductBought(); }
  const Signal<data::GameProduct, std::string>& ProductBoughtWithTransactionHash() const override {
    return _ledger.ProductBoughtWithTransactionHash();
  }
  const Signal<>& PurchaseInitiated() const override { return _initiated; }
  const Signal<services::PurchaseFailure>& PurchaseError() const override { return _failed; }

  void OnStoreReady() override;
  void OnStoreFailed(services::StartFailure reason) override;
  services::PurchaseAnswer OnPurchased(const services::StoreProduct& product) override;
  void OnPurchaseFailed(const std::string& productId, services::PurchaseFailure reason) override;

 private:
  /// Somebody who waits for a purchase.
  struct Request {
    std::string productId;
    Completion<bool> answer;
  };

  /// Begins, unless that is under way.
  void Start();
  /// Whether the store can be asked. One that couldn't start is given another chance.
  Task<bool> HasStore();
  /// As the store has it. True if it begins now.
  bool CheckSubscription(const services::StoreProduct& product);
  /// Something that lasts or runs on. What this progress didn't have of it.
  data::Rewards Restore(const services::StoreProduct& product);
  /// False if nobody waits for it any more.
  bool Answer(std::string_view productId, bool isBought);
  void Explain(services::PurchaseFailure reason);
  Task<> CelebrateLater();

  services::IStore& _store;
  PurchaseLedger& _ledger;
  const data::IIAPProductProvider& _catalogue;
  IUserSubscriptionProvider& _subscriptions;
  currencies::IEffectsRewardsService& _effects;
  const ILocalizationProvider& _texts;
  ui::IWindowsService& _windows;
  ui::IWaitingScreenService& _waiting;
  ui::IQuietMoment& _quiet;

  Property<bool> _isInitialized;
  std::optional<Completion<bool>> _starting;
  Subscription _retry;
  std::vector<std::weak_ptr<Request>> _requests;
  /// What came while nobody had asked for it.
  data::Rewards _uncelebrated;
  Signal<> _initiated;
  Signal<services::PurchaseFailure> _failed;

 public:
  Scope scope;
};

}  // namespace game::shop
