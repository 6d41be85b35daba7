#include "game/lobby/seasons/season_preview_sprite_provider.hpp"

#include "engine/async/waits.hpp"

namespace game::lobby {

<<<<<<< HEAD
Task<> SeasonPreviewSpriteProvider::PreloadSprites(Placement placement) {
  auto atlas = _held[placement] = Atlas::Load("seasons");
  if (!atlas->IsReady()) co_await Until([atlas] { return atlas->IsReady(); });
}

void SeasonPreviewSpriteProvider::Release(Placement placement) { _held.erase(placement); }

Sprite SeasonPreviewSpriteProvider::GetSprite(const LocationSpriteAssetContext& context) const {
  std::string_view kind = context.Placement == Placement::Rect ? "card" : "round";
  return FindSprite(fmt::format("seasons/{}-{}{}", context.SeasonID, kind, context.Colored ? "" : "-grey"));
=======
Task<> SeasonPreviewSpriteProvider::PreloadSprites(Placement) {
  co_await Until([this] { return _atlas->IsReady(); });
}

Sprite SeasonPreviewSpriteProvider::GetSprite(const LocationSpriteAssetContext& context) const {
  const std::string_view form = context.Placement == Placement::Rect ? "-card"
                                : context.Colored                    ? "-round"
                                                                     : "-round-grey";
  const Sprite sprite = _atlas->Find(context.SeasonID + std::string(form));
  return sprite ? sprite : Sprite::Missing(context.SeasonID);
>>>>>>> b52b3a4 (Keep a copy of the progress in the player's account)
}

}  // namespace game::lobby
