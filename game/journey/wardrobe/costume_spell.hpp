#pragma once
#include "game/characters/api/characters.hpp"
#include "game/core/api/initialization.hpp"
#include "game/journey/api/journey.hpp"
#include "game/journey/api/progress.hpp"
#include "game/player_data/api/avatar.hpp"
#include "game/player_data/api/user_data.hpp"

namespace game::journey {

/// Whoever gets a costume on the map has the spell in hand that comes with it. What the hand holds is the current
/// spell.
class CostumeSpell final : public Implements<core::IInitializable<JourneyInitStage>> {
 public:
  CostumeSpell(characters::IWardrobePurchaseHandler& purchases, characters::IWardrobeItemsFacade& pieces,
               player_data::IUserDataProvider<player_data::AvatarData>& clothes,
               player_data::IUserDataProvider<JourneyModeProgress>& progress, player_data::ISaveTriggerProvider& save)
      : _purchases(purchases), _pieces(pieces), _clothes(clothes), _progress(progress), _save(save) {}
  void Initialization() override;

 private:
  void TakeSpellOf(const std::string& costume);

  characters::IWardrobePurchaseHandler& _purchases;
  characters::IWardrobeItemsFacade& _pieces;
  player_data::IUserDataProvider<player_data::AvatarData>& _clothes;
  player_data::IUserDataProvider<JourneyModeProgress>& _progress;
  player_data::ISaveTriggerProvider& _save;
  Subscription _onBought, _onWorn, _change;
};

}  // namespace game::journey
