#pragma once
#include "engine/async/task.hpp"
#include "engine/async/token.hpp"

namespace services {

/// The maker's clock.
class ITimeServer {
 public:
  virtual ~ITimeServer() = default;
  /// A body of exactly `{"timestamp":1700000000}`, in seconds since 1970. Throws `engine::WebError` when there is none.
  virtual engine::Task<std::string> Fetch(engine::Token token = {}) = 0;
};

}  // namespace services
