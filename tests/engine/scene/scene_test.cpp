#include <fstream>
#include <gtest/gtest.h>

#include "engine/async/waits.hpp"
#include "engine/container/container.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/scene/world.hpp"

namespace engine {
namespace {

std::vector<std::string> calls;

struct Score {
  int value = 7;
};

struct INamed {
  virtual ~INamed() = default;
  virtual std::string GetLabel() const = 0;
};

/// Notes every hook, and does one more thing in one of them.
class Witness final : public Extends<Component, INamed> {
 public:
  void Inject(Score& score) { Note("inject"), _score = &score; }
  void OnCreated() override { Note("created"); }
  void OnEnabled() override {
    Note("enabled");
    if (onEnabled) onEnabled();
  }
  void OnStarted() override { Note("started"); }
  void OnUpdate() override { Note("update"); }
  void OnDisabled() override {
    Note("disabled");
    if (onDisabled) onDisabled();
  }
  void OnDestroyed() override {
    Note("destroyed");
    if (onDestroyed) onDestroyed();
  }
  std::string GetLabel() const override { return _label; }

  std::function<void()> onEnabled, onDisabled, onDestroyed;
  std::string _label;
  Ref<Witness> _partner;
  std::vector<Ref<Object>> _friends;
  Score* _score = nullptr;
  BOOST_DESCRIBE_CLASS(Witness, (), (_label, _partner, _friends), (), ())

 private:
  void Note(std::string_view hook) { calls.push_back(fmt::format("{} {}", GetObject().GetName(), hook)); }
};
COMPONENT(Witness);

class Broken final : public Component {
 public:
  void OnUpdate() override { throw std::runtime_error("I am broken"); }
};
COMPONENT(Broken);

class Orphan final : public Component {
 public:
  void Inject(INamed& parent) { _parent = &parent; }
  INamed* _parent = nullptr;
};
COMPONENT(Orphan);

std::vector<std::string> TakeCalls() { return std::exchange(calls, {}); }
using Calls = std::vector<std::string>;

class SceneTest : public testing::Test {
 protected:
  SceneTest() {
    project.BindInstance(score).Self();
    world = std::make_unique<World>(project, World::Hooks{});
    std::filesystem::remove_all(folder);
    std::filesystem::create_directories(folder);
    calls.clear();
  }
  ~SceneTest() override { std::filesystem::remove_all(folder); }

  void Write(const std::string& name, std::string_view xml) {
    std::ofstream(folder / (name + ".xml")) << xml;
    world->templates.AddFolder(folder);
  }
  void Frame() {
    AdvanceTime(0.01);
    ResumeWaits();
    world->Start();
    world->Update();
    world->LateUpdate();
    world->TellRectChanges();
    world->EndFrame();
  }
  Object& Add(std::string name) { return world->GetKept().AddObject(std::move(name)); }

  std::filesystem::path folder = std::filesystem::temp_directory_path() / fmt::format("scene_test_{}", getpid());
  Score score;
  Container project;
  std::unique_ptr<World> world;
};

TEST_F(SceneTest, HooksFollowActivityOfAncestors) {
  Object& parent = Add("parent");
  parent.SetActive(false);
  parent.AddChild("child").Add<Witness>();
  EXPECT_EQ(TakeCalls(), Calls{"child inject"});
  parent.SetActive(true);
  parent.SetActive(true);
  EXPECT_EQ(TakeCalls(), (Calls{"child created", "child enabled"}));
  Frame();
  EXPECT_EQ(TakeCalls(), (Calls{"child started", "child update"}));
  parent.SetActive(false);
  Frame();
  parent.SetActive(true);
  Frame();
  EXPECT_EQ(TakeCalls(), (Calls{"child disabled", "child enabled", "child update"}));
}

TEST_F(SceneTest, DestroyedObjectsWorkUntilTheFrameEnds) {
  Object& object = Add("object");
  Ref<Witness> witness = object.Add<Witness>();
  Ref<INamed> asInterface = witness;
  int resumed = 0;
  witness->scope.Start([&]() -> Task<> {
    try {
      co_await Delay(100);
    } catch (const Cancelled&) {
      EXPECT_TRUE(witness) << "flows end while their object still exists";
      ++resumed;
    }
  });
  object.Destroy();
  object.Destroy();
  EXPECT_EQ(asInterface->GetLabel(), "");
  Frame();
  EXPECT_FALSE(witness);
  EXPECT_FALSE(asInterface);
  EXPECT_EQ(resumed, 1);
  EXPECT_EQ(calls.back(), "object destroyed");
  EXPECT_THROW(witness->GetLabel(), DeadReference);
}

TEST_F(SceneTest, AHookMayDestroyItsOwnObject) {
  Object& object = Add("object");
  object.SetActive(false);
  auto& witness = object.Add<Witness>();
  object.Add<Witness>();
  witness.onEnabled = [&] { object.DestroyNow(); };
  object.SetActive(true);
  Frame();
  EXPECT_EQ(world->GetKept().GetRoot().GetChildCount(), 0u);
}

TEST_F(SceneTest, HooksMayDestroyWhatIsBeingDestroyed) {
  Object& parent = Add("parent");
  auto make = [&]() -> Witness& { return parent.AddChild("child").Add<Witness>(); };
  Witness* witness = &make();
  witness->onDisabled = [&] { witness->GetObject().DestroyNow(); };
  TakeCalls();
  witness->GetObject().DestroyNow();
  EXPECT_EQ(TakeCalls(), (Calls{"child disabled", "child destroyed"}));

  witness = &make();
  witness->onDestroyed = [&] { parent.DestroyChildrenNow(); };
  TakeCalls();
  witness->GetObject().DestroyNow();
  EXPECT_EQ(TakeCalls(), (Calls{"child disabled", "child destroyed"}));

  witness = &make();
  witness->onDisabled = [&] { parent.DestroyNow(); };
  TakeCalls();
  witness->GetObject().DestroyNow();
  EXPECT_EQ(TakeCalls(), (Calls{"child disabled", "child destroyed"}));
  Frame();
  EXPECT_EQ(world->GetKept().GetRoot().GetChildCount(), 0u);
}

TEST_F(SceneTest, SiblingsKeepTheirOrderWhenOthersGo) {
  Object& parent = Add("parent");
  for (auto name : {"a", "b", "c", "d", "e", "f"}) parent.AddChild(name);
  auto getNames = [&] {
    std::string names;
    for (std::size_t i = 0; i < parent.GetChildCount(); ++i) {
      EXPECT_EQ(parent.GetChild(i).GetSiblingIndex(), i);
      names += parent.GetChild(i).GetName();
    }
    return names;
  };
  parent.FindChild("b")->DestroyNow();
  parent.FindChild("d")->DestroyNow();
  parent.AddChild("g");
  EXPECT_EQ(getNames(), "acefg");
  parent.FindChild("a")->DestroyNow();
  parent.FindChild("g")->SetSiblingIndex(1);
  EXPECT_EQ(getNames(), "cgef");
  parent.FindChild("c")->SetAsLastSibling();
  parent.FindChild("e")->SetParent(nullptr);
  EXPECT_EQ(getNames(), "gfc");
  parent.DestroyChildren();
  Frame();
  EXPECT_EQ(getNames(), "");
}

TEST_F(SceneTest, TemplatesLoseTheirChildren) {
  Write("List", R"(<object name="List"><object/><object/><object/></object>)");
  Object& list = *world->templates.Get("List");
  list.DestroyChildren();
  EXPECT_EQ(list.GetChildCount(), 0u);
}

TEST_F(SceneTest, AnErrorInOneComponentLeavesTheOthersRunning) {
  static std::string where;
  auto* before = OnUnhandledError([](std::exception_ptr, std::string_view flow) { where = flow; });
  Add("first").Add<Broken>();
  Add("second").Add<Witness>();
  Frame();
  OnUnhandledError(before);
  EXPECT_EQ(where, "OnUpdate of engine::(anonymous namespace)::Broken at first");
  EXPECT_EQ(calls.back(), "second update");
}

TEST_F(SceneTest, WhatLacksAServiceIsRefusedExceptInAScene) {
  Write("Family", R"(<object name="Family"><Witness/><object name="child"><Orphan/></object></object>)");
  auto* before = OnUnhandledError([](std::exception_ptr, std::string_view) {});
  Object& room = Add("room");
  EXPECT_THROW(world->templates.Instantiate<Witness>("Family", room), std::runtime_error);
  EXPECT_EQ(room.GetChildCount(), 0u);
  EXPECT_EQ(TakeCalls(), Calls{"Family inject"});
  auto scene = world->Load("Family");
  while (!scene.IsDone()) Frame();
  OnUnhandledError(before);
  EXPECT_TRUE(world->Find<Witness>()->IsRunning());
  EXPECT_FALSE(world->Find<Orphan>()->IsRunning());
}

TEST_F(SceneTest, ReparentingKeepsWhatItIsToldToKeep) {
  Object& parent = Add("parent");
  parent.transform.SetLocalPosition({10, 0});
  parent.transform.SetLocalRotation(90);
  parent.transform.SetLocalScale(2);
  Object& child = Add("child");
  child.transform.SetLocalPosition({1, 2});
  child.SetParent(&parent, Keep::World);
  EXPECT_EQ(Vec2(child.transform.GetPosition()), (Vec2{1, 2}));
  EXPECT_NEAR(child.transform.GetRotation(), 0, 1e-3);
  EXPECT_NEAR(child.transform.GetScale().x, 1, 1e-5);
  child.SetParent(nullptr);
  EXPECT_THROW(parent.SetParent(&parent.AddChild("own")), std::logic_error);
}

TEST_F(SceneTest, RectanglesFollowTheirAnchors) {
  Transform& outer = Add("outer").transform;
  outer.MakeRect();
  outer.SetSize({200, 100});
  Transform& inner = Add("inner").transform;
  inner.MakeRect();
  outer.GetWorld();
  world->GetKept().GetRoot().GetChild(1).SetParent(&world->GetKept().GetRoot().GetChild(0));
  inner.SetAnchors({{0, 0}, {1, 0}});
  inner.SetPivot({0.5f, 0});
  inner.SetOffsets({10, 0}, {-10, 30});
  EXPECT_EQ(inner.GetSize(), (Vec2{180, 30}));
  EXPECT_EQ(Vec2(inner.GetPosition()), (Vec2{0, -50}));
  outer.SetWidth(400);
  EXPECT_EQ(inner.GetSize(), (Vec2{380, 30}));
  EXPECT_EQ(inner.GetWorldCorners()[2], (Vec2{190, -20}));
}

TEST_F(SceneTest, TemplatesAreCopiedWithTheirReferences) {
  Write("Button", R"(<object name="Button" size="80 40">
    <expose name="label" to="text/Witness.label"/>
    <object name="text"><Witness label="none"/></object>
  </object>)");
  Write("LargeButton", R"(<use template="Button" name="LargeButton" size="160 80"/>)");
  Write("Window", R"(<object name="Window" size="300 200" at="5 6">
    <Witness label="window" partner="ok/text" friends="ok no"/>
    <use template="LargeButton" name="ok" at="0 -50" label="OK"/>
    <use template="Button" name="no"><object name="text" active="false"><Witness label="No"/></object></use>
  </object>)");
  Object& window = world->templates.Instantiate("Window", Add("canvas"));
  auto& witness = window.Need<Witness>();
  EXPECT_EQ(witness._partner->GetLabel(), "OK");
  EXPECT_EQ(witness._partner, window.FindPath("ok/text")->Get<Witness>());
  EXPECT_EQ(witness._friends.at(1), window.FindChild("no"));
  EXPECT_EQ(witness._score, &score);
  EXPECT_EQ(window.FindAll<INamed>().size(), 2u);
  EXPECT_EQ(window.FindAll<INamed>(Search::All).back()->GetLabel(), "No");
  EXPECT_EQ(window.FindPath("ok")->transform.GetSize(), (Vec2{160, 80}));

  Object& copy = world->templates.Copy(window, *window.GetParent());
  EXPECT_EQ(copy.Get<Witness>()->_partner, copy.FindPath("ok/text")->Get<Witness>());
}

TEST_F(SceneTest, EverythingWrongWithATemplateIsNamedWithItsLine) {
  Write("Bad", R"(<object name="Bad" colour="red">
    <Witness lable="x" partner="nowhere"/>
    <Witnes/>
    <use template="Missing"/>
    <object at="here"/>
  </object>)");
  try {
    world->templates.Get("Bad");
    FAIL();
  } catch (const TemplateError& error) {
    std::string text = error.what();
    for (auto expected : {"Bad.xml:1: an object has no \"colour\"", "Bad.xml:2: ", "has no field \"lable\"",
                          "Bad.xml:2: nothing is at \"nowhere\"", "Bad.xml:3: unknown component Witnes",
                          "Bad.xml:4: there is no template \"Missing\"", "Bad.xml:5: at=\"here\" isn't understood"})
      EXPECT_NE(text.find(expected), text.npos) << expected << "\nin\n" << text;
  }
  Write("Loop", R"(<use template="Loop"/>)");
  EXPECT_THROW(world->templates.Get("Loop"), TemplateError);
}

TEST_F(SceneTest, FlowsEndWhileTheServicesOfTheirSceneExist) {
  struct Noted {
    explicit Noted(std::string what) : what(std::move(what)) {}
    ~Noted() { calls.push_back(what); }
    std::string what;
  };
  Write("First", R"(<object name="top"><Witness/></object>)");
  Write("Second", R"(<object name="next"/>)");
  auto first = world->Load("First");
  while (!first.IsDone()) Frame();
  (void)world->GetContainer().BindInstance(std::make_unique<Noted>("service")).Self();
  world->Find<Witness>()->scope.Start([]() -> Task<> {
    Noted guard("flow");
    co_await Delay(100);
  });
  TakeCalls();
  auto second = world->Load("Second");
  while (!second.IsDone()) world->EndFrame(), AdvanceTime(0.01), ResumeWaits();
  EXPECT_EQ(TakeCalls(), (Calls{"flow", "service", "top disabled", "top destroyed"}));
}

TEST_F(SceneTest, ANewSceneReplacesTheOldOneEvenForItsOwnFlow) {
  Write("First", R"(<object name="top"><Witness/></object>)");
  Write("Second", R"(<object name="next"><Witness/></object>)");
  auto first = world->Load("First");
  while (!first.IsDone()) Frame();
  auto old = Ref(*world->Find<Witness>());
  old->scope.Start([&]() -> Task<> { co_await world->Load("Second"); });
  for (int i = 0; i < 5; ++i) Frame();
  EXPECT_FALSE(old);
  EXPECT_EQ(world->GetActiveScene()->GetName(), "Second");
  EXPECT_TRUE(world->Load("Second").IsDone());
}

}  // namespace
}  // namespace engine
