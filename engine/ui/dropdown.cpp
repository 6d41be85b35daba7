#include "engine/ui/dropdown.hpp"

#include "engine/input/input.hpp"
#include "engine/render/renderer.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/scene/world.hpp"
#include "engine/ui/pointing.hpp"

namespace engine {

COMPONENT(Dropdown);

void Dropdown::Inject(Input& input, Lazy<Renderer> renderer) {
  _input = &input;
  _renderer = renderer;
}

void Dropdown::OnCreated() {
  Close();
  SetValueSilently(_value);
}

void Dropdown::SetOptions(std::vector<std::string> options) {
  _options = std::move(options);
  Close();
  SetValueSilently(_value);
}

void Dropdown::SetValueSilently(int value) {
  _value = std::clamp(value, 0, std::max(0, int(_options.size()) - 1));
  _label->SetText(_options.empty() ? "" : _options[std::size_t(_value)]);
}

void Dropdown::SetValue(int value) {
  int before = _value;
  SetValueSilently(value);
  if (_value != before) _changed.Emit(_value);
}

void Dropdown::OnClick(PointerEvent&) { _list->IsActive() ? Close() : Open(); }

void Dropdown::Open() {
  Object& model = _list->GetChild(0);
  model.SetActive(false);
  for (int i = 0; i < int(_options.size()); ++i) {
    Object& option = GetWorld().templates.Copy(model, *_list);
    option.SetActive(true);
    option.Find<Text>()->SetText(_options[std::size_t(i)]);
    auto& listener = option.GetOrAdd<ClickListener>();
    listener.scope.Add(listener.clicked.Subscribe([this, i](const PointerEvent&) {
      Close();
      SetValue(i);
    }));
  }
  _list->SetActive(true);
}

void Dropdown::Close() {
  _list->SetActive(false);
  while (_list->GetChildCount() > 1) _list->GetChild(1).DestroyNow();
}

void Dropdown::OnUpdate() {
  if (!_list->IsActive() || !_input->WasPressed()) return;
  if (!IsPointedAt(GetObject(), *_input, **_renderer)) Close();
}

}  // namespace engine
