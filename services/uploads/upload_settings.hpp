#pragma once
#include "engine/files/data_folder.hpp"
#include "engine/net/aws_signature.hpp"

namespace services {

/// Where uploads go, and with which keys. None come with the game: `uploads.json` in the data folder has them. Without
/// it, a folder on this machine stands in for the storage.
struct UploadSettings {
  /// Of the bucket, "https://…" without a slash at the end.
  std::string Address;
  std::string Region;
  engine::AwsCredentials Credentials;
  /// 32 and 16 characters, with which documents are encrypted before they leave the device.
  std::string EncryptionKey, EncryptionStart;
  BOOST_DESCRIBE_CLASS(UploadSettings, (), (Address, Region, Credentials, EncryptionKey, EncryptionStart), (), ())

  bool HasKey() const { return EncryptionKey.size() == 32 && EncryptionStart.size() == 16; }
  static UploadSettings Read(const engine::DataFolder& data);
};

}  // namespace services
