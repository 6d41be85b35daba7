#pragma once
#include "engine/records/format.hpp"
#include "game/game.hpp"

namespace game::data {

/// The key of a text, with what is put into it.
struct LocalizationKey {
  std::string Key;
  std::vector<FormatValue> Args;

  bool operator==(const LocalizationKey&) const = default;
};

}  // namespace game::data
