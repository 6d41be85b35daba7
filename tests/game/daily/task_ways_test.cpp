#include "game/daily/tasks/task_ways.hpp"

#include <gtest/gtest.h>

#include "tests/game/daily/daily_stage.hpp"

namespace game::daily {
namespace {

/// A lobby with one season.
struct Lobby final : Implements<ui::IWindowsService, lobby::IGameplayStartService, lobby::ISeasonPreviewState,
                                data::ISeasonConfigsProvider> {
  lobby::SeasonState GetState(const data::ISeasonConfig&) const override { return state; }
  lobby::SeasonState GetUnlockedState(const data::ISeasonConfig&) const override { return state; }
  void StartClassicEpisode(std::string, std::shared_ptr<TaskUserModel>) override { ++starts; }
  void StartPremiumEpisode(std::string, std::shared_ptr<TaskUserModel>) override {}
  Task<> StartEventLastEpisode(std::string, Token) override { co_return; }

  std::vector<const data::ISeasonConfig*> GetSeasonConfigs(level::GameModeType) const override { return {&season}; }
  const data::ISeasonConfig& GetSeasonConfig(std::string_view) const override { return season; }
  std::optional<std::string> TryGetNextSeasonID(level::GameModeType, std::string_view) const override { return {}; }
  std::optional<std::string> TryGetPreviousSeasonID(level::GameModeType, std::string_view) const override { return {}; }
  int GetSeasonIndex(level::GameModeType, std::string_view) const override { return 0; }

  void CloseWindow(ui::BaseWindow&) override {}
  bool CloseTopmostWindow(Action onClosed) override { return onClosed(), true; }
  void ForceCloseAllOpenWindowsImmediately() override {}
  ui::BaseWindow* GetTopmostWindow() const override { return nullptr; }
  bool AllClosedAndNotOpening() const override { return true; }
  void DisableTopmostDarken() override {}
  const Signal<ui::BaseWindow&>& WindowOpened() const override { return never; }
  const Signal<ui::BaseWindow&>& WindowOpeningFinished() const override { return never; }
  const Signal<ui::BaseWindow&>& WindowBeginClosing() const override { return never; }
  const Signal<ui::BaseWindow&>& WindowClosingFinished() const override { return never; }
  Task<bool> OpenWhenFree(std::string, std::any) override { return {}; }
  bool Open(std::string_view, std::any, bool, Action) override { return true; }
  std::string_view GetTopmostName() const override { return {}; }

  data::SeasonConfig season;
  lobby::SeasonState state = lobby::SeasonState::Unlock;
  int starts = 0;
  Signal<ui::BaseWindow&> never;
  Scope scope;
};

TEST(TaskWays, LeadIntoNoSeasonThatIsHeldBack) {
  DailyStage stage;
  Lobby lobby;
  Container container(&stage.run->container);
  World world(container, World::Hooks{});
  container.BindInstance(lobby).Interfaces();
  container.BindInstance(world).Self();
  const auto ways = container.Create<TaskGoToNavigationService>();
  TaskUserModel task;
  for (auto& entry : EnumEntries<lobby::SeasonState>()) {
    lobby.state = lobby::SeasonState(entry.value);
    lobby.starts = 0;
    ways->NavigateToTask(TaskActionType::ClassicItemFound, task);
    const bool isOpen = lobby.state == lobby::SeasonState::Unlock || lobby.state == lobby::SeasonState::UnlockForEnergy;
    EXPECT_EQ(lobby.starts, isOpen) << entry.name;
  }
}

}  // namespace
}  // namespace game::daily
