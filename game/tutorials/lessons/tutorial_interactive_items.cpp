#include "engine/async/waits.hpp"
#include "engine/log/logger.hpp"
#include "engine/scene/component_type.hpp"
#include "game/tutorials/lessons/level_lesson.hpp"

namespace game::tutorials {
namespace {

/// Things with others inside: the player taps the first one, and then what comes out. Who has found all else, and
/// nobody of these, is shown one again.
class TutorialInteractiveItems final : public LevelLesson {
 private:
  Task<> Teach() override {
    if (!IsClassic(1, 2)) co_return;
    if (IsUntouched()) co_await TeachFirst();
    for (;;) {
      co_await UntilStuck();
      const auto* thing = FindUntouched();
      if (!thing) co_return;
      const auto turn = co_await GetQuiet().Wait();
      const auto shown = Show("tutorial_producer", *thing);
      co_await Next(produced);
    }
  }

  Task<> TeachFirst() {
    auto cameOut = Next(produced);
    auto turn = co_await GetQuiet().Wait();
    if (cameOut.IsDone()) co_return;  // they have found out by themselves
    const auto* thing = FindUntouched();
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

  const level::IHiddenObjectProducer* FindUntouched() const {
    for (const auto* thing : GetLevel().GetAllHiddenObjects().GetAllNotEmptyProducers())
      if (thing->GetProducedCount() == 0) return thing;
    return nullptr;
  }

  BOOST_DESCRIBE_CLASS(TutorialInteractiveItems, (), (), (), ())
};
COMPONENT(TutorialInteractiveItems);

}  // namespace
}  // namespace game::tutorials
