#pragma once
#include "engine/container/implements.hpp"
#include "engine/files/preferences.hpp"
#include "game/lobby/api/lobby.hpp"
#include "game/player_data/api/user_data.hpp"

namespace game::lobby {

/// Keeps on the device how the player left the cameras.
class ModeSettingsProvider final : public Implements<IModeSettingsProvider> {
 public:
  ModeSettingsProvider(Preferences& preferences, player_data::ISaveTriggerObserver& saves)
      : _levels(preferences.GetRecord<DefaultModeSettings>(kDefaultKey)),
        _journey(preferences.GetRecord<ModeSettings>(kJourneyKey)) {
    _onSave = saves.OnSaveRequested().Subscribe([this, &preferences] {
      preferences.SetRecord(kDefaultKey, _levels);
      preferences.SetRecord(kJourneyKey, _journey);
    });
  }

  DefaultModeSettings& GetDefaultSettings() override { return _levels; }
  ModeSettings& GetJourneySettings() override { return _journey; }

 private:
  static constexpr std::string_view kDefaultKey = "ClassicSettingsPrefsKey", kJourneyKey = "JourneySettingsPrefsKey";

  DefaultModeSettings _levels;
  ModeSettings _journey;
  Subscription _onSave;
};

}  // namespace game::lobby
