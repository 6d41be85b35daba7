#pragma once
#include "engine/async/signal.hpp"
#include "engine/records/ordered_map.hpp"
#include "game/game.hpp"

namespace game::player_data {

/// The whole progress as it is saved, unread: the JSON of each part by its key.
struct SavedProgress {
  OrderedMap<std::string, std::string> Containers;
};

enum class ProgressSourceType { Local = 1, Cloud };

/// Turns the progress into one text and back.
struct IUserDataSerializationService {
  virtual ~IUserDataSerializationService() = default;
  virtual std::string Serialize(const SavedProgress& progress, ProgressSourceType source) = 0;
  /// Brings old saved games up to date. Throws if the text is none.
  virtual SavedProgress Deserialize(std::string_view text, ProgressSourceType source) = 0;
  /// Tells each text that was made.
  virtual const Signal<std::string, ProgressSourceType>& OnSerialized() const = 0;
};

}  // namespace game::player_data
