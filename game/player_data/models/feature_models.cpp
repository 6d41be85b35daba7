#include "game/player_data/api/feature_models.hpp"

namespace game::player_data {

int MetaUserModel::GetDaysInGame(DateTime now) const {
  if (FirstEnterGameTime == 0) return 0;  // the first start is under way
  return (now - DateTime::FromUnixSeconds(FirstEnterGameTime, DateTimeKind::Local)).Days();
}

}  // namespace game::player_data
