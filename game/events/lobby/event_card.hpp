#pragma once
#include "game/assets/api/content.hpp"
#include "game/data/api/localization_key.hpp"
#include "game/events/config/event_config.hpp"

namespace game::events {

/// What the card of an event says, and what its button does.
struct EventCard {
  enum class Action { None, Open, Download, Extend };

  /// Its last argument is the time until `Next`, if that is set.
  data::LocalizationKey Text;
  std::string Icon;
  Color TextColor;
  DateTime Next;
  Action Button = Action::None;
  /// The event runs.
  bool IsLive = false;
  bool IsDownloading = false;
  /// Those that can be played come first.
  int Order = 0;
};

/// How an event has ended for the player.
struct Afterwards {
  /// They have seen its end, whatever the dates say.
  bool IsSeen = false;
  /// Not set for who has no more days.
  DateTime ExtendedUntil;
  bool IsExtensionOffered = false;
};

/// `hasLevels` says that nothing else is missing once the content is there.
EventCard DescribeCard(const EventConfigData& event, assets::AssetLoadStatus::Status content, bool hasLevels,
                       DateTime now, const Afterwards& afterwards = {});

}  // namespace game::events
