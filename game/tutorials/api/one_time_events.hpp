#pragma once
#include "game/game.hpp"

namespace game::tutorials {

/// Remembers with the progress what happens only once in a player's life.
struct IOneTimeEventsProvider {
  virtual ~IOneTimeEventsProvider() = default;
  virtual bool IsCompleted(std::string_view id) const = 0;
  /// Saves.
  virtual void Complete(std::string_view id) = 0;
};

/// Those that have happened.
struct OneTimeEventsUserModel {
  std::vector<std::string> CompletedEvents;

  bool IsCompleted(std::string_view id) const {
    return std::ranges::find(CompletedEvents, id) != CompletedEvents.end();
  }
  void MarkCompleted(std::string id) {
    if (!IsCompleted(id)) CompletedEvents.push_back(std::move(id));
  }

  BOOST_DESCRIBE_CLASS(OneTimeEventsUserModel, (), (CompletedEvents), (), ())
};

}  // namespace game::tutorials
