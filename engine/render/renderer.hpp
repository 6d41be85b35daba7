#pragma once
#include "engine/render/canvas.hpp"
#include "engine/render/drawable.hpp"

namespace engine {

class SpriteMask;
class World;

/// Draws the world: what each camera sees, then the overlay canvases. Touches go through the same list backwards.
class Renderer {
 public:
  Renderer(World& world, Screen& screen) : _world(world), _screen(screen) {}

  void Draw(Painter& painter);
  /// Nothing is drawn meanwhile: the last picture stays on the screen.
  bool isHeld = false;

  struct Hit {
    Object* object = nullptr;
    Vec2 worldPoint;  ///< in the coordinates that the object's position is in
  };
  /// What a touch at this place of the screen meets; null where there is nothing.
  Hit FindAt(Vec2 pixel);

 private:
  /// What sorts together has the same layer, order and place in the tree.
  struct Key {
    Sorting sorting;
    std::uint32_t place = 0;
    auto operator<=>(const Key&) const = default;
  };
  /// A drawable, or the beginning or end of a wrapper.
  struct Step {
    Key key;
    const Canvas* canvas;
    Drawable* drawable;
    Wrapper* wrapper = nullptr;
    bool closes = false;
  };
  /// Neighbours on the same canvas, or in the world.
  struct Run {
    const Canvas* canvas;
    std::size_t first, end;
  };
  struct Surroundings;

  void Refresh();
  void Collect(const Object& object, Surroundings around);
  void CollectBelow(const Object& object, const Surroundings& around);
  void SortGroup(std::size_t first, const Key& key, const Canvas* canvas);

  /// None where the camera doesn't show the run. Without a camera, it is about what lies over all of them.
  static std::optional<Affine> GetToPixels(const Run& run, const Camera* camera);
  void Draw(Painter& painter, const Camera* camera);
  void Draw(Painter& painter, const Run& run, const Camera* camera);

  World& _world;
  Screen& _screen;
  std::optional<std::uint64_t> _version;  // of the tree that the list was made from
  std::uint32_t _lastPlace = 0;
  std::vector<Step> _steps;
  std::vector<Run> _runs;
  std::vector<SpriteMask*> _masks;
};

}  // namespace engine
