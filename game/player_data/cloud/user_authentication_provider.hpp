#pragma once
#include "engine/container/lifecycle.hpp"
#include "engine/files/preferences.hpp"
#include "game/platform/api/social.hpp"
#include "game/player_data/api/cloud.hpp"

namespace game::player_data {

/// Follows the platform's sign-in. Who was signed in once stays so for the run.
class UserAuthenticationProvider final : public Implements<IUserAuthenticationProvider, engine::IInitializable> {
 public:
  UserAuthenticationProvider(Preferences& preferences, platform::ISocialExtended& social);

  UserAuthenticationModel& GetModel() override { return _model; }
  void Initialize() override;

 private:
  Preferences& _preferences;
  platform::ISocialExtended& _social;
  UserAuthenticationModel _model;
  Bag _subscriptions;
};

}  // namespace game::player_data
