#pragma once
#include "engine/container/container.hpp"
#include "engine/container/parameters.hpp"
#include "engine/scene/world.hpp"
#include "game/core/api/lobby_payload.hpp"
#include "game/daily/tasks/task_book.hpp"
#include "game/data/api/seasons.hpp"
#include "game/lobby/api/feature_entry.hpp"
#include "game/lobby/api/seasons.hpp"
#include "game/player_data/api/mode_progress.hpp"
#include "game/shop/api/shop_bundle.hpp"

namespace game::daily {

/// Leads from a task to where it is done. It opens nothing that the place's own button wouldn't: the one of a locked
/// tab says what opens it.
class TaskGoToNavigationService final {
 public:
  TaskGoToNavigationService(World& world, ui::IWindowsService& windows, All<lobby::FeatureEntry> entries,
                            const tutorials::IFeatureUnlockProvider& features, lobby::ISeasonLaunch& launch,
                            lobby::IGameplayStartService& game, const lobby::ISeasonPreviewState& states,
                            data::ISeasonConfigsProvider& seasons,
                            player_data::IUserDataProvider<player_data::ClassicModeProgress>& progress,
                            player_data::IUserDataProvider<player_data::PremiumModeProgress>& premium,
                            MessageBroker& messages, Optional<shop::IShopBundleFocus> shop)
      : _world(world),
        _windows(windows),
        _entries(std::move(entries)),
        _features(features),
        _launch(launch),
        _game(game),
        _states(states),
        _seasons(seasons),
        _progress(progress),
        _premium(premium),
        _messages(messages),
        _shop(shop) {}

  /// The tasks of the day are asked for.
  const Signal<>& OnDailyTasks() const { return _dailyTasks; }
  /// Whether there is a way now.
  bool CanNavigate(TaskActionType action) const;
  /// From the window of the tasks, which it closes, unless they lead to other tasks.
  void NavigateToTask(TaskActionType action, TaskUserModel& task);

 private:
  enum class Way {
    None,
    Level,
    PremiumLevel,
    DailyLevels,
    Wheel,
    Calendar,
    Collections,
    Journey,
    Market,
    Present,
    DailyTasks
  };
  static Way GetWay(TaskActionType action);

  void PlayLevel(TaskUserModel& task);
  /// Of the season with the fewest episodes. Whoever can play none sees which there are.
  void PlayPremiumLevel(TaskUserModel& task);
  void OpenEntry(tutorials::FeatureType feature);
  void OpenLobby(std::shared_ptr<const core::LobbySceneStatePayload> payload);
  /// The newest one, or once all were played, the one with the fewest episodes.
  std::string ChooseSeason() const;

  World& _world;
  ui::IWindowsService& _windows;
  All<lobby::FeatureEntry> _entries;
  const tutorials::IFeatureUnlockProvider& _features;
  lobby::ISeasonLaunch& _launch;
  lobby::IGameplayStartService& _game;
  const lobby::ISeasonPreviewState& _states;
  data::ISeasonConfigsProvider& _seasons;
  player_data::IUserDataProvider<player_data::ClassicModeProgress>& _progress;
  player_data::IUserDataProvider<player_data::PremiumModeProgress>& _premium;
  MessageBroker& _messages;
  Optional<shop::IShopBundleFocus> _shop;
  Signal<> _dailyTasks;

 public:
  Scope scope;
};

}  // namespace game::daily
