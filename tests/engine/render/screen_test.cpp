#include "engine/render/screen.hpp"

#include <gtest/gtest.h>

#include "engine/render/collider.hpp"
#include "tests/support/stage.hpp"

namespace engine {
namespace {

class ScreenTest : public testing::Test, protected Stage {};

TEST_F(ScreenTest, CanvasesKeepTheirHeight) {
  Canvas& canvas = AddCanvas("canvas", CanvasMode::Overlay);
  Object& area = Add("area", &canvas.GetObject());
  area.Add<SafeArea>();
  struct Case {
    Vec2 pixels;
    float width;
  };
  for (auto [pixels, width] : {Case{{768, 1024}, 2048}, {{1080, 1920}, 1536.75f}, {{1080, 2400}, 1229.4f}}) {
    screen.SetSize(pixels);
    Vec2 size = canvas.GetTransform().GetSize();
    EXPECT_NEAR(size.x, width, 1);
    EXPECT_NEAR(size.y, 2732, 1.5f);
    EXPECT_EQ(canvas.GetTransform().GetWorldCorners()[2], size / 2);
    EXPECT_EQ(area.transform.GetSize(), size);
  }
  screen.SetSafeArea(Rect{{0, 0}, {1080, 2160}});
  EXPECT_NEAR(area.transform.GetSize().y, 2732 * 0.9f, 0.1f);
  EXPECT_NEAR(area.transform.GetPosition().y, -2732 * 0.05f, 0.1f);
}

TEST_F(ScreenTest, ThingsMeetAcrossCanvasesAndCameras) {
  camera->GetTransform().SetPosition({3, 4});
  camera->SetSize(8);
  Object& hud = Add("hud_camera");
  hud.transform.SetPosition({1000, 0});
  auto& hudCamera = hud.Add<Camera>();

  Object& item = Add("item");
  item.transform.SetPosition({5, 6});
  Object& star = Add("star");  // seen by the camera of the HUD
  star.transform.SetPosition({1001, 0});
  std::vector<Object*> elements{&item, &star};
  for (CanvasMode mode : {CanvasMode::Overlay, CanvasMode::Camera, CanvasMode::World}) {
    Canvas& canvas = AddCanvas("canvas", mode);
    if (mode == CanvasMode::Camera) canvas.SetCamera(&hudCamera);
    if (mode == CanvasMode::World) canvas.GetTransform().SetLocalScale(0.01f);
    Object& element = Add("element", &canvas.GetObject());
    element.transform.MakeRect();
    element.transform.SetAnchoredPosition({100, 300});
    elements.push_back(&element);
  }
  EXPECT_EQ(screen.GetPoint(item), (Vec2{540 + 2 * 120, 960 + 2 * 120}));
  EXPECT_EQ(screen.GetPoint(star), (Vec2{540 + 192, 960}));
  EXPECT_NEAR(screen.GetPoint(*elements[2]).x, 540 + 100 * 1920 / 2732.f, 0.01f);
  EXPECT_NEAR(screen.GetPoint(*elements[2], {1, 1}).x, 540 + 150 * 1920 / 2732.f, 0.01f);

  for (Object* target : elements)
    for (Object* moved : elements) {
      Vec3 before = moved->transform.GetPosition();
      Vec2 point = screen.GetPoint(*target);
      moved->transform.SetPosition(screen.GetPositionAt(*target, *moved));
      EXPECT_NEAR((screen.GetPoint(*moved) - point).Length(), 0, 0.05f)
          << moved->GetPath() << " to " << target->GetPath();
      moved->transform.SetPosition(before);
    }
}

TEST_F(ScreenTest, TwoCamerasShareIt) {
  std::vector<Object*> things;
  for (float half : {0.f, 0.5f}) {  // each looks at a thing of its own, the upper one far away from the other
    const Vec2 place{0, 100 + 200 * half};
    Object& eye = Add("eye");
    eye.transform.SetPosition(place);
    eye.Add<Camera>().SetPart({{0, half}, {1, half + 0.5f}});
    Object& thing = Add("thing");
    thing.transform.SetPosition(place + Vec2{1, -4});
    thing.Add<BoxCollider>().size = {1, 1};
    things.push_back(&thing);
  }
  // Ten units are 960 pixels now.
  EXPECT_EQ(screen.GetPoint(*things[0]), (Vec2{540 + 96, 96}));
  EXPECT_EQ(screen.GetPoint(*things[1]), (Vec2{540 + 96, 960 + 96}));
  for (auto* thing : things) {
    const Vec2 pixel = screen.GetPoint(*thing);
    EXPECT_EQ(renderer.FindAt(pixel).object, thing);
    EXPECT_EQ(screen.FindCamera(thing->transform.GetPosition())->ScreenToWorld(pixel),
              Vec2(thing->transform.GetPosition()));
  }
  EXPECT_EQ(renderer.FindAt({540 + 96, 960 - 96}).object, nullptr) << "the upper one ends at its edge";
}

}  // namespace
}  // namespace engine
