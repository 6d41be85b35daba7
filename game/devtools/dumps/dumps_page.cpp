#include "game/devtools/api/pages.hpp"
#include "game/devtools/dumps/progress_dump_service.hpp"
#include "game/devtools/pages/pages.hpp"

namespace game::devtools {
namespace {

Row MakeButton(Container& container, std::string name, std::string (ProgressDumpService::*work)()) {
  return {.name = std::move(name),
          .press = [&container, work] { return (container.Get<ProgressDumpService>().*work)(); }};
}

/// A second press chooses none.
Row MakeDumpRow(Developers& developers, const std::shared_ptr<const ProgressDump>& dump) {
  const bool isChosen = dump == developers.chosenDump;
  return {.name = dump->saveDate.ToString("dd.MM.yyyy HH:mm:ss") + (isChosen ? " (chosen)" : ""),
          .press =
              [&developers, dump, isChosen] {
                developers.chosenDump = isChosen ? nullptr : dump;
                return "";
              },
          .picture = dump->preview};
}

}  // namespace

void BindDumpsPage(Container& container, Developers& developers) {
  BindPage(container, "Progress", [&container, &developers] {
    std::vector<Row> rows{MakeRow("Keep every save", developers.settings->UseProgressDumpUtility),
                          MakeButton(container, "Save now", &ProgressDumpService::ForceSave),
                          MakeButton(container, "Paste", &ProgressDumpService::Paste)};
    rows[1].folds = true;
    if (developers.chosenDump) {
      rows.push_back(MakeButton(container, "Copy", &ProgressDumpService::CopyToClipboard));
      rows.push_back(MakeButton(container, "Load", &ProgressDumpService::Load));
    }
    // The newest first, and under the chosen one a larger picture.
    for (auto dump = developers.dumps.rbegin(); dump != developers.dumps.rend(); ++dump) {
      rows.push_back(MakeDumpRow(developers, *dump));
      if (*dump == developers.chosenDump) rows.push_back({.picture = (*dump)->preview});
    }
    return rows;
  });
}

}  // namespace game::devtools
