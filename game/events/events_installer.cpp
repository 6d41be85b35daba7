#include "engine/container/container.hpp"
#include "game/core/api/placements.hpp"
#include "game/data/api/bind_remote_model.hpp"
#include "game/data/api/bind_sheet.hpp"
#include "game/devtools/api/window_samples.hpp"
#include "game/events/assets/event_assets.hpp"
#include "game/events/installers.hpp"
#include "game/events/level/multiplier_sound.hpp"
#include "game/events/lobby/event_end.hpp"
#include "game/events/lobby/event_launch_window.hpp"
#include "game/events/lobby/events_tab.hpp"
#include "game/events/shop/event_shop.hpp"
#include "game/events/shop/premium_season_sale.hpp"
#include "game/events/stages/event_pass.hpp"
#include "game/events/tickets/event_tickets.hpp"
#include "game/platform/api/bind_sounds.hpp"
#include "game/player_data/api/bind_user_data.hpp"

namespace game::events {

void EventsInstaller::Install(Container& container) {
  data::BindSheet<EventConfigData>(container);
  data::BindSheet<EventVariablesData>(container);
  data::BindSheet<EventTicketsSheetData>(container);
  data::BindSheet<EventLevelConfigSheetData>(container);
  data::BindSheet<PointsMultiplierConfig>(container);
  data::BindSheet<EventChallengeBoxData>(container);
  data::BindSheet<EventRewardLists>(container);
  data::BindSheet<EventRewardData>(container);
  data::BindSheet<EventPassSheetData>(container);
  data::BindSheet<EventExtensionSheetData>(container);
  data::BindSheet<EventIAPProductData>(container);
  data::BindSheet<EventLimitedIAPProductData>(container);
  data::BindSheet<BotConfigData>(container);
  data::BindSheet<BotNameData>(container);
  data::BindSheet<BotPointsData>(container);
  data::BindSheet<EventRankingBadgeData>(container);
  data::BindRemoteModel<EventConfigRemoteModel>(container);
  data::BindRemoteModel<EventPremiumLocationRemoteModel>(container);
  container.Decorate<data::ISheetDataProvider<EventConfigData>, EventConfigSheetDataProviderDecorator>();
  player_data::BindUserData<EventUserModel>(container, "EventUserData");

  container.Bind<EventsFacade>().Self().Interfaces();
  container.Bind<EventTickets>().Interfaces();
  container.Bind<ChallengeBoxes>().Self();
  container.Install<EventGameplayInstaller>();
  container.Bind<EventGameLauncher>().Self().Interfaces();
  container.Bind<EventAssets>().Interfaces();

  container.Bind<EventPass>().Self().Interfaces();
  container.Bind<EventEnd>().Self();
  container.Bind<EventShop>().Self();
  container.Bind<EventPackGroup>().Interfaces();
  container.Bind<EventOfferGroup>().Interfaces();
  container.Decorate<lobby::ISeasonPreviewState, PremiumSeasonSale>();
  container.Bind<EventsTab>().Interfaces();
  container.BindInstance(std::make_unique<EventsScreenState>()).Self();
  container.Bind<EventLaunch>().Interfaces();
  platform::BindSounds(container, {{core::placements::kEventStarLost, "star_lost"},
                                   {core::placements::kEpisodeRewardRankIncreasing, "rankingUp"},
                                   {core::placements::kEpisodeRewardChestOpened, "eventchest"},
                                   {core::placements::kEventRankingResult, "eventFinished"},
                                   {core::placements::kPremiumRewardShift, "whoosh"},
                                   {core::placements::kPremiumRewardGranted, "eventgift"}});
  container.Bind<MultiplierSound>().Interfaces();
  devtools::BindWindowSample<UIWindowEventsRanking>(container, [] { return "WinterFair"; });
  devtools::BindWindowSample<UIWindowEventTips>(container, [] { return EventTips::Ranking; });
  devtools::BindWindowSample<UIWindowEventExtension>(container, [] { return "WinterFair"; });
  devtools::BindWindowSample<UIWindowEventAlmostOver>(
      container, [] { return UIWindowEventAlmostOver::Payload{"WinterFair", 3, {3, 10}, {7, 12}}; });
  devtools::BindWindowSample<UIWindowEventReward>(container, [&container] {
    auto shown = container.Get<EventPass>().Show(container.Get<EventsFacade>().GetEvents().begin()->second);
    shown.Points = shown.Track.GetStages().at(2).Points - 5;
    return shown;
  });
  const data::Rewards coins{std::make_shared<data::RewardCurrency>(currencies::CurrencyType::Coin, 120)};
  devtools::BindWindowSample<UIWindowEventFinish>(
      container, [coins] { return UIWindowEventFinish::Payload{"WinterFair", 7, 5120, coins, "ui/medal-icon"}; });
  const auto stages = [&container] {
    const auto& event = container.Get<EventsFacade>().GetEvents().at("WinterFair");
    return container.Get<EventStages>().GetTrack(event).GetStages();
  };
  devtools::BindWindowSample<UIWindowEventPassReward>(container, [stages] {
    return currencies::RevealedStages{
        {stages().at(1), stages().at(2)}, stages().at(1).Size / 2, true, "event-stages/WinterFair"};
  });
  // Each part of what a level has brought.
  devtools::BindWindowSample<UIWindowEventEpisodeReward>(container, [stages] {
    return EventEpisodeReward{.EventID = "WinterFair", .Found = stages().front().Size, .Stages = {stages().front()}};
  });
  devtools::BindWindowSample<UIWindowEventEpisodeReward>(container, [] {
    const RankingRow player{.Name = "Player_1", .Points = 5120, .IsPlayer = true}, first{"Wilhelmina", 8800},
        other{"Theo", 4300};
    return EventEpisodeReward{.EventID = "WinterFair",
                              .Points = 1240,
                              .RankingBefore = {first, other, player},
                              .Ranking = {first, player, other}};
  });
  devtools::BindWindowSample<UIWindowEventEpisodeReward>(container, [coins] {
    return EventEpisodeReward{.EventID = "WinterFair", .PassedTime = 95, .Stars = 3, .BoxTier = 3, .BoxRewards = coins};
  });
  devtools::BindWindowSample<UIWindowEventEpisodeReward>(container, [] {
    return EventEpisodeReward{.EventID = "WinterFair", .Found = 12, .Multiplier = 2, .TotalFound = 100'000};
  });
  devtools::BindWindowSample<UIWindowEventLaunch>(container, [] { return UIWindowEventLaunch::Payload{"WinterFair"}; });
}

}  // namespace game::events
