#pragma once
#include "game/characters/api/character_part.hpp"
#include "game/core/api/messages.hpp"

namespace game::characters {

struct MessageWardrobeComplexButtonPressed final : Implements<core::IMessageActionButton> {
  std::string GetPlacement() const override { return "msg_wardrobe_complex_button_pressed"; }
};

/// Of a piece, or of a costume.
struct MessageCharacterItemInteracted final : Implements<core::IMessageActionButton> {
  explicit MessageCharacterItemInteracted(std::string id) : Id(std::move(id)) {}
  std::string GetPlacement() const override { return "msg_character_item_interacted " + Id; }
  std::string Id;
};

struct MessageWardrobeTabInteracted final : Implements<core::IMessageActionButton> {
  explicit MessageWardrobeTabInteracted(CharacterPart part) : Part(part) {}
  std::string GetPlacement() const override { return fmt::format("msg_wardrobe_tab_interacted {}", EnumName(Part)); }
  CharacterPart Part;
};

}  // namespace game::characters
