#pragma once
#include "engine/container/implements.hpp"
#include "game/player_data/api/mode_progress.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/tutorials/api/tutorials.hpp"

namespace game::tutorials {

class TutorialController final : public Implements<ITutorialController> {
 public:
  explicit TutorialController(player_data::IUserDataProvider<player_data::ClassicModeProgress>& progress)
      : _progress(progress) {}

  bool NeedStaticItemsTutorial() const override;

 private:
  player_data::IUserDataProvider<player_data::ClassicModeProgress>& _progress;
};

}  // namespace game::tutorials
