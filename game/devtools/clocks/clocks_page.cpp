#include "game/core/api/clocks.hpp"
#include "game/devtools/api/pages.hpp"
#include "game/devtools/developers.hpp"
#include "game/devtools/pages/pages.hpp"

namespace game::devtools {
namespace {

using Offsets = std::vector<DateTimeOffset*>;

void Reset(const Offsets& offsets) {
  for (auto* offset : offsets) offset->Offset.SetAndNotify({});
}

/// Four numbers for the first of the clocks. A changed one is changed in all of them, and their other numbers stay.
void AddOffset(std::vector<Row>& rows, const std::string& clock, const Offsets& offsets) {
  const auto getParts = [](const DateTimeOffset& offset) {
    const TimeSpan span = offset.Offset.Get();
    return std::array{span.Days(), span.Hours(), span.Minutes(), span.Seconds()};
  };
  const char* names[]{"days", "hours", "minutes", "seconds"};
  for (std::size_t part = 0; part < 4; ++part)
    rows.push_back(MakeRow(
        fmt::format("{}: {}", clock, names[part]), [=] { return getParts(*offsets.front())[part]; },
        [=](int value) {
          for (auto* offset : offsets) {
            auto parts = getParts(*offset);
            parts[part] = value;
            offset->Offset.Set(TimeSpan(parts[0], parts[1], parts[2], parts[3]));
          }
        }));
  rows.push_back({.name = clock + ": reset", .press = [offsets] { return Reset(offsets), ""; }});
}

}  // namespace

void BindClocksPage(Container& container, Developers& developers) {
  BindPage(container, "DateTime", [&container, &developers, isGeneral = std::make_shared<bool>(true)] {
    const Offsets local{&developers.localTime}, server{&developers.serverTime}, both{local[0], server[0]};
    std::vector<Row> rows{
        {.name = "Local Time",
         .get = [&] { return container.Get<core::ILocalTimeProvider>().GetLocalTime().ToString(); }},
        {.name = "Server Time",
         .get = [&] { return container.Get<core::IServerTimeProvider>().GetServerTime().ToString(); }},
        MakeRow(
            "Use device time", [&developers] { return developers.localTime.UseDeviceTime.Get(); },
            [both](bool isOn) {
              for (auto* offset : both) offset->UseDeviceTime.SetAndNotify(isOn);
              Reset(both);
            })};
    if (developers.localTime.UseDeviceTime.Get()) return rows;
    rows.push_back(MakeRow(
        "Both clocks together", [isGeneral] { return *isGeneral; },
        [isGeneral, both](bool isOn) {
          *isGeneral = isOn;
          Reset(both);
        }));
    if (*isGeneral) {
      AddOffset(rows, "Both", both);
    } else {
      AddOffset(rows, "Local", local);
      AddOffset(rows, "Server", server);
    }
    return rows;
  });
}

}  // namespace game::devtools
