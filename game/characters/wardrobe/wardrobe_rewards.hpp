#pragma once
#include "game/characters/api/characters.hpp"
#include "game/characters/views/character_pieces.hpp"
#include "game/currencies/api/reward_runtime.hpp"

namespace game::characters {

/// Gives costumes and single pieces to the player, who finds them in the wardrobe.
class WardrobeRewards final : public Implements<currencies::IRewardReceiveStrategy, IWardrobePurchaseHandler> {
 public:
  WardrobeRewards(const IWardrobeItemsFacade& items, player_data::IUserDataProvider<player_data::AvatarData>& avatar)
      : _items(items), _avatar(avatar) {}

  bool CanReceive(const data::IReward& reward) const override;
  void Receive(const data::IReward& reward) override;
  /// All pieces of a costume, or a single one.
  std::optional<bool> Has(const data::IReward& reward) const override;
  Sprite GetSprite(const data::IReward&) const override { return FindSprite("ui/wardrobe-icon"); }
  /// The player's own character, wearing it; of a thing to hold, the thing.
  bool TryDraw(const data::IReward& reward, Object& place) const override;
  currencies::RewardDescription Describe(const data::IReward& reward) const override;

  const Signal<std::string>& OnPurchaseCompletedEvent() const override { return _completed; }

 private:
  std::vector<std::string> GetPieces(const data::IReward& reward) const;

  const IWardrobeItemsFacade& _items;
  player_data::IUserDataProvider<player_data::AvatarData>& _avatar;
  Signal<std::string> _completed;
};

}  // namespace game::characters
