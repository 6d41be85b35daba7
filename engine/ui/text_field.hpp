#pragma once
#include "engine/input/pointer.hpp"
#include "engine/input/text_input.hpp"
#include "engine/ui/text.hpp"

namespace engine {

class Input;

/// One line of text to type in.
class TextField final : public Extends<Component, IClickHandler> {
 public:
  void Inject(TextInput& keyboard, Input& input);
  void OnEnabled() override;
  void OnUpdate() override;
  void OnDisabled() override;
  void OnClick(PointerEvent& event) override;

  const std::string& GetText() const { return _text; }
  /// Tells the listeners if it changes anything.
  void SetText(std::string text);
  /// Tells nobody.
  void SetTextSilently(std::string text);

  /// Each change; the end of typing, for whatever reason; and its end by the Enter key.
  const Signal<std::string>& Changed() const { return _changed; }
  const Signal<std::string>& Ended() const { return _ended; }
  const Signal<std::string>& Submitted() const { return _submitted; }

  bool IsEditing() const { return _isEditing; }
  void BeginEditing();
  void EndEditing();

 private:
  void Type(const std::string& letters);
  void Press(EditKey key);
  void Replace(std::size_t from, std::size_t to, const std::string& letters);
  void Show();

  std::string _text;
  int _maxLetters = 0;
  Ref<Text> _label;
  /// Shown while it is empty and nobody types.
  Ref<Object> _placeholder;
  Ref<Object> _caret;
  BOOST_DESCRIBE_CLASS(TextField, (), (), (), (_text, _maxLetters, _label, _placeholder, _caret))

  TextInput* _keyboard = nullptr;
  Input* _input = nullptr;
  bool _isEditing = false;
  std::size_t _cursor = 0;  // in bytes
  Signal<std::string> _changed, _ended, _submitted;
};

}  // namespace engine
