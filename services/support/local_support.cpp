#include "services/support/local_support.hpp"

#include "engine/net/web.hpp"

namespace services {

void LocalSupport::SetUp(const std::string& appId, const std::string& domain) {
  _world.Record("support", "set up", {{"appId", appId}, {"domain", domain}});
}

bool LocalSupport::OpenHelp(const boost::json::object& facts) {
  if (!_world.GetSettings().support.hasHelpPage) return false;
  _world.Record("support", "help", facts);
  _world.ShowPage("device_page_help");
  return true;
}

bool LocalSupport::OpenMail(const std::string& address, const std::string& subject, const std::string& body) {
  _world.Record("support", "mail", {{"address", address}, {"subject", subject}, {"body", body}});
  return engine::OpenAddress("mailto:" + address + "?" + engine::EncodeForm({{"subject", subject}, {"body", body}}));
}

}  // namespace services
