#include "engine/motion/animator.hpp"

#include <fstream>
#include <gtest/gtest.h>

#include "engine/files/content.hpp"
#include "engine/motion/motion.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/world.hpp"
#include "tests/support/captured_log.hpp"
#include "tests/support/temporary_folder.hpp"

namespace engine {
namespace {

/// Has something to move, and hears the calls of clips.
class Lamp final : public Extends<Component, IClipEvents> {
 public:
  void OnClipEvent(std::string_view call, std::string_view value) override {
    calls += fmt::format("{}({}) ", call, value);
    if (onCall) onCall();
  }
  float brightness = 0;
  Color color;
  bool isOn = false;
  std::string calls;
  std::function<void()> onCall;
  BOOST_DESCRIBE_CLASS(Lamp, (), (brightness, color, isOn), (), ())
};
COMPONENT(Lamp);

class AnimatorTest : public testing::Test {
 protected:
  AnimatorTest() {
    SetContentFolder(folder.GetPath());
    std::filesystem::create_directories(folder / "clips");
    Write("clips/rest", "<clip><track what='rotation' keys='0 5'/></clip>");
    Write("clips/open",
          "<clip><track object='lid' what='x' keys='0 0, 1 8' ease='Linear'/><event at='0' call='Begin'/>"
          "<event at='0.5' call='Open' value='Left'/></clip>");
    Write("clips/blink",
          "<clip loop='true' length='1'><track what='Lamp.isOn' keys='0 false, 0.5 true'/>"
          "<track what='Lamp.brightness' keys='0 2, 1 4' ease='Linear'/>"
          "<track what='Lamp.color' keys='0 #000000, 1 #ffffff' ease='Linear'/><event at='0' call='Tick'/></clip>");
  }
  ~AnimatorTest() override { SetContentFolder(before); }

  void Write(const std::string& name, std::string_view text) const { std::ofstream(folder / (name + ".xml")) << text; }
  Object& Make(std::string_view components) {
    Write("box", fmt::format("<object name='box'><Lamp/>{}<object name='lid'/></object>", components));
    world.templates.AddFolder(folder.GetPath());
    Object& object = world.templates.Instantiate("box", world.GetKept().GetRoot());
    lamp = object.Get<Lamp>();
    lid = object.FindChild("lid");
    return object;
  }
  float GetLid() const { return lid->transform.GetLocalPosition().x; }

  std::filesystem::path before = GetContentFolder();
  TemporaryFolder folder;
  Container project;
  World world{project, World::Hooks{}};
  Lamp* lamp = nullptr;
  Object* lid = nullptr;
};

constexpr std::string_view kBox = R"(
  <Animator>
    <state name="Closed" clip="rest"/> <state name="Open" clip="open" next="Closed"/> <state name="Full"/>
    <state name="Dark" layer="1"/> <state name="Blink" clip="blink" layer="1"/>
    <change to="Open" when="Tap"/> <change from="Closed" to="Full" when="Coins > 2, !IsLocked"/>
    <change to="Blink" when="IsOn"/>
  </Animator>)";

TEST_F(AnimatorTest, PlayShowsThePoseAtOnce) {
  auto& animator = Make(kBox).Need<Animator>();
  EXPECT_EQ(animator.GetTransform().GetLocalRotation(), 5);
  animator.Play("Open", 0.5f);
  animator.SetEnabled(false);
  EXPECT_EQ(GetLid(), 4);
  StepMotion(0.25f);
  EXPECT_EQ(GetLid(), 4);
  EXPECT_EQ(lamp->calls, "");
  animator.Play("No such state");
  EXPECT_EQ(animator.GetState(), "Open");
  EXPECT_EQ(animator.GetClipLength("open"), 1);
  EXPECT_EQ(animator.GetPlayingClipLength(), 1);
  EXPECT_EQ(animator.GetPlayingClipLength(7), 0);
}

TEST_F(AnimatorTest, ParametersChangeTheStateAtTheNextStep) {
  auto& animator = Make(kBox).Need<Animator>();
  animator.SetTrigger("Tap");
  EXPECT_EQ(animator.GetState(), "Closed");
  StepMotion(0.5f);
  EXPECT_EQ(animator.GetState(), "Open");
  EXPECT_EQ(lamp->calls, "Begin() Open(Left) ");
  StepMotion(0.5f);
  EXPECT_EQ(GetLid(), 8);
  EXPECT_EQ(animator.GetState(), "Closed") << "what follows by itself, and the trigger is used up";

  animator.SetFlag("IsLocked", true);
  animator.SetInteger("Coins", 3);
  StepMotion(0.1f);
  EXPECT_EQ(animator.GetState(), "Closed");
  animator.SetFlag("IsLocked", false);
  StepMotion(0.1f);
  EXPECT_EQ(animator.GetState(), "Full");
  EXPECT_EQ(animator.GetState(1), "Dark");
  EXPECT_TRUE(animator.HasParameter("Coins"));
  EXPECT_FALSE(animator.HasParameter("Gems"));
}

TEST_F(AnimatorTest, ClipsMoveFieldsOfComponents) {
  auto& animator = Make(kBox).Need<Animator>();
  animator.SetFlag("IsOn", true);
  animator.SetLayerWeight(1, 0.5f);
  StepMotion(0.25f);
  EXPECT_FLOAT_EQ(lamp->brightness, 1.75f) << "half the way from 0 to 2 when it begins, and from there to 2.5";
  animator.SetLayerWeight(1, 1);
  StepMotion(0.25f);
  EXPECT_FLOAT_EQ(lamp->brightness, 3);
  EXPECT_FLOAT_EQ(lamp->color.g, 0.5f);
  EXPECT_TRUE(lamp->isOn);
  StepMotion(0.75f);
  EXPECT_FLOAT_EQ(lamp->brightness, 2.5f);
  EXPECT_EQ(lamp->calls, "Tick() Tick() ");
}

TEST_F(AnimatorTest, AnEventMayDestroyTheObject) {
  Object& box = Make(kBox);
  lamp->onCall = [&] { box.DestroyNow(); };
  box.Need<Animator>().Play("Open");
  StepMotion(1);
  EXPECT_EQ(lamp->calls, "Begin() ");
  world.EndFrame();
  StepMotion(1);
}

TEST_F(AnimatorTest, WhatAClipShowsMayPlayAnotherOne) {
  Write("clips/show",
        "<clip><track object='lid' what='active' keys='0 0, 0.5 1' ease='Linear'/>"
        "<track what='rotation' keys='0 90'/></clip>");
  auto& animator =
      Make("<Animator><state name='Show' clip='show'/><state name='Open' clip='open'/></Animator>").Need<Animator>();
  auto shown = lid->enabled.Subscribe([&] { animator.Play("Open", 1); });
  StepMotion(0.5f);
  EXPECT_EQ(animator.GetState(), "Open");
  EXPECT_EQ(GetLid(), 8);
}

TEST_F(AnimatorTest, ASingleClip) {
  auto& player = Make("<ClipPlayer clip='open' playsAutomatically='false'/>").Need<ClipPlayer>();
  StepMotion(0.5f);
  EXPECT_EQ(GetLid(), 0);
  player.Play();
  StepMotion(0.5f);
  EXPECT_EQ(GetLid(), 4);
  player.SetTime(1);
  player.Play();
  EXPECT_EQ(GetLid(), 8);
  StepMotion(0.1f);
  EXPECT_FALSE(player.IsPlaying());
}

TEST_F(AnimatorTest, ABadClipIsReported) {
  Write("clips/bad", "<clip><track what='x' keys='0 1, soon 2'/></clip>");
  CapturedLog log;
  EXPECT_THROW(Make("<ClipPlayer clip='bad'/>"), TemplateError);
  EXPECT_NE(log.GetText().find("bad.xml: \"soon 2\" is no time with values"), std::string::npos) << log.GetText();
}

TEST(ClipTest, AllClipsCanBeRead) {
  int count = 0;
  for (auto& file : std::filesystem::directory_iterator(GetContentFolder() / "clips"))
    if (file.path().extension() == ".xml") {
      auto clip = Clip::Load(file.path().stem());
      ASSERT_TRUE(clip) << file.path();
      for (auto& track : clip->tracks)
        EXPECT_FALSE(track.object.empty() && track.what == "active") << clip->name << " ends once it hides itself";
      ++count;
    }
  EXPECT_GT(count, 0);
}

}  // namespace
}  // namespace engine
