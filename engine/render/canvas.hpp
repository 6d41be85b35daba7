#pragma once
#include "engine/render/camera.hpp"
#include "engine/render/sorting.hpp"

namespace engine {

/// Over everything that cameras draw; among what one camera draws, filling its picture; or a thing of the world.
enum class CanvasMode { Overlay, Camera, World };
BOOST_DESCRIBE_ENUM(CanvasMode, Overlay, Camera, World)

/// Draws everything below its object in the order of the tree, and sorts as one unit. One that fills a picture sizes
/// its object: 2732 units high, the middle at the origin. One below another canvas only lifts its part out of it: it
/// has a layer and an order of its own, and the mode of the topmost. Switching it off puts that part back; switching
/// off the topmost hides everything.
class Canvas final : public Sorted {
 public:
  void Inject(Screen& screen) { _screen = &screen; }
  void OnEnabled() override;

  CanvasMode GetMode() const { return GetRoot()._mode; }
  void SetMode(CanvasMode mode);
  /// The camera that it belongs to in the mode of that name: the main one unless another was set. Null when there is
  /// none; it is then drawn as an overlay.
  Camera* GetCamera() const;
  void SetCamera(Camera* camera);

  /// The topmost canvas that this one lies in, or itself.
  const Canvas& GetRoot() const;
  /// From the coordinates of the objects on it to pixels; none in the mode "World", where the camera decides.
  std::optional<Affine> GetToPixels() const;

 private:
  void Fit();
  Vec2 GetPixelSize() const;

  Screen* _screen = nullptr;
  CanvasMode _mode = CanvasMode::Overlay;
  Ref<Camera> _camera;
  BOOST_DESCRIBE_CLASS(Canvas, (Sorted), (), (), (_mode, _camera))
};

/// Keeps its rectangle in the part of the screen that nothing of the device covers. Its parent fills the screen.
class SafeArea final : public Component {
 public:
  void Inject(Screen& screen) { _screen = &screen; }
  void OnEnabled() override;

 private:
  void Fit();
  Screen* _screen = nullptr;
};

}  // namespace engine
