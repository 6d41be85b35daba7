#include "engine/ui/text_field.hpp"

#include "engine/async/time.hpp"
#include "engine/input/input.hpp"
#include "engine/render/renderer.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/ui/pointing.hpp"

namespace engine {

COMPONENT(TextField);

/// Some have several bytes.
static std::size_t CountLetters(std::string_view text) {
  return std::size_t(std::ranges::count_if(text, [](char byte) { return (byte & 0xC0) != 0x80; }));
}

void TextField::Inject(TextInput& keyboard, Input& input, Lazy<Renderer> renderer) {
  _keyboard = &keyboard;
  _input = &input;
  _renderer = renderer;
}

void TextField::SetTextSilently(std::string text) {
  _text = std::move(text);
  Show();
}

void TextField::SetText(std::string text) {
  if (text == _text) return;
  SetTextSilently(std::move(text));
  _changed.Emit(std::string(_text));
}

void TextField::BeginEditing() {
  if (std::exchange(_isEditing, true)) return;
  _keys.Add(_keyboard->typed.Subscribe([this](const std::string& letters) { Type(letters); }));
  _keys.Add(_keyboard->erased.Subscribe([this] { Erase(); }));
  _keys.Add(_keyboard->entered.Subscribe([this] { Submit(); }));
  _keyboard->user.Set(this);
  Show();
}

void TextField::EndEditing() {
  if (!std::exchange(_isEditing, false)) return;
  _keys.Clear();
  if (_keyboard->user.Get() == this) _keyboard->user.Set(nullptr);
  Show();
  _ended.Emit(std::string(_text));
}

void TextField::Type(const std::string& letters) {
  // "<" would begin a mark.
  std::string plain = letters;
  std::erase(plain, '<');
  if (const std::string text = _text + plain; !_longest || CountLetters(text) <= _longest) SetText(text);
}

void TextField::Erase() {
  std::string text = _text;
  while (!text.empty() && (text.back() & 0xC0) == 0x80) text.pop_back();  // the rest of a letter of several bytes
  if (!text.empty()) text.pop_back();
  SetText(std::move(text));
}

void TextField::Submit() {
  _submitted.Emit(std::string(_text));
  EndEditing();
}

std::string TextField::GetDots() const {
  std::string dots;
  for (std::size_t i = 0; i < CountLetters(_text); ++i) dots += "•";
  return dots;
}

void TextField::Show() {
  _label->SetText(_isSecret ? GetDots() : _text);
  if (_hint) _hint->SetActive(_text.empty() && !_isEditing);
  if (_caret) _caret->SetActive(_isEditing);
}

void TextField::OnUpdate() {
  if (!_isEditing) return;
  if (_caret) {
    float end = _label->GetTransform().GetRect().min.x + _label->GetPreferredWidth();
    _caret->transform.SetLocalPosition({end, _caret->transform.GetLocalPosition().y});
    _caret->transform.SetLocalScale(std::fmod(Now().real, 1) < 0.5 ? 1 : 0);
  }
  if (!_input->WasPressed()) return;
  if (!IsPointedAt(GetObject(), *_input, **_renderer)) EndEditing();
}

}  // namespace engine
