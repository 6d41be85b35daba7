#include "game/ui/api/quiet_moment.hpp"
#include "tests/tour/player.hpp"

namespace tour {
namespace {

/// A view without connection, once it has popped up.
Task<> SeeError(Tour& tour, std::string picture) {
  co_await tour.See("ServerErrorView");
  co_await Delay(0.6);
  co_await tour.Picture(std::move(picture));
}

}  // namespace

/// The time server is silent when the game starts, and again when the player comes back to a device whose clock is
/// wrong. In the lobby there is word of a newer version.
TOUR(clock) {
  Player player(tour);
  tour.AllowErrors();
  const auto phone = tour.GetProfile().parent_path() / "phone";
  std::filesystem::create_directories(phone);
  const auto setClocks = [&](bool isServerSilent, int deviceOffset) {
    std::ofstream(phone / "services.json") << fmt::format(
        R"({{"time": {{"fails": {}}}, "device": {{"clockOffset": {}}}, "configuration": {{"values": {{)"
        R"("sw_prod_version_control": {{"OptionalIsNotVersion": {{"Enabled": true, "Version": {{"Value": "9"}}}}}}}}}}}})",
        isServerSilent, deviceOffset);
  };

  setClocks(true, 0);
  co_await tour.TakeDevice("phone");
  co_await SeeError(tour, "no start");
  co_await tour.Tap("window/retry");
  co_await tour.SeeNoMore("ServerErrorView");
  co_await SeeError(tour, "still none");
  // By then the server may have changed the tables.
  tour.Expect(!tour.GetHost().preferences.Has("UserData"), "the progress is read after the remote values");
  setClocks(false, 0);
  co_await tour.Tap("window/retry");
  co_await player.SeeLevel("countryside_1");
  co_await player.FindItems(2);

  setClocks(true, 7200);
  tour.GetHost().application.SetVisible(false);
  co_await NextFrame();
  tour.GetHost().application.SetVisible(true);
  co_await SeeError(tour, "wrong clock");
  tour.Expect(!tour.GetGame().GetProject().Get<game::ui::IQuietMoment>().IsFree(), "nobody sells anything here");
  co_await tour.Tap("window/retry");
  co_await tour.See("WaitingScreen");
  co_await Delay(0.3);
  co_await tour.Picture("waiting");
  co_await SeeError(tour, "still wrong");
  setClocks(false, 7200);
  co_await tour.Tap("window/retry");

  co_await tour.See("UIWindowVersionControl");
  co_await Delay(0.6);
  co_await tour.Picture("newer version");
  co_await tour.Tap("UIWindowVersionControl/buttons/dismiss");
  co_await tour.SeeNoMore("UIWindowVersionControl");
  co_await tour.See("HomeScreen");
  co_await tour.Picture("the lobby");
}

}  // namespace tour
