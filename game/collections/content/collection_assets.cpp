#include "game/collections/content/collection_assets.hpp"

#include "engine/files/content.hpp"
#include "game/assets/api/requests.hpp"

namespace game::collections {
namespace {

std::string GetName(std::string_view kind, std::string_view itemId) {
  return fmt::format("collectibles/{}{}", kind, itemId);
}

void AddRequests(const std::string& item, std::vector<assets::LoadRequest>& requests) {
  if (!CollectionAssets::HasPictures(item)) return;
  for (auto* kind : {"", "big_", "sh_"}) requests.push_back(assets::At(kind + item, assets::AssetType::Sprite));
}

}  // namespace

bool CollectionAssets::HasPictures(std::string_view itemId) {
  return std::filesystem::exists(FindContent(GetName("big_", itemId) + ".tex"));
}

Sprite CollectionAssets::GetSprite(std::string_view kind, std::string_view itemId) {
  return HasPictures(itemId) ? FindSprite(GetName(kind, itemId)) : Sprite();
}

void CollectionAssets::AddLobbyRequests(std::vector<assets::LoadRequest>& requests) const {
  for (auto& [id, collection] : _configs.GetCollectionsByIds())
    for (auto& rule : collection.ItemSpawnConfig) AddRequests(rule.Item, requests);
}

Task<> CollectionAssets::WarmupEpisodeAssets(std::string seasonId, int episodeNumber) {
  const auto placement = _items.TryGetItemToSpawn({level::GameModeType::Classic, std::move(seasonId), episodeNumber});
  std::vector<assets::LoadRequest> requests;
  if (placement) AddRequests(placement->ItemID, requests);
  return _levelCache.Preload(std::move(requests));
}

}  // namespace game::collections
