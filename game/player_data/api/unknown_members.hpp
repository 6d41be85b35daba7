#pragma once
#include "engine/records/json.hpp"
#include "game/game.hpp"

namespace game::player_data {

/// What a saved record says beyond what this version of the game knows: the player may have a newer one elsewhere.
class UnknownMembers {
 public:
  UnknownMembers() = default;
  /// `known` is what was read of the saved record, written again.
  UnknownMembers(std::string_view saved, std::string_view known);

  /// Gives them back to the record. What lay in an entry that is gone is gone, too. In a list, entries are known by
  /// their first text.
  std::string AddTo(std::string record) const;

 private:
  /// As they were read; null where everything is known.
  Json _saved, _known;
};

}  // namespace game::player_data
