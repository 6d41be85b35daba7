#include "engine/async/waits.hpp"
#include "engine/loop/main_loop.hpp"
#include "engine/render/camera.hpp"
#include "engine/render/collider.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/object_guard.hpp"
#include "engine/scene/world.hpp"
#include "engine/ui/image.hpp"
#include "game/level/api/episode.hpp"

namespace game::level {
namespace {

/// Shows the level as the player leaves it, all of it and tidied up.
class LevelPicture final : public Component {
 public:
  void Inject(const Screen& screen, MainLoop& loop) { _screen = &screen, _loop = &loop; }
  void OnCreated() override {
    if (const auto* level = GetWorld().Find<Episode>()) return scope.Start([this, level] { return Take(*level); });
    // Developers open the window elsewhere, too.
    GetObject().Need<Image>().SetSprite(FindSprite("countryside-podium/countryside-podium"));
  }

 private:
  Task<> Take(const Episode& level) {
    const Vec2 size = GetTransform().GetSize() * (_screen->GetSize().y / Screen::kCanvasReference.y);
    const auto target = std::make_shared<RenderTarget>(int(size.x), int(size.y));
    GetObject().Need<Image>().SetSprite(Sprite("level", target->GetTexture()));

    const ObjectGuard eye(level.GetScene().GetRoot().AddChild("LevelPicture"));
    const Rect picture = level.GetObject().Find<BoxCollider>()->GetWorldBounds();
    eye.object->transform.SetPosition(picture.Center());
    auto& camera = eye.object->Add<Camera>();
    camera.SetHighestLayer(SortingLayer::Default);  // without the close-up that the last thing lay in
    camera.SetSize(picture.Height() / 2);
    camera.SetTarget(target);
    co_await Next(_loop->drawn);
  }

  BOOST_DESCRIBE_CLASS(LevelPicture, (), (), (), ())

  const Screen* _screen = nullptr;
  MainLoop* _loop = nullptr;
};
COMPONENT(LevelPicture);

}  // namespace
}  // namespace game::level
