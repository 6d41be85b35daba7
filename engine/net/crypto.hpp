#pragma once

namespace engine {

/// Bytes of any content travel as `std::string`.
std::string Sha256(std::string_view bytes);
std::string HmacSha256(std::string_view key, std::string_view bytes);

/// 32 bytes that nobody can turn back into the password. Slow on purpose: that also holds up who tries many.
std::string HashPassword(std::string_view password, std::string_view salt);
/// Takes as long for any two texts of the same length, so that nobody learns from the time where they differ.
bool AreSameBytes(std::string_view a, std::string_view b);

/// AES-256 in CBC mode with PKCS#7 padding; the key has 32 bytes, the start vector 16.
std::string EncryptAes(std::string_view key, std::string_view iv, std::string_view plain);
/// Nothing when the bytes were not encrypted with this key.
std::optional<std::string> DecryptAes(std::string_view key, std::string_view iv, std::string_view encrypted);

/// Signatures with the curve P-256: the private key has 32 bytes, the public one 65. Each signature is another one.
std::string GetPublicKey(std::string_view privateKey);
std::string SignWithCurve(std::string_view privateKey, std::string_view bytes);
bool IsSignatureOf(std::string_view publicKey, std::string_view bytes, std::string_view signature);

std::string ToBase64(std::string_view bytes);
std::optional<std::string> FromBase64(std::string_view text);
/// Two lower-case digits a byte.
std::string ToHex(std::string_view bytes);

/// Unpredictable bytes, for keys and identifiers.
std::string RandomBytes(size_t count);

}  // namespace engine
