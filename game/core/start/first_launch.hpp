#pragma once
#include "game/game.hpp"

namespace game::data {
struct ISeasonConfigsProvider;
}
namespace game::player_data {
struct ClassicModeProgress;
struct ISaveTriggerProvider;
struct MetaUserModel;
struct PremiumModeProgress;
template <class Model>
struct IUserDataProvider;
}  // namespace game::player_data

namespace game::core {

struct BuildSettings;
struct ILocalTimeProvider;

/// Notes in a new player's progress that, and when, the game was first launched. Developers can have all seasons opened
/// then, on their own devices at every launch.
class FirstLaunch final {
 public:
  template <class Model>
  using Data = player_data::IUserDataProvider<Model>;

  FirstLaunch(Data<player_data::MetaUserModel>& meta, Data<player_data::ClassicModeProgress>& classic,
              Data<player_data::PremiumModeProgress>& premium, player_data::ISaveTriggerProvider& saves,
              const data::ISeasonConfigsProvider& seasons, const ILocalTimeProvider& clock,
              const BuildSettings& settings)
      : _meta(meta),
        _classic(classic),
        _premium(premium),
        _saves(saves),
        _seasons(seasons),
        _clock(clock),
        _settings(settings) {}

  void LoadProgressOrInitNew();

 private:
  void UnlockAllSeasons();

  Data<player_data::MetaUserModel>& _meta;
  Data<player_data::ClassicModeProgress>& _classic;
  Data<player_data::PremiumModeProgress>& _premium;
  player_data::ISaveTriggerProvider& _saves;
  const data::ISeasonConfigsProvider& _seasons;
  const ILocalTimeProvider& _clock;
  const BuildSettings& _settings;
};

}  // namespace game::core
