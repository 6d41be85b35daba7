#pragma once
#include "engine/ui/button.hpp"
#include "engine/ui/text_field.hpp"
#include "engine/ui/toggle.hpp"
#include "game/devtools/api/pages.hpp"

namespace game::devtools {

/// One row of a page, with the control that suits what it holds.
class RowView final : public Component {
 public:
  void Show(Row row);
  void OnUpdate() override;
  /// Something was changed or pressed. The argument: the menu should fold.
  const Signal<bool>& Used() const { return _used; }

 private:
  void OnCreated() override;
  void ShowValue();
  void Set(const std::string& text);
  void Press();

  Ref<Text> _name, _value, _caption, _choice;
  Ref<Toggle> _toggle;
  Ref<TextField> _field;
  Ref<Button> _button, _next;
  Ref<Image> _card, _picture;
  BOOST_DESCRIBE_CLASS(RowView, (), (), (),
                       (_name, _value, _caption, _choice, _toggle, _field, _button, _next, _card, _picture))

  Row _row;
  /// What stands on the button for a moment, and until when.
  std::string _note;
  double _noteEnd = 0;
  Signal<bool> _used;
};

}  // namespace game::devtools
