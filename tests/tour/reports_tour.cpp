#include <regex>

#include "engine/files/content.hpp"
#include "game/level/api/internal_location.hpp"
#include "tests/tour/player.hpp"

namespace tour {
namespace {

/// Keeps what arrives at the services, under the line that says what the player has done.
class Arrivals {
 public:
  explicit Arrivals(Tour& tour) : _tour(tour) {}

  void Note(const std::string& deed) {
    // What tells one run from the next: times, and which of many things was found.
    static const std::regex kVaries(R"re(("(?:sw_item|sw_\w+_time|spend_seconds)":)("[^"]*"|\d+))re");
    _all += deed + '\n';
    const std::string sent = _tour.GetHost().dataFolder.Read("services/sent.log").value_or("");
    std::istringstream lines(sent.substr(std::min(std::exchange(_read, sent.size()), sent.size())));
    for (std::string line; std::getline(lines, line);)
      if (line.starts_with("analytics ") || line.starts_with("publisher ") || line.starts_with("attribution "))
        _all += "  " + std::regex_replace(line, kVaries, "$1\"*\"") + '\n';
  }

  /// The table lies beside this file; what has arrived, in the profile.
  void Compare() const {
    const auto arrived = _tour.GetProfile() / "reports.txt";
    std::ofstream(arrived) << _all;
    std::ifstream file(game::GetContentFolder() / "../../tests/tour/reports.txt");
    std::istringstream lines(_all);
    for (int number = 1; file || lines; ++number) {
      std::string expected, line;
      std::getline(file, expected), std::getline(lines, line);
      _tour.Expect(line == expected, fmt::format("line {} of reports.txt arrives ({}):\n  expected: {}\n  arrived:  {}",
                                                 number, arrived.string(), expected, line));
    }
  }

 private:
  Tour& _tour;
  std::string _all;
  std::size_t _read = 0;
};

}  // namespace

/// All that the services hear of a new player's first levels.
TOUR(reports) {
  Player player(tour);
  Arrivals arrivals(tour);
  co_await player.SeeLevel("countryside_1");
  arrivals.Note("begins level 1");
  co_await player.TakeFirstLesson();
  co_await player.FindItems(1);
  arrivals.Note("finds two things");
  co_await player.FindItems(player.CountMissing());
  co_await tour.See("UIWindowLevelComplete");
  arrivals.Note("finds all others");
  co_await Delay(2.5);
  co_await player.GoOn("countryside_2");
  arrivals.Note("goes on to level 2");
  co_await player.Win();
  arrivals.Note("wins it");
  co_await player.GoOn("countryside_3");
  arrivals.Note("goes on to level 3");
  auto* mouseHole = co_await player.OpenCloseUp();
  mouseHole->Close();
  arrivals.Note("looks into the mouse hole");
  co_await tour.Tap("HUD/safeArea/top/back");
  co_await player.SeeLobby();
  arrivals.Note("goes home");
  arrivals.Compare();
}

}  // namespace tour
