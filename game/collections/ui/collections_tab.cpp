#include "game/collections/ui/collections_tab.hpp"

namespace game::collections {

std::string CollectionsTab::GetLock() const {
  return _unlock.CanAccessAnyCollection() ? "" : _conditions->GetText(tutorials::FeatureType::Collection);
}

bool CollectionsTab::IsMarked() const {
  return _unlock.CanAccessAnyCollection() && std::ranges::any_of(_collections.GetModels(), &CollectionModel::WithAlert);
}

Task<bool> CollectionsTab::Prepare(Token token) {
  if (_content.IsLoaded()) co_return true;
  bool hasGoneOn = false;
  const auto touched = _input.touchBegan.Subscribe([&hasGoneOn](const Touch&) { hasGoneOn = true; });
  co_await _content.Load(true, std::move(token));
  co_return !hasGoneOn && _content.IsLoaded();
}

}  // namespace game::collections
