#pragma once
#include "game/assets/api/preloaders.hpp"
#include "game/collections/model/collection_items_controller.hpp"
#include "game/level/api/game_factory.hpp"
#include "game/level/api/warmup_cache.hpp"

namespace game::collections {

/// The pictures of items. They are downloaded: there is none of an item whose season is not on the device.
class CollectionAssets final : public Implements<assets::IAssetsLoadRequestsContainer, level::IEpisodeAssetsLoader> {
 public:
  CollectionAssets(const ICollectionConfigsProvider& configs, CollectionItemsController& items,
                   level::IWarmupCache& levelCache)
      : _configs(configs), _items(items), _levelCache(levelCache) {}

  static bool HasPictures(std::string_view itemId);
  /// As it lies in a level.
  static Sprite GetSpriteField(std::string_view itemId) { return GetSprite("", itemId); }
  static Sprite GetSpriteBig(std::string_view itemId) { return GetSprite("big_", itemId); }
  static Sprite GetSpriteShadow(std::string_view itemId) { return GetSprite("sh_", itemId); }

  void AddLobbyRequests(std::vector<assets::LoadRequest>& requests) const override;
  Task<> WarmupEpisodeAssets(std::string seasonId, int episodeNumber) override;
  void TryReleasePreviousEpisode() override { _levelCache.TryReleaseUnused(); }
  void TryReleaseEpisodeAssets() override { _levelCache.TryReleaseAll(); }

 private:
  static Sprite GetSprite(std::string_view kind, std::string_view itemId);

  const ICollectionConfigsProvider& _configs;
  CollectionItemsController& _items;
  level::IWarmupCache& _levelCache;

 public:
  Scope scope;
};

}  // namespace game::collections
