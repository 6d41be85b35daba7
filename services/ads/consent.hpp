#pragma once
#include "engine/async/task.hpp"

namespace services {

enum class ConsentKind { Unknown, Standard, Detailed };

/// The form in which the player decides about personalised ads.
class IConsent {
 public:
  virtual ~IConsent() = default;
  virtual ConsentKind GetKind() const = 0;
  virtual bool IsAvailable() const = 0;
  virtual bool IsOpen() const = 0;
  /// Ends when the player closes the form; false when it could not be shown.
  virtual engine::Task<bool> Show() = 0;
};

}  // namespace services
