#pragma once
#include "engine/container/parameters.hpp"
#include "game/assets/api/content_loaders.hpp"
#include "game/data/api/seasons.hpp"
#include "game/level/api/game_mode.hpp"
#include "game/lobby/api/seasons.hpp"

namespace game::lobby {

/// Goes by the player's progress, by what is bought and by what is downloaded.
class SeasonPreviewState final : public Implements<ISeasonPreviewState> {
 public:
  SeasonPreviewState(level::IGameModesFactory& modes, assets::ISeasonLoader& loader, ISeasonPurchaseService& purchases)
      : _modes(modes), _loader(loader), _purchases(purchases) {}

  SeasonState GetState(const data::ISeasonConfig& season) const override;
  SeasonState GetUnlockedState(const data::ISeasonConfig&) const override { return SeasonState::Unlock; }

 private:
  level::IGameModesFactory& _modes;
  assets::ISeasonLoader& _loader;
  ISeasonPurchaseService& _purchases;
};

/// Holds completed seasons back where the rules say so.
class SeasonPreviewAdditionalStateDecorator final : public Implements<ISeasonPreviewState> {
 public:
  SeasonPreviewAdditionalStateDecorator(Inner<ISeasonPreviewState> inner,
                                        ICompletedSeasonsEpisodesAccessProvider& access)
      : _inner(inner), _access(access) {}

  SeasonState GetState(const data::ISeasonConfig& season) const override;
  SeasonState GetUnlockedState(const data::ISeasonConfig& season) const override {
    return _inner->GetUnlockedState(season);
  }

 private:
  Inner<ISeasonPreviewState> _inner;
  ICompletedSeasonsEpisodesAccessProvider& _access;
};

}  // namespace game::lobby
