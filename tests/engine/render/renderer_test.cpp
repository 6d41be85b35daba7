#include "engine/render/renderer.hpp"

#include <gtest/gtest.h>

#include "engine/render/collider.hpp"
#include "engine/render/sprite_renderer.hpp"
#include "engine/render/wrappers.hpp"
#include "tests/support/drawing.hpp"
#include "tests/support/stage.hpp"

namespace engine {
namespace {

class RendererTest : public testing::Test, protected Stage {
 protected:
  Object& AddPane(std::string name, Sorting sorting = {}, Object* parent = nullptr) {
    Object& object = Add(std::move(name), parent);
    object.Add<Pane>().SetSorting(sorting);
    return object;
  }
  /// The names of all panes, the lowest first: takes away what a touch meets until nothing is left.
  std::string GetOrder() {
    std::string names;
    std::vector<Object*> hidden;
    while (Object* top = renderer.FindAt({540, 960}).object) {
      names = top->GetName() + (names.empty() ? "" : " ") + names;
      top->Get<Pane>()->SetEnabled(false);
      hidden.push_back(top);
    }
    for (Object* object : hidden) object->Get<Pane>()->SetEnabled(true);
    return names;
  }
};

TEST_F(RendererTest, LayerThenOrderThenPlaceInTheTree) {
  AddPane("top", {SortingLayer::MostTop, -5});
  AddPane("high", {SortingLayer::Default, 10000});
  Object& parent = AddPane("parent");
  AddPane("child", {}, &parent);
  AddPane("sibling");
  AddPane("low", {SortingLayer::Default, -1});
  AddPane("ground", {SortingLayer::Background, 7});
  EXPECT_EQ(GetOrder(), "ground low parent child sibling high top");

  parent.SetAsLastSibling();
  EXPECT_EQ(GetOrder(), "ground low sibling parent child high top");
  MoveToLayer(parent, SortingLayer::HUD);
  EXPECT_EQ(GetOrder(), "ground low sibling high parent child top");
  parent.SetActive(false);
  EXPECT_EQ(GetOrder(), "ground low sibling high top");
}

TEST_F(RendererTest, AGroupSortsAsOne) {
  AddPane("below", {SortingLayer::Default, 1});
  Object& figure = Add("figure");
  auto& group = figure.Add<SortingGroup>();
  group.SetOrder(2);
  AddPane("hat", {SortingLayer::Default, 9}, &figure);
  AddPane("body", {SortingLayer::Background, 0}, &figure);
  Object& hand = Add("hand", &figure);
  hand.Add<SortingGroup>().SetOrder(5);
  AddPane("ring", {SortingLayer::Default, 50}, &hand);
  AddPane("palm", {SortingLayer::Default, 40}, &hand);
  AddPane("above", {SortingLayer::Default, 3});
  EXPECT_EQ(GetOrder(), "below body palm ring hat above");

  MoveToLayer(figure, SortingLayer::MostTop);
  EXPECT_EQ(GetOrder(), "below above body palm ring hat");
}

TEST_F(RendererTest, CanvasesSortAmongSpritesOrLieOverThem) {
  AddPane("sprite", {SortingLayer::HUD, 1});
  Canvas& hud = AddCanvas("hud", CanvasMode::Camera, {SortingLayer::HUD, 0});
  AddPane("hud_first", {SortingLayer::MostTop, 3}, &hud.GetObject());
  Object& coins = AddPane("coins", {}, &hud.GetObject());
  AddPane("hud_last", {}, &hud.GetObject());
  Canvas& windows = AddCanvas("windows", CanvasMode::Overlay, {SortingLayer::Default, 500});
  AddPane("window", {}, &windows.GetObject());
  Canvas& effects = AddCanvas("effects", CanvasMode::Overlay, {SortingLayer::Default, 5});
  AddPane("effect", {}, &effects.GetObject());
  EXPECT_EQ(GetOrder(), "hud_first coins hud_last sprite effect window");

  // A canvas of its own lifts one element above the sprites, until it loses it.
  auto& lift = coins.Add<Canvas>();
  lift.SetSorting({SortingLayer::HUDTutor, 0});
  EXPECT_EQ(GetOrder(), "hud_first hud_last sprite coins effect window");
  lift.SetEnabled(false);
  EXPECT_EQ(GetOrder(), "hud_first coins hud_last sprite effect window");

  hud.SetMode(CanvasMode::Overlay);
  hud.SetSorting({SortingLayer::Default, 501});
  EXPECT_EQ(GetOrder(), "sprite effect window hud_first coins hud_last");
  hud.SetEnabled(false);
  EXPECT_EQ(GetOrder(), "sprite effect window");
}

TEST_F(RendererTest, GroupsAndClipsLetTouchesThrough) {
  Canvas& canvas = AddCanvas("canvas", CanvasMode::Overlay);
  AddPane("behind", {}, &canvas.GetObject());
  Object& panel = Add("panel", &canvas.GetObject());
  AddPane("front", {}, &panel);
  auto& group = panel.Add<CanvasGroup>();
  group.SetAlpha(0);
  EXPECT_EQ(GetOrder(), "behind front");
  group.SetBlocksTouches(false);
  EXPECT_EQ(GetOrder(), "behind");
  group.SetBlocksTouches(true);

  panel.transform.MakeRect();
  panel.Add<ClipMask>();
  EXPECT_EQ(GetOrder(), "behind front");
  panel.transform.SetAnchoredPosition({200, 0});
  EXPECT_EQ(GetOrder(), "behind");
}

TEST_F(RendererTest, CamerasShowWhatTheyLookAt) {
  Object& hud = Add("hud_camera");
  hud.transform.SetPosition({1000, 0});
  auto& hudCamera = hud.Add<Camera>();
  Object& box = Add("box");
  box.Add<BoxCollider>().size = {1, 1};
  Object& star = Add("star");
  star.Add<BoxCollider>().size = {1, 1};
  star.transform.SetPosition({1002, 0});
  EXPECT_EQ(renderer.FindAt({540, 960}).object, &box);
  EXPECT_EQ(renderer.FindAt({540 + 2 * 192, 960}).object, &star);
  hudCamera.SetSize(10);
  EXPECT_EQ(renderer.FindAt({540 + 2 * 96, 960}).object, &star);
  hud.SetActive(false);
  EXPECT_EQ(renderer.FindAt({540 + 2 * 96, 960}).object, nullptr);
}

TEST_F(RendererTest, ACameraSeesUpToItsHighestLayer) {
  AddPane("scenery", {SortingLayer::Background});
  AddPane("things");
  AddPane("over them", {SortingLayer::Location});
  screen.GetMainCamera()->SetHighestLayer(SortingLayer::Default);
  EXPECT_EQ(GetOrder(), "scenery things");
}

TEST_F(RendererTest, TheBarsBesideTheScreenTouchNothing) {
  Object& map = Add("map");
  map.Add<BoxCollider>().size = {100, 100};
  for (Vec2 inside : {Vec2{0, 0}, {1080, 1920}}) EXPECT_EQ(renderer.FindAt(inside).object, &map);
  for (Vec2 beside : {Vec2{-1, 960}, {1081, 960}, {540, -1}, {540, 1921}})
    EXPECT_FALSE(renderer.FindAt(beside).object) << beside.x << " " << beside.y;
}

// ---- pictures

Sprite MakeDisc(int size) {
  Bitmap image{size, size, {}};
  float middle = float(size - 1) / 2;
  for (int y = 0; y < size; y++)
    for (int x = 0; x < size; x++)
      image.pixels.insert(image.pixels.end(), 4, std::hypot(float(x) - middle, float(y) - middle) < middle ? 255 : 0);
  return Sprite("disc", Texture::Make(image));
}

TEST_F(RendererTest, TheNearestPaintIsTouched) {
  Sprite disc = MakeDisc(100);
  auto addDisc = [&](std::string name, Vec2 place) -> Object& {
    Object& object = Add(std::move(name));
    object.Add<SpriteRenderer>().SetSprite(disc);
    object.Add<PaintCollider>();
    object.transform.SetPosition(place);
    return object;
  };
  Object& map = Add("map");
  map.Add<BoxCollider>().size = {10, 10};
  Object& left = addDisc("left", {-0.6f, 0});
  Object& right = addDisc("right", {0.6f, 0});
  auto at = [&](Vec2 world) { return renderer.FindAt(camera->WorldToScreen(world)).object; };
  EXPECT_EQ(at({-0.6f, 0}), &left);
  EXPECT_EQ(at({-0.12f, 0}), &left) << "its paint counts more than the near miss in front";
  EXPECT_EQ(at({0, 0}), &right) << "near both: the one in front";
  EXPECT_EQ(at({0.6f, 0.6f}), &right);
  EXPECT_EQ(at({0.6f, 0.7f}), &map);
}

/// A scene with a bit of everything, drawn into the window. Saved for a look when RENDER_PICTURE names a file.
TEST_F(RendererTest, Picture) {
  Rect view = GetDevice().GetView();
  screen.SetSize(view.Size());
  camera->SetBackground({0.2f, 0.2f, 0.6f, 1});
  Sprite disc = MakeDisc(200);
  auto addDisc = [&](Object* parent, Vec2 place, const Color& color, int order = 0) -> SpriteRenderer& {
    Object& object = Add("disc", parent);
    object.transform.SetLocalPosition(place);
    auto& renderer = object.Add<SpriteRenderer>();
    renderer.SetSprite(disc);
    renderer.SetColor(color);
    renderer.SetOrder(order);
    return renderer;
  };

  // A darkness with a hole, and what shows only in the hole.
  auto& darkness = addDisc(nullptr, {0, 3}, {0, 0, 0, 1});
  darkness.GetTransform().SetLocalScale(2);
  darkness.SetMaskRule(MaskRule::Outside);
  auto& light = addDisc(nullptr, {0.7f, 3}, {1, 1, 0, 1});
  light.SetMaskRule(MaskRule::Inside);
  Object& hole = Add("hole");
  hole.transform.SetPosition({0, 3});
  hole.Add<SpriteMask>().SetSprite(disc);

  // A figure of two layers that fades as one.
  Object& figure = Add("figure");
  figure.transform.SetPosition({-1, 0});
  figure.Add<SortingGroup>();
  auto material = std::make_shared<Material>();
  material->Set(Material::kTint, 0.5f);
  addDisc(&figure, {0.5f, 0}, {0, 1, 0, 1}, 1).SetMaterial(material);
  addDisc(&figure, {-0.5f, 0}, {1, 0, 0, 1}, 0).SetMaterial(material);

  // A clipped and a faded part of the interface.
  Canvas& canvas = AddCanvas("canvas", CanvasMode::Overlay);
  Object& clip = Add("clip", &canvas.GetObject());
  clip.transform.MakeRect();
  clip.transform.SetSize({400, 400});
  clip.transform.SetAnchoredPosition({-300, -900});
  clip.Add<ClipMask>();
  addDisc(&clip, {100, 100}, {1, 1, 1, 1}).GetTransform().SetLocalScale(300);
  Object& faded = Add("faded", &canvas.GetObject());
  faded.Add<CanvasGroup>().SetAlpha(0.5f);
  addDisc(&faded, {300, -900}, {1, 0, 0, 1}).GetTransform().SetLocalScale(200);
  addDisc(&faded, {400, -900}, {0, 0, 1, 1}).GetTransform().SetLocalScale(200);

  Painter painter(GetDevice());
  renderer.Draw(painter);
  Bitmap picture = GetDevice().Capture();
  if (const char* file = std::getenv("RENDER_PICTURE")) picture.Save(file);

  auto at = [&](Vec2 pixel) {
    const uint8_t* p = picture.At(int(pixel.x), picture.height - 1 - int(pixel.y));
    return std::array<int, 3>{p[0], p[1], p[2]};
  };
  auto inWorld = [&](Vec2 place) { return at(camera->WorldToScreen(place)); };
  auto onCanvas = [&](Vec2 place) { return at(Screen::CanvasToPixels(screen.GetSize())(place)); };
  using Rgb = std::array<int, 3>;
  const Rgb kBackground{51, 51, 153};
  EXPECT_EQ(inWorld({-1.5f, 3}), (Rgb{0, 0, 0}));
  EXPECT_EQ(inWorld({-0.7f, 3}), kBackground);
  EXPECT_EQ(inWorld({0.5f, 3}), (Rgb{255, 255, 0}));
  EXPECT_EQ(inWorld({1.3f, 3}), (Rgb{0, 0, 0}));
  EXPECT_NEAR(inWorld({-1, 0})[0], 26, 2) << "the red layer doesn't shine through the green one";
  EXPECT_NEAR(inWorld({-1, 0})[1], 153, 2);
  EXPECT_EQ(onCanvas({-150, -750}), (Rgb{255, 255, 255}));
  EXPECT_EQ(onCanvas({-50, -750}), kBackground);
  EXPECT_NEAR(onCanvas({350, -900})[2], 204, 2);
  EXPECT_NEAR(onCanvas({350, -900})[0], 26, 2);
}

}  // namespace
}  // namespace engine
