#pragma once
#include "engine/async/property.hpp"
#include "engine/async/task.hpp"

namespace services {

enum class ConsentKind { Unknown, Standard, Detailed };

/// The form in which the player decides who may know them, and what was decided.
///
/// The services that report, show ads or tell advertisers of players read it themselves, before their first call and
/// after each change.
class IConsent {
 public:
  virtual ~IConsent() = default;
  virtual ConsentKind GetKind() const = 0;
  virtual bool IsAvailable() const = 0;
  virtual bool IsOpen() const = 0;
  /// Ends when the player closes the form; false when it could not be shown.
  virtual engine::Task<bool> Show() = 0;
  /// Nothing as long as the player hasn't said anything.
  virtual const engine::Property<std::optional<bool>>& GetAnswer() const = 0;

  /// Whether others may learn the id of the device, or that for advertising. Where there is a form, only after a yes.
  bool AllowsIds() const { return GetKind() != ConsentKind::Detailed || GetAnswer().Get() == true; }
};

}  // namespace services
