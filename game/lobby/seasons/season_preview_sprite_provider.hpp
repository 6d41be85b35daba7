#pragma once
#include "engine/container/implements.hpp"
#include "game/lobby/api/seasons.hpp"

namespace game::lobby {

<<<<<<< HEAD
class SeasonPreviewSpriteProvider final : public Implements<ISeasonPreviewSpriteProvider> {
 public:
  Task<> PreloadSprites(Placement placement) override;
  void Release(Placement placement) override;
  Sprite GetSprite(const LocationSpriteAssetContext& context) const override;

 private:
  /// Both kinds of pictures lie in one sheet.
  std::map<Placement, std::shared_ptr<const Atlas>> _held;
=======
/// The pictures of the seasons that come with the game.
class SeasonPreviewSpriteProvider final : public Implements<ISeasonPreviewSpriteProvider> {
 public:
  Task<> PreloadSprites(Placement placement) override;
  void Release(Placement placement) override {}
  Sprite GetSprite(const LocationSpriteAssetContext& context) const override;

 private:
  std::shared_ptr<const Atlas> _atlas = Atlas::Load("seasons");
>>>>>>> b52b3a4 (Keep a copy of the progress in the player's account)

 public:
  Scope scope;
};

}  // namespace game::lobby
