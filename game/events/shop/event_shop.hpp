#pragma once
#include "game/data/api/products.hpp"
#include "game/events/progress/events_facade.hpp"
#include "game/shop/api/paid_user_type.hpp"
#include "game/shop/api/purchases.hpp"
#include "game/shop/api/shop_group.hpp"

namespace game::events {

/// Tickets of an event, as the store sells them.
struct EventIAPProductData final : data::IAPSheetData {
  static constexpr data::Sheet kSheet{"EventIAPProductData", "[Shop][Events]Bundles"};
  std::string EventID;
  BOOST_DESCRIBE_CLASS(EventIAPProductData, (data::IAPSheetData), (EventID), (), ())
};

/// An offer that an event makes for some time. Then the next one follows.
struct EventLimitedIAPProductData final : data::IAPSheetData {
  static constexpr data::Sheet kSheet{"EventLimitedIAPProductData", "[Shop][Events]LimitedTimeOffer"};
  std::string EventID;
  /// "empty" or nothing after the last one.
  std::string NextID;
  float timerSeconds = 0;
  /// In percent.
  float discount = 0;
  /// Who may begin with it.
  std::vector<shop::PaidUserType> access;
  BOOST_DESCRIBE_CLASS(EventLimitedIAPProductData, (data::IAPSheetData),
                       (EventID, NextID, timerSeconds, discount, access), (), ())
};

/// The offer that runs.
struct LimitedOffer {
  const EventLimitedIAPProductData* Product = nullptr;
  DateTime End;
};

/// What live events sell in the shop.
class EventShop final {
 public:
  EventShop(const data::ISheetDataProvider<EventIAPProductData>& packs,
            const data::ISheetDataProvider<EventLimitedIAPProductData>& offers, const EventsFacade& events,
            player_data::IUserDataProvider<EventUserModel>& data, const core::IServerTimeProvider& clock,
            const shop::IPlayerPurchasesStorage& purchases, const shop::IPaidUserStatusProvider& payer)
      : _packs(packs),
        _offers(offers),
        _events(events),
        _data(data),
        _clock(clock),
        _purchases(purchases),
        _payer(payer) {}

  /// Of the event that runs.
  std::vector<const EventIAPProductData*> GetPacks() const;
  /// The first offer begins with the event, and each other one with the end of the one before. Who has bought one sees
  /// no more of them until the event comes back.
  std::optional<LimitedOffer> GetOffer() const;

 private:
  const EventConfigData* TryGetRunning() const;
  const EventLimitedIAPProductData* Find(std::string_view id) const;

  const data::ISheetDataProvider<EventIAPProductData>& _packs;
  const data::ISheetDataProvider<EventLimitedIAPProductData>& _offers;
  const EventsFacade& _events;
  player_data::IUserDataProvider<EventUserModel>& _data;
  const core::IServerTimeProvider& _clock;
  const shop::IPlayerPurchasesStorage& _purchases;
  const shop::IPaidUserStatusProvider& _payer;
};

class EventPackGroup final : public Implements<shop::IShopGroup> {
 public:
  explicit EventPackGroup(const EventShop& shop) : _shop(shop) {}
  shop::ShopBundle GetBundle() const override { return shop::ShopBundle::EventBundles; }
  std::string_view GetTemplate() const override { return "ShopEventPacks"; }
  bool IsAvailable() const override { return !_shop.GetPacks().empty(); }

 private:
  const EventShop& _shop;
};

class EventOfferGroup final : public Implements<shop::IShopGroup> {
 public:
  explicit EventOfferGroup(const EventShop& shop) : _shop(shop) {}
  shop::ShopBundle GetBundle() const override { return shop::ShopBundle::EventLimitedBundles; }
  std::string_view GetTemplate() const override { return "ShopEventOffer"; }
  bool IsAvailable() const override { return _shop.GetOffer().has_value(); }

 private:
  const EventShop& _shop;
};

}  // namespace game::events
