#include "engine/async/waits.hpp"
#include "engine/container/message_broker.hpp"
#include "engine/input/input.hpp"
#include "engine/render/camera.hpp"
#include "engine/render/screen.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/object_guard.hpp"
#include "engine/scene/world.hpp"
#include "game/boosters/api/boosters.hpp"
#include "game/boosters/api/messages.hpp"
#include "game/currencies/api/catalogue.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/tutorials/api/tutorials.hpp"
#include "game/tutorials/api/tutorials_steps_progress.hpp"
#include "game/tutorials/lessons/level_lesson.hpp"

namespace game::tutorials {
namespace {

/// Light on something, as long as this lives.
struct Ray : ObjectGuard {
  explicit Ray(Object& parent) : ObjectGuard(parent.GetWorld().templates.Instantiate("SoftTutorialThing", parent)) {}
  boosters::IRayEffect& GetEffect() const { return object->Need<boosters::IRayEffect>(); }
};

/// Whoever finds nothing in one of the first two levels sees a thing shine, until they find any.
class SoftTutorial final : public LevelLesson {
 public:
  void Inject(const Services& services, Screen& screen) {
    LevelLesson::Inject(services);
    _screen = &screen;
  }
  bool IsDue() const override { return IsClassic(1, 1) || IsClassic(1, 2); }

 private:
  Task<> Teach() override {
    constexpr double kSeconds = 15;
    for (;;) {
      co_await Until([this] { return IsIdleFor(kSeconds) && FindThing(); });
      const Ray ray(GetObject());
      ray.GetEffect().Setup(*FindThing());
      co_await Next(found);
    }
  }

  /// The nearest one: they are looking there.
  const level::IHiddenObject* FindThing() const {
    return GetLevel().GetAllHiddenObjects().FindNearestHiddenObject(_screen->GetMainCamera()->GetTransform(), 0);
  }

  BOOST_DESCRIBE_CLASS(SoftTutorial, (), (), (), ())
  Screen* _screen = nullptr;
};
COMPONENT(SoftTutorial);

/// In the level that has the first things with others inside, one of them shines for whoever leaves them alone.
class SoftTutorialProducers final : public LevelLesson {
 public:
  bool IsDue() const override { return IsClassic(1, 2); }

 private:
  Task<> Teach() override {
    constexpr double kSeconds = 30;
    for (;;) {
      const auto cameOut = Next(produced);
      double left = IsHurried() ? 0 : kSeconds;
      co_await Until([&] { return cameOut.IsDone() || (GetQuiet().IsFree() && (left -= Now().frame) <= 0); });
      if (cameOut.IsDone()) continue;
      const auto things = GetLevel().GetAllHiddenObjects().GetAllNotEmptyProducers();
      if (things.empty()) co_return;
      const Ray ray(GetObject());
      ray.GetEffect().SetupAt(*things.front());
      co_await Next(produced);
    }
  }

  BOOST_DESCRIBE_CLASS(SoftTutorialProducers, (), (), (), ())
};
COMPONENT(SoftTutorialProducers);

/// Whoever still finds nothing, and has never taken help, is shown the lens.
class TutorialBooster final : public LevelLesson {
 public:
  void Inject(const Services& services, boosters::IPlayerResourcesStorage& stock, Input& input) {
    LevelLesson::Inject(services);
    _stock = &stock, _input = &input;
  }
  bool IsDue() const override { return (IsClassic(1, 1) || IsClassic(1, 2)) && !_stock->BoosterTutorialCompleted(); }

 private:
  Task<> Teach() override {
    constexpr double kSeconds = 30;
    const auto turn = co_await ui::WaitUntil(
        &GetQuiet(), [this] { return IsIdleFor(kSeconds) && !_stock->BoosterTutorialCompleted(); });
    const auto* bar = GetWorld().Find<boosters::IBoostersProcessor>();
    const auto shown = GetStage().Teach({"tutorial_booster", bar->FindButtonOf(boosters::BoosterType::Search)});
    co_await Next(_input->touchBegan);
    Report("booster");
    _stock->SaveAsAnyBoosterTutorialCompleted();
  }

  BOOST_DESCRIBE_CLASS(TutorialBooster, (), (), (), ())
  boosters::IPlayerResourcesStorage* _stock = nullptr;
  Input* _input = nullptr;
};
COMPONENT(TutorialBooster);

/// Says with the first use of each helper what to do now. It is at work already, and nothing gets dark.
class TutorialBoosterFirstUsage final : public LevelLesson {
 public:
  void Inject(const Services& services, player_data::IUserDataProvider<TutorialsStepsProgress>& steps,
              player_data::ISaveTriggerProvider& save, const ITutorialEvents& events,
              const currencies::IRewardSpriteProvider& pictures, MessageBroker& broker) {
    LevelLesson::Inject(services);
    _steps = &steps, _save = &save, _events = &events, _pictures = &pictures, _broker = &broker;
  }
  bool IsDue() const override { return true; }

 private:
  Task<> Teach() override {
    for (;;) {
      const auto usage = co_await Next(_broker->Receive<boosters::MessageBoosterUsage>());
      const auto booster = usage.Booster.BoosterType;
      auto& known = _steps->GetData().TutorialBoosters.ShownBoosters;
      // Who is being taught something else, or has gone elsewhere meanwhile, hears of it the next time.
      const bool isElsewhere = GetLevel().IsInternalLocationOpened() != (booster == boosters::BoosterType::Magic);
      if (std::ranges::count(known, booster) || _events->IsTutorialActive() || isElsewhere) continue;
      known.push_back(booster);
      _save->RequestSave();
      const auto undisturbed = GetQuiet().KeepAway();
      const auto name = currencies::FindInCatalogue(booster)->nameInReports;
      co_await GetStage().TeachUntilRead({.Text = fmt::format("tut_booster_first_usage_{}", name),
                                          .Target = FindHelp(),
                                          .HasHand = false,
                                          .IsDark = false,
                                          .Picture = _pictures->GetSprite(data::RewardBooster(booster))});
    }
  }

  /// What the words leave free: a compass, or the highest of a wand's circles in a close-up.
  Ref<Object> FindHelp() const {
    if (auto* compass = GetWorld().FindByName("CompassTop")) return compass;
    Ref<Object> highest = GetWorld().FindByName("CircleHint");
    if (!highest) return nullptr;
    for (auto& circle : highest->GetParent()->GetChildren())
      if (circle->transform.GetPosition().y > highest->transform.GetPosition().y) highest = *circle;
    return highest;
  }

  BOOST_DESCRIBE_CLASS(TutorialBoosterFirstUsage, (), (), (), ())
  player_data::IUserDataProvider<TutorialsStepsProgress>* _steps = nullptr;
  player_data::ISaveTriggerProvider* _save = nullptr;
  const ITutorialEvents* _events = nullptr;
  const currencies::IRewardSpriteProvider* _pictures = nullptr;
  MessageBroker* _broker = nullptr;
};
COMPONENT(TutorialBoosterFirstUsage);

}  // namespace
}  // namespace game::tutorials
