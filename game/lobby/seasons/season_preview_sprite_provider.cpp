#include "game/lobby/seasons/season_preview_sprite_provider.hpp"

#include "game/assets/api/content_label.hpp"

namespace game::lobby {

Task<> SeasonPreviewSpriteProvider::PreloadSprites(Placement placement) {
  using Label = assets::ContentLabel;
  const char* shape = placement == Placement::Rect ? "Rect" : "Circular";
  return _assets.PreloadAssetsAsync(
      _holders[placement],
      {assets::LoadRequest::CreateMultiple({Label::kSeasonPreview, Label::kLocal, shape}, assets::AssetType::Sprite)});
}

void SeasonPreviewSpriteProvider::Release(Placement placement) { _assets.ReleaseAll(_holders[placement]); }

Sprite SeasonPreviewSpriteProvider::GetSprite(const LocationSpriteAssetContext& context) const {
  std::string_view kind = context.Placement == Placement::Rect ? "card" : "round";
  auto name = fmt::format("{}-{}{}", context.SeasonID, kind, context.Colored ? "" : "-grey");
  return _assets.HasAsset<Sprite>(name) ? *_assets.GetAsset<Sprite>(name) : Sprite::Missing(name);
}

}  // namespace game::lobby
