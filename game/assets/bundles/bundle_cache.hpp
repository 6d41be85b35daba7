#pragma once
#include "engine/assets/bundles.hpp"
#include "engine/async/task.hpp"
#include "engine/container/implements.hpp"
#include "game/assets/bundles/addressable_variables.hpp"
#include "services/content_server/content_server.hpp"

namespace engine {
class DataFolder;
class World;
}  // namespace engine

namespace game::assets {

/// The bundles on this device. A complete one is read like the content of the build.
class BundleCache {
 public:
  BundleCache(World& world, const DataFolder& data, IContentServer& server, const AddressableVariables& variables);

  std::int64_t GetSize(const std::string& bundle) const;
  /// How much of it is here.
  std::int64_t GetReceivedSize(const std::string& bundle) const;
  /// Goes on where the last attempt ended. A second call joins the first. Throws `DownloadFailed`.
  Task<> Download(std::string bundle);

 private:
  struct Entry {
    Bundle bundle;
    std::filesystem::path folder;
    std::int64_t arriving = 0;  ///< bytes of the part that is on its way
    bool isMounted = false;
    Task<> download;
  };

  static std::int64_t GetReceivedSize(const Entry& entry, const Bundle::File& file);
  Task<> Download(Entry* entry);
  Task<> Download(Entry* entry, const Bundle::File* file);
  void Mount(Entry& entry);
  void RemoveOldVersions(const std::filesystem::path& folder) const;

  World& _world;
  IContentServer& _server;
  const AddressableVariables& _variables;
  std::map<std::string, Entry> _entries;

 public:
  Scope scope;
};

}  // namespace game::assets
