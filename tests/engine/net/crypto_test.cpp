#include "engine/net/crypto.hpp"

#include <gtest/gtest.h>

using namespace engine;

namespace {

std::string FromHex(std::string_view hex) {
  std::string bytes;
  for (size_t i = 0; i < hex.size(); i += 2) bytes += char(std::stoi(std::string(hex.substr(i, 2)), nullptr, 16));
  return bytes;
}

}  // namespace

TEST(Crypto, HashesAsPublished) {
  EXPECT_EQ(ToHex(Sha256("abc")), "ba7816bf8f01cfea414140de5dae2223b00361a396177a9cb410ff61f20015ad");
  EXPECT_EQ(ToHex(Sha256("")), "e3b0c44298fc1c149afbf4c8996fb92427ae41e4649b934ca495991b7852b855");
  EXPECT_EQ(ToHex(HmacSha256("Jefe", "what do ya want for nothing?")),
            "5bdcc146bf60754e6a042426089575c75a003f089d2739839dec58b964ec3843");
}

TEST(Crypto, HashesPasswordsAsTheToolForThemDoes) {
  EXPECT_EQ(ToBase64(HashPassword("seventeen clovers", "NaCl")), "B7sbvBsCeoJs8KGhIU19agWKxx5hC1/nuUr/0dVEvfc=");
}

TEST(Crypto, EncryptsAsPublishedAndBack) {
  const std::string key = FromHex("603deb1015ca71be2b73aef0857d77811f352c073b6108d72d9810a30914dff4");
  const std::string iv = FromHex("000102030405060708090a0b0c0d0e0f");
  const std::string plain = FromHex("6bc1bee22e409f96e93d7e117393172aae2d8a571e03ac9c9eb76fac45af8e51");
  const std::string encrypted = EncryptAes(key, iv, plain);
  ASSERT_EQ(encrypted.size(), 48u) << "a whole block of padding follows";
  EXPECT_EQ(ToHex(encrypted.substr(0, 32)), "f58c4c04d6e5f1ba779eabfb5f7bfbd69cfc4e967edb808d679f777bc6702c7d");
  EXPECT_EQ(DecryptAes(key, iv, encrypted), plain);

  const std::string otherKey(32, 'x');
  EXPECT_NE(DecryptAes(otherKey, iv, encrypted), plain);
  EXPECT_EQ(DecryptAes(key, iv, encrypted.substr(0, 47)), std::nullopt);
  EXPECT_THROW(EncryptAes("short", iv, plain), std::invalid_argument);
}

TEST(Crypto, Base64) {
  for (const auto& [plain, encoded] : std::map<std::string, std::string>{
           {"", ""}, {"f", "Zg=="}, {"fo", "Zm8="}, {"foo", "Zm9v"}, {"foobar", "Zm9vYmFy"}, {"\xff\xfe", "//4="}}) {
    EXPECT_EQ(ToBase64(plain), encoded);
    EXPECT_EQ(FromBase64(encoded), plain);
  }
  EXPECT_EQ(FromBase64("Zm9"), std::nullopt);
  EXPECT_EQ(FromBase64("Zm9*"), std::nullopt);
}
