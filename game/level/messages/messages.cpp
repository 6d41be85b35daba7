#include "game/level/api/messages.hpp"

namespace game::level {

using daily::TaskActionType;
using platform::AchievementType;

std::vector<TaskActionType> MessageEpisodeCompleted::GetTasksActionType() const {
  if (EpisodeSettings.GameModeType == GameModeType::Premium)
    return {TaskActionType::ClassicEpisodeCompleted, TaskActionType::PremiumEpisodeCompleted};
  return {TaskActionType::ClassicEpisodeCompleted};
}

AchievementType MessageItemFound::GetAchievementType() const {
  switch (GameModeType) {
    case GameModeType::Classic:
    case GameModeType::Premium:
      return AchievementType::ClassicItemFound;
    case GameModeType::Event:
      return AchievementType::EventItemFound;
    case GameModeType::Daily:
      break;
  }
  return AchievementType::None;
}

std::vector<TaskActionType> MessageItemFound::GetTasksActionType() const {
  return {KeepsProgress(GameModeType) ? TaskActionType::ClassicItemFound : TaskActionType::None};
}

std::vector<TaskActionType> MessageValuableCollected::GetTasksActionType() const {
  bool isCoin = ValuableType == currencies::Valuable(currencies::CurrencyType::Coin);
  return {isCoin ? TaskActionType::CoinsItemFound : TaskActionType::None};
}

}  // namespace game::level
