#pragma once
#include "engine/files/data_folder.hpp"
#include "engine/net/signed_requests.hpp"

namespace services {

/// How players reach the help desk: where uploads go and with which keys, and where mails do. None of it comes with the
/// game: `uploads.json` in the data folder has it. Without that, a folder on this machine stands in for the storage.
struct UploadSettings {
  /// Of the bucket, "https://…" without a slash at the end.
  std::string Address;
  std::string Region;
  engine::AccessKey Credentials;
  /// 32 and 16 characters, with which documents are encrypted before they leave the device.
  std::string EncryptionKey, EncryptionStart;
  /// For mails, where there is no help page; without it there are none.
  std::string MailAddress;
  BOOST_DESCRIBE_CLASS(UploadSettings, (), (Address, Region, Credentials, EncryptionKey, EncryptionStart, MailAddress),
                       (), ())

  bool HasKey() const { return EncryptionKey.size() == 32 && EncryptionStart.size() == 16; }
  static UploadSettings Read(const engine::DataFolder& data);
};

}  // namespace services
