#include "game/boosters/coins/coins_stacks_on_episode_spawner.hpp"

#include "engine/records/random.hpp"
#include "engine/scene/object.hpp"
#include "game/boosters/coins/coins_stack_window.hpp"
#include "game/boosters/coins/stack_coin_view.hpp"
#include "game/level/api/episode.hpp"

namespace game::boosters {

void CoinsStacksOnEpisodeSpawner::Spawn(level::Episode& episode) {
  const auto views = episode.GetObject().FindAll<StackCoinView>();
  const bool isHidden =
      HasReachedDailyLimit() ||
      _ads.GetModel(ads::RewardedAdContext::gameplay_coins).GetAccessMode() == ads::AdsAccessModel::Mode::DisabledAll;
  for (std::size_t i = 0; i < views.size(); ++i) {
    const auto& stacks = GetStacks(episode.EpisodeSettings, views.size());
    auto& view = *views[i];
    view.GetObject().SetActive(!isHidden && i < stacks.size() && !stacks[i].IsDisabled);
    view.scope.Add(view.Tapped().Subscribe([this, &view, i, settings = episode.EpisodeSettings] {
      if (!_windows.OpenInCurrentLayer<UIWindowCoinsStack>()) return;
      view.GetObject().SetActive(false);
      Take(settings, i);
    }));
  }
}

std::vector<player_data::CoinModel>& CoinsStacksOnEpisodeSpawner::GetStacks(const level::EpisodeSettings& episode,
                                                                            std::size_t places) {
  auto& seasons = GetSaved()._coinsOnSeasonsNew;
  auto& season = seasons[episode.SeasonID];
  if (!season.StackCoins || season.EpisodeNumber != episode.EpisodeNumber) {
    season.EpisodeNumber = episode.EpisodeNumber;
    season.StackCoins.emplace(places, player_data::CoinModel{.IsDisabled = true});
    Random::Shared().Pick(*season.StackCoins).IsDisabled = false;
  }
  return *season.StackCoins;
}

bool CoinsStacksOnEpisodeSpawner::HasReachedDailyLimit() {
  auto& rows = _coins.GetSheetData();
  return rows.empty() || GetSaved().UsedStackCoinsCount >= rows.begin()->second.StacksDailyLimit;
}

void CoinsStacksOnEpisodeSpawner::Take(const level::EpisodeSettings& episode, std::size_t index) {
  auto& saved = GetSaved();
  saved._coinsOnSeasonsNew[episode.SeasonID].StackCoins->at(index).IsDisabled = true;
  saved.LastTimeStackCoinsUsed = _clock.GetLocalTime().ToUnixSeconds();
  ++saved.UsedStackCoinsCount;
  _saves.RequestSave();
}

}  // namespace game::boosters
