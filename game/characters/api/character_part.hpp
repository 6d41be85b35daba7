#pragma once
#include "game/game.hpp"

namespace game::characters {

/// What can be changed about a character.
enum class CharacterPart { None, Face, Costume, Item };
BOOST_DESCRIBE_ENUM(CharacterPart, None, Face, Costume, Item)

/// The layers of a character. Sheets name their pictures after them.
enum class CharacterDetail {
  None,
  arm_far,
  item,
  pelvis,
  leg_far,
  leg_close,
  body,
  body2,
  body3,
  head,
  hair1,
  hair2,
  headdress1,
  arm_close
};
BOOST_DESCRIBE_ENUM(CharacterDetail, None, arm_far, item, pelvis, leg_far, leg_close, body, body2, body3, head, hair1,
                    hair2, headdress1, arm_close)

}  // namespace game::characters
