#pragma once
#include "engine/container/implements.hpp"
#include "game/assets/bundles/bundles.hpp"

namespace services {
class IAssetDelivery;
}

namespace game::assets {

/// Whether the store delivers the bundles in place of the content server. Fixed when the game is built.
struct PadFeatureFlag {
  bool IsEnabled = false;
  BOOST_DESCRIBE_CLASS(PadFeatureFlag, (), (IsEnabled), (), ())

  static PadFeatureFlag Read(const std::filesystem::path& contentFolder);
};

/// Those that the store delivers.
class DeliveredBundles final : public Implements<IBundles> {
 public:
  DeliveredBundles(World& world, IAssetDelivery& delivery);

  std::int64_t GetSize(const std::string& bundle) const override { return _entries.at(bundle).size; }
  std::int64_t GetReceivedSize(const std::string& bundle) const override;
  Task<> Download(std::string bundle) override;

 private:
  struct Entry {
    std::int64_t size = 0, arriving = 0;
    Task<> download;
  };
  Task<> Fetch(std::string bundle);

  World& _world;
  IAssetDelivery& _delivery;
  std::map<std::string, Entry> _entries;

 public:
  Scope scope;
};

}  // namespace game::assets
