#pragma once
#include "game/core/api/valuable.hpp"

namespace game::currencies {

/// What there is to know about something that the player can own.
struct CatalogueEntry {
  Valuable type;
  std::string_view picture;
  /// Keys of texts: what it is called, and what it is good for, unless that says it already.
  std::string_view name, explanation;
  std::string_view nameInReports;  ///< and in the key of what is said when a booster is first used
};

/// Null where the player can't own it, and for the tickets of events, which have a table of their own.
const CatalogueEntry* FindInCatalogue(const Valuable& type);

}  // namespace game::currencies
