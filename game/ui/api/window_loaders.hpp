#pragma once
#include "engine/async/task.hpp"
#include "game/core/api/episode_settings.hpp"

namespace game::ui {

enum class WindowSceneOwner { None, Lobby, Journey, Game, All };
BOOST_DESCRIBE_ENUM(WindowSceneOwner, None, Lobby, Journey, Game, All)

/// Knows which windows are needed where, by the names of their templates.
struct IWindowsAddressesProvider {
  virtual ~IWindowsAddressesProvider() = default;
  /// Those that are needed in all scenes.
  virtual std::vector<std::string> GetCommonWindowsAddresses() const = 0;
  /// Without these, unless all scenes are meant.
  virtual std::vector<std::string> GetWindowsAddressesFor(WindowSceneOwner scene) const = 0;
  /// All that levels of the mode need.
  virtual std::vector<std::string> GetWindowsAddressesForGameMode(level::GameModeType mode) const = 0;
  /// It has buttons where the banner lies, or is no place for ads.
  virtual bool HidesBanner(std::string_view window) const = 0;
};

/// Loads the lobby's windows before its scene opens.
struct ILobbyWindowsLoader {
  virtual ~ILobbyWindowsLoader() = default;
  virtual Task<> Preload() = 0;
  virtual void Release() = 0;
};

/// Loads those of a level.
struct IGameWindowsLoader {
  virtual ~IGameWindowsLoader() = default;
  virtual Task<> Preload(level::GameModeType mode) = 0;
  virtual void Release() = 0;
};

/// Loads those of the journey.
struct IJourneyWindowsLoader {
  virtual ~IJourneyWindowsLoader() = default;
  virtual Task<> Preload() = 0;
  virtual void Release() = 0;
};

}  // namespace game::ui
