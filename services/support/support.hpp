#pragma once

namespace services {

/// The maker's help desk.
class ISupport {
 public:
  virtual ~ISupport() = default;
  virtual void SetUp(const std::string& appId, const std::string& domain) = 0;
  /// Opens the help page with facts about the player; false when there is none, so that the caller can offer mail.
  virtual bool OpenHelp(const boost::json::object& facts) = 0;
  /// Opens the player's mail program.
  virtual bool OpenMail(const std::string& address, const std::string& subject, const std::string& body) = 0;
};

}  // namespace services
