#pragma once
#include "engine/input/pointer.hpp"
#include "engine/scene/object.hpp"

namespace engine {

class ToggleGroup;

/// A switch that is on or off.
class Toggle final : public Extends<Component, IClickHandler> {
 public:
  void OnCreated() override;
  void OnClick(PointerEvent& event) override;

  bool IsOn() const { return _isOn; }
  /// Tells the listeners if it changes anything.
  void SetOn(bool isOn);
  /// Tells nobody.
  void SetOnSilently(bool isOn);
  const Signal<bool>& Changed() const { return _changed; }
  /// Also where that changes nothing.
  const Signal<>& Clicked() const { return _clicked; }

  void SetInteractable(bool isInteractable) { _interactable = isInteractable; }
  void SetGroup(ToggleGroup* group);

 private:
  void Change(bool isOn, bool tell);
  void Show();

  bool _isOn = false, _interactable = true;
  /// Shown while it is on, or off.
  Ref<Object> _on, _off;
  Ref<ToggleGroup> _group;
  BOOST_DESCRIBE_CLASS(Toggle, (), (), (), (_isOn, _interactable, _on, _off, _group))

  Signal<bool> _changed;
  Signal<> _clicked;
};

/// Lets one of its toggles be on at a time.
class ToggleGroup final : public Component {
 public:
  /// Null when all are off.
  Toggle* GetOn() const;

 private:
  friend class Toggle;
  bool AllowsOff(const Toggle& toggle) const;

  bool _allowsNone = false;  ///< otherwise the last one that is on can't be switched off
  BOOST_DESCRIBE_CLASS(ToggleGroup, (), (), (), (_allowsNone))

  std::vector<Ref<Toggle>> _toggles;
};

}  // namespace engine
