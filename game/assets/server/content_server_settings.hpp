#pragma once
#include "engine/files/data_folder.hpp"
#include "engine/net/signed_requests.hpp"
#include "engine/records/ordered_map.hpp"
#include "game/game.hpp"

namespace game::assets {

/// Where content is downloaded from, and with which keys. None come with the game: `content_server.json` in the data
/// folder has them. Without it, a folder on this machine stands in for the server.
struct ContentServerSettings {
  /// The server of debug builds, "https://…" without a slash at the end.
  std::string DevelopmentHost;
  /// The address that leads to the nearest region.
  std::string MultiRegionHost;
  /// The name that all buckets begin with, and what follows it in each region, if anything does.
  std::string BaseBucket;
  OrderedMap<std::string, std::string> RegionSuffixes;
  /// Of the storage service.
  std::string Domain;
  AccessKey Credentials;
  BOOST_DESCRIBE_CLASS(ContentServerSettings, (),
                       (DevelopmentHost, MultiRegionHost, BaseBucket, RegionSuffixes, Domain, Credentials), (), ())

  static ContentServerSettings Read(const DataFolder& data);

  /// The address of a region's bucket; one without a bucket gets that of "eu-central-1".
  std::string GetHost(std::string_view region) const;
};

}  // namespace game::assets
