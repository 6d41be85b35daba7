#include <fstream>

#include "game/characters/api/characters.hpp"
#include "game/ui/api/loader.hpp"
#include "game/ui/api/window_service.hpp"
#include "tests/tour/player.hpp"

namespace tour {
namespace {

double GetSecondsSinceProcessStart() {
  std::ifstream stat("/proc/self/stat");
  std::string word, text(std::istreambuf_iterator(stat), {});
  std::istringstream fields(text.substr(text.rfind(')') + 2));
  for (int field = 3; field <= 22; ++field) fields >> word;
  timespec now{};
  clock_gettime(CLOCK_BOOTTIME, &now);
  return double(now.tv_sec) + double(now.tv_nsec) * 1e-9 - std::stod(word) / double(sysconf(_SC_CLK_TCK));
}

}  // namespace

/// What players wait for, in real time: the work of the machine, without the delays of the outside world.
TOUR(launch) {
  Player player(tour);
  auto answers = [&](std::string name) {
    return tour.Wait(name + " answers", [&tour, name] {
      auto& game = tour.GetGame();
      return tour.Find(name) && !game.GetProject().Get<game::ui::ILoaderService>().IsActive() &&
             !game.GetTouchLock().IsLocked();
    });
  };
  auto say = [](std::string what, double seconds) { fmt::print("{:<40} {:4.0f} ms\n", what, seconds * 1000); };
  auto measure = [&](std::string what, std::string button, std::string goal) -> Task<> {
    co_await tour.Tap(button);
    co_await answers(goal);
    say(what, tour.GetSecondsSinceTap());
    co_await Delay(1);
  };

  tour.PlayInRealTime(true);
  co_await answers("Classic_1_1");
  say("Launch to the first level, a new player:", GetSecondsSinceProcessStart());
  co_await Delay(1);  // what only the start needed has gone
  fmt::print("Memory it takes: {} MB, {} MB of it code.\n", GetMegabytes("VmRSS"), GetMegabytes("RssFile"));

  tour.PlayInRealTime(false);
  co_await player.SeeLevel("countryside_1");
  co_await player.Complete();
  co_await player.SeeLevel("countryside_2");

  tour.PlayInRealTime(true);
  double start = GetSecondsSinceProcessStart();
  co_await tour.Restart();
  co_await answers("HomeScreen");
  say("Launch to the lobby, an old player:", GetSecondsSinceProcessStart() - start);
  co_await Delay(6);
  // Now and then something flies by, for less than a second.
  int fewest = 60;
  for (int second = 0; second < 3; ++second) {
    int frames = 0;
    for (double end = Now().real + 1; Now().real < end; ++frames) co_await NextFrame();
    fewest = std::min(fewest, frames);
  }
  fmt::print("Pictures a second while nobody touches anything: {}\n", fewest);
  tour.Expect(fewest <= 32, "a phone at rest saves its battery");
  for (int visit : {1, 2}) {
    co_await measure(visit == 1 ? "Into a level:" : "Into a level once more:", "card/play/button", "Classic_1_2");
    co_await measure("Back to the lobby:", "HUD/safeArea/top/back", "HomeScreen");
  }
  for (int visit : {1, 2}) {
    start = GetSecondsSinceProcessStart();
    tour.GetGame()
        .GetProject()
        .Get<game::ui::IWindowsService>()
        .OpenInCurrentLayer<game::characters::UIWindowWardrobe>();
    co_await tour.See("UIWindowWardrobe/list/content/face_GirlWithIceCream");
    co_await NextFrame();
    say(visit == 1 ? "The wardrobe:" : "The wardrobe once more:", GetSecondsSinceProcessStart() - start);
    co_await Delay(1);
    co_await tour.Tap("UIWindowWardrobe/close");
    co_await tour.SeeNoMore("UIWindowWardrobe");
  }

  // With close-ups, and one after the other.
  co_await tour.Tap("card/play/button");
  co_await answers("Classic_1_2");
  int memoryBefore = 0;
  for (int episode = 3; episode <= 7; ++episode) {
    co_await player.Win();
    co_await measure(fmt::format("On to episode {}:", episode), "UIWindowLevelComplete/next",
                     fmt::format("Classic_1_{}", episode));
    if (episode == 3) memoryBefore = GetMegabytes("VmRSS");
  }
  fmt::print("Memory after two levels in a row: {} MB, after six: {} MB\n", memoryBefore, GetMegabytes("VmRSS"));
  co_await player.SeeLevel("countryside_7");
  co_await tour.Tap("HUD/safeArea/top/back");
  co_await tour.Tap("UIWindowEventLaunch/close");
  co_await tour.SeeNoMore("UIWindowEventLaunch");
  co_await measure("Into a level with a close-up once more:", "card/play/button", "Classic_1_7");
  co_await player.Win();
  co_await measure("From a finished level to the lobby:", "UIWindowLevelComplete/season/home/button", "HomeScreen");
}

}  // namespace tour
