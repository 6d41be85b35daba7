#include "engine/container/container.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/scene/world.hpp"
#include "tests/engine/async/async_test.hpp"

namespace engine {
namespace {

class TweenTest : public AsyncTest {
 protected:
  ~TweenTest() override { KillTweens(box); }

  float GetX() const { return box.transform.GetLocalPosition().x; }
  void Step(double seconds = 0.25) {
    StepTweens(seconds);
    Pump();
    world.EndFrame();
  }
  /// What the callbacks said in a step, and where the box is after it.
  std::string Watch() {
    Step();
    return fmt::format("{}{:g}", Happened(), GetX());
  }
  static Tween& Tell(Tween& tween) {
    return tween.OnStart([] { Say("s"); }).OnLoop([] { Say("l"); }).OnComplete([] { Say("c"); }).OnEnd([] {
      Say("e");
    });
  }

  Container project;
  World world{project, World::Hooks{}};
  Object& box = world.GetKept().AddObject("box");
};

TEST_F(TweenTest, Timing) {
  auto move = [this](float to, float seconds = 1) { return MoveX(box, to, seconds).Ease(Ease::Linear); };
  auto callback = [](const char* text) { return [text] { Say(text); }; };
  struct Case {
    const char* name;
    std::function<Tween()> make;
    const char* seen;
  };
  for (auto& [name, make, seen] : std::initializer_list<Case>{
           {"plain", [&] { return move(4); }, "s1 2 3 lce4 4"},
           {"no time", [&] { return move(4, 0); }, "slce4 4"},
           {"delay", [&] { return move(4, 0.5f).Delay(0.5f); }, "0 s0 2 lce4"},
           {"restart", [&] { return move(4, 0.5f).Loops(2); }, "s2 l0 2 lce4"},
           {"back and forth", [&] { return move(4, 0.5f).Loops(3, Loop::BackAndForth); }, "s2 l4 2 l0 2 lce4"},
           {"incremental", [&] { return move(4, 0.5f).Loops(2, Loop::Incremental); }, "s2 l4 6 lce8"},
           {"endless", [&] { return move(4, 0.25f).Loops(kEndless); }, "sl0 l0 l0"},
           {"whole units", [&] { return move(2).Snap(); }, "s1 1 2 lce2"},
           {"from speed", [&] { return move(4, 9).Speed(8); }, "s2 lce4 4"},
           {"default ease", [&] { return MoveX(box, 16, 1); }, "s7 12 15 lce16"},
           {"empty sequence", [&] { return Sequence(box); }, "slce0 0"},
           {"sequence",
            [&] {
              return Sequence(box)
                  .Append(move(4, 0.5f))
                  .Call(callback("call "))
                  .Interval(0.25f)
                  .Append(move(0, 0.25f).OnStart(callback("back ")))
                  .Insert(0.25f, move(9, 0).OnComplete(callback("inserted ")));
            },
            "sinserted 9 call 4 back 4 lce0"},
           {"sequence back and forth",
            [&] {
              return Sequence(box)
                  .Append(move(4, 0.25f))
                  .Append(move(6, 0.25f))
                  .Call(callback("."))
                  .Loops(3, Loop::BackAndForth);
            },
            "s4 .l6 4 l0 4 .lce6"},
           {"sequence again", [&] { return Sequence(box).Append(move(4, 0.25f)).Append(move(6, 0.25f)).Loops(2); },
            "s4 l0 4 lce6"},
           {"nested",
            [&] {
              return Sequence(box)
                  .Append(Sequence(box).Append(move(4, 0.25f).Loops(2)).Join(Scale(box, 2, 0.5f)))
                  .Append(move(8, 0.25f).Relative());
            },
            "s0 4 lce12"},
       }) {
    SCOPED_TRACE(name);
    box.transform.SetLocalPosition({});
    Tween tween = make();
    Tell(tween);
    EXPECT_EQ(GetX(), 0) << "nothing moves inside the call";
    std::string watched;
    while (watched.size() < strlen(seen)) watched += (watched.empty() ? "" : " ") + Watch();
    EXPECT_EQ(watched, seen);
    tween.OnEnd({}).Kill();
  }
}

TEST_F(TweenTest, WhatIsBegunInAStepShowsInIt) {
  Move(box, {4, 0}, 0.25f).OnComplete([this] {
    Scale(box, 3, 0).OnStart([] { Say("started "); });
    MoveX(box, 8, 0.5f).Ease(Ease::Linear).OnStart([] { Say("moves "); });
    Say("called ");
  });
  Step();
  EXPECT_EQ(Happened(), "called started moves ");
  EXPECT_EQ(box.transform.GetLocalScale().x, 3);
  EXPECT_EQ(GetX(), 4);
  EXPECT_EQ(Watch(), "6");
}

TEST_F(TweenTest, TweensOfNoTimeThatStartEachOtherDontHoldUpTheFrame) {
  int count = 0;
  std::function<void()> again = [&] { Move(box, {}, 0).OnComplete([&] { ++count, again(); }); };
  again();
  Step();
  int first = count;
  Step();
  EXPECT_GT(count, first);
}

TEST_F(TweenTest, CallbacksMayEndAnything) {
  Tween tween, neighbour;
  std::function<void()> ends[] = {[&] { tween.Kill(); }, [&] { tween.Finish(); }, [&] { neighbour.Kill(); },
                                  [&] { KillTweens(box); }};
  using Setter = Tween& (Tween::*)(std::function<void()>);
  for (Setter when : {&Tween::OnStart, &Tween::OnUpdate, &Tween::OnLoop, &Tween::OnComplete, &Tween::OnEnd})
    for (auto& end : ends) {
      int ended = 0;
      tween = Sequence(box).Append(Move(box, {4, 0}, 0.25f)).Append(Move(box, {8, 0}, 0.25f));
      tween.OnEnd([&] { ++ended; });
      (tween.*when)([&, isEnd = when == &Tween::OnEnd] { ended += isEnd, end(); });
      neighbour = Scale(box, 2, 0.25f).OnEnd([&] { ++ended; });
      for (int i = 0; i < 3; ++i) Step();
      EXPECT_EQ(ended, 2);
    }
}

TEST_F(TweenTest, KillingStopsInPlaceAndFinishingJumps) {
  Tween tween = MoveX(box, 4, 1).Ease(Ease::Linear);
  Tell(tween);
  EXPECT_EQ(Watch(), "s1");
  tween.Pause();
  EXPECT_EQ(Watch(), "1");
  tween.Resume();
  tween.Kill();
  tween.Kill();
  EXPECT_EQ(Watch(), "e1");

  tween = MoveX(box, 4, 1).Delay(9).Loops(2, Loop::BackAndForth);
  Tell(tween).Finish();
  tween.Finish();
  EXPECT_EQ(Happened(), "sllce");
  EXPECT_EQ(GetX(), 1);
}

TEST_F(TweenTest, EndsQuietlyWithTargetAndScope) {
  Object& star = box.AddChild("star");
  Scope scope;
  Tween own = MoveX(star, 4, 1), watched = MoveX(star, 4, 1).In(scope), scoped = MoveX(box, 4, 1).In(scope);
  Tell(own);
  Tell(watched);
  Tell(scoped);
  Step();
  EXPECT_EQ(Happened(), "sss");

  star.Destroy();
  Step();
  Step();
  EXPECT_EQ(Happened(), "e") << "the scope's callbacks still come";
  EXPECT_TRUE(own.IsOver());
  EXPECT_TRUE(watched.IsOver());
  EXPECT_FALSE(scoped.IsOver());

  float x = GetX();
  scope.Cancel();
  Step();
  EXPECT_TRUE(scoped.IsOver());
  EXPECT_EQ(GetX(), x);
}

TEST_F(TweenTest, CanBeAwaited) {
  auto flow = [this](Token token) -> Task<> {
    Say(co_await MoveX(box, 1, 0.25f) ? "moved " : "killed ");
    Say(co_await MoveX(box, 2, 0.25f).Quiet(token) ? "moved " : "killed ");
    try {
      co_await MoveX(box, 3, 0.25f).With(token);
      Say("moved ");
    } catch (const Cancelled&) {
      Say("cancelled ");
    }
  };
  Scope scope;
  TokenSource source;
  scope.Start([&] { return flow(source.GetToken()); });
  Step(), Step();
  EXPECT_EQ(Watch(), "moved moved moved 3");

  scope.Start([&] { return flow(source.GetToken()); });
  Step();
  Step(0.125);
  float x = GetX();
  source.Cancel();
  EXPECT_EQ(Happened(), "moved ");
  Step();
  EXPECT_EQ(Happened(), "killed cancelled ");
  EXPECT_EQ(GetX(), x) << "a token that has fired lets nothing move";
}

TEST_F(TweenTest, WaysToGo) {
  struct Case {
    const char* name;
    std::function<Tween()> make;
    std::array<Vec2, 4> places;  // x and y, or angle and scale
    bool isShape = false;
  };
  for (auto& [name, make, places, isShape] : std::initializer_list<Case>{
           {"straight path",
            [&] { return Path(box, {{3, 0}, {3, 1}}, 1, Curve::Straight); },
            {{{1, 0}, {2, 0}, {3, 0}, {3, 1}}}},
           {"smooth path",
            [&] { return Path(box, {{1, 1}, {2, 0}}, 1); },
            {{{0.4514f, 0.5632f}, {1, 1}, {1.5486f, 0.5632f}, {2, 0}}}},
           {"jump", [&] { return Jump(box, {4, 0}, 1, 2, 1); }, {{{1, 1}, {2, 0}, {3, 1}, {4, 0}}}},
           {"punch", [&] { return PunchPosition(box, {1, 0}, 1, 2, 0.5f); }, {{{1, 0}, {}, {-0.25f, 0}, {}}}},
           {"short way", [&] { return Rotate(box, 320, 1); }, {{{350, 1}, {340, 1}, {330, 1}, {320, 1}}}, true},
           {"full turn", [&] { return Spin(box, 360, 1); }, {{{90, 1}, {180, 1}, {270, 1}, {0, 1}}}, true},
           {"scale", [&] { return Scale(box, 5, 1); }, {{{0, 2}, {0, 3}, {0, 4}, {0, 5}}}, true},
       }) {
    SCOPED_TRACE(name);
    box.transform.SetLocalPosition({});
    box.transform.SetLocalRotation(0);
    make().Ease(Ease::Linear);
    for (Vec2 place : places) {
      Step();
      Vec2 seen = isShape ? Vec2{box.transform.GetLocalRotation(), box.transform.GetLocalScale().x}
                          : Vec2(box.transform.GetLocalPosition());
      EXPECT_NEAR(seen.x, place.x, 0.001);
      EXPECT_NEAR(seen.y, place.y, 0.001);
    }
  }
}

TEST_F(TweenTest, AnImpatientPlayerPushesNothingOutOfItsPlace) {
  for (int tap = 0; tap < 5; ++tap) {
    PunchPosition(box, {10, 0}, 1, 2);
    PunchRotation(box, 10, 1, 2);
    Punch(box, {1, 1}, 1, 2);
    StepTweens(0.13);
  }
  StepTweens(2);
  EXPECT_FLOAT_EQ(box.transform.GetLocalPosition().x, 0);
  EXPECT_FLOAT_EQ(box.transform.GetLocalRotation(), 0);
  EXPECT_FLOAT_EQ(box.transform.GetLocalScale().x, 1);
}

}  // namespace
}  // namespace engine
