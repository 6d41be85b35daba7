#include "engine/files/data_folder.hpp"
#include "game/devtools/api/pages.hpp"
#include "game/devtools/pages/pages.hpp"

namespace game::devtools {

constexpr std::size_t kMostLines = 40;

void BindSentPage(Container& container) {
  BindPage(container, "Sent", [&container] {
    std::vector<Row> rows;
    const std::string text = container.Get<DataFolder>().Read("services/sent.log").value_or("");
    // The newest first.
    for (std::size_t end = text.size(); end > 0 && rows.size() < kMostLines;) {
      const std::size_t before = end > 1 ? text.rfind('\n', end - 2) : text.npos;
      const std::size_t begin = before == text.npos ? 0 : before + 1;
      rows.push_back({text.substr(begin, end - begin - 1)});
      end = begin;
    }
    if (rows.empty()) rows.push_back({"Nothing yet"});
    return rows;
  });
}

}  // namespace game::devtools
