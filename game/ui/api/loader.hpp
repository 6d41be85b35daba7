#pragma once
#include "engine/async/progress.hpp"
#include "game/game.hpp"

namespace game::ui {

/// Which tips a loading screen shows.
enum class TipsGameMode { None, Classic, Event, Journey };
BOOST_DESCRIBE_ENUM(TipsGameMode, None, Classic, Event, Journey)

/// The loading screen.
struct ILoaderService {
  virtual ~ILoaderService() = default;
  virtual bool IsActive() const = 0;
  /// Shows it with a bar that follows the progress. Ends with the work, and throws its error.
  virtual Task<> RunAsync(Progress progress, TipsGameMode tips, bool autoDisableLoaderView = true) = 0;
  /// Harmless when it isn't shown.
  virtual void DisableLoaderView() = 0;
};

/// A line of text on the loading screen, which says why it takes longer.
struct ILoaderContext {
  virtual ~ILoaderContext() = default;
  /// The text of a key. It is shown until it is switched off.
  virtual void SetText(std::string key) = 0;
  virtual void SetActiveText(bool isActive) = 0;
};

/// Loads the tips of the loading screen; without them there are none.
struct IPreloaderTipLoadAssetProvider {
  virtual ~IPreloaderTipLoadAssetProvider() = default;
  virtual Task<> PreloadAllAssets() = 0;
};

}  // namespace game::ui
