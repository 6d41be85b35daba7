#pragma once
#include "engine/draw/sprite.hpp"
#include "game/assets/api/assets_provider.hpp"
#include "game/data/api/sheets.hpp"
#include "game/tutorials/api/feature_type.hpp"

namespace game::level {
struct EpisodeSettings;
}

namespace game::collections {

/// The items that a season hides.
struct CollectionConfig final : data::SheetData {
  static constexpr data::Sheet kSheet{"CollectionConfig", "CollectionConfigs"};
  std::string SeasonID;
  std::vector<std::string> ItemsIds;
  BOOST_DESCRIBE_CLASS(CollectionConfig, (data::SheetData), (SeasonID, ItemsIds), (), ())
};

/// What a feature has to download before it can be used.
struct IFeatureContentLoader {
  virtual ~IFeatureContentLoader() = default;
  virtual bool IsLoadContent(assets::ContentLoadType type) const = 0;
  virtual Task<> LoadContentAsync(assets::ContentLoadType type, bool handleErrors, Token token = {}) = 0;
  virtual const assets::AssetLoadStatus& GetLoadStatus() const = 0;
  virtual void ReleaseAssets() = 0;
};

/// Finds it; null for features without such content.
struct IFeatureContentLoaderProvider {
  virtual ~IFeatureContentLoaderProvider() = default;
  virtual IFeatureContentLoader* GetContentLoader(tutorials::FeatureType feature) const = 0;
};

/// Loads the pictures of items that the lobby shows.
struct ILobbyAssetsLoader {
  virtual ~ILobbyAssetsLoader() = default;
  virtual Task<> WarmupLobbyAssets() = 0;
  virtual void TryReleaseLobby() = 0;
};

/// The item that lies in a level.
struct ICollectionItemsRulesUserModelController {
  virtual ~ICollectionItemsRulesUserModelController() = default;
  /// Its id, chosen when the level is first entered.
  virtual std::optional<std::string> TryGetItemToSpawn(const level::EpisodeSettings& episode) = 0;
  /// Whether the player has yet to find it.
  virtual bool IsItemSpawnedOnEpisode(const level::EpisodeSettings& episode) const = 0;
};

/// The pictures of items.
struct ICollectionAssetsProvider {
  virtual ~ICollectionAssetsProvider() = default;
  virtual Sprite GetSpriteBig(std::string_view itemId) const = 0;
};

/// How many stars a level may hold.
struct ISeasonsStarsRulesController {
  virtual ~ISeasonsStarsRulesController() = default;
  virtual int GetMaxStarsToSpawnOnEpisode(const level::EpisodeSettings& episode) const = 0;
};

}  // namespace game::collections
