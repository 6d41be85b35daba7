#include "engine/log/logger.hpp"
#include "game/data/api/bind_sheet.hpp"

namespace game::data {
namespace {

const Logger kLogger("GoogleSheetsProvider");

/// Fills the table, and says what is wrong with each row that it leaves out. Throws if the text is no table file.
std::vector<std::string> ReadTable(std::string_view text, const RowAccess& access, void* table) {
  boost::json::monotonic_resource memory;
  const Json file = boost::json::parse(text, &memory);
  const Json* rows = file.is_object() ? file.get_object().if_contains("sheetData") : nullptr;
  if (!rows || !rows->is_object()) throw JsonError("there is no \"sheetData\"");

  std::vector<std::string> faults;
  for (auto& [name, row] : rows->get_object()) {
    const Json* id = access.hasID && row.is_object() ? row.get_object().if_contains("ID") : nullptr;
    const std::string key(id && id->is_string() ? std::string_view(id->get_string()) : std::string_view(name));
    void* object = access.add(table, key);
    if (!object) {
      faults.push_back(fmt::format("there are two rows {}", key));
      continue;
    }
    try {
      if (row.is_null()) throw JsonError("null is no row");
      access.type->read(object, row);
    } catch (const std::exception& error) {
      faults.push_back(fmt::format("row {}: {}", key, error.what()));
      access.remove(table, key);
    }
  }
  return faults;
}

}  // namespace

const void* SheetDataContainer::GetTable() const {
  if (_tables.empty()) _tables.push_back(Load());
  return _tables.back().get();
}

std::shared_ptr<void> SheetDataContainer::Load() const {
  auto table = _access.makeTable();
  try {
    for (auto& fault : ReadTable(_database.Read(_sheet), _access, table.get()))
      kLogger.Error("{0} goes without a row: {1}", _sheet.File, fault);
  } catch (const std::exception& error) {
    kLogger.Error("Can't deserialize sheet data container! {0}: {1}", _sheet.File, error.what());
  }
  return table;
}

bool SheetDataContainer::TryInsertData(std::string_view file) {
  auto table = _access.makeTable();
  try {
    auto faults = ReadTable(file, _access, table.get());
    if (!faults.empty()) throw JsonError(faults.front());
    if (!_access.isPlayable(table.get())) throw JsonError("nothing in it can be played");
  } catch (const std::exception& error) {
    kLogger.Error("External data exist but can't be read. {0}: {1}", _sheet.File, error.what());
    return false;
  }
  kLogger.Information("Insert data: {0} count {1}", _sheet.File, _access.count(table.get()));
  _tables.push_back(std::move(table));
  return true;
}

}  // namespace game::data
