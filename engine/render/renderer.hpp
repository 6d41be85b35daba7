#pragma once
#include "engine/render/canvas.hpp"
#include "engine/render/drawable.hpp"

namespace engine {

class World;

/// Draws the world: what each camera sees, then the overlay canvases. Touches go through the same list backwards.
class Renderer {
 public:
  Renderer(World& world, Screen& screen);
  ~Renderer();

  void Draw(Painter& painter);

  /// What a touch at this pixel meets.
  struct Hit {
    Drawable* drawable;
    Vec2 worldPoint;  ///< in the coordinates of the drawable's object
  };
  std::optional<Hit> FindAt(Vec2 pixel);

 private:
  struct List;
  const List& GetList();

  World& _world;
  Screen& _screen;
  std::unique_ptr<List> _list;
};

}  // namespace engine
