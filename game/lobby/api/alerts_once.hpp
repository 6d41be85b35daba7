#pragma once
#include "engine/files/preferences.hpp"
#include "game/core/api/clocks.hpp"

namespace game::lobby {

// For marks that come only once: `IsMarked()` asks whether this one has, and whoever takes it away says so.

/// On this device.
class AppLifeAccess final {
 public:
  AppLifeAccess(std::string_view key, Preferences& preferences)
      : _key(fmt::format("games.zelmor.alert_{}_raised_session", key)), _preferences(preferences) {}

  bool HasRaisedWhileAppLife() const { return _preferences.GetRecord<bool>(_key); }
  void OnRemovedWhileSession() { _preferences.SetRecord(_key, true); }

 private:
  std::string _key;
  Preferences& _preferences;
};

/// Each time that the game is started.
class SingleSessionAccess final {
 public:
  SingleSessionAccess(std::string_view key, Preferences& preferences, const core::ISessionCountProvider& sessions)
      : _key(fmt::format("games.zelmor.alert_{}_raised_session", key)),
        _preferences(preferences),
        _sessions(sessions) {}

  bool HasRaisedWhileSession() const { return _preferences.GetInt(_key) == _sessions.GetSessionCount(); }
  void OnRemovedWhileSession() { _preferences.SetInt(_key, _sessions.GetSessionCount()); }

 private:
  std::string _key;
  Preferences& _preferences;
  const core::ISessionCountProvider& _sessions;
};

}  // namespace game::lobby
