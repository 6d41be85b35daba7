#include <fstream>

#include "tests/tour/tour.hpp"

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

/// "VmRSS" is all memory; "RssFile" is code, most of it the graphics driver's where there is no graphics card.
int GetMegabytes(const std::string& kind) {
  std::ifstream status("/proc/self/status");
  for (std::string line; std::getline(status, line);)
    if (line.starts_with(kind + ":")) return std::stoi(line.substr(kind.size() + 1)) / 1024;
  return 0;
}

}  // namespace

/// What a new player waits for: the work of the machine, without the delays of the outside world.
TOUR(launch) {
  co_await tour.Wait("the first level answers", [&] {
    return tour.Find("Classic_1_1") && !tour.Find("LoaderView") && !tour.GetGame().GetTouchLock().IsLocked();
  });
  double seconds = GetSecondsSinceProcessStart();
  co_await tour.Picture("first");
  co_await Delay(1);  // what only the start needed has gone
  fmt::print("Launch to the first level: {:.0f} ms. Memory it takes: {} MB, {} MB of it code.\n", seconds * 1000,
             GetMegabytes("VmRSS"), GetMegabytes("RssFile"));
}

}  // namespace tour
