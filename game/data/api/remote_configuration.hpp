#pragma once
#include "engine/async/task.hpp"
#include "game/game.hpp"

namespace game::data {

/// Settings that can be changed from afar. A model is a described record with its defaults and a
/// `static constexpr std::string_view kKey`. If it has a member `Version`, the newest one is kept on the device.
/// `content/settings.json` says what holds in this game until the server says otherwise. `BindRemoteModel<Model>` makes
/// it known.
template <class Model>
struct IRemoteModelProvider {
  virtual ~IRemoteModelProvider() = default;
  /// Ask for it at each use: it is replaced during the start.
  virtual const Model& GetModel() const = 0;
};

/// Base of models that switch something on.
struct StatusCachedRemoteModel {
  std::string Version = "0.0.1";
  bool IsEnabled = false;
  BOOST_DESCRIBE_CLASS(StatusCachedRemoteModel, (), (Version, IsEnabled), (), ())
};

/// Gets the remote values once, at the start of the game.
struct IRemoteConfigFetcher {
  virtual ~IRemoteConfigFetcher() = default;
  /// Ends in any case; without an answer the values stay as they were.
  virtual Task<> FetchAsync() = 0;
};

/// Says under which key a value lies on the server.
struct IGenericKeyFactory {
  virtual ~IGenericKeyFactory() = default;
  virtual std::string Create(std::string_view key) const = 0;
  virtual bool IsDevelopment() const = 0;
};

}  // namespace game::data
