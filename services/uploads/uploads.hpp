#pragma once
#include "engine/async/task.hpp"

namespace services {

/// Where the maker's help desk finds what a player has sent. Nobody else can read it.
class IUploads {
 public:
  virtual ~IUploads() = default;
  /// Replaces what was there. Throws if the storage doesn't take it.
  virtual engine::Task<void> Upload(std::string key, std::string text) = 0;
  /// Opens it for a week, also if it arrives later.
  virtual std::string GetLink(const std::string& key) const = 0;
};

}  // namespace services
