#pragma once
#include "game/core/api/episode_settings.hpp"
#include "game/level/api/hidden_object.hpp"

namespace engine {
class Object;
}

namespace game::level {

/// A close-up with items of its own, some behind puzzles.
struct IInternalLocation {
  virtual ~IInternalLocation() = default;
  virtual const std::string& GetLocationName() const = 0;
  virtual bool AllItemsFoundInThisLocation() const = 0;
  virtual int GetTotalItemsToFind() const = 0;
  virtual int GetTotalItemsFound() const = 0;
  /// The first item that is not found and has, or hasn't, a hint mark; null if there is none.
  virtual IHiddenObject* FindMarkedProducedObject() const = 0;
  virtual IHiddenObject* FindNotMarkedProducedObject() const = 0;
  /// In the world.
  virtual Vec2 GetFoundMarkersGroupPosition() const = 0;
  /// Where what it shows is put when the level is built.
  virtual Object& GetContentPoint() const = 0;
  virtual void SetCloseIsActive(bool isActive) = 0;
  virtual void Close() = 0;
  /// Finds what is left, one item after the other.
  virtual Task<> ForceCompleteAsync() = 0;

  // Its puzzles.
  virtual bool HasPuzzles() const = 0;
  virtual bool CanUseHint() const = 0;
  virtual void Hint() = 0;
  /// Solves them before the player's eyes.
  virtual Task<> HintInteractableAll(Token token = {}) = 0;
};

/// The way into a close-up.
struct IInternalLocationOpener : Implements<ITransformPoint> {
  /// Names what the close-up shows.
  virtual const std::string& GetLocationName() const = 0;
  /// Null where the player may not enter it.
  virtual IInternalLocation* GetInternalLocation() const = 0;
  virtual bool AllFound() const = 0;
  virtual IMarkedWithHintBehaviour& GetMarkedWithHintBehaviour() const = 0;

  // For who builds the level.
  virtual void SetLocation(IInternalLocation& location) = 0;
  virtual void SetInteractable(bool isInteractable) = 0;
};

/// Says whether an episode's close-ups can be opened.
struct IInternalLocationAccessProvider {
  virtual ~IInternalLocationAccessProvider() = default;
  virtual bool HasAccess(const EpisodeSettings& episode) const = 0;
};

}  // namespace game::level
