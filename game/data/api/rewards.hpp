#pragma once
#include "game/core/api/ability_type.hpp"
#include "game/core/api/booster_type.hpp"
#include "game/core/api/currency_type.hpp"
#include "game/core/api/meta_booster_type.hpp"
#include "game/core/api/tickets_type.hpp"
#include "game/data/api/reward.hpp"

namespace game::data {

/// A reward with an amount, which can be spent too.
struct AReward : IReward {
  explicit AReward(int value = 0) : Value(value) {}
  int Value;
  BOOST_DESCRIBE_CLASS(AReward, (), (Value), (), ())
};

/// A copy with so many times the amount.
std::shared_ptr<AReward> Multiply(const AReward& reward, int factor);

struct RewardBooster final : AReward {
  explicit RewardBooster(boosters::BoosterType type = {}, int value = 0) : AReward(value), BoosterType(type) {}
  std::string ToString() const override;
  boosters::BoosterType BoosterType;
  BOOST_DESCRIBE_CLASS(RewardBooster, (AReward), (BoosterType), (), ())
};

struct RewardCurrency final : AReward {
  explicit RewardCurrency(currencies::CurrencyType type = {}, int value = 0) : AReward(value), CurrencyType(type) {}
  std::string ToString() const override;
  currencies::CurrencyType CurrencyType;
  BOOST_DESCRIBE_CLASS(RewardCurrency, (AReward), (CurrencyType), (), ())
};

struct RewardMetaBooster final : AReward {
  explicit RewardMetaBooster(currencies::MetaBoosterType type = {}, int value = 0)
      : AReward(value), MetaBoosterType(type) {}
  std::string ToString() const override;
  currencies::MetaBoosterType MetaBoosterType;
  BOOST_DESCRIBE_CLASS(RewardMetaBooster, (AReward), (MetaBoosterType), (), ())
};

struct RewardTickets final : AReward {
  explicit RewardTickets(events::TicketsType type = {}, int value = 0) : AReward(value), TicketType(type) {}
  std::string ToString() const override;
  events::TicketsType TicketType;
  BOOST_DESCRIBE_CLASS(RewardTickets, (AReward), (TicketType), (), ())
};

struct RewardAbility final : AReward {
  explicit RewardAbility(journey::AbilityType type = {}, int value = 0) : AReward(value), AbilityType(type) {}
  std::string ToString() const override;
  journey::AbilityType AbilityType;
  BOOST_DESCRIBE_CLASS(RewardAbility, (AReward), (AbilityType), (), ())
};

/// One piece of the wardrobe.
struct RewardWardrobeItem final : IReward {
  explicit RewardWardrobeItem(std::string itemId = {}) : ItemID(std::move(itemId)) {}
  std::string ToString() const override;
  std::string ItemID;
  BOOST_DESCRIBE_CLASS(RewardWardrobeItem, (), (ItemID), (), ())
  FIELD_RULES(RewardWardrobeItem, {"ItemID", kNoMarks, "CostumeItemID"})
};

/// All pieces of a costume.
struct RewardWardrobeCostume final : IReward {
  explicit RewardWardrobeCostume(std::string costumeId = {}) : CostumeID(std::move(costumeId)) {}
  std::string ToString() const override;
  std::string CostumeID;
  BOOST_DESCRIBE_CLASS(RewardWardrobeCostume, (), (CostumeID), (), ())
};

/// A premium season.
struct RewardLocation final : IReward {
  explicit RewardLocation(std::string locationId = {}) : LocationID(std::move(locationId)) {}
  std::string ToString() const override;
  std::string LocationID;
  BOOST_DESCRIBE_CLASS(RewardLocation, (), (LocationID), (), ())
};

struct RewardEventPass final : IReward {
  explicit RewardEventPass(std::string eventId = {}) : EventID(std::move(eventId)) {}
  std::string ToString() const override;
  std::string EventID;
  BOOST_DESCRIBE_CLASS(RewardEventPass, (), (EventID), (), ())
  FIELD_RULES(RewardEventPass, {"EventID", kNoMarks, "EventPassID"})
};

/// More time for a live event.
struct RewardEventExtension final : IReward {
  explicit RewardEventExtension(std::string eventId = {}) : EventID(std::move(eventId)) {}
  std::string ToString() const override;
  std::string EventID;
  BOOST_DESCRIBE_CLASS(RewardEventExtension, (), (EventID), (), ())
  FIELD_RULES(RewardEventExtension, {"EventID", kNoMarks, "ExtendedEventID"})
};

struct RewardJourneyPass final : IReward {
  explicit RewardJourneyPass(std::string listId = {}) : ListId(std::move(listId)) {}
  std::string ToString() const override;
  std::string ListId;
  BOOST_DESCRIBE_CLASS(RewardJourneyPass, (), (ListId), (), ())
  FIELD_RULES(RewardJourneyPass, {"ListId", kNoMarks, "JourneyPassID"})
};

struct RewardSubscription final : IReward {
  explicit RewardSubscription(std::string storeId = {}) : SubscriptionStoreID(std::move(storeId)) {}
  std::string ToString() const override;
  std::string SubscriptionStoreID;
  BOOST_DESCRIBE_CLASS(RewardSubscription, (), (SubscriptionStoreID), (), ())
  FIELD_RULES(RewardSubscription, {"SubscriptionStoreID", kNoMarks, "SubscriptionID"})
};

/// The shop's free present, which comes again after some time.
struct RewardFreePresent final : IReward {
  explicit RewardFreePresent(int seconds = 0) : CycleCooldownSeconds(seconds) {}
  std::string ToString() const override;
  int CycleCooldownSeconds;
  BOOST_DESCRIBE_CLASS(RewardFreePresent, (), (CycleCooldownSeconds), (), ())
  FIELD_RULES(RewardFreePresent, {"CycleCooldownSeconds", kNoMarks, "FreePresentSeconds"})
};

/// No ads for good. Tables write 1 for it.
struct RewardNoAds final : IReward {
  explicit RewardNoAds(bool isEnable = false) : IsEnable(isEnable) {}
  std::string ToString() const override;
  bool IsEnable;
  BOOST_DESCRIBE_CLASS(RewardNoAds, (), (IsEnable), (), ())
  FIELD_RULES(RewardNoAds, {"IsEnable", kNoMarks, "GrantNoAds"})
};

/// No interstitial ads for some time.
struct RewardTemporaryNoAds final : IReward {
  explicit RewardTemporaryNoAds(int seconds = 0) : Seconds(seconds) {}
  std::string ToString() const override;
  int Seconds;
  BOOST_DESCRIBE_CLASS(RewardTemporaryNoAds, (), (Seconds), (), ())
  FIELD_RULES(RewardTemporaryNoAds, {"Seconds", kNoMarks, "NoAdsSeconds"})
};

/// Keys to the regions of the journey.
struct RewardKey final : IReward {
  explicit RewardKey(int count = 0) : KeysCount(count) {}
  std::string ToString() const override;
  int KeysCount;
  BOOST_DESCRIBE_CLASS(RewardKey, (), (KeysCount), (), ())
  FIELD_RULES(RewardKey, {"KeysCount", kNoMarks, "JourneyKey"})
};

/// Not a gift but a price: so many rewarded ads.
struct RewardRewardedAd final : IReward {
  explicit RewardRewardedAd(int count = 0) : RewardedAdCount(count) {}
  std::string ToString() const override;
  int RewardedAdCount;
  BOOST_DESCRIBE_CLASS(RewardRewardedAd, (), (RewardedAdCount), (), ())
};

/// What reports call a currency.
std::string ToAnalyticsParam(currencies::CurrencyType type);

/// Several rewards as one; only made in code.
struct RewardsBundle final : IReward {
  explicit RewardsBundle(data::Rewards rewards = {}) : Rewards(std::move(rewards)) {}
  std::string ToString() const override;
  data::Rewards Rewards;
};

}  // namespace game::data
