#include "game/shop/purchases/purchase_ledger.hpp"

#include "engine/log/logger.hpp"
#include "game/analytics/api/shop_events.hpp"

namespace game::shop {
namespace {

const Logger kLogger("PurchaseLedger");

}  // namespace

void PurchaseLedger::Initialize() {
  _subscriptions.Add(_saves.OnSaveRequested().Subscribe([this] { OnSaved(); }));
  _subscriptions.Add(_binder.OverrideCompleted().Subscribe([this] {
    _isClosed = true;
    _unconfirmed.clear();
  }));
}

PurchaseLedger::Entry PurchaseLedger::Book(const services::StoreProduct& bought) {
  if (_isClosed) return Entry::Closed;
  const data::GameProduct product = _catalogue.GetProduct(bought.id);
  if (product.Id.empty()) {
    kLogger.Warning("{0} was bought, but nobody knows it", bought.id);
    return Entry::UnknownProduct;
  }
  const bool isNew = Grant(product, bought.transactionId);
  if (isNew) Report(product, bought);
  _unconfirmed.push_back(bought.transactionId);
  _saving.RequestSave();
  return isNew ? Entry::New : Entry::Known;
}

data::Rewards PurchaseLedger::Restore(const services::StoreProduct& owned) {
  const data::GameProduct product = _catalogue.GetProduct(owned.id);
  if (_isClosed || product.Id.empty()) return {};
  if (Grant(product, owned.transactionId)) return product.Rewards;
  // The purchase is known, but a damaged part of the progress may have lost what it brought.
  data::Rewards lost;
  std::ranges::copy_if(product.Rewards, std::back_inserter(lost),
                       [this](auto& reward) { return _owned.Has(*reward) == false; });
  _receiver.Receive(lost);
  return lost;
}

void PurchaseLedger::GrantOwed() {
  auto& owed = _progress.GetData()._owed;
  for (auto& [transaction, productId] : std::exchange(owed, {})) {
    const data::GameProduct product = _catalogue.GetProduct(productId);
    if (product.Id.empty())
      owed[transaction] = productId;                                  // another version of the game may know it
    else if (product.ProductType != data::ProductType::Subscription)  // the store says whether one still runs
      Grant(product, transaction);
  }
}

bool PurchaseLedger::Grant(const data::GameProduct& product, const std::string& transactionId) {
  auto& progress = _progress.GetData();
  const bool isOwned = product.ProductType == data::ProductType::NonConsumable && progress.HasPurchased(product.Id);
  if (!progress._transactions.try_emplace(transactionId, product.Id).second || isOwned) return false;
  _purchases.AddBoughtProduct(product);
  _receiver.Receive(product.Rewards);
  _bought.Emit(product);
  return true;
}

void PurchaseLedger::Report(const data::GameProduct& product, const services::StoreProduct& bought) {
  _boughtWithHash.Emit(product, bought.transactionId);
  std::optional<level::EpisodeSettings> episode;
  if (_levels->FindMediator()) episode = _levels->GetOpenedEpisodeSettings();
  _analytics.ReportIAP(product, bought, episode ? &*episode : nullptr, int(_purchases.GetAllBoughtProducts().size()));
}

void PurchaseLedger::OnSaved() {
  if (!_isClosed) GrantOwed();
  // Tried again with the next save, or at the next start.
  if (_unconfirmed.empty() || !_preferences.Flush()) return;
  for (auto& transactionId : std::exchange(_unconfirmed, {})) _store.Confirm(transactionId);
}

}  // namespace game::shop
