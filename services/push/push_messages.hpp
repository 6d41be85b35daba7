#pragma once
#include "engine/async/signal.hpp"

namespace services {

struct PushMessage {
  std::string sender;
  boost::json::object data;
};

/// Messages that the maker sends to the device.
class IPushMessages {
 public:
  virtual ~IPushMessages() = default;
  /// Begins to listen; the token follows.
  virtual void Start() = 0;
  virtual const engine::Signal<std::string>& TokenReceived() const = 0;
  virtual const engine::Signal<PushMessage>& MessageReceived() const = 0;
};

}  // namespace services
