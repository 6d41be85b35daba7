#pragma once
#include <boost/predef/os/ios.h>

#include "game/game.hpp"

namespace game::data {

inline constexpr bool kIsIOS = BOOST_OS_IOS;

/// Of a column that tables have for each platform: iOS reads its own, everything else the one for Android.
template <class T>
const T& ForPlatform(const T& android, const T& ios, bool isIOS = kIsIOS) {
  return isIOS ? ios : android;
}

}  // namespace game::data
