#pragma once
#include "engine/container/parameters.hpp"
#include "game/ads/api/ads_user_model.hpp"
#include "game/core/api/clocks.hpp"
#include "game/core/api/game_state_machine.hpp"
#include "game/data/api/remote_configuration.hpp"
#include "game/player_data/api/feature_models.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/shop/api/paid_user_type.hpp"
#include "game/shop/api/shop_group.hpp"

namespace game::shop {

/// Which groups the shop shows, by their numbers in orders, from the top.
struct BundlesOrderRecord {
  std::vector<int> Order;
  BOOST_DESCRIBE_CLASS(BundlesOrderRecord, (), (Order), (), ())
};

/// Other orders: for new players, for those who have paid lately, and for those who haven't after three days.
struct ShopBundleOrderRemoteModel : data::StatusCachedRemoteModel {
  static constexpr std::string_view kKey = "shop_bundle_order";
  BundlesOrderRecord Default, Paid, NonPaid;
  BOOST_DESCRIBE_CLASS(ShopBundleOrderRemoteModel, (StatusCachedRemoteModel), (Default, Paid, NonPaid), (), ())
};

/// Orders number the groups in their own way; 0 for one that none can list.
int GetNumberInOrders(ShopBundle bundle);
/// The groups that somebody sees who has been playing for so long. Without an order that names any of them, it is the
/// built-in one.
std::vector<IShopGroup*> ListGroups(const ShopBundleOrderRemoteModel& orders, PaidUserType segment, TimeSpan inGame,
                                    std::span<IShopGroup* const> groups);
/// What the map's shop sells comes first there, and isn't seen elsewhere.
std::vector<IShopGroup*> ListJourneyGroups(std::span<IShopGroup* const> groups);

/// Knows which groups the player sees now.
class ShopOrder final {
 public:
  ShopOrder(All<IShopGroup> groups, const data::IRemoteModelProvider<ShopBundleOrderRemoteModel>& orders,
            const IPaidUserStatusProvider& segments, player_data::IUserDataProvider<player_data::MetaUserModel>& meta,
            player_data::IUserDataProvider<ads::AdsUserModel>& ads, const core::IServerTimeProvider& clock,
            const core::ILocalTimeProvider& localTime, const core::ICurrentGameStateProvider& states)
      : _groups(std::move(groups)),
        _orders(orders),
        _segments(segments),
        _meta(meta),
        _ads(ads),
        _clock(clock),
        _localTime(localTime),
        _states(states) {}

  std::vector<IShopGroup*> GetGroups() const;

 private:
  /// Logs which order it is now, once: the shop asks in every frame.
  void Tell(std::string_view name) const;

  All<IShopGroup> _groups;
  const data::IRemoteModelProvider<ShopBundleOrderRemoteModel>& _orders;
  const IPaidUserStatusProvider& _segments;
  player_data::IUserDataProvider<player_data::MetaUserModel>& _meta;
  player_data::IUserDataProvider<ads::AdsUserModel>& _ads;
  const core::IServerTimeProvider& _clock;
  const core::ILocalTimeProvider& _localTime;
  const core::ICurrentGameStateProvider& _states;
  mutable std::pair<bool, std::string_view> _told;
};

}  // namespace game::shop
