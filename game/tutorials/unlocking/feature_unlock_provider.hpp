#pragma once
#include <set>

#include "engine/container/message_broker.hpp"
#include "game/data/api/remote_configuration.hpp"
#include "game/level/api/messages.hpp"
#include "game/player_data/api/mode_progress.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/tutorials/api/one_time_events.hpp"
#include "game/tutorials/api/tutorials.hpp"

namespace game::tutorials {

struct FeatureUnlockTutorialRemoteModel;

/// Features open with the classic seasons, and each is announced once: by a notice, or by its lesson at home.
class FeatureUnlockProvider final : public Implements<IFeatureUnlockProvider> {
 public:
  FeatureUnlockProvider(MessageBroker& messages, data::ISheetDataProvider<FeatureUnlockConfigData>& features,
                        player_data::IUserDataProvider<player_data::ClassicModeProgress>& progress,
                        IOneTimeEventsProvider& events,
                        const data::IRemoteModelProvider<FeatureUnlockTutorialRemoteModel>& lessons)
      : _messages(messages),
        _features(features),
        _progress(progress),
        _events(events),
        _lessons(lessons),
        _onLevel(messages.Receive<level::IMessageEpisodeStarted>().Subscribe(
            [this](auto& level) { _played.insert(level.GetEpisodeSettings().GameModeType); })) {}

  /// By which saved games know that it was announced.
  static std::string GetEventID(FeatureType feature);

  using IFeatureUnlockProvider::IsUnlocked;
  bool IsUnlocked(FeatureType feature) const override;
  /// Those whose level is completed, also what is switched off.
  std::vector<FeatureType> GetUnlockedFeatures(bool excludeAnnounced) const;
  std::optional<data::SeasonEpisode> GetUnlockCondition(FeatureType feature) const override;
  void TryUnlockAllFeatures() override;
  void TryUnlockAllFeaturesFromLobby() override { TryUnlockAllFeatures(); }

 private:
  /// Null if no table knows it.
  const FeatureUnlockConfigData* Find(FeatureType feature) const;
  bool IsReached(const FeatureUnlockConfigData& row) const;
  bool HasLesson(FeatureType feature) const;
  /// Notices may have to wait, and nobody is told that something is open who plays it.
  bool IsNews(FeatureType feature) const;

  MessageBroker& _messages;
  data::ISheetDataProvider<FeatureUnlockConfigData>& _features;
  player_data::IUserDataProvider<player_data::ClassicModeProgress>& _progress;
  IOneTimeEventsProvider& _events;
  const data::IRemoteModelProvider<FeatureUnlockTutorialRemoteModel>& _lessons;
  /// Since the game was started.
  std::set<level::GameModeType> _played;
  Subscription _onLevel;
};

}  // namespace game::tutorials
