#pragma once
#include "engine/container/container.hpp"
#include "game/data/api/products.hpp"
#include "game/data/api/seasons.hpp"

namespace game::data {

/// Reads the files of all tables.
struct ISpreadSheetsDatabase {
  virtual ~ISpreadSheetsDatabase() = default;
  /// Throws if there is none.
  virtual std::string Read(const Sheet& sheet) const = 0;
};

/// A table, whatever its rows are.
struct ISheetDataContainer {
  virtual ~ISheetDataContainer() = default;
  virtual const Sheet& GetSheet() const = 0;
  /// Reads the rows if nobody has asked for them yet, and tells their number.
  virtual std::size_t GetRowCount() const = 0;
  /// Takes the rows of another table file in place of its own, unless anything is wrong with them.
  virtual bool TryInsertData(std::string_view file) = 0;
};

/// How to make the rows of one class.
struct RowAccess {
  const ValueType* type;
  bool hasID;
  std::shared_ptr<void> (*makeTable)();
  std::size_t (*count)(const void* table);
  /// Null if there is a row with this key.
  void* (*add)(void* table, const std::string& key);
  void (*remove)(void* table, const std::string& key);
  /// Can the game be played with it?
  bool (*isPlayable)(const void* table);
};

template <class Row>
inline constexpr RowAccess kRowAccess{
    &kValueType<Row>,
    std::derived_from<Row, SheetData>,
    []() -> std::shared_ptr<void> { return std::make_shared<OrderedMap<std::string, Row>>(); },
    [](const void* table) { return static_cast<const OrderedMap<std::string, Row>*>(table)->size(); },
    [](void* table, const std::string& key) -> void* {
      auto [row, isNew] = static_cast<OrderedMap<std::string, Row>*>(table)->try_emplace(key);
      if constexpr (std::derived_from<Row, SheetData>)
        if (isNew) row->second.ID = key;
      return isNew ? &row->second : nullptr;
    },
    [](void* table, const std::string& key) { static_cast<OrderedMap<std::string, Row>*>(table)->erase(key); },
    [](const void* table) {
      if constexpr (std::derived_from<Row, IClassicSeasonConfig>)
        return std::ranges::any_of(*static_cast<const OrderedMap<std::string, Row>*>(table),
                                   [](auto& row) { return row.second.IsContentInGame(); });
      else
        return true;
    }};

/// What all tables have in common. A wrong row of the game's own table is left out, with one line in the log.
class SheetDataContainer : public Implements<ISheetDataContainer> {
 public:
  SheetDataContainer(const Sheet& sheet, const RowAccess& access, const ISpreadSheetsDatabase& database)
      : _sheet(sheet), _access(access), _database(database) {}

  const Sheet& GetSheet() const override { return _sheet; }
  std::size_t GetRowCount() const override { return _access.count(GetTable()); }
  bool TryInsertData(std::string_view file) override;

 protected:
  const void* GetTable() const;

 private:
  std::shared_ptr<void> Load() const;

  const Sheet& _sheet;
  const RowAccess& _access;
  const ISpreadSheetsDatabase& _database;
  /// The newest counts. Whoever still has rows of an older one keeps them.
  mutable std::vector<std::shared_ptr<void>> _tables;
};

/// One table of the game's data.
template <class Row>
class SpreadSheetDataContainer final : public Extends<SheetDataContainer, ISheetDataProvider<Row>> {
 public:
  explicit SpreadSheetDataContainer(const ISpreadSheetsDatabase& database)
      : Extends<SheetDataContainer, ISheetDataProvider<Row>>(Row::kSheet, kRowAccess<Row>, database) {}

  const OrderedMap<std::string, Row>& GetSheetData() const override {
    return *static_cast<const OrderedMap<std::string, Row>*>(this->GetTable());
  }
};

/// The rows of a table by their base class.
template <class Base, class Row>
std::vector<const Base*> GetRowsAs(const ISheetDataProvider<Row>& sheet) {
  std::vector<const Base*> rows;
  for (auto& [id, row] : sheet.GetSheetData()) rows.push_back(&row);
  return rows;
}

template <class Row>
class ProductSheet final : public Implements<IProductSheet> {
 public:
  explicit ProductSheet(ISheetDataProvider<Row>& sheet) : _sheet(sheet) {}
  const Sheet& GetSheet() const override { return Row::kSheet; }
  std::vector<const IAPSheetData*> GetProducts() const override { return GetRowsAs<IAPSheetData>(_sheet); }

 private:
  ISheetDataProvider<Row>& _sheet;
};

template <class Row>
class SeasonSheet final : public Implements<ISeasonSheet> {
 public:
  explicit SeasonSheet(ISheetDataProvider<Row>& sheet) : _sheet(sheet) {}
  std::vector<const ISeasonConfig*> GetSeasonConfigs() const override { return GetRowsAs<ISeasonConfig>(_sheet); }

 private:
  ISheetDataProvider<Row>& _sheet;
};

/// Makes a table known, as `ISheetDataProvider<Row>`. Products join the catalogue, seasons those of their mode. The
/// installer of the feature that owns the row class calls it.
template <class Row>
void BindSheet(Container& container) {
  container.Bind<SpreadSheetDataContainer<Row>>().Interfaces();
  if constexpr (std::derived_from<Row, IAPSheetData>) container.Bind<ProductSheet<Row>>().Interfaces();
  if constexpr (std::derived_from<Row, ISeasonConfig>) container.Bind<SeasonSheet<Row>>().Interfaces();
}

}  // namespace game::data
