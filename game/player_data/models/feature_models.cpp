#include "game/player_data/api/feature_models.hpp"

#include "engine/log/logger.hpp"

namespace game::player_data {

int MetaUserModel::GetDaysInGame(DateTime now) const {
  if (FirstEnterGameTime == 0) return 0;  // the first start is under way
  return (now - DateTime::FromUnixSeconds(FirstEnterGameTime, DateTimeKind::Local)).Days();
}

DateTime WheelOfFortuneUserModel::GetResetTime() const {
  const auto time = DateTime::Parse(ResetDateTimeSerialized);
  if (!time) Logger("WheelOfFortune").Warning("The reset time \"{0}\" is unreadable", ResetDateTimeSerialized);
  return time.value_or(DateTime());
}

void WheelOfFortuneUserModel::SetResetTime(DateTime resetTime, int adSpinCountMade) {
  ResetDateTimeSerialized = resetTime.ToString("M/d/yyyy h:mm:ss tt");
  AdSpinCountMade.Set(adSpinCountMade);
}

}  // namespace game::player_data
