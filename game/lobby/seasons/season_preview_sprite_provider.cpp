#include "game/lobby/seasons/season_preview_sprite_provider.hpp"

#include "engine/async/waits.hpp"

namespace game::lobby {

Task<> SeasonPreviewSpriteProvider::PreloadSprites(Placement placement) {
  auto atlas = _held[placement] = Atlas::Load("seasons");
  if (!atlas->IsReady()) co_await Until([atlas] { return atlas->IsReady(); });
}

void SeasonPreviewSpriteProvider::Release(Placement placement) { _held.erase(placement); }

Sprite SeasonPreviewSpriteProvider::GetSprite(const LocationSpriteAssetContext& context) const {
  std::string_view kind = context.Placement == Placement::Rect ? "card" : "round";
  return FindSprite(fmt::format("seasons/{}-{}{}", context.SeasonID, kind, context.Colored ? "" : "-grey"));
}

}  // namespace game::lobby
