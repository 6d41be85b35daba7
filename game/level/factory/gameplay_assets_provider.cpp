#include "game/level/factory/gameplay_assets_provider.hpp"

#include "engine/async/waits.hpp"
#include "engine/draw/texture.hpp"
#include "engine/render/sprite_renderer.hpp"

namespace game::level {

Task<Object*> GameplayAssetsProvider::LoadTemplateAsync(std::string address) {
  Object* root = _world.templates.Get(address);
  if (!root) throw std::runtime_error(fmt::format("there is no level \"{}\"", address));
  _templates.insert(address);
  for (auto* renderer : root->FindAll<SpriteRenderer>(Search::All))
    if (Sprite sprite = renderer->GetSprite(); sprite && !sprite.GetTexture()->IsReady())
      co_await Until([sprite] { return sprite.GetTexture()->IsReady(); });
  co_return root;
}

Task<Sprite> GameplayAssetsProvider::LoadSpriteAsync(std::string address) {
  auto [found, isNew] = _sprites.try_emplace(address);
  if (isNew) found->second = FindSprite("items/" + address);
  Sprite sprite = found->second;
  if (!sprite.GetTexture()->IsReady()) co_await Until([sprite] { return sprite.GetTexture()->IsReady(); });
  co_return sprite;
}

void GameplayAssetsProvider::Release(const std::string& address) {
  _sprites.erase(address);
  if (_templates.erase(address)) _world.templates.Drop(address);
}

void GameplayAssetsProvider::CleanUp() {
  for (auto& address : std::exchange(_templates, {})) _world.templates.Drop(address);
  _sprites.clear();
}

}  // namespace game::level
