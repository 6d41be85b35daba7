#include "game/level/objects/sprites_animator.hpp"

#include <gtest/gtest.h>

#include "engine/motion/clip.hpp"
#include "tests/engine/ui/ui_stage.hpp"
#include "tests/support/captured_log.hpp"

namespace game::level {
namespace {

struct Listener final : Extends<Component, IClipEvents> {
  void OnClipEvent(std::string_view call, std::string_view) override {
    calls += call;
    if (answer) answer();
  }
  std::string calls;
  std::function<void()> answer;
};

struct FlipBook : testing::Test, UiStage {
  SpritesAnimator& Build(std::string_view attributes, const std::string& animations) {
    lamp = UiStage::Build(
        fmt::format("<object><SpritesAnimator {}>{}</SpritesAnimator></object>", attributes, animations));
    return lamp->Need<SpritesAnimator>();
  }
  static std::string Animation(std::string_view name, std::string_view attributes) {
    return fmt::format(R"(<animation name="{}" frames="ui/coin-icon, ui/gem-icon, ui/heart-icon" {}/>)", name,
                       attributes);
  }
  /// The first letters of what is shown, every tenth of a second.
  std::string Watch(std::size_t tenths) {
    std::string seen;
    while (seen.size() < tenths) {
      Frame(seen.empty() ? 0.06 : 0.1);
      seen += lamp->Need<SpriteRenderer>().GetSprite().GetName().front();
    }
    return seen;
  }
  Ref<Object> lamp;
};

TEST_F(FlipBook, FollowsItsSequenceAndNeverStops) {
  for (auto& [attributes, shown] : std::vector<std::pair<std::string, std::string>>{
           {R"(fps="10")", "cghcg"},
           {R"(fps="0")", "cccc"},
           {R"(fps="10" sequenceCode="2, 0-1:0.3")", "hcgchc"},
           {R"(fps="4" sequenceCode="0:0.1, label:x, 1:0.2")", "cggcgg"},
           {R"(fps="10" sequenceCode="1:forever")", "gggg"},
           {R"~(fps="10" sequenceCode="2 (-1)")~", "cccc"},
       }) {
    SCOPED_TRACE(attributes);
    Build(R"(playAnimationOnStart="a")", Animation("a", attributes));
    EXPECT_EQ(Watch(shown.size()), shown);
  }
}

TEST_F(FlipBook, PlaysWhatIsAskedFor) {
  auto& listener = canvas.Add<Listener>();
  auto& animator = Build("", Animation("once", R"(fps="10" triggers="Ring 1")") + Animation("other", R"(fps="10")") +
                                 Animation("first", R"(fps="10" cue="once")") +
                                 Animation("waits", R"(fps="10" cue="0.27-0.33:once")"));
  animator.Play("once");
  EXPECT_EQ(Watch(2), "cg");
  animator.Play("once");
  EXPECT_EQ(Watch(1), "h");
  animator.ForcePlay("once");
  EXPECT_EQ(Watch(5), "cghhh");
  EXPECT_FALSE(animator.IsPlaying());
  EXPECT_EQ(listener.calls, "RingRing");

  animator.Play("other", true, 2);
  EXPECT_EQ(Watch(3), "hcg");
  animator.SlipPlay("once", 0, {"other"});
  EXPECT_EQ(Watch(3), "ghc");
  animator.SlipPlay("other", 2, {"first"});
  EXPECT_EQ(Watch(2), "hc");

  animator.Play("first");
  EXPECT_EQ(Watch(7), "cghcghh");
  animator.Play("waits");
  EXPECT_EQ(Watch(7), "cghcghh");

  animator.Play("other", true);
  animator.SetSpeedMultiplier(0.5f);
  EXPECT_EQ(Watch(5), "ccggh");

  CapturedLog log;
  animator.Play("none");
  EXPECT_TRUE(animator.IsPlaying("other"));
  EXPECT_EQ(log.entries.size(), 1);

  animator.FlipTo(Vec2{-100, 0});
  EXPECT_EQ(animator.GetFacing(), -1);
  animator.FlipTo(1);
  EXPECT_EQ(animator.GetFacing(), 1);
}

TEST_F(FlipBook, ChangesInTheMiddleOfATrigger) {
  auto& animator = Build("", Animation("rings", R"(fps="10" triggers="Ring 1")") + Animation("rests", R"(fps="10")"));
  auto& listener = canvas.Add<Listener>();
  listener.answer = [&] { animator.Play("rests", true, 2); };
  animator.Play("rings", true);
  EXPECT_EQ(Watch(4), "chcg");
  EXPECT_EQ(listener.calls, "Ring");
}

}  // namespace
}  // namespace game::level
