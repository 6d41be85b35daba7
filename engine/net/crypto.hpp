#pragma once

namespace engine {

/// Bytes of any content travel as `std::string`.
std::string Sha256(std::string_view bytes);
std::string HmacSha256(std::string_view key, std::string_view bytes);

/// AES-256 in CBC mode with PKCS#7 padding; the key has 32 bytes, the start vector 16.
std::string EncryptAes(std::string_view key, std::string_view iv, std::string_view plain);
/// Nothing when the bytes were not encrypted with this key.
std::optional<std::string> DecryptAes(std::string_view key, std::string_view iv, std::string_view encrypted);

std::string ToBase64(std::string_view bytes);
std::optional<std::string> FromBase64(std::string_view text);
/// Two lower-case digits a byte.
std::string ToHex(std::string_view bytes);

/// Unpredictable bytes, for keys and identifiers.
std::string RandomBytes(size_t count);

}  // namespace engine
