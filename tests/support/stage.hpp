#pragma once
#include "engine/container/container.hpp"
#include "engine/render/renderer.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/world.hpp"

namespace engine {

/// A world on a screen, with a main camera that sees 10 units of it from bottom to top.
struct Stage {
  Stage() {
    project.BindInstance(screen).Self();
    Object& eye = Add("camera");
    eye.SetTag(std::string(Screen::kMainCameraTag));
    camera = &eye.Add<Camera>();
  }

  Object& Add(std::string name, Object* parent = nullptr) {
    return (parent ? *parent : world.GetKept().GetRoot()).AddChild(std::move(name));
  }
  Canvas& AddCanvas(std::string name, CanvasMode mode, Sorting sorting = {}, Object* parent = nullptr) {
    auto& canvas = Add(std::move(name), parent).Add<Canvas>();
    canvas.SetMode(mode);
    canvas.SetSorting(sorting);
    return canvas;
  }

  Screen screen{{1080, 1920}};
  Container project;
  World world{project, World::Hooks{}};
  Renderer renderer{world, screen};
  Camera* camera;
};

/// Touchable everywhere.
class Pane final : public Drawable {
 public:
  bool Hits(Vec2, float) const override { return true; }
};

}  // namespace engine
