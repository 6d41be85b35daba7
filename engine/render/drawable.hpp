#pragma once
#include "engine/draw/painter.hpp"
#include "engine/render/material.hpp"
#include "engine/render/sorting.hpp"
#include "engine/scene/component.hpp"

namespace engine {

/// Where sprite masks let a drawable be seen.
enum class MaskRule { None, Inside, Outside };
BOOST_DESCRIBE_ENUM(MaskRule, None, Inside, Outside)

/// A component that can be seen or touched. Below a canvas all are drawn in the order of the tree; elsewhere each one
/// has a layer and an order of its own. It is there while it runs: switch it off to hide it.
class Drawable : public Sorted {
 public:
  /// The painter counts in world coordinates: `GetTransform().GetWorld()` is the place of what is drawn.
  virtual void Draw(Painter& painter) {}
  /// Does a touch at this point of the world meet it, or miss it by no more than `tolerance`?
  virtual bool Hits(Vec2 worldPoint, float tolerance) const { return false; }
  /// The box in the world that it never leaves; its object's rectangle if nothing else is said.
  virtual Rect GetWorldBounds() const;

  MaskRule GetMaskRule() const { return _maskRule; }
  void SetMaskRule(MaskRule rule) { _maskRule = rule; }

  const std::shared_ptr<Material>& GetMaterial() const { return _material; }
  void SetMaterial(std::shared_ptr<Material> material) { _material = std::move(material); }

 private:
  MaskRule _maskRule = MaskRule::None;
  std::shared_ptr<Material> _material;
  BOOST_DESCRIBE_CLASS(Drawable, (Sorted), (), (), (_maskRule))
};

/// Draws something around all drawables on and below its object, as clips and fades do.
class Wrapper : public Component {
 public:
  /// False when nothing in it is to be drawn; `Close` is not called then.
  virtual bool Open(Painter& painter) = 0;
  virtual void Close(Painter& painter) = 0;
};

/// Can let touches through everything on and below its object.
struct ITouchFilter {
  virtual ~ITouchFilter() = default;
  virtual bool TakesTouch(Vec2 worldPoint) const = 0;
};

}  // namespace engine
