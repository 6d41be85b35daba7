#pragma once
#include "engine/container/container.hpp"
#include "services/device/device.hpp"
#include "services/uploads/upload_settings.hpp"
#include "services/uploads/uploads.hpp"

namespace services {

/// Puts them into a private bucket, if the profile names one. Everything else is left to the inner one.
class WebUploads final : public engine::Implements<IUploads> {
 public:
  WebUploads(engine::Inner<IUploads> inner, const engine::DataFolder& data, engine::MainQueue& mainQueue,
             IDevice& device)
      : _inner(inner), _settings(UploadSettings::Read(data)), _device(device), _web(mainQueue) {}

  engine::Task<void> Upload(std::string key, std::string text) override;
  std::string GetLink(const std::string& key) const override;

 private:
  /// Nothing leaves the device that isn't encrypted.
  bool HasBucket() const { return !_settings.Address.empty() && _settings.HasKey(); }
  std::string Sign(std::string_view method, const std::string& key, int seconds) const;

  engine::Inner<IUploads> _inner;
  UploadSettings _settings;
  IDevice& _device;
  engine::Web _web;

 public:
  engine::Scope scope;
};

}  // namespace services
