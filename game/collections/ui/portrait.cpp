#include "game/collections/ui/portrait.hpp"

#include "engine/scene/world.hpp"
#include "game/characters/api/character_view.hpp"

namespace game::collections {

void ShowPortrait(std::string_view avatarId, Object& parent) {
  parent.DestroyChildrenNow();
  auto& figure = parent.GetWorld().templates.Instantiate<characters::ICharacterView>("CharacterView", parent);
  figure.GetSceneObject().transform.SetSize(parent.transform.GetSize());
  figure.SetFrame(characters::CharacterFrame::Portrait);
  figure.Change(avatarId);
  figure.TakeOff(characters::CharacterPart::Item);
}

}  // namespace game::collections
