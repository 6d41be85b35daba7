#include "game/boosters/stock/player_resources_storage.hpp"

namespace game::boosters {

PlayerResourcesStorage::PlayerResourcesStorage(player_data::IUserDataProvider<Stock>& stock,
                                               player_data::IUserDataProvider<Tutorials>& tutorials,
                                               player_data::ISaveTriggerProvider& saves)
    : _stock(stock), _tutorials(tutorials), _saves(saves) {
  _onStockChanged = player_data::Follow(stock, [this](auto& data) {
    _changed.Emit();
    return data.OnValuableChanged().Subscribe([this](auto...) { _changed.Emit(); });
  });
}

void PlayerResourcesStorage::Change(BoosterType booster, int amount) {
  _stock.GetData().TryChangeAmount(booster, amount);
  _saves.RequestSave();
}

void PlayerResourcesStorage::SaveAsAnyBoosterTutorialCompleted() {
  if (std::exchange(_tutorials.GetData().HasBoosterDone, true)) return;
  _saves.RequestSave();
}

}  // namespace game::boosters
