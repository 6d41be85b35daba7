#include <benchmark/benchmark.h>

#include "engine/files/content.hpp"
#include "engine/files/disk.hpp"
#include "game/data/installers.hpp"
#include "game/data/sheets/spread_sheets_database.hpp"
#include "tests/support/temporary_folder.hpp"

namespace game::data {
namespace {

/// The game's tables, with as many items as the largest of them can hold.
const std::filesystem::path& GetTables() {
  static const TemporaryFolder folder;
  static const bool isFilled = [] {
    using std::filesystem::copy_options;
    for (auto name : {"profiles", "tables"})
      std::filesystem::copy(GetContentFolder() / name, folder / name, copy_options::recursive);
    std::string rows;
    for (int i = 0; i < 10'000; ++i)
      rows += fmt::format(R"({}"{}":{{"ImageName":"item-{}","ObjName":"item-{}","Season":"countryside","Episode":{}}})",
                          i ? "," : "", i, i % 900, i % 900, i / 20);
    Disk::Real().Write(folder / "tables/ClassicHiddenObjectConfig.json",
                       fmt::format(R"({{"sheetData":{{{}}}}})", rows));
    return true;
  }();
  benchmark::DoNotOptimize(isFilled);
  return folder.GetPath();
}

/// A fresh start of the game's data.
struct Run {
  Run() {
    container.Install<SpreadSheetProvidersInstaller>();
    container.BindInstance(std::make_unique<SpreadSheetsDatabase>(GetTables(), "Game")).Interfaces();
  }
  Container container;
};

void ParseTableFiles(benchmark::State& state) {
  for (auto _ : state) {
    Run run;
    for (auto* sheet : run.container.GetAll<ISheetDataContainer>()) {
      boost::json::monotonic_resource memory;
      const std::string text = run.container.Get<ISpreadSheetsDatabase>().Read(sheet->GetSheet());
      benchmark::DoNotOptimize(boost::json::parse(text, &memory));
    }
  }
}
BENCHMARK(ParseTableFiles)->Unit(benchmark::kMillisecond);

/// Should take less than twice as long. What the tables take to go again doesn't count.
void LoadTables(benchmark::State& state) {
  for (auto _ : state) {
    auto run = std::make_unique<Run>();
    for (auto* sheet : run->container.GetAll<ISheetDataContainer>()) benchmark::DoNotOptimize(sheet->GetRowCount());
    state.PauseTiming();
    run.reset();
    state.ResumeTiming();
  }
}
BENCHMARK(LoadTables)->Unit(benchmark::kMillisecond);

}  // namespace
}  // namespace game::data
