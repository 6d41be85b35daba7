#pragma once
#include "engine/container/message_broker.hpp"
#include "game/core/api/clocks.hpp"
#include "game/platform/api/achievement_type.hpp"
#include "game/player_data/api/purchases.hpp"
#include "game/player_data/api/shop_user_model.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/shop/api/purchases.hpp"
#include "game/shop/no_ads/no_ads_product_provider.hpp"

namespace game::shop {

/// Published with each product that the player has bought with real money.
struct PurchaseMadeMessage final : Implements<platform::IAchievementMessage> {
  platform::AchievementType GetAchievementType() const override { return platform::AchievementType::PurchaseMade; }
};

class PlayerPurchasesStorage final : public Implements<IPlayerPurchasesStorage> {
 public:
  PlayerPurchasesStorage(player_data::IUserDataProvider<player_data::PurchasesProgress>& purchases,
                         player_data::IUserDataProvider<player_data::ShopUserModel>& shop,
                         player_data::ISaveTriggerProvider& saving, const NoAdsProductProvider& noAds,
                         const core::ILocalTimeProvider& localTime, const core::IServerTimeProvider& clock,
                         MessageBroker& broker)
      : _purchases(purchases),
        _shop(shop),
        _saving(saving),
        _noAds(noAds),
        _localTime(localTime),
        _clock(clock),
        _broker(broker) {}

  void AddBoughtProduct(const data::GameProduct& product) override;
  bool AnyProductBought() const override { return !GetAllBoughtProducts().empty(); }
  BoughtKinds AnyProductBoughtExceptNoAds() const override;
  bool HasNoAdsMoreThan(TimeSpan duration) const override;
  std::vector<std::string> GetAllBoughtProducts() const override { return GetProgress().GetBoughtProductsAll(); }
  std::vector<std::string> GetLastPurchases(DateTime now, int daysDuration) const override;
  const Signal<>& NewProductAdded() const override { return _added; }

 private:
  const player_data::PurchasesProgress& GetProgress() const;
  /// The last purchase, by the clock that can be trusted; it stays as it was where there is none.
  Task<> RememberLast(double price);

  player_data::IUserDataProvider<player_data::PurchasesProgress>& _purchases;
  player_data::IUserDataProvider<player_data::ShopUserModel>& _shop;
  player_data::ISaveTriggerProvider& _saving;
  const NoAdsProductProvider& _noAds;
  const core::ILocalTimeProvider& _localTime;
  const core::IServerTimeProvider& _clock;
  MessageBroker& _broker;
  Signal<> _added;

 public:
  Scope scope;
};

}  // namespace game::shop
