#pragma once
#include "engine/container/parameters.hpp"
#include "engine/input/pointer.hpp"
#include "engine/ui/text.hpp"

namespace engine {

class Input;
class Renderer;

/// Shows one of several options, and the others when it is pressed.
class Dropdown final : public Extends<Component, IClickHandler> {
 public:
  void Inject(Input& input, Lazy<Renderer> renderer);
  void OnCreated() override;
  void OnUpdate() override;
  void OnDisabled() override { Close(); }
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
  /// So does a press anywhere else.
  void Close();

 private:
  std::vector<std::string> _options;
  int _value = 0;
  Ref<Text> _label;
  /// Shown while it is open. Its first child is copied for each option.
  Ref<Object> _list;
  BOOST_DESCRIBE_CLASS(Dropdown, (), (), (), (_options, _value, _label, _list))

  Input* _input = nullptr;
  std::optional<Lazy<Renderer>> _renderer;
  Signal<int> _changed;
};

}  // namespace engine
