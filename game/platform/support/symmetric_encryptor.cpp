#include "game/platform/support/symmetric_encryptor.hpp"

#include "engine/net/crypto.hpp"

namespace game::platform {

std::string SymmetricEncryptor::Encrypt(std::string_view text) const {
  if (!_settings.HasKey()) return std::string(text);
  return ToBase64(EncryptAes(_settings.EncryptionKey, _settings.EncryptionStart, text));
}

std::optional<std::string> SymmetricEncryptor::Decrypt(std::string_view text) const {
  const auto bytes = FromBase64(text);
  if (!bytes || !_settings.HasKey()) return std::nullopt;
  return DecryptAes(_settings.EncryptionKey, _settings.EncryptionStart, *bytes);
}

}  // namespace game::platform
