#include <set>

#include "engine/async/waits.hpp"
#include "engine/log/logger.hpp"
#include "engine/scene/component_type.hpp"
#include "game/tutorials/lessons/level_lesson.hpp"

namespace game::tutorials {
namespace {

/// One that hasn't given anything out yet; null where there is none.
const level::IHiddenObjectProducer* FindUntouched(const level::ILevelMediator& level) {
  for (const auto* thing : level.GetAllHiddenObjects().GetAllNotEmptyProducers())
    if (thing->GetProducedCount() == 0) return thing;
  return nullptr;
}

/// The last one of a kind that the player doesn't know yet: nothing has come out of any that hold the same.
const level::IHiddenObjectProducer* FindUnknown(const level::ILevelMediator& level) {
  const auto& things = level.GetAllHiddenObjects();
  std::set<std::string> known;
  for (const auto* thing : things.GetAllProducers())
    if (thing->GetProducedCount() > 0) known.insert(thing->GetHiddenObjectConfigName());
  const level::IHiddenObjectProducer* last = nullptr;
  for (const auto* thing : things.GetAllNotEmptyProducers())
    if (!known.contains(thing->GetHiddenObjectConfigName())) last = thing;
  return last;
}

/// Things with others inside: the player taps the first one, and then what comes out.
class TutorialInteractiveItems final : public LevelLesson {
 public:
  bool IsDue() const override { return IsClassic(1, 2) && IsUntouched(); }

 private:
  Task<> Teach() override {
    auto cameOut = Next(produced);
    auto turn = co_await GetQuiet().Wait();
    if (cameOut.IsDone()) co_return;  // they have found out by themselves
    const auto* thing = FindUntouched(GetLevel());
    if (!thing) {
      Logger("TutorialInteractiveItems").Warning("Nothing has others inside: there is no lesson");
      co_return;
    }
    auto shown = Show("tutorial_producer", *thing);
    Report("InteractiveTutor_1");
    auto hasFound = Next(found);
    if (co_await FirstOf(cameOut, hasFound) == 0) {
      Report("InteractiveTap");
      shown = GetStage().Teach({});
      const Ref<level::IHiddenObject> item = co_await cameOut;
      co_await Delay(1);  // it jumps
      if (item && !item->IsFound()) {
        shown = Show("tutorial_produced_item", *item);
        Report("InteractiveTutor_2");
        co_await hasFound;
      }
    }
    Report("InteractiveItemCollected");
  }

  BOOST_DESCRIBE_CLASS(TutorialInteractiveItems, (), (), (), ())
};
COMPONENT(TutorialInteractiveItems);

/// Who has found all else, and hasn't looked into any of these, is shown one again.
class TutorialLeftOnlyInteractiveItems final : public LevelLesson {
 public:
  bool IsDue() const override { return IsClassic(1, 2); }

 private:
  Task<> Teach() override {
    for (;;) {
      const auto turn = co_await WaitUntilStuck();
      const auto* thing = FindUnknown(GetLevel());
      if (!thing) co_return;
      const auto shown = Show("tutorial_producer", *thing);
      co_await Next(produced);
    }
  }

  BOOST_DESCRIBE_CLASS(TutorialLeftOnlyInteractiveItems, (), (), (), ())
};
COMPONENT(TutorialLeftOnlyInteractiveItems);

}  // namespace
}  // namespace game::tutorials
