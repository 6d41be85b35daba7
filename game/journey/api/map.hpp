#pragma once
#include "engine/async/signal.hpp"
#include "engine/math/rect.hpp"
#include "engine/scene/ref.hpp"
#include "game/journey/api/layout.hpp"

namespace engine {
class Object;
class PanAndZoom;
}  // namespace engine

namespace game::journey {

/// What stands upright is drawn in the order of its foot. Whoever walks asks again in every frame.
inline int GetUprightOrder(float footY) { return int(std::lround(footY * -20)); }

/// Something on the map that answers a tap. Of several within a finger's width, the nearest one is meant.
struct IMapTarget {
  virtual ~IMapTarget() = default;
  /// In the world.
  virtual Rect GetTapBox() const = 0;
  virtual void OnTap() = 0;
};

/// The map, for whoever puts something on it: people, the player's figure, spells.
struct IJourneyMap {
  virtual ~IJourneyMap() = default;
  virtual PanAndZoom& GetCamera() const = 0;
  /// Its origin is the region's middle. Null while it is far from what the player sees.
  virtual Object* FindRegion(std::string_view regionId) const = 0;
  /// A region can be seen now; it comes again each time the player returns to it.
  virtual const Signal<Object&, const RegionContentConfig&>& RegionBuilt() const = 0;
  /// Whether a place is on the screen, or no more than `margin` units beside it.
  virtual bool IsInView(Vec2 position, float margin = 0) const = 0;
};

}  // namespace game::journey
