#include "engine/input/pointer.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/object.hpp"
#include "game/characters/api/character_view.hpp"

namespace game::characters {
namespace {

/// A figure that answers when it is tapped. It needs an image to be touched at.
class GladWhenTapped final : public Extends<Component, IClickHandler> {
 public:
  void OnClick(PointerEvent&) override { GetObject().Need<ICharacterView>().Play(CharacterClip::Happiness); }
};
COMPONENT(GladWhenTapped);

}  // namespace
}  // namespace game::characters
