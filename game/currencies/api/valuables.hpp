#pragma once
#include "engine/async/property.hpp"
#include "engine/async/task.hpp"
#include "engine/draw/sprite.hpp"
#include "game/core/api/messages.hpp"
#include "game/core/api/placements.hpp"
#include "game/currencies/api/spawned_valuables.hpp"
#include "game/data/api/rewards.hpp"

namespace engine {
class Object;
}
namespace game::level {
class Episode;
}

namespace game::currencies {

/// What a reward with an amount is an amount of. Throws for other rewards.
Valuable GetRewardValuableType(const data::IReward& reward);
/// So much of a valuable.
std::shared_ptr<const data::AReward> CreateReward(const Valuable& type, int value);

/// The player's valuables of all kinds.
struct IUserDataValuableStorageAdapter {
  virtual ~IUserDataValuableStorageAdapter() = default;
  virtual const Property<int>& GetReactiveProperty(const Valuable& type) = 0;
  /// False, and no change, if there is too little.
  virtual bool TryChangeAmount(const Valuable& type, int amount) = 0;
  virtual SpawnedValuablesContainer& GetSpawnedValuablesContainer(const Valuable& type) = 0;
  /// Any valuable, its new amount and the change.
  virtual const Signal<Valuable, int, int>& OnValuableChanged() = 0;
};

/// The pictures of valuables. None for the tickets of no event; and none, with a line in the log, for what has none.
struct IValuablesAssetsProvider {
  virtual ~IValuablesAssetsProvider() = default;
  /// Beside an amount.
  virtual Sprite GetAmountSprite(const Valuable& type) const = 0;
  /// As it lies in a level.
  virtual Sprite GetFieldViewSprite(const Valuable& type) const = 0;
  virtual Sprite GetFlyEffectSprite(const Valuable& type) const = 0;
  virtual float GetFlyEffectSpriteScaleFactor(const Valuable& type) const = 0;
};

/// What any reward looks like; none where nobody has a picture of it.
struct IRewardSpriteProvider {
  virtual ~IRewardSpriteProvider() = default;
  virtual Sprite GetSprite(const data::IReward& reward) const = 0;
  /// Some have more than a sprite: it is put into the object. False for all others.
  virtual bool TryDraw(const data::IReward& reward, Object& place) const = 0;
};

/// The pictures within texts, as markup.
struct ITextSpriteProvider {
  virtual ~ITextSpriteProvider() = default;
  /// Throws for rewards without an amount.
  virtual std::string GetTextSprite(const data::IReward& reward) const = 0;
  virtual std::string GetAdTextSprite() const = 0;
};

/// Says how many of its valuables may lie in a level. The feature that they belong to binds it: without one there are
/// neither stars nor tickets.
struct IFieldValuablesLimit {
  virtual ~IFieldValuablesLimit() = default;
  /// None for the valuables of others.
  virtual std::optional<int> TryGetMaxCount(const Valuable& type, const level::EpisodeSettings& episode) const = 0;
};

/// Puts the valuables into a new level.
struct IAllSingleValuablesOnEpisodeSpawnerFacade {
  virtual ~IAllSingleValuablesOnEpisodeSpawnerFacade() = default;
  virtual void Spawn(level::Episode& episode) = 0;
};

/// A reward that the player has just got flies to where it is kept.
struct MessageRewardReceiveAnimation final : Implements<core::IMessagePlacement> {
  explicit MessageRewardReceiveAnimation(std::shared_ptr<const data::IReward> reward) : Reward(std::move(reward)) {}
  std::string GetPlacement() const override { return std::string(core::placements::kRewardEffect); }

  std::shared_ptr<const data::IReward> Reward;
};

/// Shows rewards that the player has just got, one after the other.
struct IEffectsRewardsService {
  virtual ~IEffectsRewardsService() = default;
  /// Ends when the player has seen them and the window is closed.
  virtual Task<> PlayReceive(data::Rewards rewards, std::function<void()> onEndAnimation = {}) = 0;
  /// The same with a title, a key. What was counted long before isn't taken off the counters again.
  virtual Task<> PlayReceive(data::Rewards rewards, std::string title, bool isCounted = false) = 0;
};

}  // namespace game::currencies
