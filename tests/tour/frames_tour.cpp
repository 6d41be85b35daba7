#include "game/currencies/api/valuables.hpp"
#include "game/events/progress/events_facade.hpp"
#include "game/ui/api/loader.hpp"
#include "tests/tour/bare_triangles.hpp"
#include "tests/tour/player.hpp"

namespace tour {
namespace {

/// What a frame costs in which a finger moves the picture, and what all triangles of one cost alone.
Task<> Measure(Tour* tour, std::string where, float height = 0.5f) {
  const Vec2 screen = tour->GetScreen(), finger = screen * Vec2{0.5f, height}, way = screen * Vec2{0.15f, 0.1f};
  int frames = 0;
  const auto counting = tour->GetGame().GetLoop().drawn.Subscribe([&frames] { ++frames; });
  tour->PlayInRealTime(true);
  co_await Delay(1);
  frames = 0;
  double start = GetCpuSeconds();
  co_await tour->Drag(finger - way, finger + way, 1);
  co_await tour->Drag(finger + way, finger - way, 1);
  const double frame = (GetCpuSeconds() - start) / frames;

  // In another size all of it is painted anew, once for each of the window's buffers.
  tour->Resize(screen - Vec2{0, 2});
  co_await Delay(1);
  const BareTriangles triangles;
  frames = 0;
  tour->Resize(screen);
  co_await Frames(2);
  const int noted = frames;
  start = GetCpuSeconds();
  constexpr int kTimes = 20;
  for (int i = 0; i < kTimes; ++i) triangles.DrawAgain();
  const double bare = (GetCpuSeconds() - start) / kTimes / noted;
  fmt::print("A frame of {}: {:.1f} ms of CPU time, {:.2f} times its bare triangles\n", where, frame * 1000,
             frame / bare);
  tour->PlayInRealTime(false);
}

/// What a frame costs while nobody touches anything.
Task<> MeasureRest(Tour* tour, std::string where) {
  int frames = 0;
  const auto counting = tour->GetGame().GetLoop().drawn.Subscribe([&frames] { ++frames; });
  tour->PlayInRealTime(true);
  co_await Delay(5);  // it slows down after a few seconds
  frames = 0;
  const double start = GetCpuSeconds();
  co_await Delay(2);
  fmt::print("A frame of {} at rest: {:.2f} ms of CPU time\n", where, (GetCpuSeconds() - start) / frames * 1000);
  tour->PlayInRealTime(false);
}

/// From a tap to the moment at which a level answers.
Task<> MeasureWay(Tour* tour, std::string what, std::string button, std::string level) {
  tour->PlayInRealTime(true);
  const double cpuBefore = GetCpuSeconds();
  co_await tour->Tap(std::move(button));
  co_await tour->Wait(level + " answers", [&tour, level] {
    auto& game = tour->GetGame();
    return tour->Find(level) && !game.GetTouchLock().IsLocked() &&
           !game.GetProject().Get<game::ui::ILoaderService>().IsActive();
  });
  fmt::print("{:<40} {:4.0f} ms, {:.0f} ms of CPU time\n", what, tour->GetSecondsSinceTap() * 1000,
             (GetCpuSeconds() - cpuBefore) * 1000);
  tour->PlayInRealTime(false);
}

/// Levels against the clock.
Task<> MeasureEvent(Tour* tour, std::string name) {
  auto& project = tour->GetGame().GetProject();
  auto& events = project.Get<game::events::EventsFacade>();
  project.Get<game::currencies::IUserDataValuableStorageAdapter>().TryChangeAmount(
      events.GetTickets(events.GetEvents().at(name)), 3);
  for (int visit : {1, 2}) {
    co_await tour->See("EventsScreen/room/status");
    co_await tour->SeeNoMore("LoaderView");
    co_await Player(*tour).SeeNoNotice();
    co_await Delay(0.8);
    co_await MeasureWay(tour, fmt::format("Into a level of {}{}:", name, visit == 1 ? "" : " once more"),
                        "way/play", fmt::format("Event_{}_1", name));
    if (visit == 2) break;
    co_await Delay(1.5);
    if (tour->Find("tutorial/dark")) co_await tour->TapAt(tour->GetScreen() / 2);  // it has explained the clock
    co_await MeasureRest(tour, "a level of " + name);
    co_await tour->Tap("safeArea/top/back");
    co_await Delay(3.5);
    co_await tour->Tap("UIWindowModal/accept");
  }
}

/// Levels of events, and one of a season.
Task<> MeasureFair(Tour* tour) {
  Player player(*tour);
  co_await tour->RestartFrom("fair");
  co_await player.SeeLobby();
  for (int visit : {1, 2}) {
    co_await player.SeeNoNotice();
    co_await MeasureWay(tour, visit == 1 ? "Into a level:" : "Into a level once more:", "card/play/button",
                        "Classic_1_6");
    if (visit == 1) co_await MeasureRest(tour, "a level");
    co_await tour->Tap("HUD/safeArea/top/back");
    co_await player.SeeLobby();
  }
  co_await player.ComeToEvent("WinterFair");
  co_await tour->Tap("panel/place");
  co_await tour->Tap("UIWindowEventTips/close");
  co_await tour->SeeNoMore("UIWindowEventTips");
  co_await Measure(tour, "an event's list");
  co_await tour->Tap("UIWindowEventsRanking/close");
  co_await player.OpenWardrobe();
  co_await Delay(1);
  co_await Measure(tour, "the wardrobe", 0.7f);
  co_await tour->Tap("UIWindowWardrobe/close");
  co_await MeasureEvent(tour, "WinterFair");

  std::ofstream(tour->GetProfile() / "services.json")
      << R"({"time": {"offset": 1728000}, "device": {"clockOffset": 1728000}, "ads": {}})";
  co_await tour->Restart();
  co_await tour->Tap("UIWindowEventLaunch/play");
  co_await MeasureEvent(tour, "LanternNight");
}

}  // namespace

/// What a frame costs while the player moves the picture and at rest; and how long the journey and events take to open.
TOUR_FROM(frames, "wanderer") {
  Player player(tour);
  co_await player.SeeLobby();
  co_await Measure(&tour, "the lobby", 0.25f);  // its list
  co_await tour.Tap("buttons/Shop");
  co_await Delay(1);
  co_await Measure(&tour, "the shop");
  co_await tour.Tap("buttons/Home");
  co_await Delay(1);
  co_await player.LeafSeasons(-1);
  co_await tour.Tap("card/play/button");
  co_await player.SeeLevel("countryside_5");
  co_await Delay(1);
  co_await Measure(&tour, "a level");
  co_await tour.Tap("HUD/safeArea/top/back");
  co_await player.SeeLobby();

  co_await tour.Tap("buttons/Journey");
  co_await tour.See("choosing/select");
  co_await Delay(1);  // it slides in
  co_await tour.Tap("choosing/select");
  co_await tour.Wait("the map's download",
                     [&] { return tour.Find("resuming/download") || tour.Find("resuming/continue"); });
  if (tour.Find("resuming/download")) co_await tour.Tap("resuming/download");
  for (int visit : {1, 2}) {
    if (visit == 2) co_await tour.Tap("buttons/Journey");
    co_await tour.See("resuming/continue");
    co_await Delay(1);
    tour.PlayInRealTime(true);
    const double cpuBefore = GetCpuSeconds();
    co_await tour.Tap("resuming/continue");
    co_await tour.Wait("the map answers", [&tour] {
      auto& game = tour.GetGame();
      return tour.Find("Journey/HUD/safeArea/top/back") && !game.GetTouchLock().IsLocked() &&
             !game.GetProject().Get<game::ui::ILoaderService>().IsActive();
    });
    fmt::print("{:<40} {:4.0f} ms, {:.0f} ms of CPU time\n",
               visit == 1 ? "To the map:" : "To the map once more:", tour.GetSecondsSinceTap() * 1000,
               (GetCpuSeconds() - cpuBefore) * 1000);
    tour.PlayInRealTime(false);
    co_await Delay(1);
    if (visit == 2) break;
    co_await tour.Tap("top/back");
    co_await player.SeeLobby();
  }
  for (int i = 0; i < 3; ++i) co_await tour.Pinch(tour.GetScreen() / 2, 0.4f);
  co_await Delay(1);
  co_await Measure(&tour, "the map's widest view");
  co_await MeasureFair(&tour);
}

}  // namespace tour
