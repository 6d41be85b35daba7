#pragma once
#include "engine/async/task.hpp"
#include "engine/draw/sprite.hpp"
#include "engine/records/date_time.hpp"
#include "game/core/api/tickets_type.hpp"
#include "game/data/api/seasons.hpp"
#include "game/data/api/sheets.hpp"

namespace game::events {

/// When a live event runs, both ends included.
struct EventTerm {
  DateTime StartDate, EndDate;
  /// From then on it is announced; its start if it isn't.
  DateTime UpcomingStartDate;
  bool ShowStartDate = false;

  bool IsInTerm(DateTime date) const { return StartDate <= date && date <= EndDate; }
  bool IsOver(DateTime date) const { return date > EndDate; }
};

/// A live event as a season.
struct IEventSeasonConfig : Implements<data::ISeasonConfig> {
  virtual const std::string& GetName() const = 0;
  virtual const EventTerm& GetTerm() const = 0;
};

/// The picture of where somebody is cheered at events of this name; at any fair, if they have none of their own.
std::string GetPodium(const std::string& event);

/// The one event that the player could play now.
struct ICurrentEventLaunchAvailability {
  virtual ~ICurrentEventLaunchAvailability() = default;
  /// Its id.
  virtual std::optional<std::string> CanLaunch() const = 0;
};

/// Tells the player once of each event that it has begun.
struct IWindowEventLaunchOpenTrigger {
  virtual ~IWindowEventLaunchOpenTrigger() = default;
  /// Ends when the window has gone; with false if there is nothing new.
  virtual Task<bool> TryOpenEventLaunchWindow() = 0;
};

/// An event's own tickets.
struct EventTicketsSheetData final : data::SheetData {
  static constexpr data::Sheet kSheet{"EventTicketsSheetData", "[Events]TicketsData"};
  TicketsType Type = TicketsType::CurrentActive;
  std::string EventID;
  /// The sprites of the sign on those that lie in levels, and of those in the player's hands.
  std::string TypeImageName, TicketImageName;
  std::string LocalizationKey;
  BOOST_DESCRIBE_CLASS(EventTicketsSheetData, (data::SheetData),
                       (Type, EventID, TypeImageName, TicketImageName, LocalizationKey), (), ())
};

/// How many tickets a pack holds, next to the others of its event.
enum class ProductStage { None, Small, Medium, Large };
BOOST_DESCRIBE_ENUM(ProductStage, None, Small, Medium, Large)

/// A pack of tickets; none where events of this name have no such picture.
Sprite GetTicketProductSprite(std::string_view event, ProductStage stage);

/// Knows the tickets of live events.
struct IEventTicketsProvider {
  virtual ~IEventTicketsProvider() = default;
  /// What `CurrentActive` stands for now, and nothing while no event runs. All others are what they are.
  virtual std::optional<TicketsType> Resolve(TicketsType type) const = 0;
  /// What they are called and look like; null for tickets of no event.
  virtual const EventTicketsSheetData* TryGetTicketByType(TicketsType type) const = 0;
};

/// An event's level that is played.
struct IEventLevel {
  virtual ~IEventLevel() = default;
  /// As long as it is forced, each find gives the most points.
  virtual void SetForceMaxPointsMultiplier(bool isForced) = 0;
};

}  // namespace game::events
