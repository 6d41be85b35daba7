/*
 * Joins the saved games account and the achievements behind one social interface. It stores no
 * sign-in state itself: IsAuthenticated hands out the account's own property, so observers see
 * each change there directly.
 */
#pragma once
#include "engine/container/implements.hpp"
#include "game/core/api/initialization.hpp"
#include "game/platform/api/social.hpp"
#include "services/achievements/achievements.hpp"
#include "services/saved_games/saved_games.hpp"

namespace game::platform {

/// The player's account, signed in at the start.
class SocialDecorator final : public Implements<ISocialExtended, core::IInitializable<core::PreloaderInitializeState>> {
 public:
  SocialDecorator(ISavedGames& account, IAchievements& achievements) : _account(account), _achievements(achievements) {}

  const Property<bool>& IsAuthenticated() const override { return _account.IsSignedIn(); }
  Task<bool> Initialize() override;
  void ShowAchievementsUI() override { _achievements.Show(); }
  // Does nothing while nobody is signed in.
  void ResetAllAchievements() override;
  void Initialization() override;

 private:
  ISavedGames& _account;
  IAchievements& _achievements;

 public:
  // Owns the sign-in that Initialization starts.
  Scope scope;
};

}  // namespace game::platform
