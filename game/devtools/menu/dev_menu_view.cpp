#include "engine/input/back_key.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/scene/world.hpp"
#include "engine/ui/button.hpp"
#include "engine/ui/text.hpp"
#include "game/devtools/menu/dev_menu_service.hpp"
#include "game/devtools/panel/rows_view.hpp"

namespace game::devtools {
namespace {

/// A knob at the edge of the screen, and the pages that it opens.
class DevMenuView final : public Component {
 public:
  void Inject(All<IPage> pages, BackKey& backKey) { _all = std::move(pages), _backKey = &backKey; }

  void SetOpen(bool isOpen) {
    _panel->SetActive(isOpen);
    _open->GetObject().SetActive(!isOpen);
    _backTaken = isOpen ? _backKey->Take([this] { SetOpen(false); }) : nullptr;
    if (isOpen && _current) Show(*_current);
  }

 private:
  void OnCreated() override {
    _current = _all.empty() ? nullptr : &_all[0];
    scope.Add(_open->Clicked().Subscribe([this] { SetOpen(true); }));
    scope.Add(_close->Clicked().Subscribe([this] { SetOpen(false); }));
    scope.Add(_rows->Folding().Subscribe([this] { SetOpen(false); }));
    scope.Add(_pages->Clicked().Subscribe([this] { ShowPages(); }));
    scope.Add(_move->Clicked().Subscribe([this] { Move(); }));
    SetOpen(false);
  }

  void Show(const IPage& page) {
    _current = &page;
    _title->SetText(std::string(page.GetName()));
    _rows->Show([&page] { return page.GetRows(); });
  }

  void ShowPages() {
    _title->SetText("Pages");
    _rows->Show([this] {
      std::vector<Row> rows;
      for (auto* page : _all)
        rows.push_back({.name = std::string(page->GetName()), .press = [this, page] { return Show(*page), ""; }});
      return rows;
    });
  }

  /// To the other half of the screen.
  void Move() {
    Transform& panel = _panel->transform;
    const float half = panel.GetPivot().y == 0 ? 1 : 0;
    panel.SetPivot({0.5f, half});
    panel.SetAnchors({{0, half}, {1, half}});
    panel.SetAnchoredPosition({});
    _move->GetObject().FindChild("icon")->transform.SetLocalRotation(half == 1 ? 180 : 0);
  }

  Ref<Button> _open, _close, _pages, _move;
  Ref<Object> _panel;
  Ref<RowsView> _rows;
  Ref<Text> _title;
  BOOST_DESCRIBE_CLASS(DevMenuView, (), (), (), (_open, _close, _pages, _move, _panel, _rows, _title))

  All<IPage> _all;
  const IPage* _current = nullptr;
  BackKey* _backKey = nullptr;
  std::shared_ptr<void> _backTaken;
};
COMPONENT(DevMenuView);

}  // namespace

void DevMenuService::CreateDevMenu() { _world.templates.Instantiate("DevMenuView", _world.GetKept().GetRoot()); }

void DevMenuService::Open() {
  if (auto* view = _world.GetKept().GetRoot().Find<DevMenuView>()) view->SetOpen(true);
}

}  // namespace game::devtools
