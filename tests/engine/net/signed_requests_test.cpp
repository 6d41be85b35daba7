#include "engine/net/signed_requests.hpp"

#include <gtest/gtest.h>

#include "engine/net/crypto.hpp"

namespace engine {
namespace {

std::string GetHeader(const WebRequest& request, std::string_view name) {
  auto found = std::ranges::find(request.headers, name, &std::pair<std::string, std::string>::first);
  return found == request.headers.end() ? "" : found->second;
}

const AccessKey kExample{"AKIDEXAMPLE", "wJalrXUtnFEMI/K7MDENG+bPxRfiCYEXAMPLEKEY"};
const AccessKey kStorageExample{"AKIAIOSFODNN7EXAMPLE", "wJalrXUtnFEMI/K7MDENG/bPxRfiCYEXAMPLEKEY"};

}  // namespace

TEST(SignedRequests, AnAddressIsSignedAsPublished) {
  const RegionSigner storage{"s3", "us-east-1", kStorageExample};
  const std::string address =
      storage.SignAddress("GET", "https://examplebucket.s3.amazonaws.com/test.txt", DateTime(2013, 5, 24), 86400);
  EXPECT_TRUE(address.ends_with("&X-Amz-Signature=aeeed9bbccd4d02ee5c0109b86d86835f995330da4c265957d157751f604d404"))
      << address;
}

/// The examples that were published with the standard.
TEST(SignedRequests, Version4SignsAsPublished) {
  struct Case {
    RegionSigner signer;
    DateTime time;
    WebRequest request;
    std::string signature;
  };
  const RegionSigner general{"service", "us-east-1", kExample};
  const RegionSigner storage{"s3", "us-east-1", kStorageExample};
  const DateTime day(2015, 8, 30, 12, 36, 0), other(2013, 5, 24);
  for (auto& [signer, time, request, signature] : std::vector<Case>{
           {general,
            day,
            {.address = "https://example.amazonaws.com"},
            "5fa00fa31553b73ebf1942676e86291e8372ff2a2260956d9b8aae1d763fbf31"},
           {general,
            day,
            {.address = "https://example.amazonaws.com:443/?Param2=value2&Param1=value1"},
            "b97d918cfa904a5beff61c982a1b6f458b799221646efd99d3219ec94cdf2500"},
           {storage,
            other,
            {.address = "https://examplebucket.s3.amazonaws.com/?lifecycle"},
            "fea454ca298b7da1c68078a5d1bdbfbbe0d65c699e0f91ac7a200a0136783543"},
           {storage,
            other,
            {.address = "https://examplebucket.s3.amazonaws.com/test.txt", .headers = {{"Range", "bytes=0-9"}}},
            "f0e8bdb87c964420e857bd35b5d6ed310bd44f0170aba48dd91039c6036bdb41"},
       }) {
    WebRequest signedRequest = request;
    signer.SignRequest(signedRequest, time);
    EXPECT_TRUE(GetHeader(signedRequest, "Authorization").ends_with("Signature=" + signature)) << request.address;
  }
}

TEST(SignedRequests, Version4ASignsWithTheKeyThatFollowsFromTheAccessKey) {
  const GlobalSigner published{"service", {"AKISORANDOMAASORANDOM", "q+jcrXGc+0zWN6uzclKVhvMmUsIfRPa4rlRandom"}};
  EXPECT_EQ(ToHex(GetPublicKey(published.DeriveKey())),
            "0415d242ceebf8d8169fd6a8b5a746c41140414c3b07579038da06af89190fffcb"
            "0515242cedd82e94799482e4c0514b505afccf2c0c98d6a553bf539f424c5ec0");

  const GlobalSigner signer{"service", kExample};
  WebRequest request{.address = "https://example.amazonaws.com"};
  signer.SignRequest(request, DateTime(2015, 8, 30, 12, 36, 0));
  const std::string hash = ToHex(
      Sha256("GET\n/\n\nhost:example.amazonaws.com\nx-amz-date:20150830T123600Z\nx-amz-region-set:*\n\n"
             "host;x-amz-date;x-amz-region-set\ne3b0c44298fc1c149afbf4c8996fb92427ae41e4649b934ca495991b7852b855"));
  const std::string text = "AWS4-ECDSA-P256-SHA256\n20150830T123600Z\n20150830/service/aws4_request\n" + hash,
                    header = GetHeader(request, "Authorization");
  std::string signature;
  for (auto at = header.rfind('=') + 1; at < header.size(); at += 2)
    signature += char(std::stoi(header.substr(at, 2), nullptr, 16));
  EXPECT_TRUE(IsSignatureOf(GetPublicKey(signer.DeriveKey()), text, signature)) << header;
  EXPECT_FALSE(IsSignatureOf(GetPublicKey(published.DeriveKey()), text, signature));
}

}  // namespace engine
