#pragma once
#include "engine/container/parameters.hpp"
#include "game/currencies/api/energy.hpp"
#include "game/data/api/seasons.hpp"
#include "game/lobby/api/seasons.hpp"

namespace game::currencies {

/// While levels cost energy, classic seasons that can be played show their price.
class SeasonPreviewEnergyDecorator final : public Implements<lobby::ISeasonPreviewState> {
 public:
  SeasonPreviewEnergyDecorator(Inner<lobby::ISeasonPreviewState> inner,
                               const data::IRemoteModelProvider<EnergyFeatureStatusRemoteModel>& status)
      : _inner(inner), _status(status) {}

  lobby::SeasonState GetState(const data::ISeasonConfig& season) const override {
    return WithPrice(_inner->GetState(season), season);
  }
  lobby::SeasonState GetUnlockedState(const data::ISeasonConfig& season) const override {
    return WithPrice(_inner->GetUnlockedState(season), season);
  }

 private:
  lobby::SeasonState WithPrice(lobby::SeasonState state, const data::ISeasonConfig& season) const {
    const bool hasPrice = state == lobby::SeasonState::Unlock && _status.GetModel().IsEnabled &&
                          season.GetGameMode() == level::GameModeType::Classic;
    return hasPrice ? lobby::SeasonState::UnlockForEnergy : state;
  }

  Inner<lobby::ISeasonPreviewState> _inner;
  const data::IRemoteModelProvider<EnergyFeatureStatusRemoteModel>& _status;
};

}  // namespace game::currencies
