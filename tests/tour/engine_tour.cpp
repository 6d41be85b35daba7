#include "engine/files/content.hpp"
#include "engine/files/disk.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/records/json.hpp"
#include "engine/render/collider.hpp"
#include "engine/render/sprite_renderer.hpp"
#include "engine/render/wrappers.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/ui/button.hpp"
#include "tests/tour/tour.hpp"

namespace tour {
namespace {

/// One picture of a baked scene; pixels count from its top left corner.
struct Piece {
  std::string id, sprite;
  std::vector<float> at{0, 0};
  int order = 0;
  float scale = 1;
  BOOST_DESCRIBE_CLASS(Piece, (), (id, sprite, at, order, scale), (), ())
};

struct BakedScene {
  std::vector<float> size;
  std::vector<Piece> layers, items;
  BOOST_DESCRIBE_CLASS(BakedScene, (), (size, layers, items), (), ())
};

}  // namespace

/// Puts up a baked scene whose things fly to the goal when they are tapped. Drags move the camera, the wheel zooms.
class BakedRoom final : public Extends<Component, IDragHandler, IClickHandler> {
 public:
  void Inject(Input& input, Screen& screen) { _input = &input, _screen = &screen; }

  void OnCreated() override {
    auto scene = FromJson<BakedScene>(*Disk::Real().Read(GetContentFolder() / "scenes" / (_scene + ".json")));
    _size = {scene.size.at(0), scene.size.at(1)};
    for (auto& piece : scene.layers) Add(piece);
    for (auto& piece : scene.items) Add(piece).Add<PaintCollider>();
    GetObject().Add<BoxCollider>().size = _size / kPixelsPerUnit;
  }

  void OnUpdate() override {
    Camera& camera = *_screen->GetMainCamera();
    camera.SetSize(std::clamp(camera.GetSize() * std::pow(0.9f, _input->GetWheel()), 4.f, 12.5f));
  }

  void OnDrag(PointerEvent& event) override {
    event.cancelsClick = true;
    Camera& camera = *_screen->GetMainCamera();
    float unitsPerPixel = 2 * camera.GetSize() / camera.GetPixelSize().y;
    Vec2 place = Vec2(camera.GetTransform().GetPosition()) - event.movement * unitsPerPixel;
    const float reach = std::max(0.f, (_size.x / kPixelsPerUnit - camera.GetView().Width()) / 2);
    place.x = std::clamp(place.x, -reach, reach);
    camera.GetTransform().SetPosition(place);
  }

  void OnClick(PointerEvent& event) override {
    Object& thing = *event.target;
    if (&thing == &GetObject()) return;
    Object& goal = *GetWorld().FindByName("goal");
    thing.Get<SpriteRenderer>()->SetSorting({SortingLayer::MostTop, 1});
    Sequence(thing)
        .Append(Scale(thing, 1.5f, 0.2f).Ease(Ease::OutBack))
        .Append(Move(thing, _screen->GetPositionAt(goal, thing), 0.6f).Ease(Ease::InOutSine))
        .Join(Scale(thing, 0.5f, 0.6f))
        .OnComplete([&thing] { thing.Destroy(); });
  }

 private:
  Object& Add(const Piece& piece) {
    Object& object = GetObject().AddChild(piece.id.empty() ? piece.sprite : piece.id);
    Vec2 pixel{piece.at[0] - _size.x / 2, _size.y / 2 - piece.at[1]};
    object.transform.SetLocalPosition(pixel / kPixelsPerUnit);
    auto& picture = object.Add<SpriteRenderer>();
    picture.SetSprite(FindSprite(piece.sprite));
    picture.SetOrder(piece.order);
    return object;
  }

  std::string _scene;
  Vec2 _size;
  Input* _input = nullptr;
  Screen* _screen = nullptr;
  BOOST_DESCRIBE_CLASS(BakedRoom, (), (), (), (_scene))
};
COMPONENT(BakedRoom);

/// The engine alone, without a line of the game.
BARE_TOUR(engine) {
  auto& world = tour.GetGame().GetWorld();
  world.templates.AddFolder("tests/tour/templates");
  co_await world.Load("EngineTour");
  for (auto sheet : {"ui", "living_room"}) Atlas::Load(sheet)->Wait();
  Vec2 middle = tour.GetScreen() / 2;
  co_await tour.Picture("room");

  co_await tour.Drag(middle, middle + Vec2{300, 0});
  co_await tour.Picture("pan");
  tour.GetHost().input.AddWheel(4);
  co_await Frames(2);
  co_await tour.Picture("zoom");
  tour.GetHost().input.AddWheel(-4);
  co_await Frames(2);

  Ref<Object> teapot = *co_await tour.See("teapot");
  co_await tour.Tap("teapot");
  co_await Delay(0.5);
  co_await tour.Picture("found");
  co_await tour.Wait("the teapot has reached its goal", [=] { return !teapot; });

  Object& window = *world.FindByName("window", Search::All);
  window.SetActive(true);
  Object& frame = *window.FindPath("group/frame");
  frame.transform.SetLocalScale(0.6f);
  co_await Scale(frame, 1, 0.3f).Ease(Ease::OutBack);
  co_await tour.Picture("window");
  auto& group = *window.Find<CanvasGroup>();
  co_await Fade(group, 0.5f, 0.2f);
  co_await tour.Picture("fade");
  co_await Fade(group, 1, 0.1f);
  bool isClosed = false;
  auto closed = frame.FindPath("ok")->Get<Button>()->Clicked().Subscribe([&] { isClosed = true; });
  co_await tour.Tap("ok");
  tour.Expect(isClosed, "the button answers");
  window.SetActive(false);

  world.FindByName("lantern", Search::All)->SetActive(true);
  co_await tour.Picture("mask");
}

}  // namespace tour
