#pragma once
#include "engine/container/container.hpp"
#include "engine/render/screen.hpp"
#include "engine/scene/reference_fields.hpp"
#include "game/level/api/hud.hpp"

namespace game::level {

/// The level's HUD: a panel at each end of the screen.
class HudFacade final : public Extends<Component, IHudFacade> {
 public:
  void Inject(Screen& screen) { _screen = &screen; }

  Object& GetSafeArea() const override { return *_safeArea; }
  Object& GetValuablesAreaTransform() const override { return *_valuablesArea; }
  Object& GetTimerAreaTransform() const override { return *_timerArea; }
  float GetTopHudPanelWithUnsafeAreaHeightPercentage() const override;
  float GetBottomHudPanelWithUnsafeAreaHeightPercentage() const override;

 private:
  Ref<Object> _safeArea, _goalsPanel, _tasksPanel, _timerArea, _valuablesArea;
  BOOST_DESCRIBE_CLASS(HudFacade, (), (), (), (_safeArea, _goalsPanel, _tasksPanel, _timerArea, _valuablesArea))

  Screen* _screen = nullptr;
};

}  // namespace game::level
