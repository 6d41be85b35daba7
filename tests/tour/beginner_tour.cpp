#include "game/level/api/game_factory.hpp"
#include "game/level/api/level_mediator.hpp"
#include "game/level/puzzles/puzzle_facade.hpp"
#include "game/ui/api/window_service.hpp"
#include "tests/tour/player.hpp"

namespace tour {

namespace {

/// Somebody who has never seen the game, and does what they are shown.
class Beginner {
 public:
  explicit Beginner(Tour& tour) : player(tour), _tour(tour) {}

  /// From its first moment until the window at its end.
  Task<> PlayLevel(std::string name) {
    co_await _tour.Wait(name, [&] { return IsIn(name); });
    for (co_await Delay(4);; co_await Delay(1)) {
      if (_tour.Find("UIWindowLevelComplete")) break;
      if (_tour.Find("UIWindowBoosterUnlock")) {
        co_await Note("a new helper");
        co_await player.AcceptBooster();
      } else if (_tour.Find("front/TutorialBubble")) {
        co_await FollowLesson();
      } else if (player.CountMissing() > 0) {
        co_await FindSomething();
      }
    }
  }

  /// What is new there, and on to the next level.
  Task<> LookAroundAtHome() {
    co_await player.SeeLobby();
    co_await _tour.See("front/HandTutorial");
    co_await Note("new at home");
    co_await _tour.TapAt(_tour.GetPoint(*_tour.Find("front/HandTutorial")));
    co_await _tour.SeeNoMore("tutorial/dark");
    co_await Note("there it is");
    co_await Delay(2);  // it may explain itself
    while (_tour.GetGame().GetProject().Get<game::ui::IWindowsService>().GetTopmostWindow()) {
      _tour.PressBack();
      co_await Delay(1);
    }
    if (!_tour.Find("HomeScreen")) co_await _tour.Tap("buttons/Home");
    co_await Delay(1);
    if (!_tour.Find("SeasonList")) co_await _tour.Tap("toggles/Classic");
    co_await Delay(1);
    co_await _tour.Tap("card/play/button");
  }

  Player player;

 private:
  bool IsIn(const std::string& name) const {
    auto* level = _tour.GetGame().GetProject().Get<game::level::IGameFactory>().FindMediator();
    return level && level->GetEpisodeSettings().ToString() == name && !_tour.Find("LoaderView") &&
           !_tour.Find("UIWindowLevelComplete");
  }
  Task<> Note(std::string what) {
    co_await Delay(2.5);  // they read
    co_await _tour.Picture(what);
  }
  Task<> FollowLesson() {
    co_await Note("a lesson");
    if (auto* puzzle = FindPuzzle(); puzzle && !_tour.Find("tutorial/dark"))
      co_await DoStep(*puzzle);
    else if (const auto* hand = _tour.Find("front/HandTutorial"))
      co_await _tour.TapAt(_tour.GetPoint(*hand));
    else
      co_await _tour.TapAt(_tour.GetScreen() / 2);
    co_await Delay(1.5);
    if (!_tour.Find("front/TutorialBubble")) co_await Delay(4);
  }
  /// The one that the hand shows.
  game::level::PuzzleFacade* FindPuzzle() const {
    auto puzzles = _tour.GetGame().GetWorld().FindAll<game::level::PuzzleFacade>();
    std::erase_if(puzzles, [](auto* puzzle) { return puzzle->IsSolved(); });
    return puzzles.empty() ? nullptr : *std::ranges::min_element(puzzles, {}, &game::level::PuzzleFacade::GetStepsLeft);
  }
  Task<> DoStep(const game::level::PuzzleFacade& puzzle) {
    const auto places = puzzle.GetHintPlaces().hand;
    const Vec2 from = player.GetPoint(*places.front());
    if (places.size() == 1) co_return co_await _tour.TapAt(from);
    co_await _tour.Drag(from, player.GetPoint(*places.back()), 0.5f);
  }
  Task<> FindSomething() {
    auto& level = *_tour.GetGame().GetProject().Get<game::level::IGameFactory>().FindMediator();
    if (level.IsInternalLocationOpened())
      co_return co_await player.EmptyCloseUp(
          level.GetAllHiddenObjects().GetInternalLocationOpeners().front()->GetInternalLocation());
    co_await player.FindItems(1);
    co_await Delay(5);
  }

  Tour& _tour;

 public:
  Scope scope;
};

}  // namespace

/// The first three levels, and what opens with them.
TOUR(beginner) {
  Beginner beginner(tour);
  for (int episode = 1; episode <= 3; ++episode) {
    co_await beginner.PlayLevel(fmt::format("countryside_{}", episode));
    co_await Delay(2.5);
    co_await tour.Tap("UIWindowLevelComplete/next");
    if (episode > 1) co_await beginner.LookAroundAtHome();
  }
  co_await beginner.player.SeeLevel("countryside_4");
}

}  // namespace tour
