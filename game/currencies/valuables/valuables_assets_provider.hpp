#pragma once
#include "engine/container/implements.hpp"
#include "game/currencies/api/valuables.hpp"

namespace game::currencies {

/// Finds the pictures of valuables in its catalogue.
class ValuablesAssetsProvider final : public Implements<IValuablesAssetsProvider, ITextSpriteProvider> {
 public:
  Sprite GetAmountSprite(const Valuable& type) const override;
  Sprite GetFieldViewSprite(const Valuable& type) const override;
  Sprite GetFlyEffectSprite(const Valuable& type) const override;
  float GetFlyEffectSpriteScaleFactor(const Valuable& type) const override;

  std::string GetTextSprite(const data::IReward& reward) const override;
  std::string GetAdTextSprite() const override;
};

}  // namespace game::currencies
