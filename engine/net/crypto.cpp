#include "engine/net/crypto.hpp"

#include <openssl/core_names.h>
#include <openssl/ec.h>
#include <openssl/evp.h>
#include <openssl/hmac.h>
#include <openssl/param_build.h>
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

template <class T, void (*Free)(T*)>
struct Freed {
  void operator()(T* object) const { Free(object); }
};
template <class T, void (*Free)(T*)>
using Owned = std::unique_ptr<T, Freed<T, Free>>;
using Number = Owned<BIGNUM, &BN_clear_free>;
using Key = Owned<EVP_PKEY, &EVP_PKEY_free>;
using Digest = Owned<EVP_MD_CTX, &EVP_MD_CTX_free>;

constexpr const char* kCurve = "prime256v1";

Key MakeKey(std::string_view publicKey, const BIGNUM* privateKey = nullptr) {
  const Owned<OSSL_PARAM_BLD, &OSSL_PARAM_BLD_free> builder(OSSL_PARAM_BLD_new());
  OSSL_PARAM_BLD_push_utf8_string(builder.get(), OSSL_PKEY_PARAM_GROUP_NAME, kCurve, 0);
  OSSL_PARAM_BLD_push_octet_string(builder.get(), OSSL_PKEY_PARAM_PUB_KEY, publicKey.data(), publicKey.size());
  if (privateKey) OSSL_PARAM_BLD_push_BN(builder.get(), OSSL_PKEY_PARAM_PRIV_KEY, privateKey);
  const Owned<OSSL_PARAM, &OSSL_PARAM_free> parameters(OSSL_PARAM_BLD_to_param(builder.get()));
  const Owned<EVP_PKEY_CTX, &EVP_PKEY_CTX_free> context(EVP_PKEY_CTX_new_from_name(nullptr, "EC", nullptr));
  EVP_PKEY* key = nullptr;
  if (EVP_PKEY_fromdata_init(context.get()) != 1 ||
      EVP_PKEY_fromdata(context.get(), &key, EVP_PKEY_KEYPAIR, parameters.get()) != 1)
    throw std::invalid_argument("not a key of the curve P-256");
  return Key(key);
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

std::string HashPassword(std::string_view password, std::string_view salt) {
  constexpr uint64_t kCost = 1 << 15, kBlock = 8, kLanes = 1, kMostMemory = 64 << 20;
  std::string hash(32, '\0');
  if (EVP_PBE_scrypt(password.data(), password.size(), Bytes(salt), salt.size(), kCost, kBlock, kLanes, kMostMemory,
                     Bytes(hash), hash.size()) != 1)
    throw std::runtime_error("No hash");
  return hash;
}

bool AreSameBytes(std::string_view a, std::string_view b) {
  return a.size() == b.size() && CRYPTO_memcmp(a.data(), b.data(), a.size()) == 0;
}

std::string EncryptAes(std::string_view key, std::string_view iv, std::string_view plain) {
  return Aes(true, key, iv, plain).value();
}

std::optional<std::string> DecryptAes(std::string_view key, std::string_view iv, std::string_view encrypted) {
  return Aes(false, key, iv, encrypted);
}

std::string GetPublicKey(std::string_view privateKey) {
  const Owned<EC_GROUP, &EC_GROUP_free> curve(EC_GROUP_new_by_curve_name(NID_X9_62_prime256v1));
  const Number factor(BN_bin2bn(Bytes(privateKey), int(privateKey.size()), nullptr));
  const Owned<EC_POINT, &EC_POINT_free> point(EC_POINT_new(curve.get()));
  std::string key(65, '\0');
  if (EC_POINT_mul(curve.get(), point.get(), factor.get(), nullptr, nullptr, nullptr) != 1 ||
      EC_POINT_point2oct(curve.get(), point.get(), POINT_CONVERSION_UNCOMPRESSED, Bytes(key), key.size(), nullptr) !=
          65)
    throw std::invalid_argument("not a key of the curve P-256");
  return key;
}

std::string SignWithCurve(std::string_view privateKey, std::string_view bytes) {
  const Number number(BN_bin2bn(Bytes(privateKey), int(privateKey.size()), nullptr));
  const Key key = MakeKey(GetPublicKey(privateKey), number.get());
  const Digest digest(EVP_MD_CTX_new());
  std::string signature(80, '\0');
  size_t size = signature.size();
  if (EVP_DigestSignInit(digest.get(), nullptr, EVP_sha256(), nullptr, key.get()) != 1 ||
      EVP_DigestSign(digest.get(), Bytes(signature), &size, Bytes(bytes), bytes.size()) != 1)
    throw std::runtime_error("No signature");
  signature.resize(size);
  return signature;
}

bool IsSignatureOf(std::string_view publicKey, std::string_view bytes, std::string_view signature) {
  const Key key = MakeKey(publicKey);
  const Digest digest(EVP_MD_CTX_new());
  return EVP_DigestVerifyInit(digest.get(), nullptr, EVP_sha256(), nullptr, key.get()) == 1 &&
         EVP_DigestVerify(digest.get(), Bytes(signature), signature.size(), Bytes(bytes), bytes.size()) == 1;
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
