#include "game/analytics/attribution/attribution_events.hpp"

#include "engine/async/errors.hpp"

namespace game::analytics {

constexpr int kMilestones[]{5,    15,   25,   50,   150,  300,  450,  600,  800,  900,  1000, 1200, 1400, 1600,
                            1800, 2000, 2500, 3000, 3500, 4000, 4500, 5000, 5500, 6000, 6500, 7000, 7500, 8000};

void AttributionEvents::Track(std::string_view key, AttributionEvent event) const {
  event.token = FindToken(key);
  if (!event.token.empty()) CallGuarded([&] { _attribution.Track(event); });
}

std::string AttributionEvents::FindToken(std::string_view key) const {
  for (auto& [id, row] : _tokens.GetSheetData())
    if (row.EventKey == key) return row.GetToken();
  const auto& remote = _remote.GetModel();
  if (remote.IsEnabled)
    for (auto& event : remote.Events)
      if (fmt::format("items_found_{}", event.itemsCount) == key) return event.GetToken();
  return {};
}

bool AttributionEvents::IsMilestone(int foundCount) const {
  if (std::ranges::find(kMilestones, foundCount) != std::end(kMilestones)) return true;
  const auto& remote = _remote.GetModel();
  return remote.IsEnabled &&
         std::ranges::find(remote.Events, foundCount, &data::ItemProgressEvent::itemsCount) != remote.Events.end();
}

}  // namespace game::analytics
