#include "engine/net/crypto.hpp"

#include <openssl/evp.h>
#include <openssl/hmac.h>
#include <openssl/rand.h>

namespace engine {
namespace {

const unsigned char* Bytes(std::string_view text) { return reinterpret_cast<const unsigned char*>(text.data()); }
unsigned char* Bytes(std::string& text) { return reinterpret_cast<unsigned char*>(text.data()); }

// Both directions of the cipher; nothing when the bytes don't fit the key.
std::optional<std::string> Aes(bool encrypt, std::string_view key, std::string_view iv, std::string_view input) {
  if (key.size() != 32 || iv.size() != 16) throw std::invalid_argument("AES-256 needs 32 bytes of key and 16 to start");
  const std::unique_ptr<EVP_CIPHER_CTX, decltype(&EVP_CIPHER_CTX_free)> context(EVP_CIPHER_CTX_new(),
                                                                                &EVP_CIPHER_CTX_free);
  std::string output(input.size() + 16, '\0');
  int length = 0, rest = 0;
  const bool done = EVP_CipherInit_ex(context.get(), EVP_aes_256_cbc(), nullptr, Bytes(key), Bytes(iv), encrypt) &&
                    EVP_CipherUpdate(context.get(), Bytes(output), &length, Bytes(input), int(input.size())) &&
                    EVP_CipherFinal_ex(context.get(), Bytes(output) + length, &rest);
  if (!done) return {};
  output.resize(size_t(length + rest));
  return output;
}

}  // namespace

std::string Sha256(std::string_view bytes) {
  std::string hash(32, '\0');
  EVP_Digest(bytes.data(), bytes.size(), Bytes(hash), nullptr, EVP_sha256(), nullptr);
  return hash;
}

std::string HmacSha256(std::string_view key, std::string_view bytes) {
  std::string hash(32, '\0');
  HMAC(EVP_sha256(), key.data(), int(key.size()), Bytes(bytes), bytes.size(), Bytes(hash), nullptr);
  return hash;
}

std::string EncryptAes(std::string_view key, std::string_view iv, std::string_view plain) {
  return Aes(true, key, iv, plain).value();
}

std::optional<std::string> DecryptAes(std::string_view key, std::string_view iv, std::string_view encrypted) {
  return Aes(false, key, iv, encrypted);
}

std::string ToBase64(std::string_view bytes) {
  std::string text((bytes.size() + 2) / 3 * 4 + 1, '\0');  // one more for the end mark that is written
  text.resize(size_t(EVP_EncodeBlock(Bytes(text), Bytes(bytes), int(bytes.size()))));
  return text;
}

std::optional<std::string> FromBase64(std::string_view text) {
  const size_t padding = text.ends_with("==") ? 2 : text.ends_with("=") ? 1 : 0;
  std::string bytes(text.size() / 4 * 3, '\0');
  if (text.size() % 4 != 0 || EVP_DecodeBlock(Bytes(bytes), Bytes(text), int(text.size())) != int(bytes.size()))
    return {};
  bytes.resize(bytes.size() - padding);
  return bytes;
}

std::string ToHex(std::string_view bytes) {
  std::string text;
  for (const char byte : bytes) fmt::format_to(std::back_inserter(text), "{:02x}", static_cast<unsigned char>(byte));
  return text;
}

std::string RandomBytes(size_t count) {
  std::string bytes(count, '\0');
  if (RAND_bytes(Bytes(bytes), int(count)) != 1) throw std::runtime_error("No random bytes");
  return bytes;
}

}  // namespace engine
