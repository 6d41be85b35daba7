#pragma once
#include "engine/async/task.hpp"
#include "game/core/api/booster_type.hpp"
#include "game/core/api/episode_settings.hpp"

namespace game::daily {
struct TaskUserModel;
}
namespace game::player_data {
struct ModeProgress;
}

namespace game::level {

class Episode;
struct GameMode;
struct IHiddenObject;
struct IInternalLocation;
struct ILevelAllHiddenObjects;
struct ILevelInPlay;

/// The running level. Whatever happens in it goes through here to its parts.
struct ILevelMediator {
  virtual ~ILevelMediator() = default;

  virtual const level::EpisodeSettings& GetEpisodeSettings() const = 0;
  level::GameModeType GetGameModeType() const { return GetEpisodeSettings().GameModeType; }
  /// False before the first one has started, and while the next one takes its place.
  virtual bool HasLevel() const = 0;
  virtual ILevelAllHiddenObjects& GetAllHiddenObjects() const = 0;
  /// Of the level's mode; null for events and daily levels.
  virtual player_data::ModeProgress* GetModeProgress() const = 0;
  virtual std::unique_ptr<GameMode> CreateGameMode() const = 0;
  /// Null until the level has started.
  virtual ILevelInPlay* GetLevelInPlay() const = 0;
  virtual bool IsInternalLocationOpened() const = 0;

  /// `fromTask` is the task that led to the level.
  virtual void StartLevel(Episode& episode, std::shared_ptr<daily::TaskUserModel> fromTask = nullptr) = 0;
  /// Wins the level, whatever is left to find.
  virtual void CompleteLevel() = 0;

  /// A booster was taken from the player's stock. Ends when it has done its work, also if the token stops it.
  virtual Task<> OnBoosterClicked(boosters::BoosterType booster, Token token = {}) = 0;
  virtual void OnBoosterTimeFinished(boosters::BoosterType booster) = 0;
};

// What components under the level mediator implement to take part in the level. They are called in the order of the
// tree, inactive ones too.

/// Gets the mediator before anything else.
struct ILevelPart {
  virtual ~ILevelPart() = default;
  virtual void SetLevelMediator(ILevelMediator& mediator) = 0;
};
/// Restores what was saved of the level.
struct ILevelProgressReader {
  virtual ~ILevelProgressReader() = default;
  virtual void ReadProgressOnStartLevel() = 0;
};
/// Hears that the level begins, once everybody has the mediator and what was saved.
struct ILevelStartListener {
  virtual ~ILevelStartListener() = default;
  virtual void OnLevelStarted() = 0;
};
/// Hears that the level is won.
struct ILevelCompleteListener {
  virtual ~ILevelCompleteListener() = default;
  virtual void OnLevelComplete() = 0;
};
/// Hears of each item that was found.
struct ICorrectItemFoundListener {
  virtual ~ICorrectItemFoundListener() = default;
  virtual void OnCorrectFound(IHiddenObject& hiddenObject) = 0;
};
/// Hears of each item that a producer released.
struct IObjectProducedByProducerListener {
  virtual ~IObjectProducedByProducerListener() = default;
  virtual void OnProduced(IHiddenObject& hiddenObject) = 0;
};
/// Hears of each step of a puzzle.
struct IPuzzleStepSolvedListener {
  virtual ~IPuzzleStepSolvedListener() = default;
  virtual void OnPuzzleStepSolved() = 0;
};
/// Does what a booster does.
struct IBoosterApplyListener {
  virtual ~IBoosterApplyListener() = default;
  virtual Task<> OnBoosterApplyAsync(boosters::BoosterType booster, Token token) = 0;
};
/// Hears that a booster has run out of time.
struct IBoosterTimeOutListener {
  virtual ~IBoosterTimeOutListener() = default;
  virtual void OnBoosterTimeOut(boosters::BoosterType booster) = 0;
};
/// Hears that a close-up opens.
struct IInternalLocationOpenedListener {
  virtual ~IInternalLocationOpenedListener() = default;
  virtual void OnInternalLocationOpened(IInternalLocation& location) = 0;
};
/// Hears that a close-up closes.
struct IInternalLocationClosedListener {
  virtual ~IInternalLocationClosedListener() = default;
  virtual void OnInternalLocationClosed(IInternalLocation& location) = 0;
};
/// Hears of panels within a close-up, such as a safe's.
struct IPanelInsideInternalLocationListener {
  virtual ~IPanelInsideInternalLocationListener() = default;
  virtual void OnPanelInsideInternalLocationOpened() = 0;
  virtual void OnPanelInsideInternalLocationClosed() = 0;
};

/// What a mode adds to one of its levels, and what follows on it. Lives as long as the episode.
struct ILevelInPlay {
  virtual ~ILevelInPlay() = default;
  virtual void OnLevelStarted() {}
  virtual void OnCorrectFound(IHiddenObject&) {}
  /// Leads on from here.
  virtual void OnLevelComplete() = 0;
};
/// Makes it: see `BindLevelMode`.
struct ILevelMode {
  virtual ~ILevelMode() = default;
  /// Null for other modes.
  virtual std::unique_ptr<ILevelInPlay> TryCreate(ILevelMediator& mediator) = 0;
};

}  // namespace game::level
