#pragma once
#include "game/boosters/api/messages.hpp"
#include "game/core/api/clocks.hpp"
#include "game/core/api/initialization.hpp"
#include "game/offers/start/offer_presenter.hpp"
#include "game/player_data/api/mode_progress.hpp"
#include "game/player_data/api/purchases.hpp"
#include "game/player_data/api/shop_user_model.hpp"
#include "game/player_data/api/user_data.hpp"

namespace game::offers {

/// How often each booster was used on this device.
struct BoosterUsageHistory {
  OrderedMap<boosters::BoosterType, int> _usedBoosters;
  BOOST_DESCRIBE_CLASS(BoosterUsageHistory, (), (_usedBoosters), (), ())
};

/// The first offer that waits for this fact, is meant for this player and can still start; null if there is none.
const Offer* FindOffer(const std::vector<Offer>& offers, const OfferFact& fact, shop::PaidUserType segment,
                       const OfferCache& cache);

/// Hears what happens in the game, and starts the offers that wait for it.
class OfferTriggers final : public Extends<MessageReceiver<boosters::MessageBoosterUsage, level::IMessageEpisodeStarted,
                                                           core::MessagePlacement, core::MessageLocal1SecTick>,
                                           core::IInitializable<core::PostLoadProgressInitializeState>> {
 public:
  template <class Model>
  using Saved = player_data::IUserDataProvider<Model>;

  OfferTriggers(MessageBroker& broker, const OfferSheet& sheet, OfferCache& cache, OfferPresenter& presenter,
                const shop::IPaidUserStatusProvider& segment, const shop::IPurchaseService& purchases,
                Preferences& preferences, const core::IServerTimeProvider& clock,
                Saved<player_data::ClassicModeProgress>& classic, Saved<player_data::PurchasesProgress>& bought,
                Saved<player_data::ShopUserModel>& shop, const player_data::IUserDataContainerBinder& binder)
      : Extends(broker),
        _sheet(sheet),
        _cache(cache),
        _presenter(presenter),
        _segment(segment),
        _purchases(purchases),
        _preferences(preferences),
        _clock(clock),
        _classic(classic),
        _bought(bought),
        _shop(shop),
        _binder(binder) {}

  void Initialize() override;
  /// The progress is there.
  void Initialization() override;

 private:
  void OnReceive(const boosters::MessageBoosterUsage& message) override;
  void OnReceive(const level::IMessageEpisodeStarted& message) override;
  void OnReceive(const core::MessagePlacement& message) override;
  void OnReceive(const core::MessageLocal1SecTick&) override;
  void OnBought();

  void Tell(const OfferFact& fact);
  /// One more of this booster.
  void TellUse(BoosterUsageHistory& history, boosters::BoosterType booster, OfferReason concrete, OfferReason total);
  Task<> TellDay();
  void FindLastPurchases();
  /// Those for levels that the player has left behind, or of something lasting that the player has already.
  void SetLateOnesAside();

  const OfferSheet& _sheet;
  OfferCache& _cache;
  OfferPresenter& _presenter;
  const shop::IPaidUserStatusProvider& _segment;
  const shop::IPurchaseService& _purchases;
  Preferences& _preferences;
  const core::IServerTimeProvider& _clock;
  Saved<player_data::ClassicModeProgress>& _classic;
  Saved<player_data::PurchasesProgress>& _bought;
  Saved<player_data::ShopUserModel>& _shop;
  const player_data::IUserDataContainerBinder& _binder;

  /// Since the game was started.
  BoosterUsageHistory _session;
  /// When each product was bought last, and without a name the one that this is longest ago of.
  OrderedMap<std::string, DateTime> _lastPurchases;
  /// Offers that wait for time to pass and can still start: they are looked at each second.
  std::vector<const Offer*> _timed;
  bool _hasProgress = false;
  Task<> _day;
  Bag _subscriptions;

 public:
  Scope scope;
};

}  // namespace game::offers
