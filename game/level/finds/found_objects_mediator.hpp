#pragma once
#include "engine/container/container.hpp"
#include "engine/container/message_broker.hpp"
#include "engine/render/screen.hpp"
#include "game/level/hud/current_goals.hpp"
#include "game/platform/api/audio.hpp"

namespace game::level {

class HiddenObject;

/// Lets found items fly from the picture to their goals. It lies over the whole HUD.
class FoundObjectsMediator final : public Component {
 public:
  void Inject(Screen& screen, MessageBroker& broker, platform::IVibrationService& vibration);

  void Setup(const std::vector<HiddenObjectProgressDTO>& goals);
  /// `data` is the goal after this find. Without the flight, only the goal moves.
  void ShowFoundObject(HiddenObject& hiddenObject, const HiddenObjectProgressDTO& data, bool withMarker,
                       bool withFlyToGoal);

 private:
  Object& CreateImage(HiddenObject& hiddenObject);
  Object* FindMarker(const HiddenObject& hiddenObject) const;
  Task<> FlyToGoal(Ref<Object> item, HiddenObjectProgressDTO data, Ref<Object> marker);
  Task<> ChangeProgressLater(HiddenObjectProgressDTO data);

  Screen* _screen = nullptr;
  MessageBroker* _broker = nullptr;
  platform::IVibrationService* _vibration = nullptr;
  Ref<ICurrentGoals> _currentGoals;
};

}  // namespace game::level
