#pragma once
#include "engine/async/task.hpp"
#include "engine/container/implements.hpp"
#include "engine/draw/sprite.hpp"
#include "game/assets/api/preloaders.hpp"

namespace game::characters {

/// Loads the pictures that characters are made of. Its requests are for those that the lobby shows.
struct ICharactersDetailGroupAssetsProvider : Implements<assets::IAssetsLoadRequestsContainer> {
  /// A group of characters; without a tag the usual ones.
  virtual Task<> PreloadCharactersContentAsync(std::string tag = {}) = 0;
  virtual Task<> PreloadAvailableCharactersContentAsync() = 0;
  /// What the player's own wears.
  virtual Task<> PreloadCurrentWearedCharacterContentAsync() = 0;
  virtual void ReleaseAssetsAll() = 0;
};

/// Loads those of an event's ranking.
struct IRankingCharactersDetailGroupAssetsProvider {
  virtual ~IRankingCharactersDetailGroupAssetsProvider() = default;
  virtual Task<> PreloadRankingCharactersContentAsync(std::string eventId) = 0;
  virtual void ReleaseAssetsAll() = 0;
};

/// A character as a picture in the user interface. It goes with its owner.
struct IUICharacter {
  virtual ~IUICharacter() = default;
  virtual Sprite GetTexture() const = 0;
  virtual void SetActive(bool isActive) = 0;
  virtual void PlayWalkAnimation() = 0;
};

/// Draws characters for it.
struct IUICharacterFacade {
  virtual ~IUICharacterFacade() = default;
  virtual std::unique_ptr<IUICharacter> CreateUiRenderer(std::vector<std::string> wardrobePartIds) = 0;
};

/// Dresses the player's character.
struct UIWindowWardrobe {
  static constexpr std::string_view kName = "UIWindowWardrobe";
};

}  // namespace game::characters
