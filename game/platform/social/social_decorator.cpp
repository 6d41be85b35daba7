#include "game/platform/social/social_decorator.hpp"

namespace game::platform {

Task<bool> SocialDecorator::Initialize() {
  if (_account.IsSignedIn().Get()) co_return true;
  co_return co_await _account.SignIn();
}

void SocialDecorator::ResetAllAchievements() {
  if (_account.IsSignedIn().Get()) _achievements.ResetAll();
}

void SocialDecorator::Initialization() {
  scope.Start([this]() -> Task<> { co_await Initialize(); });
}

}  // namespace game::platform
