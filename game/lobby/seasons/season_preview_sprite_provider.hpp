#pragma once
#include "engine/container/implements.hpp"
#include "game/assets/api/assets_provider.hpp"
#include "game/lobby/api/seasons.hpp"

namespace game::lobby {

class SeasonPreviewSpriteProvider final : public Implements<ISeasonPreviewSpriteProvider> {
 public:
  explicit SeasonPreviewSpriteProvider(assets::IAssetsProvider& assets) : _assets(assets) {}

  Task<> PreloadSprites(Placement placement) override;
  void Release(Placement placement) override;
  Sprite GetSprite(const LocationSpriteAssetContext& context) const override;

 private:
  struct Holder final : Implements<assets::IAssetsHolder> {};

  assets::IAssetsProvider& _assets;
  std::map<Placement, Holder> _holders;

 public:
  Scope scope;
};

}  // namespace game::lobby
