#pragma once
#include "engine/records/ordered_map.hpp"
#include "game/data/api/reward.hpp"

namespace game::data {

/// What a row class says of its table, as `static constexpr data::Sheet kSheet{"SeasonConfig", "[Classic]Config"};`.
/// `BindSheet<Row>` makes the table known.
struct Sheet {
  std::string_view File;
  /// By which remote values replace the whole table.
  std::string_view SheetName;
};

/// Base of the rows that have an id.
struct SheetData {
  std::string ID;
  BOOST_DESCRIBE_CLASS(SheetData, (), (ID), (), ())
};

/// Base of the rows that grant something.
struct RewardableSheetData : SheetData {
  Rewards rewards;
  BOOST_DESCRIBE_CLASS(RewardableSheetData, (SheetData), (rewards), (), ())
};

/// One table of the game's data.
template <class Row>
struct ISheetDataProvider {
  virtual ~ISheetDataProvider() = default;
  /// In the table's order, by id; rows without one are numbered from "0".
  virtual const OrderedMap<std::string, Row>& GetSheetData() const = 0;
};

}  // namespace game::data
