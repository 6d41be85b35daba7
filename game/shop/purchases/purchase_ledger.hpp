#pragma once
#include "engine/container/lifecycle.hpp"
#include "engine/container/parameters.hpp"
#include "engine/files/preferences.hpp"
#include "game/currencies/api/reward_runtime.hpp"
#include "game/level/api/game_factory.hpp"
#include "game/player_data/api/purchases.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/shop/api/purchases.hpp"
#include "services/store/store.hpp"

namespace game::analytics {
struct IShopEventsTracker;
}

namespace game::shop {

/// Gives the player what was paid for, each transaction once. Rewards and record are saved together, and only when the
/// disk has them the store hears that the purchase is finished: until then it tells of it at every start.
class PurchaseLedger final : public Implements<IInitializable> {
 public:
  PurchaseLedger(services::IStore& store, const data::IIAPProductProvider& catalogue,
                 IPlayerPurchasesStorage& purchases,
                 player_data::IUserDataProvider<player_data::PurchasesProgress>& progress,
                 player_data::ISaveTriggerProvider& saving, const player_data::ISaveTriggerObserver& saves,
                 const player_data::IUserDataContainerBinder& binder, Preferences& preferences,
                 currencies::IRewardReceiver& receiver, const currencies::IOwnedRewards& owned,
                 Lazy<level::IGameFactory> levels, analytics::IShopEventsTracker& analytics)
      : _store(store),
        _catalogue(catalogue),
        _purchases(purchases),
        _progress(progress),
        _saving(saving),
        _saves(saves),
        _binder(binder),
        _preferences(preferences),
        _receiver(receiver),
        _owned(owned),
        _levels(levels),
        _analytics(analytics) {}

  void Initialize() override;

  enum class Entry { New, Known, UnknownProduct, Closed };
  /// A purchase that the store tells of.
  Entry Book(const services::StoreProduct& bought);
  /// Something lasting that the store says the player owns. What this progress didn't have of it.
  data::Rewards Restore(const services::StoreProduct& owned);
  /// What was bought while another progress was played.
  void GrantOwed();

  const Signal<data::GameProduct>& ProductBought() const { return _bought; }
  const Signal<data::GameProduct, std::string>& ProductBoughtWithTransactionHash() const { return _boughtWithHash; }

 private:
  /// False if the progress has it already.
  bool Grant(const data::GameProduct& product, const std::string& transactionId);
  void Report(const data::GameProduct& product, const services::StoreProduct& bought);
  void OnSaved();

  services::IStore& _store;
  const data::IIAPProductProvider& _catalogue;
  IPlayerPurchasesStorage& _purchases;
  player_data::IUserDataProvider<player_data::PurchasesProgress>& _progress;
  player_data::ISaveTriggerProvider& _saving;
  const player_data::ISaveTriggerObserver& _saves;
  const player_data::IUserDataContainerBinder& _binder;
  Preferences& _preferences;
  currencies::IRewardReceiver& _receiver;
  const currencies::IOwnedRewards& _owned;
  Lazy<level::IGameFactory> _levels;
  analytics::IShopEventsTracker& _analytics;

  /// Transactions that the disk doesn't have yet.
  std::vector<std::string> _unconfirmed;
  /// Another progress waits for the next start.
  bool _isClosed = false;
  Signal<data::GameProduct> _bought;
  Signal<data::GameProduct, std::string> _boughtWithHash;
  Bag _subscriptions;
};

}  // namespace game::shop
