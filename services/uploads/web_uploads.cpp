#include "services/uploads/web_uploads.hpp"

namespace services {

constexpr int kUploadSeconds = 15 * 60, kLinkSeconds = 7 * 24 * 60 * 60;

engine::Task<void> WebUploads::Upload(std::string key, std::string text) {
  if (!HasBucket()) co_return co_await _inner->Upload(std::move(key), std::move(text));
  co_await _web.Send({.address = Sign("PUT", key, kUploadSeconds), .method = "PUT", .body = std::move(text)});
}

std::string WebUploads::GetLink(const std::string& key) const {
  return HasBucket() ? Sign("GET", key, kLinkSeconds) : _inner->GetLink(key);
}

std::string WebUploads::Sign(std::string_view method, const std::string& key, int seconds) const {
  const engine::RegionSigner signer{"s3", _settings.Region, _settings.Credentials};
  return signer.SignAddress(method, _settings.Address + "/" + key, _device.GetUtcTime(), seconds);
}

}  // namespace services
