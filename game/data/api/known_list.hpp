#pragma once
#include "engine/log/logger.hpp"
#include "engine/records/json.hpp"
#include "game/game.hpp"

namespace game::data {

/// A list from afar. It may name what only a newer version of the game knows; that is left out.
template <class T>
struct KnownList : std::vector<T> {
  using std::vector<T>::vector;
};

}  // namespace game::data

template <class T>
struct engine::Codec<game::data::KnownList<T>> {
  static void Read(game::data::KnownList<T>& list, const Json& json) {
    list.clear();
    for (const Json& item : detail::AsArray(json)) {
      T value{};
      try {
        Codec<T>::Read(value, item);
      } catch (const std::exception& error) {
        Log(LogLevel::Warning, fmt::format("left out of a list: {}", error.what()));
        continue;
      }
      list.push_back(value);
    }
  }
  static void Write(const game::data::KnownList<T>& list, std::string& out) { Codec<std::vector<T>>::Write(list, out); }
};
