#pragma once
#include "engine/async/signal.hpp"
#include "engine/scene/ref.hpp"
#include "game/core/api/booster_type.hpp"
#include "game/data/api/rewards.hpp"

namespace engine {
class Object;
}
namespace game::level {
class Episode;
struct EpisodeSettings;
struct ITransformPoint;
}  // namespace game::level

namespace game::boosters {

/// The player's stock of boosters.
struct IPlayerResourcesStorage {
  virtual ~IPlayerResourcesStorage() = default;
  virtual int GetBoosterValue(BoosterType booster) const = 0;
  /// Never below nothing. Saves.
  virtual void Change(BoosterType booster, int amount) = 0;
  virtual const Signal<>& Changed() const = 0;
};

/// Puts the stacks of coins into a new level.
struct ICoinsStacksOnEpisodeSpawner {
  virtual ~ICoinsStacksOnEpisodeSpawner() = default;
  virtual void Spawn(level::Episode& episode) = 0;
};

/// The boosters at work in a level. The level mediator has this component.
struct IBoostersProcessor {
  virtual ~IBoostersProcessor() = default;
  /// What is found then counts as found with help.
  virtual bool CompassIsActiveAndNoInnerLocationOpened() const = 0;
};

/// Draws a circle around something.
struct ICircleHintFactory {
  virtual ~ICircleHintFactory() = default;
  virtual Ref<Object> CreateCircleHint(level::ITransformPoint& at, Object& parent, std::string_view sortingLayer) = 0;
};

/// What the player can win after a level.
struct ILevelEndBonusRewardProvider {
  virtual ~ILevelEndBonusRewardProvider() = default;
  virtual std::shared_ptr<const data::IReward> GetNextReward(const level::EpisodeSettings& finished) = 0;
};

/// The template that marks a tap on nothing.
struct IWrongMarkerAddressProvider {
  virtual ~IWrongMarkerAddressProvider() = default;
  virtual std::string GetAddress() const = 0;
};

}  // namespace game::boosters
