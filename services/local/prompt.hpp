#pragma once
#include "engine/async/task.hpp"
#include "engine/records/format.hpp"

namespace services {

/// Something that the device asks the player. All texts are keys.
struct Question {
  std::string text;
  std::vector<engine::FormatValue> arguments = {};
  std::vector<std::string> answers;
  /// Lines above the answers: a text, and what stands behind it.
  std::vector<std::pair<std::string, std::string>> list = {};
};

/// What the device shows over the game: payment sheets, requests, short messages.
class IPrompt {
 public:
  virtual ~IPrompt() = default;
  /// Ends with the index of the player's answer; the last one is what going back means.
  virtual engine::Task<int> Ask(Question question) = 0;
  /// Shows a text for a moment.
  virtual void Say(const std::string& text) = 0;
  /// What the key means in the player's language.
  virtual std::string GetText(const std::string& key) const { return key; }
  /// Its code.
  virtual std::string GetLanguage() const = 0;
};

}  // namespace services
