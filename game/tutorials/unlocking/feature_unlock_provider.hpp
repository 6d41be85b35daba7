#pragma once
#include "engine/container/message_broker.hpp"
#include "game/player_data/api/mode_progress.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/tutorials/api/one_time_events.hpp"
#include "game/tutorials/api/tutorials.hpp"

namespace game::tutorials {

/// Features open with the classic seasons, and each is announced once.
class FeatureUnlockProvider final : public Implements<IFeatureUnlockProvider> {
 public:
  FeatureUnlockProvider(MessageBroker& messages, data::ISheetDataProvider<FeatureUnlockConfigData>& features,
                        player_data::IUserDataProvider<player_data::ClassicModeProgress>& progress,
                        IOneTimeEventsProvider& events)
      : _messages(messages), _features(features), _progress(progress), _events(events) {}

  /// By which saved games know that it was announced.
  static std::string GetEventID(FeatureType feature);

  bool IsUnlocked(FeatureType feature) const override;
  std::optional<data::SeasonEpisode> GetUnlockCondition(FeatureType feature) const override;
  void TryUnlockAllFeatures() override;
  void TryUnlockAllFeaturesFromLobby() override { TryUnlockAllFeatures(); }

 private:
  /// Null if no table knows it.
  const FeatureUnlockConfigData* Find(FeatureType feature) const;
  bool IsReached(const FeatureUnlockConfigData& row) const;

  MessageBroker& _messages;
  data::ISheetDataProvider<FeatureUnlockConfigData>& _features;
  player_data::IUserDataProvider<player_data::ClassicModeProgress>& _progress;
  IOneTimeEventsProvider& _events;
};

}  // namespace game::tutorials
