/*
 * Signs the player in unless that has already happened, and turns a failed attempt into false, so
 * callers needn't catch anything.
 */
#include "game/platform/social/social_decorator.hpp"

#include "engine/log/logger.hpp"

namespace game::platform {

Task<bool> SocialDecorator::Initialize() {
  if (_account.IsSignedIn().Get()) co_return true;
  try {
    co_return co_await _account.SignIn();
  } catch (const std::exception& error) {
    Logger("Social").Warning("Nobody can sign in: {0}", error.what());
    co_return false;
  }
}

void SocialDecorator::ResetAllAchievements() {
  if (_account.IsSignedIn().Get()) _achievements.ResetAll();
}

void SocialDecorator::Initialization() {
  // Starts the sign-in without waiting, and its result is dropped.
  scope.Start([this]() -> Task<> { co_await Initialize(); });
}

}  // namespace game::platform
