#include "game/assets/server/content_server_settings.hpp"

#include "engine/async/errors.hpp"
#include "engine/records/json.hpp"

namespace game::assets {

ContentServerSettings ContentServerSettings::Read(const DataFolder& data) {
  ContentServerSettings settings;
  CallGuarded([&] {
    if (const auto text = data.Read("content_server.json")) ReadJson(settings, *text);
  });
  return settings;
}

std::string ContentServerSettings::GetHost(std::string_view region) const {
  const auto suffix = RegionSuffixes.find(std::string(region));
  if (suffix == RegionSuffixes.end()) return fmt::format("https://{}.s3.eu-central-1.{}", BaseBucket, Domain);
  return fmt::format("https://{}{}{}.s3.{}.{}", BaseBucket, suffix->second.empty() ? "" : "-", suffix->second, region,
                     Domain);
}

}  // namespace game::assets
