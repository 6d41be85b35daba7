#include "game/events/lobby/event_card.hpp"

namespace game::events {
namespace {

const Color kAvailable = Color::From("#4FA5E7"), kUpcoming = Color::From("#CA40B8"), kLocked = Color::From("#A8664E"),
            kFinished = Color::From("#DD2424");

/// "5 March", or without the day. A day that has passed is none to wait for.
data::LocalizationKey GetStartText(const EventTerm& term, DateTime now) {
  if (term.StartDate <= now) return {"coming_soon_text", {}};
  const std::string month = fmt::format("{:02}_month_day_arg", term.StartDate.Month());
  if (!term.ShowStartDate) return {month, {" "}};
  return {"x_" + month, {term.StartDate.Day()}};
}

}  // namespace

EventCard DescribeCard(const EventConfigData& event, assets::AssetLoadStatus::Status content, bool hasLevels,
                       DateTime now, const Afterwards& afterwards) {
  using enum assets::AssetLoadStatus::Status;
  using enum EventCard::Action;
  const EventTerm& term = event.Term;
  const bool isInTerm = term.IsInTerm(now) && !afterwards.IsSeen;
  if (event.IsContentInGame() && (isInTerm || now <= afterwards.ExtendedUntil)) {
    EventCard card{.Text = {"event_time_left"},
                   .Icon = "ui/timer-icon",
                   .TextColor = kAvailable,
                   .Next = isInTerm ? term.EndDate : afterwards.ExtendedUntil};
    card.IsLive = true;
    card.IsDownloading = content == Loading;
    if (content == NotLoaded) card.Button = Download;
    if (content == Loaded && hasLevels) card.Button = Open;
    return card;
  }
  if (event.IsContentInGame() && (term.IsOver(now) || afterwards.IsSeen))
    return {.Text = {"eventList_finished"},
            .Icon = "ui/check-icon",
            .TextColor = kFinished,
            .Button = afterwards.IsExtensionOffered ? Extend : None,
            .Order = afterwards.IsExtensionOffered ? 0 : 3};
  if (event.IsContentInGame() && term.UpcomingStartDate <= now)
    return {.Text = {"eventList_begin"},
            .Icon = "ui/timer-icon",
            .TextColor = kUpcoming,
            .Next = term.StartDate,
            .Order = 1};
  return {.Text = GetStartText(term, now), .Icon = "ui/lock-icon", .TextColor = kLocked, .Order = 2};
}

}  // namespace game::events
