#include "game/data/api/rewards.hpp"

namespace game::data {
namespace {

template <class Type>
std::string Describe(std::string_view kind, std::string_view field, Type type, int value) {
  return fmt::format("{}, {}: {}; Value: {}", kind, field, EnumName(type), value);
}

template <class Value>
std::string Describe(std::string_view kind, std::string_view field, const Value& value) {
  return fmt::format("{}, {}: {}", kind, field, value);
}

}  // namespace

// The order counts: an object with the members of two kinds is of the first.
const Kinds<IReward>& IReward::GetKinds() {
  static const Kinds<IReward> kKinds = Kinds<IReward>::ByMember("Unknown reward type")
                                           .Add<RewardBooster>("BoosterType")
                                           .Add<RewardCurrency>("CurrencyType")
                                           .Add<RewardMetaBooster>("MetaBoosterType")
                                           .Add<RewardTickets>("TicketType")
                                           .Add<RewardWardrobeItem>("CostumeItemID")
                                           .Add<RewardLocation>("LocationID")
                                           .Add<RewardEventPass>("EventPassID")
                                           .Add<RewardJourneyPass>("JourneyPassID")
                                           .Add<RewardSubscription>("SubscriptionID")
                                           .Add<RewardFreePresent>("FreePresentSeconds")
                                           .Add<RewardAbility>("AbilityType")
                                           .Add<RewardNoAds>("GrantNoAds")
                                           .Add<RewardWardrobeCostume>("CostumeID")
                                           .Add<RewardKey>("JourneyKey")
                                           .Add<RewardEventExtension>("ExtendedEventID")
                                           .Add<RewardRewardedAd>("RewardedAdCount")
                                           .Add<RewardTemporaryNoAds>("NoAdsSeconds");
  return kKinds;
}

std::shared_ptr<AReward> Multiply(const AReward& reward, int factor) {
  std::shared_ptr<IReward> copy = IReward::GetKinds().Copy(reward);
  auto product = std::static_pointer_cast<AReward>(copy);
  product->Value *= std::max(factor, 1);  // less would take something away
  return product;
}

std::string ToAnalyticsParam(currencies::CurrencyType type) {
  using enum currencies::CurrencyType;
  if (type == Vararoz) return "gems";
  if (type == Coin) return "soft";
  std::string name(EnumName(type));
  std::ranges::transform(name, name.begin(), [](char c) { return char(std::tolower(c)); });
  return name;
}

std::string RewardBooster::ToString() const { return Describe("RewardBooster", "BoosterType", BoosterType, Value); }
std::string RewardCurrency::ToString() const { return Describe("RewardCurrency", "CurrencyType", CurrencyType, Value); }
std::string RewardMetaBooster::ToString() const {
  return Describe("RewardMetaBooster", "MetaBoosterType", MetaBoosterType, Value);
}
std::string RewardTickets::ToString() const { return Describe("RewardTickets", "TicketType", TicketType, Value); }
std::string RewardAbility::ToString() const { return Describe("RewardAbility", "AbilityType", AbilityType, Value); }
std::string RewardWardrobeItem::ToString() const { return Describe("RewardWardrobeItem", "ItemID", ItemID); }
std::string RewardWardrobeCostume::ToString() const { return "RewardWardrobeCostume CostumeID: " + CostumeID; }
std::string RewardLocation::ToString() const { return Describe("RewardLocation", "LocationID", LocationID); }
std::string RewardEventPass::ToString() const { return Describe("RewardEventPass", "EventID", EventID); }
std::string RewardEventExtension::ToString() const { return Describe("RewardEventExtension", "EventID", EventID); }
std::string RewardJourneyPass::ToString() const { return Describe("RewardJourneyPass", "ListId", ListId); }
std::string RewardSubscription::ToString() const {
  return Describe("RewardSubscription", "SubscriptionStoreID", SubscriptionStoreID);
}
std::string RewardFreePresent::ToString() const {
  return Describe("RewardFreePresent", "CycleCooldownSeconds", CycleCooldownSeconds);
}
std::string RewardNoAds::ToString() const { return Describe("RewardNoAds", "IsEnable", IsEnable ? "True" : "False"); }
std::string RewardTemporaryNoAds::ToString() const { return Describe("RewardTemporaryNoAds", "Seconds", Seconds); }
std::string RewardKey::ToString() const { return Describe("RewardKey", "KeysCount", KeysCount); }
std::string RewardRewardedAd::ToString() const {
  return Describe("RewardRewardedAd", "RewardedAdCount", RewardedAdCount);
}
std::string RewardsBundle::ToString() const {
  std::string text = "RewardsBundle, Rewards: ";
  for (auto& reward : Rewards) text += (&reward == &Rewards.front() ? "" : ",") + reward->ToString();
  return text;
}

}  // namespace game::data
