#pragma once
#include "engine/container/implements.hpp"
#include "game/platform/api/encryptor.hpp"
#include "services/uploads/upload_settings.hpp"

namespace game::platform {

/// Equal texts stay equal: the start is the same for all documents, as their readers expect it.
class SymmetricEncryptor final : public Implements<IEncryptor> {
 public:
  explicit SymmetricEncryptor(const DataFolder& data) : _settings(UploadSettings::Read(data)) {}
  std::string Encrypt(std::string_view text) const override;
  std::optional<std::string> Decrypt(std::string_view text) const override;

 private:
  UploadSettings _settings;
};

}  // namespace game::platform
