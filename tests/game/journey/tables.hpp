#pragma once
#include "engine/files/content.hpp"
#include "engine/files/disk.hpp"
#include "engine/records/json.hpp"
#include "game/journey/api/journey.hpp"
#include "game/journey/api/layout.hpp"

// The game's own tables and layouts.
namespace game::journey {

template <class T>
T Read(const std::filesystem::path& file) {
  return FromJson<T>(Disk::Real().Read(file).value());
}
template <class Row>
struct Table {
  OrderedMap<std::string, Row> sheetData;
  BOOST_DESCRIBE_CLASS(Table, (), (sheetData), (), ())
};
template <class Row>
std::vector<Row> ReadTable() {
  std::vector<Row> rows;
  for (auto& [number, row] : Read<Table<Row>>(fmt::format("content/tables/{}.json", Row::kSheet.File)).sheetData)
    rows.push_back(row);
  return rows;
}

inline std::filesystem::path GetMapContent() { return GetContentFolder() / "server/journey"; }
inline RegionContentConfig ReadLayout(const std::string& regionId) {
  return Read<RegionContentConfig>(GetMapContent() / "regions" / (regionId + ".json"));
}

}  // namespace game::journey
