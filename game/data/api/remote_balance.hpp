#pragma once
#include "engine/records/json.hpp"
#include "engine/records/ordered_map.hpp"
#include "game/game.hpp"

namespace game::data {

/// A whole table that replaces the game's own: its version, and its file as a text.
struct BalanceModel {
  std::string Version;
  std::optional<std::string> SheetData;
  BOOST_DESCRIBE_CLASS(BalanceModel, (), (Version, SheetData), (), ())
};

/// Knows which tables were replaced in this run, by their keys.
struct IRemoteOverriddenBalanceProvider {
  virtual ~IRemoteOverriddenBalanceProvider() = default;
  virtual const OrderedMap<std::string, BalanceModel>& GetBalanceModels() const = 0;
};

}  // namespace game::data
