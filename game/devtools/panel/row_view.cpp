#include "game/devtools/panel/row_view.hpp"

#include "engine/async/time.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"

namespace game::devtools {

COMPONENT(RowView);

namespace {

constexpr double kNoteSeconds = 1;
constexpr float kHeight = 124, kPictureHeight = 300, kLargeHeight = 1000;
/// What was sent fills many lines.
constexpr std::size_t kLongName = 80;
constexpr float kFont = 48, kSmallFont = 30;

bool IsSwitch(const Row& row) { return row.choices == std::vector<std::string>{"false", "true"}; }

}  // namespace

void RowView::OnCreated() {
  scope.Add(_toggle->Changed().Subscribe([this](bool isOn) { Set(isOn ? "true" : "false"); }));
  scope.Add(_field->Ended().Subscribe([this](const std::string& text) { Set(text); }));
  scope.Add(_button->Clicked().Subscribe([this] { Press(); }));
  scope.Add(_next->Clicked().Subscribe([this] {
    const auto found = std::ranges::find(_row.choices, _row.get());
    const bool isLast = found == _row.choices.end() || found + 1 == _row.choices.end();
    Set(isLast ? _row.choices.front() : found[1]);
  }));
}

void RowView::Show(Row row) {
  if (row.name != _row.name) {
    _field->EndEditing();  // what was typed is meant for the old one
    _noteEnd = 0;
  }
  _row = std::move(row);
  const bool isButton = bool(_row.press), isSwitch = IsSwitch(_row), isChoice = !_row.choices.empty() && !isSwitch;
  const bool isField = _row.set && _row.choices.empty();
  _button->GetObject().SetActive(isButton);
  _toggle->GetObject().SetActive(isSwitch);
  _field->GetObject().SetActive(isField);
  _next->GetObject().SetActive(isChoice);
  _value->GetObject().SetActive(_row.get && !_row.set);
  _name->GetObject().SetActive(!isButton);
  // A heading lies on the paper itself.
  _card->SetAlpha((_row.get && !isButton) || _row.picture ? 1 : 0);
  _name->SetText(_row.name);
  _picture->GetObject().SetActive(bool(_row.picture));
  _picture->SetSprite(_row.picture);
  _picture->GetTransform().SetAnchors({{0, 0}, {_row.name.empty() ? 1 : 0.25f, 1}});
  _name->SetFontSize(_row.name.size() > kLongName ? kSmallFont : kFont);
  OnUpdate();
}

void RowView::OnUpdate() {
  const float height = !_row.picture ? kHeight : _row.name.empty() ? kLargeHeight : kPictureHeight;
  GetObject().Need<LayoutElement>().preferredHeight = std::max(height, _name->GetPreferredHeight() + 20);
  ShowValue();
}

void RowView::ShowValue() {
  const std::string text = _row.get ? _row.get() : "";
  if (_row.press) _caption->SetText(Now().real < _noteEnd ? _note : _row.name);
  _value->SetText(text);
  _choice->SetText(text);
  _toggle->SetOnSilently(text == "true");
  if (!_field->IsEditing() && _field->GetText() != text) _field->SetTextSilently(text);
}

void RowView::Set(const std::string& text) {
  if (text == _row.get()) return;
  _row.set(text);
  ShowValue();
  _used.Emit(false);
}

void RowView::Press() {
  // The page may have other rows after this.
  const Row row = _row;
  _used.Emit(row.folds);
  _note = row.press();
  _noteEnd = _note.empty() ? 0 : Now().real + kNoteSeconds;
}

}  // namespace game::devtools
