#pragma once
#include "game/data/api/remote_configuration.hpp"
#include "game/data/api/sheets.hpp"
#include "game/player_data/api/user_data.hpp"

// What tests put in the place of data: each holds what the test writes into it.
namespace game {

template <class Row>
struct Table : Implements<data::ISheetDataProvider<Row>> {
  const OrderedMap<std::string, Row>& GetSheetData() const override { return rows; }
  /// One more, by its number.
  void Add(Row row) { rows.try_emplace(std::to_string(rows.size()), std::move(row)); }
  OrderedMap<std::string, Row> rows;
};

template <class Model>
struct Remote : Implements<data::IRemoteModelProvider<Model>> {
  const Model& GetModel() const override { return model; }
  Model model;
};

template <class Model>
struct Saved : Implements<player_data::IUserDataProvider<Model>> {
  Model& GetData() override { return data; }
  const Signal<>& OnDataOverride() const override { return overridden; }
  Model data;
  Signal<> overridden;
};

/// Counts who asks for a save.
struct Saves : Implements<player_data::ISaveTriggerProvider> {
  void RequestSave() override { ++count; }
  void RequestSaveLocal() override { ++localCount; }
  int count = 0, localCount = 0;
};

}  // namespace game
