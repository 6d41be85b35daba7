#pragma once
#include "engine/container/implements.hpp"
#include "engine/container/parameters.hpp"
#include "game/ads/api/ads.hpp"
#include "game/boosters/api/boosters.hpp"
#include "game/boosters/coins/coins_sheet_data.hpp"
#include "game/core/api/clocks.hpp"
#include "game/daily/api/daily_renewal.hpp"
#include "game/data/api/sheets.hpp"
#include "game/player_data/api/currencies_user_model.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::boosters {

/// Shows one of a level's stacks of coins, always the same until it is taken. A day has so many of them. Whoever taps
/// one is offered its coins for a video.
class CoinsStacksOnEpisodeSpawner final : public Implements<ICoinsStacksOnEpisodeSpawner, daily::IDailyRenewal> {
 public:
  CoinsStacksOnEpisodeSpawner(player_data::IUserDataProvider<player_data::CurrenciesUserModel>& progress,
                              player_data::ISaveTriggerProvider& saves,
                              const data::ISheetDataProvider<CoinsSheetData>& coins,
                              const ads::IAdsAccessModelProvider& ads, const core::ILocalTimeProvider& clock,
                              ui::IWindowsService& windows)
      : _progress(progress), _saves(saves), _coins(coins), _ads(ads), _clock(clock), _windows(windows) {}

  void Spawn(level::Episode& episode) override;
  void OnNewDay() override { GetSaved().UsedStackCoinsCount = 0; }

 private:
  player_data::SpawnedCoinsDataFacade& GetSaved() { return _progress.GetData().SpawnedCoinsDataFacade; }
  /// One for each place; the stack lies where it isn't disabled.
  std::vector<player_data::CoinModel>& GetStacks(const level::EpisodeSettings& episode, std::size_t places);
  bool HasReachedDailyLimit();
  void Take(const level::EpisodeSettings& episode, std::size_t index);

  player_data::IUserDataProvider<player_data::CurrenciesUserModel>& _progress;
  player_data::ISaveTriggerProvider& _saves;
  const data::ISheetDataProvider<CoinsSheetData>& _coins;
  const ads::IAdsAccessModelProvider& _ads;
  const core::ILocalTimeProvider& _clock;
  ui::IWindowsService& _windows;
};

}  // namespace game::boosters
