#pragma once
#include "engine/async/task.hpp"

namespace services {

/// Names this installation to the maker's other services.
class IInstallationIdentity {
 public:
  virtual ~IInstallationIdentity() = default;
  /// A fresh token. Ends cancelled or throws when there is none; throws in the call itself when it can't even start.
  virtual engine::Task<std::string> GetToken() = 0;
};

}  // namespace services
