#pragma once
#include "game/journey/items/lost_things.hpp"
#include "game/journey/spells/ability_config.hpp"
#include "game/journey/spells/spell_stage.hpp"

namespace game::journey {

/// What a spell works on at once.
struct SpellRound {
  const JourneyAbilityConfigData& config;
  std::vector<Ref<LostThing>> things;
  /// It has got to one of them.
  std::function<void(LostThing&)> reach;
  /// Whether a spell that takes its time has any left.
  std::function<bool()> hasTime;
};

/// What the button does when the player has none left.
enum class NoneLeft { Video, Shop, Hide };

/// What a spell is, beside its numbers.
struct Spell {
  AbilityType ability;
  std::string_view sound;
  /// What becomes of a thing that it reaches.
  bool marks, collects;
  /// It leaves the figure, and the player goes along if the way is long.
  bool leads;
  NoneLeft noneLeft;
  /// Shows a round.
  Task<> (*play)(SpellStage&, SpellRound);
};

/// Null for `None`.
const Spell* FindSpell(AbilityType ability);

}  // namespace game::journey
