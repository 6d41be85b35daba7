#include "engine/ui/tabs_group.hpp"

#include "engine/motion/tweens.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/ui/toggle.hpp"

namespace engine {

COMPONENT(TabsGroup);

void TabsGroup::OnCreated() {
  for (auto& tab : GetObject().GetChildren())
    if (auto* toggle = tab->Get<Toggle>())
      scope.Add(toggle->Changed().Subscribe([this, toggle](bool isOn) {
        if (isOn)
          Select(toggle->GetObject().GetName());
        else
          toggle->SetOnSilently(true);  // the open one stays open
      }));
  Select(_current);
}

void TabsGroup::Select(std::string key) {
  for (auto& tab : GetObject().GetChildren()) {
    const bool isSelected = tab->GetName() == key;
    if (auto* toggle = tab->Get<Toggle>()) toggle->SetOnSilently(isSelected);
    if (auto* view = tab->Get<TabView>()) view->SetSelected(isSelected);
  }
  if (_pages)
    for (auto& page : _pages->GetChildren()) page->SetActive(page->GetName() == key);
  _current = key;
  _selected.SetAndNotify(std::move(key));
}

// ---- a tab that rises

COMPONENT(TabView);

void TabView::SetSelected(bool isSelected) {
  _isSelected = isSelected;
  if (!IsRunning()) return;
  _move.Kill();
  _move = MoveY(*_graphic, GetHeight(), isSelected ? 0.25f : 0.1f, Space::Anchored);
}

void TabView::PlaceAt(float height) {
  _move.Kill();
  _graphic->transform.SetAnchoredPosition({_graphic->transform.GetAnchoredPosition().x, height});
}

}  // namespace engine
