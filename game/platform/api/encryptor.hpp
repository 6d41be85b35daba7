#pragma once
#include "game/game.hpp"

namespace game::platform {

/// Makes documents unreadable for whoever doesn't have the key. Without a key, texts stay as they are.
struct IEncryptor {
  virtual ~IEncryptor() = default;
  virtual std::string Encrypt(std::string_view text) const = 0;
  /// Nothing if it was not encrypted with this key.
  virtual std::optional<std::string> Decrypt(std::string_view text) const = 0;
};

}  // namespace game::platform
