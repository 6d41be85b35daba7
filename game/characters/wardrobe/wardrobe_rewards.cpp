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

std::vector<std::string> WardrobeRewards::GetPieces(const data::IReward& reward) const {
  if (auto* item = dynamic_cast<const data::RewardWardrobeItem*>(&reward)) return {item->ItemID};
  auto* costume = dynamic_cast<const data::RewardWardrobeCostume*>(&reward);
  return costume ? _items.GetItems(costume->CostumeID) : std::vector<std::string>();
}

std::optional<bool> WardrobeRewards::Has(const data::IReward& reward) const {
  const auto& owned = _avatar.GetData().Avatar.AvailableParts;
  const auto pieces = GetPieces(reward);
  if (pieces.empty()) return std::nullopt;  // nobody knows it
  return std::ranges::all_of(pieces, [&](auto& piece) { return std::ranges::count(owned, piece); });
}

bool WardrobeRewards::TryDraw(const data::IReward& reward, Object& place) const {
  auto* item = dynamic_cast<const data::RewardWardrobeItem*>(&reward);
  const auto part = item ? _items.GetCharacterPart(item->ItemID) : CharacterPart::Costume;
  const auto pieces = GetPieces(reward);
  if (pieces.empty() || part == CharacterPart::None) return false;
  auto& figure = place.GetWorld().templates.Instantiate<ICharacterView>("RewardedCharacter", place);
  figure.ChangeConcretes(pieces);
  if (part == CharacterPart::Face) figure.SetFrame(CharacterFrame::Portrait);
  if (part == CharacterPart::Item) figure.SetFrame(CharacterFrame::Item);
  return true;
}

currencies::RewardDescription WardrobeRewards::Describe(const data::IReward& reward) const {
  auto* item = dynamic_cast<const data::RewardWardrobeItem*>(&reward);
  if (!item) return {"RewardWardrobeCostume", "coinmarket_tooltip_header_avatar", "coinmarket_tooltip_desc_avatar"};
  switch (_items.GetCharacterPart(item->ItemID)) {
    case CharacterPart::Face:
      return {"RewardWardrobeItem", "coinmarket_tooltip_header_face", "coinmarket_tooltip_desc_face"};
    case CharacterPart::Costume:
      return {"RewardWardrobeItem", "coinmarket_tooltip_header_costume", "coinmarket_tooltip_desc_costume"};
    case CharacterPart::Item:
      return {"RewardWardrobeItem", "coinmarket_tooltip_header_item", "coinmarket_tooltip_desc_item"};
    case CharacterPart::None:
      break;
  }
  return {};
}

}  // namespace game::characters
