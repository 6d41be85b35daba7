#include "engine/net/signed_requests.hpp"

#include <cstring>

#include "engine/net/crypto.hpp"

namespace engine {

using namespace std::literals;

namespace {

struct Address {
  explicit Address(std::string_view text) {
    const auto start = text.find("://") + 3, end = std::min(text.find_first_of("/?", start), text.size());
    host = text.substr(start, end - start);
    for (auto [scheme, port] : {std::pair("http://", ":80"), {"https://", ":443"}})
      if (text.starts_with(scheme) && host.ends_with(port)) host.resize(host.size() - std::strlen(port));
    const auto question = std::min(text.find('?', end), text.size());
    path = end == question ? "/" : text.substr(end, question - end);
    query = text.substr(std::min(question + 1, text.size()));
  }
  std::string host, path, query;
};

std::string SortQuery(std::string_view query) {
  std::vector<std::string> values;
  for (std::size_t start = 0, end; start < query.size(); start = end + 1) {
    end = std::min(query.find('&', start), query.size());
    std::string value(query.substr(start, end - start));
    values.push_back(value.find('=') == value.npos ? value + '=' : value);
  }
  std::ranges::sort(values);
  return fmt::format("{}", fmt::join(values, "&"));
}

/// Names in lower case, in their order.
std::map<std::string, std::string> GetSorted(const WebFields& headers) {
  std::map<std::string, std::string> sorted;
  for (auto& [name, value] : headers) {
    std::string key = name;
    std::ranges::transform(key, key.begin(), [](unsigned char c) { return std::tolower(c); });
    sorted[key] = value;
  }
  return sorted;
}

std::string GetSignedHeaders(const WebRequest& request) {
  std::vector<std::string> names;
  for (auto& [name, value] : GetSorted(request.headers)) names.push_back(name);
  return fmt::format("{}", fmt::join(names, ";"));
}

constexpr std::string_view kBodyHash = "X-Amz-Content-SHA256";

void AddHeaders(WebRequest& request, std::string_view service, const std::string& time) {
  request.headers.emplace_back("Host", Address(request.address).host);
  request.headers.emplace_back("X-Amz-Date", time);
  if (service == "s3") request.headers.emplace_back(kBodyHash, ToHex(Sha256("")));
}

/// The request in its one canonical form, which is what is signed.
std::string GetCanonicalRequest(const WebRequest& request, const std::string& bodyHash = ToHex(Sha256(""))) {
  const Address address(request.address);
  std::string headers;
  for (auto& [name, value] : GetSorted(request.headers)) headers += name + ':' + value + '\n';
  return fmt::format("{}\n{}\n{}\n{}\n{}\n{}", request.method, address.path, SortQuery(address.query), headers,
                     GetSignedHeaders(request), bodyHash);
}

std::string GetTextToSign(std::string_view algorithm, const std::string& time, std::string_view scope,
                          const std::string& canonicalRequest) {
  return fmt::format("{}\n{}\n{}\n{}", algorithm, time, scope, ToHex(Sha256(canonicalRequest)));
}

void AddAuthorization(WebRequest& request, std::string_view algorithm, const AccessKey& credentials,
                      std::string_view scope, std::string_view signature) {
  request.headers.emplace_back(
      "Authorization", fmt::format("{} Credential={}/{}, SignedHeaders={}, Signature={}", algorithm,
                                   credentials.AccessKeyId, scope, GetSignedHeaders(request), ToHex(signature)));
}

}  // namespace

void RegionSigner::SignRequest(WebRequest& request, DateTime utcNow) const {
  constexpr std::string_view kAlgorithm = "AWS4-HMAC-SHA256";
  const std::string time = utcNow.ToString("yyyyMMddTHHmmssZ"), date = utcNow.ToString("yyyyMMdd");
  const std::string scope = fmt::format("{}/{}/{}/aws4_request", date, Region, Service);
  AddHeaders(request, Service, time);
  const std::string signature = Sign(date, GetTextToSign(kAlgorithm, time, scope, GetCanonicalRequest(request)));
  AddAuthorization(request, kAlgorithm, Credentials, scope, signature);
}

std::string RegionSigner::Sign(const std::string& date, std::string_view text) const {
  std::string key = "AWS4" + Credentials.SecretAccessKey;
  for (const std::string& part : {date, Region, Service, std::string("aws4_request")}) key = HmacSha256(key, part);
  return HmacSha256(key, text);
}

std::string RegionSigner::SignAddress(std::string_view method, std::string_view address, DateTime utcNow,
                                      int seconds) const {
  constexpr std::string_view kAlgorithm = "AWS4-HMAC-SHA256";
  const std::string time = utcNow.ToString("yyyyMMddTHHmmssZ"), date = utcNow.ToString("yyyyMMdd");
  const std::string scope = fmt::format("{}/{}/{}/aws4_request", date, Region, Service);
  WebRequest request{.address = fmt::format("{}?{}", address,
                                            EncodeForm({{"X-Amz-Algorithm", std::string(kAlgorithm)},
                                                        {"X-Amz-Credential", Credentials.AccessKeyId + "/" + scope},
                                                        {"X-Amz-Date", time},
                                                        {"X-Amz-Expires", std::to_string(seconds)},
                                                        {"X-Amz-SignedHeaders", "host"}})),
                     .method = std::string(method)};
  request.headers.emplace_back("Host", Address(request.address).host);
  const std::string canonical = GetCanonicalRequest(request, "UNSIGNED-PAYLOAD");
  return fmt::format("{}&X-Amz-Signature={}", request.address,
                     ToHex(Sign(date, GetTextToSign(kAlgorithm, time, scope, canonical))));
}

void GlobalSigner::SignRequest(WebRequest& request, DateTime utcNow) const {
  constexpr std::string_view kAlgorithm = "AWS4-ECDSA-P256-SHA256";
  const std::string time = utcNow.ToString("yyyyMMddTHHmmssZ");
  const std::string scope = fmt::format("{}/{}/aws4_request", utcNow.ToString("yyyyMMdd"), Service);
  AddHeaders(request, Service, time);
  request.headers.emplace_back("X-Amz-Region-Set", "*");
  const std::string signature =
      SignWithCurve(DeriveKey(), GetTextToSign(kAlgorithm, time, scope, GetCanonicalRequest(request)));
  AddAuthorization(request, kAlgorithm, Credentials, scope, signature);
}

std::string GlobalSigner::DeriveKey() const {
  // The order of the curve less two: no key may be larger.
  constexpr std::string_view kLargest =
      "\xff\xff\xff\xff\x00\x00\x00\x00\xff\xff\xff\xff\xff\xff\xff\xff"
      "\xbc\xe6\xfa\xad\xa7\x17\x9e\x84\xf3\xb9\xca\xc2\xfc\x63\x25\x4f"sv;
  for (char attempt = 1;; ++attempt) {
    std::string input("\0\0\0\1AWS4-ECDSA-P256-SHA256\0"s + Credentials.AccessKeyId + attempt + "\0\0\1\0"s);
    std::string key = HmacSha256("AWS4A" + Credentials.SecretAccessKey, input);
    if (key > kLargest) continue;
    for (auto digit = key.rbegin(); ++*digit == 0;) ++digit;  // one more, which never overflows
    return key;
  }
}

}  // namespace engine
