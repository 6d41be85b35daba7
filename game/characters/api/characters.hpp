#pragma once
#include "engine/async/signal.hpp"
#include "game/characters/api/character_part.hpp"
#include "game/core/api/ability_type.hpp"
#include "game/data/api/reward.hpp"

namespace game::player_data {
struct AvatarModel;
}

namespace game::characters {

/// Looks pieces up, and makes people of them. Lists hold the ids of a face, a costume and an item.
struct IWardrobeItemsFacade {
  virtual ~IWardrobeItemsFacade() = default;
  /// `None` for an unknown piece.
  virtual CharacterPart GetCharacterPart(std::string_view itemId) const = 0;
  virtual journey::AbilityType GetAbilityType(std::string_view itemId) const = 0;
  /// The pieces of a costume.
  virtual std::vector<std::string> GetItems(std::string_view costumeId) const = 0;

  /// Of everything that the game offers, or of all pieces with these tags joined by "_". Where there is none, the piece
  /// that every player begins with.
  virtual std::vector<std::string> GetRandomCharacterItems(const std::vector<std::string>& tags = {}) const = 0;
  /// A costume that has one of the tags.
  virtual std::vector<std::string> GetRandomCharacter(const std::vector<std::string>& tags) const = 0;
  /// Gives somebody another face, costume and item, each with its probability.
  void ChangeRandom(player_data::AvatarModel& avatar,
                    const std::array<float, 3>& probabilities = {0.1f, 0.1f, 0.1f}) const;
};

/// Tells of whole costumes that the player gets, bought or won. Nothing is put on by itself.
struct IWardrobePurchaseHandler {
  virtual ~IWardrobePurchaseHandler() = default;
  /// The costume's id.
  virtual const Signal<std::string>& OnPurchaseCompletedEvent() const = 0;
};

/// Whether the player knows the wardrobe already.
struct IWardrobeWindowOpenObserver {
  virtual ~IWardrobeWindowOpenObserver() = default;
  virtual bool HasOpenedEarlier() const = 0;
  virtual const Signal<>& OnWardrobeWindowOpen() const = 0;
};

/// Dresses the player's character.
struct UIWindowWardrobe {
  static constexpr std::string_view kName = "UIWindowWardrobe";
};

}  // namespace game::characters
