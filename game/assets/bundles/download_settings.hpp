#pragma once
#include "game/game.hpp"

namespace game::assets {

/// Settings of all downloads, which the choice of the content server makes.
struct DownloadSettings {
  /// Where the bundles lie. Empty: in the folder that stands in for a server.
  std::string RemoteLoadPath;

  std::string GetAddress(const std::string& file) const {
    return RemoteLoadPath.empty() ? file : RemoteLoadPath + '/' + file;
  }
};

}  // namespace game::assets
