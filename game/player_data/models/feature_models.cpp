#include "game/player_data/api/feature_models.hpp"

namespace game::player_data {

int MetaUserModel::GetDaysInGame(DateTime now) const {
  return (now - DateTime::FromUnixSeconds(FirstEnterGameTime)).Days();
}

void WheelOfFortuneUserModel::SetResetTime(DateTime resetTime, int adSpinCountMade) {
  ResetDateTimeSerialized = resetTime.ToString("M/d/yyyy h:mm:ss tt");
  AdSpinCountMade.Set(adSpinCountMade);
}

void OneTimeEventsUserModel::MarkCompleted(std::string id) {
  if (!IsCompleted(id)) CompletedEvents.push_back(std::move(id));
}

}  // namespace game::player_data
