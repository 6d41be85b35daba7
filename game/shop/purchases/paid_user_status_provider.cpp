#include "game/shop/purchases/paid_user_status_provider.hpp"

#include "engine/log/logger.hpp"

namespace game::shop {
namespace {

constexpr int kPurchasePeriodDays = 14;

const std::vector<SolvencySegmentation>& GetInGameRules() {
  using enum PaidUserType;
  static const std::vector<SolvencySegmentation> kRules{
      {non_paid, 0, 0.01f},     {group1, 0.01f, 14.99f},   {group2, 14.99f, 39.99f},
      {group3, 39.99f, 99.99f}, {group4, 99.99f, 499.99f}, {group5, 499.99f, std::numeric_limits<float>::max()}};
  return kRules;
}

}  // namespace

void PaidUserStatusProvider::Initialization() {
  _type.Set(Calculate());
  _onPurchase = _purchases.NewProductAdded().Subscribe([this] { _type.Set(Calculate()); });
}

PaidUserType PaidUserStatusProvider::Calculate() const {
  double sum = 0;
  for (auto& id : _purchases.GetLastPurchases(_localTime.GetLocalTime(), kPurchasePeriodDays))
    if (!std::ranges::count(_nonPaid.GetModel().ProductIds, id)) sum += _catalogue.GetProduct(id).PriceUSD;
  const auto bought = _purchases.AnyProductBoughtExceptNoAds();
  PaidUserType type = GetSegment(sum);
  if (!bought.HasAnyOther && bought.HasAnyNoAds)
    type = PaidUserType::noads;
  else if (sum <= 0 && bought.HasAnyOther)
    type = PaidUserType::expayer;
  Logger("PaidUserStatusProvider").Information("Current paid type is {0} with price sum {1}", type, sum);
  return type;
}

PaidUserType PaidUserStatusProvider::GetSegment(double price) const {
  const auto& remote = _bounds.GetModel().Segmentations;
  for (auto& segment : remote ? *remote : GetInGameRules())
    if (double(segment.MinPrice) <= price && price < double(segment.MaxPrice)) return segment.PaidUserType;
  return PaidUserType::non_paid;
}

}  // namespace game::shop
