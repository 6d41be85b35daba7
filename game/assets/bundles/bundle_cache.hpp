#pragma once
#include "engine/container/implements.hpp"
#include "game/assets/bundles/bundles.hpp"
#include "game/assets/bundles/download_settings.hpp"
#include "services/content_server/content_server.hpp"

namespace engine {
class DataFolder;
}

namespace game::assets {

/// Those that are downloaded from the content server, and kept.
class BundleCache final : public Implements<IBundles> {
 public:
  BundleCache(World& world, const DataFolder& data, IContentServer& server, const DownloadSettings& settings);

  std::int64_t GetSize(const std::string& bundle) const override;
  std::int64_t GetReceivedSize(const std::string& bundle) const override;
  Task<> Download(std::string bundle) override;

 private:
  struct Entry {
    Bundle bundle;
    std::filesystem::path folder;
    std::int64_t arriving = 0;  ///< bytes of the parts that are on their way
    bool isFast = false;        ///< by the last part that wasn't just the end of a file
    Task<> download;
  };

  static std::int64_t GetReceivedSize(const Entry& entry, const Bundle::File& file);
  Task<> Download(Entry* entry);
  /// One file after the other, until there is none or one fails; several share the rest.
  Task<> DownloadRest(Entry* entry, std::span<const Bundle::File>* rest);
  Task<> Download(Entry* entry, const Bundle::File* file);
  void RemoveOldVersions(const std::filesystem::path& folder) const;
  /// So that a season asks to be downloaded again, instead of opening without its pictures.
  Task<> RemoveDamaged();

  World& _world;
  IContentServer& _server;
  const DownloadSettings& _settings;
  std::map<std::string, Entry> _entries;

 public:
  Scope scope;
};

}  // namespace game::assets
