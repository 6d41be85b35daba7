#pragma once
#include "engine/container/message_broker.hpp"
#include "engine/container/parameters.hpp"
#include "engine/records/ordered_map.hpp"
#include "game/collections/api/collections.hpp"
#include "game/daily/api/daily_renewal.hpp"
#include "game/data/api/seasons.hpp"
#include "game/level/api/messages.hpp"
#include "game/lobby/api/seasons.hpp"
#include "game/player_data/api/mode_progress.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/tutorials/api/tutorials.hpp"

namespace game::lobby {

struct CompletedSeasonsUserModel {
  /// How often each completed season was started since the last reset.
  OrderedMap<std::string, int> DailyLaunchedSeasonsTimesReactive;
  BOOST_DESCRIBE_CLASS(CompletedSeasonsUserModel, (), (DailyLaunchedSeasonsTimesReactive), (), ())
};

/// A season counts as completed once the player has opened the next one.
class ClassicSeasonCompletionProvider final : public Implements<IClassicSeasonCompletionProvider> {
 public:
  ClassicSeasonCompletionProvider(data::ISeasonConfigsProvider& seasons,
                                  player_data::IUserDataProvider<player_data::ClassicModeProgress>& progress,
                                  Lazy<collections::ICollectionsStatus> collections)
      : _seasons(seasons), _progress(progress), _collections(collections) {}

  bool IsClassicEpisodeEqualsUnlockNextSeasonCondition(std::string_view seasonId, int episodeNumber) const override;
  bool AllEpisodesToUnlockNextSeasonPassed(std::string_view seasonId) const override;
  std::string GetSeasonToPlay() const override;
  bool HasNewEpisodes() const override { return FindNewSeason(); }

 private:
  /// Null if the player has seen all episodes of those that are open.
  const data::ISeasonConfig* FindNewSeason() const;
  /// The episode that opens the next season; nothing where there is none to play.
  std::optional<int> FindUnlockingEpisode(std::string_view seasonId) const;

  data::ISeasonConfigsProvider& _seasons;
  player_data::IUserDataProvider<player_data::ClassicModeProgress>& _progress;
  Lazy<collections::ICollectionsStatus> _collections;
};

/// Applies the remote rule for completed seasons, and counts their starts for the daily one. Where the player still
/// fills the season's collection, it stays open.
class CompletedSeasonsEpisodesAccessProvider final
    : public Extends<MessageReceiver<level::MessageEpisodeStarted, collections::CollectionsChargeMessage,
                                     collections::CollectionExtRegenerateMessage>,
                     ICompletedSeasonsEpisodesAccessProvider, daily::IDailyRenewal> {
 public:
  CompletedSeasonsEpisodesAccessProvider(MessageBroker& messages, IClassicSeasonCompletionProvider& completion,
                                         const data::IRemoteModelProvider<CompletedSeasonAccessRemoteModel>& rule,
                                         tutorials::IFeatureUnlockProvider& features,
                                         player_data::IUserDataProvider<CompletedSeasonsUserModel>& starts,
                                         player_data::ISaveTriggerProvider& saving,
                                         const collections::ICollectionsStatus& collections);

  std::optional<CompletedSeasonLockerType> WithLockedNextEpisodes(std::string_view seasonId) const override;
  void OnNewDay() override;

 private:
  void OnReceive(const level::MessageEpisodeStarted& message) override;
  void OnReceive(const collections::CollectionsChargeMessage&) override { AskToCheckAgain(); }
  void OnReceive(const collections::CollectionExtRegenerateMessage&) override { AskToCheckAgain(); }
  void AskToCheckAgain() { _messages.Publish(MessageCompletedSeasonsNeedCheckUpdate()); }

  MessageBroker& _messages;
  IClassicSeasonCompletionProvider& _completion;
  const data::IRemoteModelProvider<CompletedSeasonAccessRemoteModel>& _rule;
  tutorials::IFeatureUnlockProvider& _features;
  player_data::IUserDataProvider<CompletedSeasonsUserModel>& _starts;
  player_data::ISaveTriggerProvider& _saving;
  const collections::ICollectionsStatus& _collections;
};

}  // namespace game::lobby
