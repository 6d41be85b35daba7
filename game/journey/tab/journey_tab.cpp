#include "game/journey/tab/journey_tab.hpp"

#include "engine/async/waits.hpp"
#include "game/journey/tab/gate_picture.hpp"

namespace game::journey {

Task<bool> JourneyTab::Prepare(Token) {
  // The gates are there when the screen opens.
  _picture = Atlas::Load(GetGatePicture(_regions.GetLastOpenedRegionID()));
  co_await While([this] { return !_picture->IsReady(); });
  co_return true;
}

}  // namespace game::journey
