#include "game/shop/market/coin_market.hpp"

#include "engine/log/logger.hpp"

namespace game::shop {
namespace {

constexpr double kUsualCooldown = 3 * 86400;
const Logger kLogger("CoinMarket");

int CountVideos(const std::shared_ptr<const data::IReward>& price) {
  auto* videos = dynamic_cast<const data::RewardRewardedAd*>(price.get());
  return videos ? videos->RewardedAdCount : 0;
}

const data::RewardTickets* GetTickets(const std::shared_ptr<const data::IReward>& reward) {
  return dynamic_cast<const data::RewardTickets*>(reward.get());
}

}  // namespace

const CoinMarketRefreshData* FindRefresh(const RefreshRows& rows, PaidUserType segment, int count) {
  int last = 0;
  for (auto& [_, row] : rows)
    if (std::ranges::count(row.Access, segment)) last = std::max(last, row.Refresh);
  const int wanted = std::clamp(count, 1, std::max(1, last));
  for (auto& [_, row] : rows)
    if (std::ranges::count(row.Access, segment) && row.Refresh == wanted) return &row;
  return nullptr;
}

int GetMarketPrice(int coins, float multiplier) { return int(std::nearbyint(multiplier * float(coins) / 5)) * 5; }

const CoinMarketAvatarData* FindCostume(const OrderedMap<std::string, CoinMarketAvatarData>& rows,
                                        std::string_view previousId,
                                        const std::function<bool(const CoinMarketAvatarData&)>& isOwned) {
  const auto previous = rows.find(previousId);
  const auto next = previous == rows.end() ? rows.begin() : std::next(previous);
  for (auto [from, to] : {std::pair(next, rows.end()), {rows.begin(), next}})
    for (auto row = from; row != to; ++row)
      if (!isOwned(row->second)) return &row->second;
  return nullptr;
}

// ---- refreshes

const CoinMarketRefreshData* CoinMarket::FindRow(int count) const {
  return FindRefresh(_refreshes.GetSheetData(), _segments.GetPaidUserType().Get(), count);
}

DateTime CoinMarket::GetRefreshAfter(int count) const {
  const auto* row = FindRow(count);
  return _clock.GetUtcTime() + TimeSpan::FromSeconds(row ? row->RefreshTimer : kUsualCooldown);
}

player_data::CoinMarketData& CoinMarket::GetRecord() {
  auto& record = _saved.GetData().coinMarketData;
  if (!IsEnabled() || !_clock.IsSynced().Get()) return record;
  const DateTime next = record.RefreshDate.Get();
  const DateTime latest = GetRefreshAfter(record.TotalRefreshCount.Get());
  if (next <= _clock.GetUtcTime() || core::IsFromWrongClock(next, latest)) Refresh();
  return record;
}

void CoinMarket::Refresh() {
  auto& record = _saved.GetData().coinMarketData;
  record.RefreshDate.Set(GetRefreshAfter(record.TotalRefreshCount.Get() + 1));
  record.TotalRefreshCount.Set(record.TotalRefreshCount.Get() + 1);
  for (auto& [_, product] : record.AdsClaimableProducts)
    if (!product.HasResetDate()) product.Clear();
  if (!FindRow(record.TotalRefreshCount.Get()))
    kLogger.Information("No data found for refresh count {0} and paid status {1}", record.TotalRefreshCount.Get(),
                        _segments.GetPaidUserType().Get());
  _saving.RequestSave();
}

std::optional<std::pair<int, int>> CoinMarket::GetRefreshVideos() {
  auto& record = GetRecord();
  const auto* row = FindRow(record.TotalRefreshCount.Get());
  const int needed = row ? CountVideos(row->refreshPrice) : 0;
  return needed ? std::optional(std::pair(record.RefreshStep.Get(), needed)) : std::nullopt;
}

void CoinMarket::CountRefreshVideo() {
  const auto videos = GetRefreshVideos();
  if (!videos) return;
  const bool isEnough = videos->first + 1 >= videos->second;
  _saved.GetData().coinMarketData.RefreshStep.Set(isEnough ? 0 : videos->first + 1);
  isEnough ? Refresh() : _saving.RequestSave();
}

// ---- products

std::vector<const ExchangeableProduct*> CoinMarket::GetProducts() const {
  std::vector<const ExchangeableProduct*> products;
  if (!IsEnabled()) {
    for (auto& [_, row] : _withoutMarket.GetSheetData()) products.push_back(&row);
    return products;
  }
  const auto event = _tickets.Resolve(events::TicketsType::CurrentActive);
  for (auto& [_, row] : _products.GetSheetData())
    if (std::ranges::none_of(row.rewards, GetTickets))
      products.push_back(&row);
    else if (event)
      products.push_back(&GetForEvent(row, *event));
  return products;
}

const CoinMarketExchangeData& CoinMarket::GetForEvent(const CoinMarketExchangeData& row,
                                                      events::TicketsType type) const {
  const auto [copy, isNew] = _forEvents.try_emplace({row.ID, type}, row);
  if (isNew)
    for (auto& reward : copy->second.rewards)
      if (auto* tickets = GetTickets(reward)) reward = std::make_shared<data::RewardTickets>(type, tickets->Value);
  return copy->second;
}

const ExchangeableProduct* CoinMarket::FindProduct(boosters::BoosterType booster) const {
  for (auto* product : GetProducts())
    for (auto& reward : product->rewards)
      if (auto* found = dynamic_cast<const data::RewardBooster*>(reward.get()); found && found->BoosterType == booster)
        return product;
  return nullptr;
}

int CoinMarket::GetPrice(const std::shared_ptr<const data::IReward>& price) {
  auto* coins = dynamic_cast<const data::RewardCurrency*>(price.get());
  if (!coins) return 0;
  if (!IsEnabled()) return coins->Value;
  const auto* row = FindRow(GetRecord().TotalRefreshCount.Get());
  return GetMarketPrice(coins->Value, row ? row->Multiplier : 1);
}

bool CoinMarket::IsCountedByDay(const ExchangeableProduct& product) const {
  return !IsEnabled() || std::ranges::any_of(product.rewards, GetTickets);
}

player_data::LimitedClaimableProductData& CoinMarket::GetCounts(const ExchangeableProduct& product) {
  auto& counts = IsEnabled() ? GetRecord().GetExchangeProduct(product.ID)
                             : _saved.GetData().adsClaimable.GetExchangeProduct(product.ID);
  if (counts.HasResetDate() && _clock.IsSynced().Get()) {
    const DateTime now = _clock.GetServerTime(), reset = counts.GetResetDate();
    if (reset <= now || core::IsFromWrongClock(reset, now.AddDays(1))) counts.Clear();
  }
  return counts;
}

CoinMarket::Offer CoinMarket::GetOffer(const ExchangeableProduct& product) {
  const auto& counts = GetCounts(product);
  Offer offer{.videos = CountVideos(product.Price), .videosWatched = counts.GetProgressCount().Get()};
  offer.coins = GetPrice(product.Price);
  if (product.DailyLimit > 0) offer.left = std::max(0, product.DailyLimit - counts.GetClaimCount().Get());
  if (offer.left == 0)
    offer.next = counts.HasResetDate() ? counts.GetResetDate().WithKind(DateTimeKind::Local).ToUtc() : GetNextRefresh();
  return offer;
}

void CoinMarket::Count(const ExchangeableProduct& product) {
  auto& counts = GetCounts(product);
  const DateTime now = _clock.GetServerTime();
  counts.IncreaseClaimCount();
  counts.SetExchangeDate(now);
  if (IsCountedByDay(product)) counts.SetResetDate(now.Date().AddDays(1));
  _saved.GetData().coinMarketData.HasSold = true;
  _saving.RequestSave();
}

bool CoinMarket::CountVideo(const ExchangeableProduct& product) {
  auto& counts = GetCounts(product);
  const bool isEnough = counts.IncreaseProgressCount() >= CountVideos(product.Price);
  if (isEnough) {
    counts.ClearProgress();
    Count(product);
    _receiver.Receive(product.rewards);
  }
  _saving.RequestSave();
  return isEnough;
}

bool CoinMarket::CanBuy(const ExchangeableProduct& product) {
  const Offer offer = GetOffer(product);
  return offer.coins > 0 && offer.coins <= _wallet.GetReactiveProperty(currencies::CurrencyType::Coin).Get() &&
         offer.left != 0;
}

bool CoinMarket::CanBuyAny() {
  return std::ranges::any_of(GetProducts(), [this](auto* product) { return CanBuy(*product); });
}

bool CoinMarket::CanBuy(boosters::BoosterType booster) {
  const auto* product = FindProduct(booster);
  return IsEnabled() && product && CanBuy(*product);
}

// ---- costumes

std::optional<CoinMarket::Costume> CoinMarket::GetCostume() {
  auto& record = GetRecord();
  const int refreshes = record.TotalRefreshCount.Get();
  const auto& rows = _costumes.GetSheetData();
  const auto isOwned = [this](const CoinMarketAvatarData& row) {
    return row.avatar && _owned.Has(*row.avatar) == true;
  };
  const auto current = rows.find(record.AvatarProductId.Get());
  if (current != rows.end() && record.AvatarProductInitialRefreshCount.Get() == refreshes)
    return Costume{&current->second, GetPrice(current->second.price),
                   record.AvatarProductClaimed.Get() || isOwned(current->second)};
  const auto* next = FindCostume(rows, record.AvatarProductId.Get(), isOwned);
  if (!next) return std::nullopt;
  record.SetAvatar(next->ID);
  return Costume{next, GetPrice(next->price), false};
}

void CoinMarket::CountCostume() {
  auto& record = GetRecord();
  record.AvatarProductClaimed.Set(true);
  record.HasSold = true;
  _saving.RequestSave();
}

}  // namespace game::shop
