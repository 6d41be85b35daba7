#pragma once
#include "engine/draw/texture.hpp"
#include "engine/math/color.hpp"
#include "engine/render/screen.hpp"
#include "engine/render/sorting.hpp"

namespace engine {

/// Looks at the world around its object. The object tagged "MainCamera" has the main one. All draw the same world:
/// what only one of them is to see lies far away from what the others look at.
class Camera final : public Component {
 public:
  void Inject(Screen& screen) { _screen = &screen; }
  void OnEnabled() override;
  void OnDisabled() override;

  /// Half the height that it sees, in world units.
  float GetSize() const { return _size; }
  void SetSize(float size) { _size = size; }
  /// Width through height.
  float GetAspect() const;
  /// Those with a greater depth draw over the others.
  int GetDepth() const { return _depth; }
  const Color& GetBackground() const { return _background; }
  void SetBackground(const Color& color) { _background = color; }

  /// It sees nothing of what lies in a layer above this one.
  SortingLayer GetHighestLayer() const { return _highestLayer; }
  void SetHighestLayer(SortingLayer layer) { _highestLayer = layer; }

  /// With a target, it draws there and no longer on the screen.
  const std::shared_ptr<RenderTarget>& GetTarget() const { return _target; }
  void SetTarget(std::shared_ptr<RenderTarget> target);
  /// The picture that it draws, in pixels.
  Vec2 GetPixelSize() const { return GetPixels().Size(); }
  /// Where that lies on the screen, or in the target.
  Rect GetPixels() const;
  /// It fills only this part of the screen, from (0, 0) lower left to (1, 1) upper right. Canvases that belong to a
  /// camera need the whole.
  void SetPart(const Rect& part) { _part = part; }

  /// What it sees of the world.
  Rect GetView() const;
  Affine GetWorldToPixels() const;
  Vec2 WorldToScreen(Vec2 world) const { return GetWorldToPixels()(world); }
  Vec2 ScreenToWorld(Vec2 pixel) const;
  /// From (0, 0) lower left to (1, 1) upper right.
  Vec2 ViewToWorld(Vec2 share) const { return GetView().Inner(share); }

 private:
  Screen* _screen = nullptr;
  float _size = 5;
  int _depth = 0;
  Color _background{0, 0, 0, 0};
  std::shared_ptr<RenderTarget> _target;
  Rect _part{{0, 0}, {1, 1}};
  SortingLayer _highestLayer = SortingLayer::MostTop;
  BOOST_DESCRIBE_CLASS(Camera, (), (), (), (_size, _depth, _background))
};

}  // namespace engine
