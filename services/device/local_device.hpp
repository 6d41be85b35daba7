#pragma once
#include "engine/container/implements.hpp"
#include "services/device/device.hpp"
#include "services/local/world.hpp"

namespace services {

/// This machine.
class LocalDevice : public engine::Implements<IDevice> {
 public:
  LocalDevice(LocalWorld& world, std::string productName, std::string version);

  std::string GetId() const override { return _id; }
  std::string GetVersion() const override { return _version; }
  std::string GetProductName() const override { return _productName; }
  std::string GetPlatformName() const override;
  std::string GetSystemName() const override;
  std::string GetInstallerName() const override { return _world.GetSettings().device.installer; }
  std::string GetLanguage() const override;
  engine::DateTime GetUtcTime() const override {
    return _world.GetUtcNow().AddSeconds(_world.GetSettings().device.clockOffset);
  }
  bool IsOnline() const override { return _world.GetSettings().device.isOnline; }
  void OpenStorePage() override;
  void OpenSubscriptionsPage() override;
  void OpenPrivacyPage() override;
  void SetClipboard(const std::string& text) override;
  std::string GetClipboard() const override;
  void ShowMessage(const std::string& text) override;

 private:
  LocalWorld& _world;
  std::string _productName, _version, _id;
};

}  // namespace services
