#pragma once
#include "engine/container/container.hpp"
#include "game/core/api/episode_settings.hpp"
#include "game/currencies/api/energy.hpp"
#include "game/currencies/api/reward_runtime.hpp"
#include "game/lobby/api/seasons.hpp"
#include "game/tutorials/api/tutorials.hpp"

namespace game::core {
struct ClassicScreenPayload;
}
namespace game::data {
struct ISeasonConfigsProvider;
}

namespace game::level {

struct CompletedEpisodeModel;

/// Knows where the player goes on from a completed episode.
class WindowNextButtonActionsProvider {
 public:
  WindowNextButtonActionsProvider(const EpisodeSettings& completed, data::ISeasonConfigsProvider& seasons,
                                  Optional<tutorials::IFeatureTutorialAccessChecker> tutorials,
                                  data::IRemoteModelProvider<lobby::CompletedSeasonAccessRemoteModel>& access,
                                  lobby::IClassicSeasonCompletionProvider& completion,
                                  lobby::ICompletedSeasonsEpisodesAccessProvider& lockedEpisodes,
                                  currencies::IEnergyPriceProvider& prices, currencies::IRewardSpender& spender);

  struct Button {
    std::string text;
    /// If not, the next episode follows.
    bool leadsToLobby = false;
    /// Of the next episode, to be paid on the way there.
    std::optional<data::RewardCurrency> price = {};
  };
  Button ChooseButton(const CompletedEpisodeModel& model) const;
  std::shared_ptr<const core::ClassicScreenPayload> CreateLobbyPayload() const;

 private:
  bool LeadsToAnotherSeason(const CompletedEpisodeModel& model) const;
  Button ChooseNextEpisode() const;
  bool WithForceShowNextSeason() const;
  bool NextEpisodesLocked() const;
  bool NextSeasonWasUnlockedBeforeCompletedEpisode() const;
  bool UnlocksNextSeason() const;

  EpisodeSettings _completed;
  data::ISeasonConfigsProvider& _seasons;
  Optional<tutorials::IFeatureTutorialAccessChecker> _tutorials;
  data::IRemoteModelProvider<lobby::CompletedSeasonAccessRemoteModel>& _access;
  lobby::IClassicSeasonCompletionProvider& _completion;
  lobby::ICompletedSeasonsEpisodesAccessProvider& _lockedEpisodes;
  currencies::IEnergyPriceProvider& _prices;
  currencies::IRewardSpender& _spender;
};

}  // namespace game::level
