#pragma once
#include <deque>

#include "engine/async/signal.hpp"
#include "engine/container/parameters.hpp"
#include "game/core/api/clocks.hpp"
#include "game/core/api/game_state_machine.hpp"
#include "game/currencies/api/reward_runtime.hpp"
#include "game/journey/pass/pass_moment.hpp"
#include "game/journey/pass/pass_tables.hpp"
#include "game/player_data/api/user_data.hpp"

namespace game::journey {

/// The pass: what is found on the map fills a list of stages, which pay everybody something, and more to those who have
/// bought it. Rewards are paid before they are shown. It also exists outside of the map, where the pass can be bought.
class JourneyPass final : public Implements<currencies::RewardReceiveStrategy<data::RewardJourneyPass>> {
 public:
  JourneyPass(player_data::IUserDataProvider<JourneyModeProgress>& progress, player_data::ISaveTriggerProvider& saving,
              const data::ISheetDataProvider<JourneyPassData>& lists,
              const data::ISheetDataProvider<JourneyPassRewardListData>& stages,
              const data::ISheetDataProvider<JourneyPassRewardData>& rewards, const core::IServerTimeProvider& clock,
              Lazy<currencies::IRewardReceiver> receiver, Lazy<currencies::IValuableFlights> flights,
              const core::ICurrentGameStateProvider& states)
      : _progress(progress),
        _saving(saving),
        _listRows(lists),
        _stageRows(stages),
        _rewardRows(rewards),
        _clock(clock),
        _receiver(receiver),
        _flights(flights),
        _states(states) {}

  /// As it is now. It opens with the second region, and its lists follow the clock while that can be trusted.
  const PassMoment& Update();
  void CountFind();
  /// Pays the stages reached.
  currencies::RevealedStages Claim();
  /// The first of what was paid without a claim, which counts as seen; without stages if there is nothing.
  currencies::RevealedStages TakeUnseen();
  /// The player leaves the map before all of it could be shown: it may take long until they see it.
  void CountUnseen();

  const std::vector<PassList>& GetLists();
  JourneyPassListProgress& GetProgress(const std::string& listId);
  /// For its window, which tells how much of it the player has seen.
  currencies::ShownTrack Show(const std::string& listId);

  void Grant(const data::RewardJourneyPass& reward) override;
  Sprite GetSprite(const data::IReward&) const override { return FindSprite("ui/pass-icon"); }

 private:
  JourneyPassUserModel& Get() const { return _progress.GetData().JourneyPassModel; }
  void Read();
  /// Where a pass was bought on two devices, the second one is worth the next list's, or another run of the last one.
  /// It waits for that, and any pass for a list that is unknown.
  void GiveWaiting();
  void Pay(currencies::RevealedStages& stages);
  /// Without a claim.
  void PayUnseen(currencies::RevealedStages stages);

  player_data::IUserDataProvider<JourneyModeProgress>& _progress;
  player_data::ISaveTriggerProvider& _saving;
  const data::ISheetDataProvider<JourneyPassData>& _listRows;
  const data::ISheetDataProvider<JourneyPassRewardListData>& _stageRows;
  const data::ISheetDataProvider<JourneyPassRewardData>& _rewardRows;
  const core::IServerTimeProvider& _clock;
  Lazy<currencies::IRewardReceiver> _receiver;
  Lazy<currencies::IValuableFlights> _flights;
  const core::ICurrentGameStateProvider& _states;

  std::optional<std::vector<PassList>> _lists;
  PassMoment _moment;
  std::deque<currencies::RevealedStages> _unseen;
  Signal<> _bought;
};

}  // namespace game::journey
