#include <benchmark/benchmark.h>
#include <rapidjson/reader.h>

#include "engine/records/json.hpp"

namespace engine {
namespace {

enum class Season { Winter, Summer };
BOOST_DESCRIBE_ENUM(Season, Winter, Summer)

struct SheetRow {
  std::string ID;
};
BOOST_DESCRIBE_STRUCT(SheetRow, (), (ID))

struct Episode : SheetRow {
  int Number = 0, EnergyPrice = 0, Experience = 0;
  double Weight = 1;
  bool IsBonus = false;
  Season Season{};
  std::string Title, Picture;
  std::vector<int> Steps;
  std::vector<std::string> Items;
};
BOOST_DESCRIBE_STRUCT(Episode, (SheetRow),
                      (Number, EnergyPrice, Experience, Weight, IsBonus, Season, Title, Picture, Steps, Items))

const std::string& Table() {
  static const std::string table = [] {
    std::vector<Episode> rows(10'000);
    for (int i = 0; i < int(rows.size()); ++i) {
      auto& row = rows[std::size_t(i)];
      row.ID = fmt::format("episode_{}", i);
      row.Number = i;
      row.EnergyPrice = i % 50;
      row.Experience = i * 10;
      row.Weight = i / 8.0;
      row.Title = fmt::format("The hidden garden, part {}", i);
      row.Picture = fmt::format("pic_{}", i);
      row.Steps = {i, i + 1, i + 2};
      row.Items = {"lamp", "old key", "feather"};
    }
    return WriteJson(rows);
  }();
  return table;
}

void ReadTableWithFields(benchmark::State& state) {
  for (auto _ : state) benchmark::DoNotOptimize(FromJson<std::vector<Episode>>(Table()));
  state.SetBytesProcessed(std::int64_t(state.iterations() * Table().size()));
}
BENCHMARK(ReadTableWithFields)->Unit(benchmark::kMillisecond);

/// Fills the same rows by hand, without a tree between.
class RowReader : public rapidjson::BaseReaderHandler<rapidjson::UTF8<>, RowReader> {
 public:
  bool StartObject() {
    rows.emplace_back();
    return true;
  }
  bool Key(const char* text, rapidjson::SizeType length, bool) {
    _member = {text, length};
    return true;
  }
  bool String(const char* text, rapidjson::SizeType length, bool) {
    auto& row = rows.back();
    if (_member == "ID") row.ID.assign(text, length);
    if (_member == "Title") row.Title.assign(text, length);
    if (_member == "Picture") row.Picture.assign(text, length);
    if (_member == "Items") row.Items.emplace_back(text, length);
    return true;
  }
  bool Int(int value) {
    auto& row = rows.back();
    if (_member == "Number") row.Number = value;
    if (_member == "EnergyPrice") row.EnergyPrice = value;
    if (_member == "Experience") row.Experience = value;
    if (_member == "Season") row.Season = Season(value);
    if (_member == "Steps") row.Steps.push_back(value);
    return true;
  }
  bool Uint(unsigned value) { return Int(int(value)); }
  bool Double(double value) {
    rows.back().Weight = value;
    return true;
  }
  bool Bool(bool value) {
    rows.back().IsBonus = value;
    return true;
  }

  std::vector<Episode> rows;

 private:
  std::string _member;
};

void ReadTableWithRapidJson(benchmark::State& state) {
  for (auto _ : state) {
    RowReader rows;
    rapidjson::Reader reader;
    rapidjson::StringStream text(Table().c_str());
    if (!reader.Parse(text, rows)) state.SkipWithError("not read");
    benchmark::DoNotOptimize(rows);
  }
  state.SetBytesProcessed(std::int64_t(state.iterations() * Table().size()));
}
BENCHMARK(ReadTableWithRapidJson)->Unit(benchmark::kMillisecond);

void WriteTableWithFields(benchmark::State& state) {
  auto rows = FromJson<std::vector<Episode>>(Table());
  for (auto _ : state) benchmark::DoNotOptimize(WriteJson(rows));
  state.SetBytesProcessed(std::int64_t(state.iterations() * Table().size()));
}
BENCHMARK(WriteTableWithFields)->Unit(benchmark::kMillisecond);

}  // namespace
}  // namespace engine
