#pragma once
#include "engine/log/logger.hpp"

/// Takes the place of the log while it lives and keeps what is logged.
class CapturedLog {
 public:
  CapturedLog() {
    _before = engine::SetLogReceiver([this](const engine::LogEntry& entry) { entries.push_back(entry); });
  }
  ~CapturedLog() { engine::SetLogReceiver(_before); }
  CapturedLog(const CapturedLog&) = delete;
  CapturedLog& operator=(const CapturedLog&) = delete;

  /// The texts, one a line.
  std::string GetText() const {
    std::string text;
    for (const auto& entry : entries) text += entry.text + '\n';
    return text;
  }

  std::vector<engine::LogEntry> entries;

 private:
  engine::LogReceiver _before;
};
