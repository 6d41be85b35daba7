#pragma once
#include "engine/container/parameters.hpp"
#include "engine/input/pointer.hpp"
#include "engine/input/text_input.hpp"
#include "engine/ui/text.hpp"

namespace engine {

class Input;
class Renderer;

/// One line of text to type in.
class TextField final : public Extends<Component, IClickHandler> {
 public:
  void Inject(TextInput& keyboard, Input& input, Lazy<Renderer> renderer);
  void OnCreated() override { Show(); }
  void OnUpdate() override;
  void OnDisabled() override { EndEditing(); }
  void OnClick(PointerEvent&) override { BeginEditing(); }

  const std::string& GetText() const { return _text; }
  /// Tells the listeners if it changes anything.
  void SetText(std::string text);
  /// Tells nobody.
  void SetTextSilently(std::string text);

  /// Each change; the end of typing, for whatever reason; and before it, if the Enter key ends it.
  const Signal<std::string>& Changed() const { return _changed; }
  const Signal<std::string>& Ended() const { return _ended; }
  const Signal<std::string>& Submitted() const { return _submitted; }

  bool IsEditing() const { return _isEditing; }
  void BeginEditing();
  /// So does a press anywhere else.
  void EndEditing();

 private:
  void Type(const std::string& letters);
  void Erase();
  void Submit();
  std::string GetDots() const;
  void Show();

  std::string _text;
  /// Shows a dot for each letter.
  bool _isSecret = false;
  /// So many letters can be typed; 0 for any number.
  std::size_t _longest = 0;
  Ref<Text> _label;
  /// Shown while it is empty and nobody types.
  Ref<Object> _hint;
  /// Stands behind the last letter and blinks.
  Ref<Object> _caret;
  BOOST_DESCRIBE_CLASS(TextField, (), (), (), (_text, _isSecret, _longest, _label, _hint, _caret))

  TextInput* _keyboard = nullptr;
  Input* _input = nullptr;
  std::optional<Lazy<Renderer>> _renderer;
  bool _isEditing = false;
  Bag _keys;
  Signal<std::string> _changed, _ended, _submitted;
};

}  // namespace engine
