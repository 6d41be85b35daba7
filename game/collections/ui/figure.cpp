#include "game/collections/ui/figure.hpp"

#include "engine/scene/world.hpp"

namespace game::collections {

void ShowFigure(std::string_view avatarId, Object& parent, characters::CharacterFrame frame) {
  parent.DestroyChildrenNow();
  auto& figure = parent.GetWorld().templates.Instantiate<characters::ICharacterView>("CharacterView", parent);
  figure.GetSceneObject().transform.SetSize(parent.transform.GetSize());
  figure.SetFrame(frame);
  figure.Change(avatarId);
  if (frame == characters::CharacterFrame::Portrait) figure.TakeOff(characters::CharacterPart::Item);
}

}  // namespace game::collections
