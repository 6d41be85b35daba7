#include "game/player_data/api/feature_models.hpp"

namespace game::player_data {

TimeSpan MetaUserModel::GetTimeInGame(DateTime now) const {
  if (FirstEnterGameTime == 0) return {};  // the first start is under way
  return now - DateTime::FromUnixSeconds(FirstEnterGameTime, DateTimeKind::Local);
}

}  // namespace game::player_data
