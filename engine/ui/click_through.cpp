#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/ui/image.hpp"

namespace engine {
namespace {

/// Lets touches through its object where a picture lies over it, and everywhere while that is empty.
class ClickThroughUI final : public Extends<Component, ITouchFilter> {
 public:
  bool TakesTouch(Vec2 worldPoint) const override {
    if (!_overlappingImage || !_overlappingImage->GetSprite()) return false;
    const auto& picture = _overlappingImage->GetTransform();
    return !picture.GetRect().Contains(picture.ToLocal(worldPoint));
  }

 private:
  Ref<Image> _overlappingImage;
  BOOST_DESCRIBE_CLASS(ClickThroughUI, (), (), (), (_overlappingImage))
};
COMPONENT(ClickThroughUI);

}  // namespace
}  // namespace engine
