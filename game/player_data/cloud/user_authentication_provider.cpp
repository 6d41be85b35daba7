#include "game/player_data/cloud/user_authentication_provider.hpp"

namespace game::player_data {
namespace {

constexpr std::string_view kKey = "UserAuthenticationModel";
const Logger kLogger("CloudSave");

}  // namespace

UserAuthenticationProvider::UserAuthenticationProvider(Preferences& preferences, platform::ISocialExtended& social)
    : _preferences(preferences), _social(social) {
  if (const auto stored = preferences.FindRecord<UserAuthenticationModel>(kKey)) CopyRecord(_model, *stored);
}

void UserAuthenticationProvider::Initialize() {
  kLogger.Information("User was early authenticated: {0}", _model.IsAuthenticated.Get());
  _model.IsAuthenticated.Set(false);
  _subscriptions.Add(_model.IsAuthenticated.Bind([this](bool) { _preferences.SetRecord(kKey, _model); }));
  _subscriptions.Add(_social.IsAuthenticated().Bind([this](bool isSignedIn) {
    if (isSignedIn) _model.IsAuthenticated.Set(true);
  }));
}

}  // namespace game::player_data
