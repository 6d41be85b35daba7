#pragma once
#include "engine/container/implements.hpp"
#include "game/lobby/api/seasons.hpp"

namespace game::lobby {

class SeasonPreviewSpriteProvider final : public Implements<ISeasonPreviewSpriteProvider> {
 public:
  Task<> PreloadSprites(Placement placement) override;
  void Release(Placement placement) override;
  Sprite GetSprite(const LocationSpriteAssetContext& context) const override;

 private:
  /// Both kinds of pictures lie in one sheet.
  std::map<Placement, std::shared_ptr<const Atlas>> _held;

 public:
  Scope scope;
};

}  // namespace game::lobby
