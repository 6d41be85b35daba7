#include "game/shop/screen/shop_order.hpp"

#include "engine/log/logger.hpp"

namespace game::shop {
namespace {

constexpr double kNonPaidViewCooldownSeconds = 259200;
const Logger kLogger("ShopOrder");

/// Energy is there only where levels cost some.
const std::vector<int> kBuiltInOrder{4, 21, 5, 12, 10, 7, 11, 9, 8, 18, 19, 20};

}  // namespace

int GetNumberInOrders(ShopBundle bundle) {
  using enum ShopBundle;
  static const std::map<ShopBundle, int> kNumbers{{ExchangeGroup, 2},
                                                  {Limited, 3},
                                                  {NoAds, 4},
                                                  {Legacy, 5},
                                                  {HintGroup, 6},
                                                  {MagicGroup, 7},
                                                  {FreePresent, 8},
                                                  {Vararoz, 9},
                                                  {EventBundles, 10},
                                                  {CollectionsGroup, 11},
                                                  {EventLimitedBundles, 12},
                                                  {SubscriptionBundle, 17},
                                                  {MarketRefreshBundle, 18},
                                                  {MarketAvatarBundle, 19},
                                                  {MarketExchangeGroup, 20},
                                                  {EnergyGroup, 21},
                                                  {Dev, 100}};
  const auto found = kNumbers.find(bundle);
  return found == kNumbers.end() ? 0 : found->second;
}

namespace {

/// Which of the orders is meant for somebody. Empty for those whom none is: they see the default one.
std::string_view GetOrderName(PaidUserType segment, TimeSpan inGame) {
  if (segment >= PaidUserType::group1 && segment <= PaidUserType::group5) return "Paid";
  if (segment != PaidUserType::non_paid) return "";
  return inGame.TotalSeconds() <= kNonPaidViewCooldownSeconds ? "Default" : "NonPaid";
}

const BundlesOrderRecord& FindOrder(const ShopBundleOrderRemoteModel& orders, std::string_view name) {
  return name == "Paid" ? orders.Paid : name == "NonPaid" ? orders.NonPaid : orders.Default;
}

bool HasAny(const std::vector<int>& order, std::span<IShopGroup* const> groups) {
  return std::ranges::any_of(
      groups, [&](auto* group) { return std::ranges::count(order, GetNumberInOrders(group->GetBundle())) > 0; });
}

}  // namespace

std::vector<IShopGroup*> ListGroups(const ShopBundleOrderRemoteModel& orders, PaidUserType segment, TimeSpan inGame,
                                    std::span<IShopGroup* const> groups) {
  const auto& chosen = orders.IsEnabled ? FindOrder(orders, GetOrderName(segment, inGame)).Order : kBuiltInOrder;
  std::vector<IShopGroup*> listed;
  for (const int number : HasAny(chosen, groups) ? chosen : kBuiltInOrder)
    for (auto* group : groups)
      if (GetNumberInOrders(group->GetBundle()) == number && group->IsAvailable()) listed.push_back(group);
  return listed;
}

std::vector<IShopGroup*> ListJourneyGroups(std::span<IShopGroup* const> groups) {
  using enum ShopBundle;
  std::vector<IShopGroup*> listed;
  for (const auto bundle : {JourneyUltimateBundles, StopwatchBundles, StaffBundles, WindhornBundles, Vararoz})
    for (auto* group : groups)
      if (group->GetBundle() == bundle && group->IsAvailable()) listed.push_back(group);
  return listed;
}

void ShopOrder::Tell(std::string_view name) const {
  const auto& orders = _orders.GetModel();
  const std::pair told(orders.IsEnabled, name);
  if (std::exchange(_told, told) == told) return;
  if (orders.IsEnabled) kLogger.Debug("BundlesOrderRecord.Remote");
  if (name.empty()) return;
  if (orders.IsEnabled)
    kLogger.Debug("BundlesOrderRecord.{0} {1}", name, FindOrder(orders, name));
  else
    kLogger.Debug("BundlesOrderRecord.{0}", name);
}

std::vector<IShopGroup*> ShopOrder::GetGroups() const {
  const std::span<IShopGroup* const> all(_groups.begin(), _groups.end());
  if (_states.IsJourneyState()) return ListJourneyGroups(all);
  const auto inGame = _meta.GetData().GetTimeInGame(_localTime.GetLocalTime());
  const auto segment = _segments.GetPaidUserType().Get();
  Tell(GetOrderName(segment, inGame));
  auto groups = ListGroups(_orders.GetModel(), segment, inGame, all);
  // Who sees no ads now needs the others first.
  if (_clock.IsSynced().Get() && _ads.GetData().HasInterstitialDisabledTemporary(_clock.GetServerTime()))
    std::ranges::stable_partition(groups, [](auto* group) { return group->GetBundle() != ShopBundle::NoAds; });
  return groups;
}

}  // namespace game::shop
