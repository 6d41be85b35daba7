#pragma once
#include "engine/container/message_broker.hpp"
#include "engine/files/preferences.hpp"
#include "game/level/api/game_mode.hpp"
#include "game/level/api/messages.hpp"
#include "game/player_data/api/mode_progress.hpp"
#include "game/player_data/api/user_data.hpp"

namespace game::lobby {

/// Remembers on the device which classic season was opened or played last: there the lobby begins.
class LastSeason final {
 public:
  LastSeason(level::IGameEvents& events, MessageBroker& messages, Preferences& preferences,
             player_data::IUserDataProvider<player_data::ClassicModeProgress>& progress)
      : _preferences(preferences), _progress(progress) {
    _subscriptions.Add(events.OnSeasonUnlock().Subscribe([this](const std::string& season) { Set(season); }));
    _subscriptions.Add(messages.Receive<level::MessageEpisodeStarted>().Subscribe([this](auto& message) {
      if (message.EpisodeSettings.GameModeType == level::GameModeType::Classic) Set(message.EpisodeSettings.SeasonID);
    }));
  }

  std::string Get() const {
    const std::string season = _preferences.GetText(kKey);
    const auto& progress = _progress.GetData();
    return progress.IsSeasonWithIDUnlocked(season) ? season : progress.SeasonsProgress.GetLastEpisodePlayed().SeasonID;
  }

 private:
  static constexpr std::string_view kKey = "games.zelmor.last_season";
  void Set(const std::string& season) { _preferences.SetText(kKey, season); }

  Preferences& _preferences;
  player_data::IUserDataProvider<player_data::ClassicModeProgress>& _progress;
  Bag _subscriptions;
};

}  // namespace game::lobby
