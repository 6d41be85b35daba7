#include "engine/async/waits.hpp"
#include "engine/container/message_broker.hpp"
#include "engine/log/logger.hpp"
#include "engine/scene/component_type.hpp"
#include "game/data/api/seasons.hpp"
#include "game/tutorials/api/close_up_lesson.hpp"
#include "game/tutorials/api/one_time_events.hpp"
#include "game/tutorials/lessons/level_lesson.hpp"
#include "game/tutorials/lessons/tutorial_events.hpp"

namespace game::tutorials {
namespace {

/// The first close-up: the way into it, its first puzzle, and what that reveals. All else can be done meanwhile.
class TutorialLocationItems final
    : public Extends<LevelLesson, level::IInternalLocationOpenedListener, level::IInternalLocationClosedListener,
                     level::IPuzzleStepSolvedListener> {
 public:
  void Inject(const Services& services, const ITutorialPuzzlesIsFinishedProvider& closeUps, TutorialEvents& events,
              MessageBroker& messages, IOneTimeEventsProvider& once) {
    LevelLesson::Inject(services);
    _closeUps = &closeUps, _events = &events, _messages = &messages, _once = &once;
  }
  bool IsDue() const override { return _closeUps->NeedBeShownOnEpisode(GetLevel().GetEpisodeSettings()); }
  void OnCorrectFound(level::IHiddenObject& item) override {
    if (item.IsInsideLocation() && !_once->IsCompleted(kFirstFindInCloseUp)) _once->Complete(kFirstFindInCloseUp);
    LevelLesson::OnCorrectFound(item);
  }
  void OnInternalLocationOpened(level::IInternalLocation& location) override { _opened.Emit(&location); }
  void OnInternalLocationClosed(level::IInternalLocation&) override { _closed.Emit(); }
  void OnPuzzleStepSolved() override { _stepSolved.Emit(); }

 private:
  Task<> Teach() override {
    const auto& ways = GetLevel().GetAllHiddenObjects().GetInternalLocationOpeners();
    const auto way = std::ranges::find_if(ways, [](auto* way) { return !way->AllFound(); });
    if (way == ways.end()) {
      Logger("TutorialLocationItems").Warning("The level has no close-up to enter: there is no lesson");
      co_return;
    }
    const auto entered = Next(_opened);
    Task<> showing = ShowWay(**way);
    auto* location = co_await entered;
    showing = {};
    co_await TeachPuzzle(*location);
  }

  Task<> ShowWay(const level::IInternalLocationOpener& way) {
    {
      const auto turn = co_await GetQuiet().Wait();
      const auto shown = Show("tutorial_close_up", way);
      Report("PuzzleTutor");
      co_await Next(found);
    }
    // Who would rather look elsewhere is shown again when nothing else is left.
    const auto turn = co_await WaitUntilStuck();
    const auto shown = Show("tutorial_close_up", way);
    co_await Completion<>().GetTask();
  }

  Task<> TeachPuzzle(level::IInternalLocation& location) {
    const TutorialEvents::Guard isActive(*_events);
    const auto hasFound = Next(found), hasLeft = Next(_closed);
    const auto before = GetLevel().GetAllHiddenObjects().GetCurrentStaticOrProducedActiveObjects();
    Report("LocationOpen");
    _messages->Publish(MessageTutorialInternalLocationStarted());
    auto shown = GetStage().Teach({.Text = "tutorial_puzzle", .IsDark = false});
    level::IHiddenObject* revealed = nullptr;
    while (!revealed) {
      co_await Delay(0.2);
      location.Hint();
      if (co_await FirstOf(hasFound, hasLeft, Next(_stepSolved)) < 2) break;
      co_await Delay(1);  // it shows up
      if (hasFound.IsDone() || hasLeft.IsDone()) break;
      revealed = FindNew(before);
    }
    if (revealed) {
      shown = GetStage().Teach({"tutorial_puzzle_item", dynamic_cast<const Component&>(*revealed).GetObject()});
      Report("PuzzleSolved");
    }
    if (co_await FirstOf(hasFound, hasLeft) == 0) Report("PuzzleItemCollected");
  }

  level::IHiddenObject* FindNew(const level::ILevelAllHiddenObjects::Objects& before) const {
    for (auto* item : GetLevel().GetAllHiddenObjects().GetCurrentStaticOrProducedActiveObjects())
      if (!std::ranges::count(before, item)) return item;
    return nullptr;
  }

  /// With the level it is about: "LocationOpen_1_3".
  void Report(std::string_view step) const {
    const auto& episode = GetLevel().GetEpisodeSettings();
    const auto season = data::TryGetSeasonNumber(episode.SeasonID);
    LevelLesson::Report(season ? fmt::format("{}_{}_{}", step, *season, episode.EpisodeNumber) : std::string(step));
  }

  BOOST_DESCRIBE_CLASS(TutorialLocationItems, (), (), (), ())

  const ITutorialPuzzlesIsFinishedProvider* _closeUps = nullptr;
  TutorialEvents* _events = nullptr;
  MessageBroker* _messages = nullptr;
  IOneTimeEventsProvider* _once = nullptr;
  Signal<level::IInternalLocation*> _opened;
  Signal<> _closed, _stepSolved;
};
COMPONENT(TutorialLocationItems);

}  // namespace
}  // namespace game::tutorials
