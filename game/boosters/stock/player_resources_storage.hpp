#pragma once
#include "engine/container/implements.hpp"
#include "game/boosters/api/boosters.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/player_data/api/valuable_storage.hpp"
#include "game/tutorials/api/tutorials_steps_progress.hpp"

namespace game::boosters {

class PlayerResourcesStorage final : public Implements<IPlayerResourcesStorage> {
 public:
  using Stock = player_data::ValuableStorage<BoosterType>;
  using Tutorials = tutorials::TutorialsStepsProgress;

  PlayerResourcesStorage(player_data::IUserDataProvider<Stock>& stock,
                         player_data::IUserDataProvider<Tutorials>& tutorials,
                         player_data::ISaveTriggerProvider& saves);

  const Signal<>& Changed() const override { return _changed; }
  int GetBoosterValue(BoosterType booster) const override { return _stock.GetData().GetAmount(booster); }
  void Change(BoosterType booster, int amount) override;

  void SaveAsAnyBoosterTutorialCompleted() override;
  bool BoosterTutorialCompleted() const override { return _tutorials.GetData().HasBoosterDone; }

 private:
  player_data::IUserDataProvider<Stock>& _stock;
  player_data::IUserDataProvider<Tutorials>& _tutorials;
  player_data::ISaveTriggerProvider& _saves;
  Signal<> _changed;
  Subscription _onStockChanged;
};

}  // namespace game::boosters
