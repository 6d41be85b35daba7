#pragma once
#include "engine/async/task.hpp"

namespace services {

/// Windows for what the device would show over the game: payment sheets, ads, short messages.
class IPrompt {
 public:
  virtual ~IPrompt() = default;
  /// Ends with the index of the player's answer.
  virtual engine::Task<int> Ask(std::string title, std::vector<std::string> answers) = 0;
  /// Shows a text for a moment.
  virtual void Say(const std::string& text) = 0;
};

}  // namespace services
