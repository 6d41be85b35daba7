#pragma once
#include <boost/predef/os/ios.h>

#include "game/game.hpp"

namespace game::data {

/// Of a column that tables have for each platform: iOS reads its own, everything else the one for Android.
template <class T>
const T& ForPlatform(const T& android, const T& ios, bool isIOS = BOOST_OS_IOS) {
  return isIOS ? ios : android;
}

}  // namespace game::data
