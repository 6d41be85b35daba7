#include "game/data/api/bind_remote_model.hpp"
#include "game/data/api/bind_sheet.hpp"
#include "game/devtools/api/window_samples.hpp"
#include "game/shop/home_entries.hpp"
#include "game/shop/installers.hpp"
#include "game/shop/subscriptions/subscription_benefit_provider.hpp"
#include "game/shop/subscriptions/subscription_rewards.hpp"
#include "game/shop/subscriptions/subscription_spins.hpp"
#include "game/shop/subscriptions/subscription_window.hpp"
#include "game/shop/subscriptions/user_subscription_provider.hpp"

namespace game::shop {

void SubscriptionsInstaller::Install(Container& container) {
  data::BindSheet<SubscriptionIAPProductData>(container);
  data::BindSheet<SubscriptionIAPBonusData>(container);
  data::BindRemoteModel<UserSubscriptionRemoteModel>(container);
  container.Bind<UserSubscriptionProvider>().Interfaces();
  container.Bind<SubscriptionBenefitProvider>().Interfaces();
  container.Bind<SubscriptionWindowProvider>().Interfaces();
  container.Bind<SubscriptionRewards>().Interfaces();
  container.Bind<SubscriptionSpinProvider>().Interfaces();
  container.Bind<ClubEntry>().Interfaces();
  devtools::BindWindowSample<UIWindowSubscription>(container, [&container] {
    return UIWindowSubscription::Payload{
        container.Get<ISubscriptionBenefitsProvider>().GetSubscriptionBenefits(kClubSubscription)};
  });
  devtools::BindWindowSample<UIWindowSubscription>(container, [&container] {  // with all that there can be
    auto rewards = container.Get<ISubscriptionBenefitsProvider>().GetSubscriptionBenefits(kClubSubscription);
    rewards.push_back(std::make_shared<data::RewardMetaBooster>(currencies::MetaBoosterType::Stopwatch, 2));
    rewards.push_back(std::make_shared<data::RewardEventExtension>());
    return UIWindowSubscription::Payload{std::move(rewards), true};
  });
}

}  // namespace game::shop
