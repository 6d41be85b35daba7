#pragma once
#include "engine/scene/ref.hpp"
#include "game/core/api/episode_settings.hpp"
#include "game/core/api/messages.hpp"
#include "game/core/api/placements.hpp"
#include "game/core/api/valuable.hpp"
#include "game/daily/api/task_message.hpp"
#include "game/platform/api/achievement_type.hpp"

namespace engine {
class Object;
}
namespace game::daily {
struct TaskUserModel;
}

namespace game::level {

/// A level was started, completed or given up.
struct IMessageEpisodeProgression : Implements<core::IMessagePlacement> {
  virtual const level::EpisodeSettings& GetEpisodeSettings() const = 0;
};

/// A level of any mode was started.
struct IMessageEpisodeStarted {
  virtual ~IMessageEpisodeStarted() = default;
  virtual const level::EpisodeSettings& GetEpisodeSettings() const = 0;
};

/// A close-up was opened or closed; a level that ends closes it too.
struct IMessageInternalLocationStatus {
  virtual ~IMessageInternalLocationStatus() = default;
  virtual bool HasOpened() const = 0;
};

// These three are only sent for classic and premium levels.

struct MessageEpisodeStarted final : Implements<IMessageEpisodeProgression, IMessageEpisodeStarted> {
  explicit MessageEpisodeStarted(level::EpisodeSettings episode) : EpisodeSettings(std::move(episode)) {}
  std::string GetPlacement() const override { return std::string(core::placements::kEpisodeStarted); }
  const level::EpisodeSettings& GetEpisodeSettings() const override { return EpisodeSettings; }

  level::EpisodeSettings EpisodeSettings;
};

struct MessageEpisodeCompleted final : Implements<IMessageEpisodeProgression, IMessageInternalLocationStatus,
                                                  platform::IAchievementMessage, daily::ITaskMessage> {
  explicit MessageEpisodeCompleted(level::EpisodeSettings episode) : EpisodeSettings(std::move(episode)) {}
  std::string GetPlacement() const override { return std::string(core::placements::kEpisodeCompleted); }
  const level::EpisodeSettings& GetEpisodeSettings() const override { return EpisodeSettings; }
  bool HasOpened() const override { return false; }
  platform::AchievementType GetAchievementType() const override {
    return platform::AchievementType::ClassicEpisodeCompleted;
  }
  std::vector<daily::TaskActionType> GetTasksActionType() const override;

  level::EpisodeSettings EpisodeSettings;
};

struct MessageEpisodeAbandoned final : Implements<IMessageEpisodeProgression> {
  explicit MessageEpisodeAbandoned(level::EpisodeSettings episode) : EpisodeSettings(std::move(episode)) {}
  std::string GetPlacement() const override { return std::string(core::placements::kEpisodeAbandoned); }
  const level::EpisodeSettings& GetEpisodeSettings() const override { return EpisodeSettings; }

  level::EpisodeSettings EpisodeSettings;
};

/// What a level asks for, when it starts.
struct MessageEpisodeGoalCall {
  level::EpisodeSettings EpisodeSettings;
  std::shared_ptr<daily::TaskUserModel> FromTask;
  int HiddenItemsCount = 0, InteractiveObjectsCount = 0, PuzzlesCount = 0;
};

/// The player found an item.
struct MessageItemFound final : Implements<platform::IAchievementMessage, daily::ITaskMessage> {
  MessageItemFound(int count, GameModeType mode) : FoundItemsSinceLevelStarted(count), GameModeType(mode) {}
  platform::AchievementType GetAchievementType() const override;
  std::vector<daily::TaskActionType> GetTasksActionType() const override;

  int FoundItemsSinceLevelStarted;
  level::GameModeType GameModeType;
};

struct MessageInternalLocationStatus final : Implements<IMessageInternalLocationStatus> {
  explicit MessageInternalLocationStatus(bool hasOpened) : IsOpened(hasOpened) {}
  bool HasOpened() const override { return IsOpened; }

  bool IsOpened;
};

/// The player tapped an item of a collection.
struct MessageCollectionItemFound {
  std::string Item;
};

/// The player tapped a valuable that lay in the level.
struct MessageValuableCollected final : Implements<core::IMessageActionButton, daily::ITaskMessage> {
  MessageValuableCollected(currencies::Valuable type, Ref<Object> view) : ValuableType(type), View(view) {}
  std::string GetPlacement() const override { return std::string(core::placements::kValuableFound); }
  std::vector<daily::TaskActionType> GetTasksActionType() const override;

  currencies::Valuable ValuableType;
  Ref<Object> View;
};

// Ask for the sounds of a level.

struct MessageEpisodeStartedSound final : Implements<core::IMessagePlacement> {
  explicit MessageEpisodeStartedSound(level::EpisodeSettings episode) : EpisodeSettings(std::move(episode)) {}
  std::string GetPlacement() const override { return std::string(core::placements::kEpisodeStarted); }

  level::EpisodeSettings EpisodeSettings;
};

struct MessageItemFoundSound final : Implements<core::IMessagePlacement> {
  explicit MessageItemFoundSound(level::EpisodeSettings episode) : EpisodeSettings(std::move(episode)) {}
  std::string GetPlacement() const override { return std::string(core::placements::kItemFound); }

  level::EpisodeSettings EpisodeSettings;
};

struct MessageEpisodeCompletedSound final : Implements<core::IMessagePlacement> {
  std::string GetPlacement() const override { return std::string(core::placements::kEpisodeCompletedSound); }
};

}  // namespace game::level
