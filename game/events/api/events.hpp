#pragma once
#include "engine/async/property.hpp"
#include "engine/draw/sprite.hpp"
#include "engine/records/date_time.hpp"
#include "game/data/api/rewards.hpp"
#include "game/data/api/seasons.hpp"

namespace game::level {
class Episode;
}

namespace game::events {

/// When a live event runs, both ends included.
struct EventTerm {
  EventTerm() = default;
  EventTerm(const EventTerm& other) { *this = other; }
  /// Whoever follows the dates hears of the new ones.
  EventTerm& operator=(const EventTerm& other) {
    StartDate.Set(other.StartDate.Get());
    EndDate.Set(other.EndDate.Get());
    ShowStartDate = other.ShowStartDate;
    return *this;
  }

  Property<DateTime> StartDate, EndDate;
  bool ShowStartDate = false;

  bool IsInTerm(DateTime date) const { return StartDate.Get() <= date && date <= EndDate.Get(); }
  bool IsOver(DateTime date) const { return date > EndDate.Get(); }
};

/// A live event as a season.
struct IEventSeasonConfig : Implements<data::ISeasonConfig> {
  virtual const std::string& GetName() const = 0;
  virtual const EventTerm& GetTerm() const = 0;
};

/// The one event that the player could play now.
struct ICurrentEventLaunchAvailability {
  virtual ~ICurrentEventLaunchAvailability() = default;
  /// Its id.
  virtual std::optional<std::string> CanLaunch() const = 0;
};

/// Gives the passes for events that were bought in the store.
struct IEventPassProvider {
  virtual ~IEventPassProvider() = default;
  /// Once, when the preloader is done.
  virtual void Initialize() = 0;
};

/// The same for more time.
struct IEventExtensionProvider {
  virtual ~IEventExtensionProvider() = default;
  virtual void Initialize() = 0;
};

/// Chooses which hidden objects of a new event level stay.
struct IEventEpisodeInitialHiddenObjectsSetup {
  virtual ~IEventEpisodeInitialHiddenObjectsSetup() = default;
  virtual void Setup(level::Episode& episode, int itemsAmount, int interactiveAmount) = 0;
};

}  // namespace game::events
