#include "engine/ui/pan_and_zoom.hpp"

#include <gtest/gtest.h>

#include "tests/engine/ui/ui_stage.hpp"

namespace engine {
namespace {

/// A picture of 27 × 20 units; a tenth of the screen is covered above, a fifth below.
class PanAndZoomTest : public testing::Test {
 protected:
  PanAndZoomTest() {
    stage.project.BindInstance(stage.lock).Self();
    Object& picture = stage.Add("picture");
    picture.Add<Pane>();
    move = &stage.camera->GetObject().Add<PanAndZoom>();
    move->SetPicture(kPicture, picture);
    move->SetCovered(0.1f, 0.2f);
    move->LookAt({}, 100);
    stage.Frame();
  }

  void Touch(std::int64_t finger, TouchPhase phase, Vec2 pixel) { stage.input.Add({finger, phase, pixel}); }
  void Drag(Vec2 from, Vec2 by, int frames = 10) {
    Touch(1, TouchPhase::Began, from);
    stage.Frame();
    for (int i = 1; i <= frames; ++i) {
      Touch(1, TouchPhase::Moved, from + by * (float(i) / float(frames)));
      stage.Frame();
    }
  }
  void Wait(int frames = 120) {
    for (int i = 0; i < frames; ++i) stage.Frame();
  }
  /// The part of the world that nothing covers.
  Rect GetRoom() const {
    Rect view = stage.camera->GetView();
    return {view.Inner({0, 0.2f}), view.Inner({1, 0.9f})};
  }
  void ExpectOnlyPicture() const {
    Rect room = GetRoom().Grown(-0.01f);
    EXPECT_TRUE(kPicture.Contains(room.min) && kPicture.Contains(room.max))
        << room.min.x << " " << room.min.y << " " << room.max.x << " " << room.max.y;
  }

  static constexpr Rect kPicture{{-13.5f, -10}, {13.5f, 10}};
  UiStage stage;
  PanAndZoom* move;
  Vec2 middle = stage.screen.GetSize() / 2;
};

TEST_F(PanAndZoomTest, TheLargestViewFillsTheRoomOnEveryScreen) {
  for (Vec2 screen : {Vec2{1080, 1920}, {864, 1920}, {1440, 1920}, {1920, 1080}}) {
    stage.screen.SetSize(screen);
    move->LookAt({}, 100);
    ExpectOnlyPicture();
    bool isHigh = std::abs(GetRoom().Height() - kPicture.Height()) < 0.01f;
    bool isWide = std::abs(GetRoom().Width() - kPicture.Width()) < 0.01f;
    EXPECT_TRUE(isHigh || isWide) << screen.x;
  }
}

TEST_F(PanAndZoomTest, ATurnedScreenShowsOnlyThePictureEvenWhenLocked) {
  stage.screen.SetSize({864, 1920});
  move->LookAt({99, 0}, 100);
  move->SetLocked(true);
  stage.screen.SetSize({1440, 1920});
  Wait();
  ExpectOnlyPicture();
}

TEST_F(PanAndZoomTest, EveryEndOfThePictureComesOutFromUnderWhatCoversIt) {
  for (Vec2 end : {Vec2{-99, -99}, {-99, 99}, {99, 99}, {99, -99}}) {
    move->LookAt(end, 5);
    ExpectOnlyPicture();
    Rect room = GetRoom();
    EXPECT_NEAR(end.x < 0 ? room.min.x : room.max.x, end.x < 0 ? kPicture.min.x : kPicture.max.x, 0.001f);
    EXPECT_NEAR(end.y < 0 ? room.min.y : room.max.y, end.y < 0 ? kPicture.min.y : kPicture.max.y, 0.001f);
  }
}

TEST_F(PanAndZoomTest, ThePictureStaysWhereItIsForTwoTapsInAFrame) {
  const Vec3 start = stage.camera->GetTransform().GetPosition();
  Touch(1, TouchPhase::Began, {300, 900});
  stage.Frame();
  Touch(1, TouchPhase::Ended, {300, 900});
  Touch(1, TouchPhase::Began, {900, 1200});
  Wait(3);
  Touch(1, TouchPhase::Ended, {900, 1200});
  Wait();
  EXPECT_TRUE(stage.camera->GetTransform().GetPosition() == start);
}

TEST_F(PanAndZoomTest, ThePictureStaysUnderTheFingerRunsOnAndSpringsBack) {
  int swipes = 0;
  auto heard = move->Swiped().Subscribe([&] { ++swipes; });
  Vec3 start = stage.camera->GetTransform().GetPosition();
  Drag(middle, {20, 0});
  EXPECT_TRUE(stage.camera->GetTransform().GetPosition() == start) << "a trembling tap";
  EXPECT_EQ(swipes, 0);
  Touch(1, TouchPhase::Moved, middle + Vec2{30, 0});
  stage.Frame();
  Vec2 held = stage.camera->ScreenToWorld(middle + Vec2{30, 0});
  Touch(1, TouchPhase::Moved, middle + Vec2{180, 0});
  stage.Frame();
  EXPECT_LT((stage.camera->ScreenToWorld(middle + Vec2{180, 0}) - held).Length(), 0.001f);
  EXPECT_GT(swipes, 0);

  float before = stage.camera->GetView().min.x;
  Touch(1, TouchPhase::Ended, middle + Vec2{180, 0});
  Wait();
  EXPECT_LT(stage.camera->GetView().min.x, before - 0.5f) << "it runs on";

  Drag({100, 960}, {900, 0});
  EXPECT_LT(stage.camera->GetView().min.x, kPicture.min.x - 0.1f) << "the end gives way";
  EXPECT_GT(stage.camera->GetView().min.x, kPicture.min.x - 1);
  Touch(1, TouchPhase::Ended, {1000, 960});
  Wait();
  ExpectOnlyPicture();
}

TEST_F(PanAndZoomTest, TwoFingersAndTheWheelZoomWhereTheyAre) {
  int zooms = 0;
  float told = 0;
  auto heard = move->Zoomed().Subscribe([&] { ++zooms, told = stage.camera->GetSize(); });
  Vec2 place{700, 1200};
  Vec2 held = stage.camera->ScreenToWorld(place);
  float size = stage.camera->GetSize();
  Touch(1, TouchPhase::Began, place - Vec2{100, 0});
  Touch(2, TouchPhase::Began, place + Vec2{100, 0});
  stage.Frame();
  Touch(1, TouchPhase::Moved, place - Vec2{200, 0});
  Touch(2, TouchPhase::Moved, place + Vec2{200, 0});
  stage.Frame();
  EXPECT_FLOAT_EQ(stage.camera->GetSize(), size / 2);
  EXPECT_LT((stage.camera->ScreenToWorld(place) - held).Length(), 0.001f);
  EXPECT_EQ(zooms, 1);

  Vec2 before = stage.camera->GetTransform().GetPosition();
  Touch(2, TouchPhase::Ended, place + Vec2{200, 0});
  stage.Frame();
  EXPECT_EQ(Vec2(stage.camera->GetTransform().GetPosition()), before) << "the finger that stays takes hold anew";
  Touch(1, TouchPhase::Ended, place);
  Wait();

  held = stage.camera->ScreenToWorld(stage.input.GetPosition());
  stage.input.AddWheel(2);
  Wait();
  EXPECT_LT(stage.camera->GetSize(), size / 2 * 0.8f);
  EXPECT_LT((stage.camera->ScreenToWorld(stage.input.GetPosition()) - held).Length(), 0.01f);
  stage.input.AddWheel(50);
  Wait();
  EXPECT_FLOAT_EQ(stage.camera->GetSize(), move->GetSmallestSize());
  EXPECT_EQ(told, stage.camera->GetSize()) << "who remembers it has the last one";
}

TEST_F(PanAndZoomTest, ThePlayerMovesItOnlyWhereAndWhenAllowed) {
  move->LookAt({}, 5);
  auto moves = [&] {
    Vec2 before = stage.camera->GetTransform().GetPosition();
    Drag(middle, {0, 200});
    Touch(1, TouchPhase::Ended, middle);
    stage.input.AddWheel(-1);
    Wait(30);
    bool moved = stage.camera->GetSize() != 5 || Vec2(stage.camera->GetTransform().GetPosition()) != before;
    move->LookAt({}, 5);
    return moved;
  };
  EXPECT_TRUE(moves());
  move->SetLocked(true);
  EXPECT_FALSE(moves());
  move->SetLocked(false);
  stage.lock.Lock("test");
  EXPECT_FALSE(moves());
  stage.lock.Unlock();
  Object& window = stage.Add("window", &stage.canvas);
  window.Add<Pane>();
  EXPECT_FALSE(moves());
  window.DestroyNow();
  EXPECT_TRUE(moves());

  Tween flight = move->LookAt({5, 0}, 4, 0.5f);
  Drag(middle, {0, 200});
  Wait(40);
  EXPECT_TRUE(flight.IsOver());
  EXPECT_EQ(Vec2(stage.camera->GetTransform().GetPosition()), Vec2(5, 0));
  EXPECT_FLOAT_EQ(stage.camera->GetSize(), 4);
}

}  // namespace
}  // namespace engine
