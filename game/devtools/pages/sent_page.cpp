#include <set>

#include "engine/files/data_folder.hpp"
#include "game/devtools/api/pages.hpp"
#include "game/devtools/pages/pages.hpp"

namespace game::devtools {
namespace {

constexpr std::size_t kMostLines = 40;
constexpr std::string_view kAll = "All";

std::vector<std::string> ReadSent(Container& container) {
  std::vector<std::string> lines;
  std::istringstream text(container.Get<DataFolder>().Read("services/sent.log").value_or(""));
  for (std::string line; std::getline(text, line);) lines.push_back(std::move(line));
  return lines;
}

std::string GetService(const std::string& line) { return line.substr(0, line.find(' ')); }

}  // namespace

void BindSentPage(Container& container) {
  BindPage(container, "Sent", [&container, chosen = std::make_shared<std::string>(kAll)] {
    const auto lines = ReadSent(container);
    std::set<std::string> services;
    for (auto& line : lines) services.insert(GetService(line));
    Row service = MakeRow("Service", *chosen);
    service.choices = {std::string(kAll)};
    service.choices.insert(service.choices.end(), services.begin(), services.end());
    std::vector<Row> rows{std::move(service)};
    // The newest first.
    for (auto line = lines.rbegin(); line != lines.rend() && rows.size() <= kMostLines; ++line)
      if (*chosen == kAll || *chosen == GetService(*line)) rows.push_back({*line});
    if (rows.size() == 1) rows.push_back({"Nothing yet"});
    return rows;
  });
}

}  // namespace game::devtools
