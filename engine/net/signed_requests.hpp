#pragma once
#include "engine/net/web.hpp"
#include "engine/records/date_time.hpp"

namespace engine {

// Requests to object storage, signed by the published standard AWS Signature. The body must be empty.

struct AccessKey {
  std::string AccessKeyId, SecretAccessKey;
  BOOST_DESCRIBE_CLASS(AccessKey, (), (AccessKeyId, SecretAccessKey), (), ())
};

/// Version 4: for one region.
struct RegionSigner {
  std::string Service, Region;
  AccessKey Credentials;

  /// Adds the headers that prove who asks. All headers are signed.
  void SignRequest(WebRequest& request, DateTime utcNow) const;
  /// The address with a signature in it: whoever has it can send such a request, with any body, until it ends.
  std::string SignAddress(std::string_view method, std::string_view address, DateTime utcNow, int seconds) const;

 private:
  std::string Sign(const std::string& date, std::string_view text) const;
};

/// Version 4A: for every region.
struct GlobalSigner {
  std::string Service;
  AccessKey Credentials;

  void SignRequest(WebRequest& request, DateTime utcNow) const;
  /// The private key that follows from the access key.
  std::string DeriveKey() const;
};

}  // namespace engine
