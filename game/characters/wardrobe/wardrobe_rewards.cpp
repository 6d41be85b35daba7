#include "game/characters/wardrobe/wardrobe_rewards.hpp"

#include "engine/scene/world.hpp"
#include "game/characters/api/character_view.hpp"

namespace game::characters {

bool WardrobeRewards::CanReceive(const data::IReward& reward) const {
  return dynamic_cast<const data::RewardWardrobeItem*>(&reward) ||
         dynamic_cast<const data::RewardWardrobeCostume*>(&reward);
}

void WardrobeRewards::Receive(const data::IReward& reward) {
  auto& avatar = _avatar.GetData().Avatar;
  if (auto* item = dynamic_cast<const data::RewardWardrobeItem*>(&reward)) return avatar.Unlock(item->ItemID);
  const std::string& costume = dynamic_cast<const data::RewardWardrobeCostume&>(reward).CostumeID;
  const auto pieces = _items.GetItems(costume);
  for (auto& id : pieces) avatar.Unlock(id);
  if (!pieces.empty()) _completed.Emit(costume);
}

bool WardrobeRewards::TryDraw(const data::IReward& reward, Object& place) const {
  auto* costume = dynamic_cast<const data::RewardWardrobeCostume*>(&reward);
  auto* item = dynamic_cast<const data::RewardWardrobeItem*>(&reward);
  const auto part = item ? _items.GetCharacterPart(item->ItemID) : CharacterPart::Costume;
  const auto pieces = costume ? _items.GetItems(costume->CostumeID)
                      : item  ? std::vector{item->ItemID}
                              : std::vector<std::string>();
  if (pieces.empty() || part == CharacterPart::None) return false;
  auto& figure = place.GetWorld().templates.Instantiate<ICharacterView>("RewardedCharacter", place);
  figure.ChangeConcretes(pieces);
  if (part == CharacterPart::Face) figure.SetFrame(CharacterFrame::Portrait);
  if (part == CharacterPart::Item) figure.SetFrame(CharacterFrame::Item);
  return true;
}

}  // namespace game::characters
