#include "game/analytics/publisher/products.hpp"

#include "game/analytics/publisher/situation.hpp"

namespace game::analytics {
namespace {

Data MakeEntry(std::string_view name, std::string_view type, int amount) {
  return {{"name", name}, {"type", type}, {"amount", amount}};
}

Data MakeProduct(const boost::json::array& items, const boost::json::array& currencies) {
  Data product;
  if (!items.empty()) product.emplace("items", items);
  if (!currencies.empty()) product.emplace("virtual_currencies", currencies);
  return product;
}

}  // namespace

std::optional<Data> TryMakeProduct(const data::Rewards& rewards) {
  boost::json::array items, currencies;
  bool hasAny = false;
  for (auto& reward : rewards) {
    if (!reward) continue;
    hasAny = true;
    if (auto* booster = dynamic_cast<const data::RewardBooster*>(reward.get()))
      items.push_back(MakeEntry(ToAnalyticsParam(EnumName(booster->BoosterType)), "booster", booster->Value));
    else if (auto* helper = dynamic_cast<const data::RewardMetaBooster*>(reward.get()))
      items.push_back(MakeEntry(ToAnalyticsParam(EnumName(helper->MetaBoosterType)), "booster", helper->Value));
    else if (auto* tickets = dynamic_cast<const data::RewardTickets*>(reward.get()))
      items.push_back(MakeEntry(ToAnalyticsParam(EnumName(tickets->TicketType)), "lte_ticket", tickets->Value));
    else if (auto* costume = dynamic_cast<const data::RewardWardrobeCostume*>(reward.get()))
      items.push_back(MakeEntry(ToAnalyticsParam(costume->CostumeID), "costume", 1));
    else if (auto* currency = dynamic_cast<const data::RewardCurrency*>(reward.get())) {
      const std::string name = data::ToAnalyticsParam(currency->CurrencyType);
      currencies.push_back(MakeEntry(name, name, currency->Value));
    }
  }
  if (!hasAny) return {};
  return MakeProduct(items, currencies);
}

std::optional<Data> TryMakeReward(const data::Rewards& rewards, std::string_view name) {
  const auto product = TryMakeProduct(rewards);
  if (!product) return {};
  return Data{{"name", name}, {"product", *product}};
}

Data MakeNoReward(std::string_view name, std::string_view type) {
  return {{"name", name}, {"product", MakeProduct({MakeEntry(name, type, 0)}, {})}};
}

Data MakePrice(std::string_view currency, double amount) {
  return {{"real_currency", Data{{"type", currency}, {"amount", amount}}}};
}

}  // namespace game::analytics
