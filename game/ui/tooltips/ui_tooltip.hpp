#pragma once
#include "engine/async/property.hpp"
#include "engine/container/implements.hpp"
#include "game/ui/api/tooltip.hpp"

namespace engine {
class Input;
class Screen;
class World;
}  // namespace engine

namespace game::ui {

class UITooltipView;

/// Shows one tooltip at a time, until the player touches anything else.
class UITooltip final : public Implements<IUITooltip> {
 public:
  UITooltip(World& world, Screen& screen, Input& input);

  void Show(TooltipModel model) override;
  Task<> ShowForSeconds(TooltipModel model, float seconds, Token token = {}) override;
  void Hide() override;
  const Property<bool>& IsVisible() const override { return _isVisible; }

 private:
  UITooltipView& GetView();
  void ShowBeside(Object& target, const TooltipModel& model);

  World& _world;
  Screen& _screen;
  Ref<UITooltipView> _view;
  Property<bool> _isVisible;
  /// Also when another takes its place.
  Signal<> _hidden;
  Bag _subscriptions;

 public:
  Scope scope;
};

}  // namespace game::ui
