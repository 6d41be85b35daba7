#pragma once
#include "engine/ui/button.hpp"
#include "engine/ui/text.hpp"

namespace engine {

/// Shows one of several options, and the others when it is pressed.
class Dropdown final : public Extends<Component, IClickHandler> {
 public:
  void OnCreated() override;
  void OnDisabled() override;
  void OnClick(PointerEvent& event) override;

  const std::vector<std::string>& GetOptions() const { return _options; }
  void SetOptions(std::vector<std::string> options);
  int GetValue() const { return _value; }
  /// Tells the listeners if it changes anything.
  void SetValue(int value);
  /// Tells nobody.
  void SetValueSilently(int value);
  const Signal<int>& Changed() const { return _changed; }

  void Open();
  void Close();

 private:
  std::vector<std::string> _options;
  int _value = 0;
  Ref<Text> _label;
  /// Shown while it is open. Its first child is copied for each option.
  Ref<Object> _list;
  BOOST_DESCRIBE_CLASS(Dropdown, (), (), (), (_options, _value, _label, _list))

  Signal<int> _changed;
};

}  // namespace engine
