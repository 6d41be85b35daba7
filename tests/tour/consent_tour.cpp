#include "services/device/device.hpp"
#include "tests/tour/player.hpp"

namespace tour {

using namespace game;

/// Nobody learns whose device it is before the player says yes, nor after a no.
TOUR_FROM(consent, "third_level") {
  Player player(tour);
  const std::string advertisingId = "b3a1c5d7";
  std::ofstream(tour.GetProfile() / "services.json") << fmt::format(
      R"({{"device": {{"advertisingId": "{}"}}, "ads": {{"consent": {{"answer": null}}}}}})", advertisingId);
  /// Of both ids, those that have left the device since the game was started.
  const auto countNames = [&] {
    const std::string sent = tour.GetHost().dataFolder.Read("services/sent.log").value_or("");
    const std::string deviceId = tour.GetGame().GetProject().Get<services::IDevice>().GetId();
    return std::ranges::count_if(std::array{deviceId, advertisingId},
                                 [&](auto& id) { return sent.find(id) != std::string::npos; });
  };
  const auto start = [&]() -> Task<> {
    co_await tour.Restart();
    co_await player.SeeLobby();
    co_await Delay(3);
  };
  const auto answer = [&](std::string answer) -> Task<> {
    co_await tour.Tap("Lobby/top/safeArea/settings");
    co_await tour.Tap("UIWindowSettings/tabs/account");
    co_await tour.Tap("account/privacy/button");
    co_await tour.See("Device/sheet");
    co_await Delay(0.5);
    co_await tour.Picture("what may others know");
    co_await tour.Tap("answers/device_" + answer);
    co_await Delay(1);
    co_await tour.Tap("UIWindowSettings/close");
    co_await tour.SeeNoMore("UIWindowSettings");
  };

  co_await start();
  tour.Expect(countNames() == 0, "nobody was asked, and nothing is told");
  co_await answer("no");
  tour.Expect(countNames() == 0, "nothing is told after a no");
  co_await answer("yes");
  tour.Expect(countNames() == 2, "reports and ads know the device after a yes");
  co_await start();
  tour.Expect(countNames() == 2, "and at the next start");
  co_await answer("no");
  co_await start();
  tour.Expect(countNames() == 0, "but not after the next no");
}

}  // namespace tour
