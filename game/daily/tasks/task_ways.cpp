#include "game/daily/tasks/task_ways.hpp"

#include "game/daily/api/windows.hpp"
#include "game/lobby/api/lobby.hpp"

namespace game::daily {

using tutorials::FeatureType;

TaskGoToNavigationService::Way TaskGoToNavigationService::GetWay(TaskActionType action) {
  using enum TaskActionType;
  static constexpr std::pair<TaskActionType, Way> kWays[]{
      {ClassicItemFound, Way::Level},
      {CoinsItemFound, Way::Level},
      {CoinsStackItemFound, Way::Level},
      {ClassicEpisodeCompleted, Way::Level},
      {ClassicBoosterUsed, Way::Level},
      {AnyBoosterUsed, Way::Level},
      {PremiumEpisodeCompleted, Way::PremiumLevel},
      {DailyLevelsStarReceived, Way::DailyLevels},
      {UniqueDailyEpisodeCompleted, Way::DailyLevels},
      {WoFSpin, Way::Wheel},
      {DailyRewardReceived, Way::Calendar},
      {CollectionCharged, Way::Collections},
      {JourneyQuestItemFound, Way::Journey},
      {JourneyAbilityUsed, Way::Journey},
      {JourneyQuestCompleted, Way::Journey},
      {RewardForAdReceived, Way::Market},
      {CoinsSpent, Way::Market},
      {FreePresentReceived, Way::Present},
      {DailyTasksCompleted, Way::DailyTasks},
  };
  const auto* way = std::ranges::find(kWays, action, &std::pair<TaskActionType, Way>::first);
  return way == std::end(kWays) ? Way::None : way->second;
}

bool TaskGoToNavigationService::CanNavigate(TaskActionType action) const {
  switch (GetWay(action)) {
    case Way::None:
      return false;
    case Way::Level:
    case Way::PremiumLevel:
    case Way::DailyTasks:
    case Way::Collections:
    case Way::Journey:
      return true;
    case Way::Market:
    case Way::Present:
      return bool(_shop);
    case Way::DailyLevels:
      return _features.IsUnlocked(FeatureType::DailyLevels);
    case Way::Wheel:
      return _features.IsUnlocked(FeatureType::WheelOfFortune);
    case Way::Calendar:
      return _features.IsUnlocked(FeatureType::DailyEpisodeReward);
  }
  return false;
}

void TaskGoToNavigationService::NavigateToTask(TaskActionType action, TaskUserModel& task) {
  if (!CanNavigate(action)) return;
  const Way way = GetWay(action);
  if (way == Way::DailyTasks) return void(_dailyTasks.Emit());
  if (way == Way::Wheel) return OpenEntry(FeatureType::WheelOfFortune);
  if (way == Way::Calendar) return OpenEntry(FeatureType::DailyEpisodeReward);
  if (way == Way::Level) return PlayLevel(task);
  if (way == Way::PremiumLevel) return PlayPremiumLevel(task);
  // Above the tasks, so that going back leads to them again.
  if (way == Way::Market) return _shop->OpenShopWindowAndFocusBundle(shop::ShopBundle::MarketExchangeGroup);
  if (way == Way::Present) return _shop->OpenShopWindowAndFocusBundle(shop::ShopBundle::FreePresent);
  _windows.CloseTopmostWindow([this, way] {
    if (way == Way::DailyLevels) return OpenLobby(std::make_shared<core::DailyScreenPayload>("", false));
    const auto [tab, feature] = way == Way::Journey
                                    ? std::pair(lobby::LobbyScreenType::Journey, FeatureType::Journey)
                                    : std::pair(lobby::LobbyScreenType::Collections, FeatureType::Collection);
    if (_features.IsUnlocked(feature))
      OpenLobby(std::make_shared<core::LobbySceneStatePayload>(tab));
    else
      _messages.Publish(lobby::MessageTaskFeatureUnlockConditional(tab));
  });
}

/// In place of the tasks; going back leads to them again.
void TaskGoToNavigationService::OpenEntry(FeatureType feature) {
  for (auto* entry : _entries)
    if (entry->GetFeature() == feature)
      scope.Start(
          [this, entry] { return entry->Open([this] { _windows.OpenInCurrentLayer<UIWindowDailyWeeklyTasks>(); }); });
}

void TaskGoToNavigationService::OpenLobby(std::shared_ptr<const core::LobbySceneStatePayload> payload) {
  if (auto* navigation = _world.GetContainer().TryGet<lobby::INavigationService>())
    navigation->NavigateTo(std::move(payload));
}

// ---- levels

void TaskGoToNavigationService::PlayLevel(TaskUserModel& task) {
  const std::string season = ChooseSeason();
  // The progress keeps its tasks as long as the game runs.
  if (!season.empty()) _launch.Launch(season, std::shared_ptr<TaskUserModel>(std::shared_ptr<void>(), &task));
}

void TaskGoToNavigationService::PlayPremiumLevel(TaskUserModel& task) {
  const auto& progress = _premium.GetData();
  const auto& played = progress.SeasonsProgress.Seasons;
  const auto fewest = std::ranges::min_element(
      played, {}, [&](auto& season) { return progress.RecentEpisodeInSeason(season.GetSeasonID()).value_or(1); });
  const std::string season = fewest == played.end() ? "" : fewest->GetSeasonID();
  const bool canPlay =
      !season.empty() && _states.GetState(_seasons.GetSeasonConfig(season)) == lobby::SeasonState::Unlock;
  _windows.CloseTopmostWindow([this, season, canPlay, &task] {
    if (canPlay)
      _game.StartPremiumEpisode(season, std::shared_ptr<TaskUserModel>(std::shared_ptr<void>(), &task));
    else
      OpenLobby(std::make_shared<core::PremiumScreenPayload>());
  });
}

std::string TaskGoToNavigationService::ChooseSeason() const {
  const auto& progress = _progress.GetData();
  const auto& played = progress.SeasonsProgress.Seasons;
  if (played.empty()) return {};
  const std::string last = progress.GetMostRecentSeasonID();
  const auto configs = _seasons.GetSeasonConfigs(level::GameModeType::Classic);
  const auto count = std::ranges::count_if(configs, [](auto* season) { return season->IsContentInGame(); });
  if (std::size_t(count) != played.size() ||
      progress.RecentEpisodeInSeason(last).value_or(1) <= _seasons.GetSeasonConfig(last).GetEpisodesCount())
    return last;
  std::string chosen;
  int fewest = std::numeric_limits<int>::max();
  for (auto& season : played)
    if (const int episode = progress.RecentEpisodeInSeason(season.GetSeasonID()).value_or(1); episode <= fewest) {
      fewest = episode;
      chosen = season.GetSeasonID();
    }
  return chosen;
}

}  // namespace game::daily
