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
struct IHiddenObject;
struct ITransformPoint;
}  // namespace game::level

namespace game::boosters {

/// The player's stock of boosters.
struct IPlayerResourcesStorage {
  virtual ~IPlayerResourcesStorage() = default;
  /// After any change, by whomever.
  virtual const Signal<>& Changed() const = 0;
  virtual int GetBoosterValue(BoosterType booster) const = 0;
  /// Never below nothing. Saves.
  virtual void Change(BoosterType booster, int amount) = 0;

  // Whether the player has ever used one.
  virtual void SaveAsAnyBoosterTutorialCompleted() = 0;
  virtual bool BoosterTutorialCompleted() const = 0;
};

/// Puts the stacks of coins into a new level.
struct ICoinsStacksOnEpisodeSpawner {
  virtual ~ICoinsStacksOnEpisodeSpawner() = default;
  virtual void Spawn(level::Episode& episode) = 0;
};

/// Knows which levels bring a new booster.
struct IBoosterNews {
  virtual ~IBoosterNews() = default;
  virtual bool HasNewBooster(const level::EpisodeSettings& level) const = 0;
};

/// Says how many boosters of a kind the player may get for videos, a day; 0 is no limit.
struct IBoosterRewardedLimitationProvider {
  virtual ~IBoosterRewardedLimitationProvider() = default;
  virtual int GetLimitation(BoosterType booster) const = 0;
};

/// Counts the videos of a day. The first question of the day fixes its limit.
struct IRewardedAdLimitationHandler {
  virtual ~IRewardedAdLimitationHandler() = default;
  virtual bool HasReachedLimitation(BoosterType booster, int initialLimit) = 0;
  virtual void IncreaseShowCount(BoosterType booster, int initialLimit, int delta = 1) = 0;
};

/// The boosters at work in a level. The level mediator has this component.
struct IBoostersProcessor {
  virtual ~IBoostersProcessor() = default;
  /// What is found then counts as found with help.
  virtual bool CompassIsActiveAndNoInnerLocationOpened() const = 0;
  /// To point at; null where there is none.
  virtual Object* FindButtonOf(BoosterType booster) const = 0;
};

/// Light on a thing, until that is found. Templates like "RayEffect" have this component.
struct IRayEffect {
  virtual ~IRayEffect() = default;
  virtual void Setup(const level::IHiddenObject& thing) = 0;
  /// On something that isn't looked for itself, until the effect is destroyed.
  virtual void SetupAt(const level::ITransformPoint& place) = 0;
};

/// Draws a circle around something.
struct ICircleHintFactory {
  virtual ~ICircleHintFactory() = default;
  virtual Ref<Object> CreateCircleHint(level::ITransformPoint& at, Object& parent, std::string_view sortingLayer) = 0;
};

}  // namespace game::boosters
