#pragma once
#include "engine/async/task.hpp"
#include "services/local/settings.hpp"

namespace services {

/// What the device shows in place of real ads.
class IAdScreen {
 public:
  virtual ~IAdScreen() = default;
  /// Covers everything, while the game stands still. True if it was seen to its end; only a video can be closed before.
  virtual engine::Task<bool> Play(LocalSettings::Ad ad, bool isVideo) = 0;
  /// A strip of so many pixels at the lower edge; 0 takes it away.
  virtual void ShowBanner(float height) = 0;
};

}  // namespace services
