#include "engine/scene/world.hpp"
#include "game/currencies/api/reward_runtime.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/data/api/seasons.hpp"
#include "game/devtools/api/pages.hpp"
#include "game/devtools/api/window_samples.hpp"
#include "game/devtools/pages/pages.hpp"
#include "game/level/api/game_factory.hpp"
#include "game/level/api/level_mediator.hpp"
#include "game/lobby/api/lobby.hpp"

namespace game::devtools {
namespace {

template <class T>
void AddRewards(data::Rewards& rewards, int amount) {
  for (auto& entry : EnumEntries<T>()) rewards.push_back(currencies::CreateReward(T(entry.value), amount));
}

data::Rewards GetAllRewards(int boosters) {
  data::Rewards rewards;
  AddRewards<boosters::BoosterType>(rewards, boosters);
  AddRewards<currencies::CurrencyType>(rewards, 100);
  AddRewards<currencies::MetaBoosterType>(rewards, 100);
  return rewards;
}

/// Shows the player getting them, and gives none.
Row MakeEffectButton(Container& container, std::string name, data::Rewards rewards) {
  return {.name = std::move(name),
          .press =
              [&container, rewards] {
                ProgramScope().Start([&service = container.Get<currencies::IEffectsRewardsService>(), rewards] {
                  return service.PlayReceive(rewards);
                });
                return "";
              },
          .folds = true};
}
template <class T>
void AddEffectButtons(std::vector<Row>& rows, Container& container, int amount) {
  for (auto& entry : EnumEntries<T>())
    rows.push_back(MakeEffectButton(container, fmt::format("{} × {}", entry.name, amount),
                                    {currencies::CreateReward(T(entry.value), amount)}));
}

std::vector<Row> GetLevelRows(Container& container) {
  const auto findLevel = [&container] {
    auto* mediator = container.Get<level::IGameFactory>().FindMediator();
    return mediator && mediator->HasLevel() ? mediator : nullptr;
  };
  const auto* level = findLevel();
  if (!level) return {{"No level is open"}};
  return {{.name = "Episode", .get = [name = level->GetEpisodeSettings().ToString()] { return name; }},
          {.name = "Complete the level",
           .press =
               [findLevel] {
                 if (auto* level = findLevel()) level->CompleteLevel();
                 return "";
               },
           .folds = true}};
}

/// What the lobby shows after a level that closes a season and opens the next one.
std::vector<Row> GetSeasonRows(Container& container) {
  const auto findLobby = [&world = container.Get<World>()] {
    return world.GetContainer().TryGet<lobby::IClassicSeasonPreviewLobbyAnimationService>();
  };
  if (!findLobby()) return {{"The lobby isn't open"}};
  const auto& seasons = container.Get<data::ISeasonConfigsProvider>();
  std::vector<Row> rows;
  for (auto* season : seasons.GetSeasonConfigs(level::GameModeType::Classic)) {
    const std::string id = season->GetID();
    if (const auto next = seasons.TryGetNextSeasonID(level::GameModeType::Classic, id))
      rows.push_back({.name = fmt::format("{} closes, {} opens", id, *next),
                      .press =
                          [findLobby, id, next] {
                            if (auto* lobby = findLobby())
                              ProgramScope().Start([=] { return lobby->PlayLockThenUnlockAnimation(id, *next, {}); });
                            return "";
                          },
                      .folds = true});
  }
  return rows;
}

}  // namespace

void BindTestPages(Container& container) {
  BindPage(container, "Level", [&container] { return GetLevelRows(container); });
  BindPage(container, "Seasons", [&container] { return GetSeasonRows(container); });

  BindPage(container, "Windows", [&container] {
    std::vector<Row> rows;
    for (auto* sample : container.GetAll<IWindowSample>())
      rows.push_back({.name = std::string(sample->GetWindow()),
                      .press = [sample] { return sample->Open() ? "" : "Another one is opening"; },
                      .folds = true});
    std::ranges::stable_sort(rows, {}, &Row::name);
    return rows;
  });

  BindPage(container, "Rewards", [&container] {
    std::vector<Row> rows{MakeEffectButton(container, "Show all", GetAllRewards(10)),
                          {.name = "Give all", .press = [&container] {
                             container.Get<currencies::IRewardReceiver>().Receive(GetAllRewards(1));
                             return "Given";
                           }}};
    AddEffectButtons<boosters::BoosterType>(rows, container, 10);
    AddEffectButtons<currencies::CurrencyType>(rows, container, 100);
    AddEffectButtons<currencies::MetaBoosterType>(rows, container, 100);
    return rows;
  });
}

}  // namespace game::devtools
