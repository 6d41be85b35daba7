#pragma once
#include "engine/records/date_time.hpp"

namespace services {

/// The device and the installed program.
class IDevice {
 public:
  virtual ~IDevice() = default;
  /// Stays the same when all preferences are deleted.
  virtual std::string GetId() const = 0;
  virtual std::string GetVersion() const = 0;  ///< of the program
  virtual std::string GetProductName() const = 0;
  virtual std::string GetPlatformName() const = 0;   ///< "Linux"
  virtual std::string GetSystemName() const = 0;     ///< with its version
  virtual std::string GetInstallerName() const = 0;  ///< empty when unknown
  /// The one that the player reads best, "de" or "es-MX"; empty when unknown.
  virtual std::string GetLanguage() const = 0;
  /// What the device's clock says, which the player can set.
  virtual engine::DateTime GetUtcTime() const = 0;
  /// Is there a network?
  virtual bool IsOnline() const = 0;
  /// Where the player gets newer versions.
  virtual void OpenStorePage() = 0;
  /// Where they end their subscriptions.
  virtual void OpenSubscriptionsPage() = 0;
  /// What happens to the player's data.
  virtual void OpenPrivacyPage() = 0;
  virtual void SetClipboard(const std::string& text) = 0;
  virtual std::string GetClipboard() const = 0;
  /// Shows a text over everything for a moment.
  virtual void ShowMessage(const std::string& text) = 0;
};

}  // namespace services
