#include "game/level/factory/gameplay_assets_provider.hpp"

namespace game::level {

Task<AssetHandle> GameplayAssetsProvider::Load(std::string address, AssetKind kind, std::string id) {
  auto [found, isNew] = _loads.try_emplace(address);
  if (isNew) found->second = {id, _assets.Fetch({{id}, kind})};
  AssetHandle loaded = co_await found->second.task;
  if (!loaded) _loads.erase(address);  // it may arrive later
  co_return loaded;
}

Task<Object*> GameplayAssetsProvider::LoadTemplateAsync(std::string address) {
  AssetHandle loaded = co_await Load(address, AssetKind::Template, address);
  if (auto* root = _assets.Get<Object>(loaded)) co_return root;
  throw std::runtime_error(fmt::format("there is no level \"{}\"", address));
}

Task<Sprite> GameplayAssetsProvider::LoadSpriteAsync(std::string address) {
  AssetHandle loaded = co_await Load(address, AssetKind::Sprite, "items/" + address);
  auto* sprite = _assets.Get<Sprite>(loaded);
  co_return sprite ? *sprite : Sprite::Missing(address);
}

void GameplayAssetsProvider::Release(const std::string& address) {
  if (auto loading = _loads.extract(address)) _assets.Release(loading.mapped().id);
}

void GameplayAssetsProvider::CleanUp() {
  for (auto& [address, loading] : std::exchange(_loads, {})) _assets.Release(loading.id);
}

}  // namespace game::level
