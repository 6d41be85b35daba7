#pragma once
#include "engine/container/implements.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/tutorials/api/one_time_events.hpp"

namespace game::tutorials {

class OneTimeEventsProvider final : public Implements<IOneTimeEventsProvider> {
 public:
  OneTimeEventsProvider(player_data::IUserDataProvider<OneTimeEventsUserModel>& events,
                        player_data::ISaveTriggerProvider& saving)
      : _events(events), _saving(saving) {}

  bool IsCompleted(std::string_view id) const override { return _events.GetData().IsCompleted(id); }
  void Complete(std::string_view id) override {
    if (IsCompleted(id)) return;
    _events.GetData().MarkCompleted(std::string(id));
    _saving.RequestSave();
  }

 private:
  player_data::IUserDataProvider<OneTimeEventsUserModel>& _events;
  player_data::ISaveTriggerProvider& _saving;
};

}  // namespace game::tutorials
