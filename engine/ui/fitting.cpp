#include "engine/render/camera.hpp"
#include "engine/render/screen.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"

// Components of templates that fit their object to the screen, to the camera or to another object.
namespace engine {
namespace {

/// Makes its object smaller where the screen is narrower than the one that it was designed for.
class ScaleDownToFitPreferredRatio final : public Component {
 public:
  void Inject(const Screen& screen) { _screen = &screen; }
  void OnCreated() override {
    const float fit = _screen->GetFit(_defaultAspect);
    GetTransform().SetLocalScale(_keepsScale ? Vec2(GetTransform().GetLocalScale()) * fit : Vec2{fit, fit});
  }

 private:
  float _defaultAspect = 9.f / 16;
  /// Otherwise it begins at its natural size, whatever its scale is.
  bool _keepsScale = true;
  BOOST_DESCRIBE_CLASS(ScaleDownToFitPreferredRatio, (), (), (), (_defaultAspect, _keepsScale))

  const Screen* _screen = nullptr;
};
COMPONENT(ScaleDownToFitPreferredRatio);

/// The same by a fixed share on the narrowest screens.
class ScaleDownOnNarrowScreen final : public Component {
 public:
  void Inject(const Screen& screen) { _screen = &screen; }
  void OnCreated() override {
    if (_screen->GetSize().x <= 0.51f * _screen->GetSize().y)
      GetTransform().SetLocalScale(Vec2(GetTransform().GetLocalScale()) * _factor);
  }

 private:
  float _factor = 0.85f;
  BOOST_DESCRIBE_CLASS(ScaleDownOnNarrowScreen, (), (), (), (_factor))

  const Screen* _screen = nullptr;
};
COMPONENT(ScaleDownOnNarrowScreen);

/// Keeps something of the world equally large on the screen, however near the camera comes.
class KeepScaleOnCameraZoom final : public Component {
 public:
  void Inject(const Screen& screen) { _screen = &screen; }
  void OnLateUpdate() override {
    const auto* camera = _screen->GetMainCamera();
    if (!camera) return;
    if (!_cameraSize) _cameraSize = camera->GetSize(), _scale = GetTransform().GetLocalScale();
    constexpr float kSeen = 0.02f;
    const float zoom = _cameraSize / camera->GetSize();
    if (std::abs(zoom - _zoom) <= kSeen) return;
    _zoom = zoom;
    GetTransform().SetLocalScale(_scale / zoom);
  }

 private:
  BOOST_DESCRIBE_CLASS(KeepScaleOnCameraZoom, (), (), (), ())

  const Screen* _screen = nullptr;
  Vec2 _scale;
  float _cameraSize = 0, _zoom = 1;
};
COMPONENT(KeepScaleOnCameraZoom);

/// Begins as high, or as wide, as another object.
class RectTransformReplicator final : public Component {
 public:
  void OnCreated() override {
    const Vec2 size = _target->transform.GetSize();
    const Object* parent = GetObject().GetParent();
    const Vec2 scale = _ignoreParentScale && parent ? Vec2(parent->transform.GetLocalScale()) : Vec2{1, 1};
    if (_heightOnly)
      GetTransform().SetHeight(size.y / scale.y);
    else if (_widthOnly)
      GetTransform().SetWidth(size.x / scale.x);
  }

 private:
  Ref<Object> _target;
  bool _heightOnly = false, _widthOnly = false, _ignoreParentScale = false;
  BOOST_DESCRIBE_CLASS(RectTransformReplicator, (), (), (), (_target, _heightOnly, _widthOnly, _ignoreParentScale))
};
COMPONENT(RectTransformReplicator);

}  // namespace
}  // namespace engine
