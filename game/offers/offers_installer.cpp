#include "game/data/api/bind_sheet.hpp"
#include "game/devtools/api/pages.hpp"
#include "game/devtools/api/window_samples.hpp"
#include "game/offers/chest/chest_offers.hpp"
#include "game/offers/installers.hpp"
#include "game/offers/limited/limited_offers.hpp"
#include "game/offers/stages/stage_offer_windows.hpp"
#include "game/offers/stages/stage_offers.hpp"
#include "game/offers/start/offer_triggers.hpp"
#include "game/offers/window/offer_window.hpp"
#include "game/player_data/api/bind_user_data.hpp"

namespace game::offers {
namespace {

/// Starts any of them.
std::vector<devtools::Row> MakeRows(Container& container) {
  std::vector<devtools::Row> rows{
      {.name = "Forget all",
       .press =
           [&container] {
             container.Get<Preferences>().Delete(kOfferCacheKey);
             auto& saved = container.Get<player_data::IUserDataProvider<OffersUserModel>>();
             saved.GetData().LimitedTimeOffers.Offers.clear();
             return "Forgotten";
           }},
      {.name = "Find ten things", .press = [&container] {
         for (int i = 0; i < 10; ++i)
           container.Get<MessageBroker>().Publish(level::MessageItemFound(1, level::GameModeType::Classic));
         return "Found";
       }}};
  for (auto& offer : container.Get<OfferSheet>().GetOffers()) {
    const auto start = [&container, &offer] {
      container.Get<OfferPresenter>().Start(offer);
      return "Started";
    };
    rows.push_back({.name = offer.Id, .press = start, .folds = true});
  }
  return rows;
}

}  // namespace

void OffersInstaller::Install(Container& container) {
  data::BindSheet<OfferConfigData>(container);
  data::BindSheet<OneTimeOfferData>(container);
  data::BindSheet<OfferChestGrouped>(container);
  data::BindSheet<OfferStageData>(container);
  container.Bind<OfferSheet>().Self();
  container.Bind<OfferCache>().Self();
  player_data::BindUserData<OffersUserModel>(container, "OffersUserData");
  player_data::BindUserData<ProgressiveOffersUserModel>(container, "ProgressiveOffersUserData");
  container.Bind<StageOffers>().Interfaces().Self();
  container.Bind<LimitedOffers>().Interfaces().Self();
  container.Bind<LimitedOffersGroup>().Interfaces();
  container.Bind<OfferPresenter>().Interfaces().Self();
  container.Bind<ChestOffers>().Interfaces();
  container.Bind<OfferTriggers>().Interfaces();
  devtools::BindWindowSample<UIWindowOneTimeOffer>(container, [] { return OneTimeOfferPayload{"sw_offer_wands", 50}; });
  devtools::BindWindowSample<UIWindowOneTimeOffer>(container, [] { return OneTimeOfferPayload{"sw_offer_camping"}; });
  devtools::BindWindowSample<UIWindowChest>(container, [] { return OneTimeOfferPayload{"sw_offer_chest_1", 50}; });
  devtools::BindWindowSample<UIWindowChest>(container, [] { return OneTimeOfferPayload{"sw_offer_chest_2", 50}; });
  const auto begin = [&container](std::string_view id) {
    return [&container, id] {
      if (const Offer* offer = container.Get<OfferSheet>().Find(id)) container.Get<StageOffers>().Begin(*offer);
    };
  };
  devtools::BindWindowSample<UIWindowProgressiveOffer>(container, begin("picnic"));
  devtools::BindWindowSample<UIWindowProgressiveOfferChain>(container, begin("lantern_walk"));
  devtools::BindPage(container, "Offers", [&container] { return MakeRows(container); });
}

}  // namespace game::offers
