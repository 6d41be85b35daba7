#include "game/currencies/api/reward_runtime.hpp"
#include "game/currencies/api/valuables.hpp"
#include "tests/tour/player.hpp"

namespace tour {

using namespace game;
using currencies::CurrencyType;

/// What a new player has, and how rewards look.
TOUR(rewards) {
  Player player(tour);
  co_await player.SeeLevel("countryside_1");
  co_await player.TakeFirstLesson();
  co_await Delay(1);
  co_await tour.Picture("coins in a level");
  co_await tour.Tap("HUD/safeArea/top/back");
  co_await player.SeeLobby();
  co_await Delay(0.5);
  co_await tour.Picture("coins in the lobby");

  auto& project = tour.GetGame().GetProject();
  const data::Rewards rewards{std::make_shared<data::RewardCurrency>(CurrencyType::Coin, 50),
                              std::make_shared<data::RewardNoAds>(true),
                              std::make_shared<data::RewardAbility>(journey::AbilityType::Fairy, 2)};
  project.Get<currencies::IRewardReceiver>().Receive(rewards);
  Task<> shown = project.Get<currencies::IEffectsRewardsService>().PlayReceive(rewards);
  for (int i = 0; i < 9; ++i) {
    co_await Delay(0.6);
    co_await tour.Picture("rewards");
  }
  co_await shown;
}

}  // namespace tour
