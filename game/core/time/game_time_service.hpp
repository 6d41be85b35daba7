#pragma once
#include "engine/async/signal.hpp"
#include "engine/container/implements.hpp"
#include "game/core/api/clocks.hpp"
#include "game/core/api/initialization.hpp"
#include "game/core/api/time_user_model.hpp"

namespace engine {
class Application;
}
namespace game::player_data {
struct ISaveTriggerProvider;
struct TimeUserModel;
template <class Model>
struct IUserDataProvider;
}  // namespace game::player_data

namespace game::core {

/// Counts from the moment when the progress is loaded, and has it saved now and then.
class GameTimeService final : public Implements<IGameTimeService, IInitializable<PostLoadProgressInitializeState>> {
 public:
  GameTimeService(player_data::IUserDataProvider<TimeUserModel>& data, player_data::ISaveTriggerProvider& saving,
                  Application& application)
      : _data(data), _saving(saving), _application(application) {}

  void Initialization() override;
  double GetSecondsPassedInGame() const override;

 private:
  void CountFrame();
  void Save();

  player_data::IUserDataProvider<TimeUserModel>& _data;
  player_data::ISaveTriggerProvider& _saving;
  Application& _application;
  /// In game time.
  double _lastSave = 0;
  Subscription _onFrame, _onFocus;
};

}  // namespace game::core
