#pragma once
#include "engine/scene/world.hpp"
#include "game/characters/api/characters.hpp"
#include "game/core/api/initialization.hpp"
#include "game/journey/api/journey.hpp"

namespace game::journey {

/// Whoever gets a costume on the map has the spell in hand that comes with it.
class CostumeSpell final : public Implements<core::IInitializable<JourneyInitStage>> {
 public:
  CostumeSpell(World& world, characters::IWardrobePurchaseHandler& purchases, characters::IWardrobeItemsFacade& pieces)
      : _world(world), _purchases(purchases), _pieces(pieces) {}
  void Initialization() override;

 private:
  World& _world;
  characters::IWardrobePurchaseHandler& _purchases;
  characters::IWardrobeItemsFacade& _pieces;
  Subscription _onBought;
};

}  // namespace game::journey
