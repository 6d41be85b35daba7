#include "game/journey/tab/journey_tab.hpp"

#include "engine/async/waits.hpp"
#include "engine/draw/sprite.hpp"
#include "game/journey/tab/gate_picture.hpp"

namespace game::journey {

Task<bool> JourneyTab::Prepare(Token) {
  // The gates are there when the screen opens, which holds them itself from then on.
  const auto picture = Atlas::Load(GetGatePicture(_regions.GetLastOpenedRegionID()));
  co_await While([&] { return !picture->IsReady(); });
  scope.Start([picture] { return Frames(2); });
  co_return true;
}

}  // namespace game::journey
