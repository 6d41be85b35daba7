#pragma once
#include "game/collections/model/all_collections_model.hpp"
#include "game/core/api/clocks.hpp"
#include "game/level/api/messages.hpp"
#include "game/ui/api/quiet_moment.hpp"

namespace game::collections {

/// The collector's reward, for all collections together. The player has some time for it, from the first find on.
class CollectionsMetaReward final : public Extends<MessageReceiver<level::IMessageEpisodeProgression>, ITickable> {
 public:
  CollectionsMetaReward(const ICollectionConfigsProvider& configs,
                        player_data::IUserDataProvider<CollectionsUserModel>& progress,
                        const core::IServerTimeProvider& clock, player_data::ISaveTriggerProvider& saves,
                        const ui::IQuietMoment& quiet, AllCollectionsModel& collections, MessageBroker& broker)
      : Extends(broker),
        _configs(configs),
        _progress(progress),
        _clock(clock),
        _saves(saves),
        _quiet(quiet),
        _collections(collections) {}
  void Initialize() override;
  void Tick() override;

  /// From now on it ends when its time is over.
  void WatchTime() { _isWatching = true; }
  void TryStart();
  /// Begins anew, for a new set of collections.
  void ForceStart();
  /// Grants nothing itself.
  void SetClaimed();

  data::Rewards GetRewards() const { return _configs.GetMetaRewards(); }
  bool IsReadyToClaim() const { return GetSaved().IsReadyToClaim.Get() && !GetSaved().IsClaimed.Get(); }
  DateTime GetEnd() const { return GetEnd(_configs.GetMetaTimer()); }
  TimeSpan GetLeftTime() const { return GetLeftTime(_configs.GetMetaTimer()); }
  /// By the timer of another mode.
  TimeSpan GetLeftTime(double timer) const;
  /// There is something to play for.
  bool Exists() const { return GetLeftTime() > TimeSpan() && !GetSaved().IsClaimed.Get() && !GetRewards().empty(); }

  /// The reward was claimed, or its time is over; then with false. It never comes in a level or over a window.
  const Signal<bool>& Ended() const { return _ended; }

 private:
  void OnReceive(const level::IMessageEpisodeProgression& message) override;
  void Start();
  DateTime GetEnd(double timer) const;
  CollectionsMetaRewardUserModel& GetSaved() const { return _progress.GetData().CollectionsMetaRewardUserModel; }

  const ICollectionConfigsProvider& _configs;
  player_data::IUserDataProvider<CollectionsUserModel>& _progress;
  const core::IServerTimeProvider& _clock;
  player_data::ISaveTriggerProvider& _saves;
  const ui::IQuietMoment& _quiet;
  AllCollectionsModel& _collections;
  Signal<bool> _ended;
  bool _isInLevel = false, _isWatching = false;
  /// The start whose end was told already.
  DateTime _overdue;

 public:
  Scope scope;
};

}  // namespace game::collections
