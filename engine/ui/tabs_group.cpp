#include "engine/ui/tabs_group.hpp"

#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/ui/toggle.hpp"

namespace engine {

COMPONENT(TabsGroup);

void TabsGroup::OnCreated() {
  for (auto& tab : GetObject().GetChildren())
    if (auto* toggle = tab->Get<Toggle>())
      scope.Add(toggle->Changed().Subscribe([this, key = tab->GetName()](bool) { Select(key); }));
  Select(_current);
}

void TabsGroup::Select(std::string key) {
  for (auto& tab : GetObject().GetChildren())
    if (auto* toggle = tab->Get<Toggle>()) toggle->SetOnSilently(tab->GetName() == key);
  if (_pages)
    for (auto& page : _pages->GetChildren()) page->SetActive(page->GetName() == key);
  _current = key;
  _selected.Set(std::move(key));
}

}  // namespace engine
