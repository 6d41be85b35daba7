#include "game/ads/api/ads.hpp"
#include "game/boosters/unlocking/booster_access_provider.hpp"
#include "game/core/api/lobby_screen_type.hpp"
#include "game/events/progress/events_facade.hpp"
#include "tests/tour/player.hpp"

namespace tour {

using namespace game;

namespace {

/// What the settings say about the lobby, helpers, events and gems.
std::string DescribeGame(Tour& tour) {
  auto& project = tour.GetGame().GetProject();
  std::string text = "tabs:";
  for (auto& tab : EnumEntries<lobby::LobbyScreenType>())
    if (tour.Find(fmt::format("buttons/{}", tab.name))) text += fmt::format(" {}", tab.name);
  text += ", closed:";
  for (auto& booster : EnumEntries<boosters::BoosterType>())
    if (!project.Get<boosters::BoosterAccessProvider>().CanExecute(boosters::BoosterType(booster.value)))
      text += fmt::format(" {}", booster.name);
  text += ", events:";
  for (auto* event : project.Get<events::EventsFacade>().GetActiveEvents())
    text += fmt::format(" {} until {}", event->ID, event->Term.EndDate.ToString());
  text += ", for gems:";
  using enum ads::RewardedAdContext;
  for (auto place : {win, interstitial_interrupt, daily_reward, free_present, daily_levels})
    if (project.Get<ads::IAdsAccessModelProvider>().GetModel(place).Vararoz)
      text += fmt::format(" {}", EnumName(place));
  tour.Say(text);
  return text;
}

}  // namespace

/// Who begins while the settings server is silent plays the same game as everybody, also once there is an answer.
TOUR(silent_settings) {
  Player player(tour);
  const auto begin = [&]() -> Task<std::string> {
    co_await player.SeeLevel("countryside_1");
    co_await player.Win();
    co_await player.GoOn("countryside_2");
    co_await tour.Tap("HUD/safeArea/top/back");
    co_await player.SeeLobby();
    co_return DescribeGame(tour);
  };
  const std::string game = co_await begin();

  const auto phone = tour.GetProfile().parent_path() / "phone";
  const auto setServer = [&](std::string_view configuration) {
    std::filesystem::create_directories(phone);
    std::ofstream(phone / "services.json") << fmt::format(R"({{"configuration": {}}})", configuration);
  };
  setServer(R"({"delay": 1000})");
  co_await tour.TakeDevice("phone");
  tour.Expect(co_await begin() == game, "it is the same without an answer");
  co_await tour.Picture("without an answer");

  setServer("{}");
  co_await tour.Restart();
  co_await player.SeeLobby();
  tour.Expect(DescribeGame(tour) == game, "an answer takes nothing away");

  setServer(R"({"values": {"sw_prod_lobby_footer_navigation": {"Order": ["Shop", "Home"]}}})");
  co_await tour.Restart();
  co_await player.SeeLobby();
  tour.Expect(tour.Find("buttons/Shop") && !tour.Find("buttons/Journey"), "the server has the last word");
}

}  // namespace tour
