#include "game/collections/ui/collections_tab.hpp"

namespace game::collections {

std::string CollectionsTab::GetLock() const {
  return _unlock.CanAccessAnyCollection() ? "" : _conditions->GetText(tutorials::FeatureType::Collection);
}

bool CollectionsTab::IsMarked() const {
  return _unlock.CanAccessAnyCollection() && std::ranges::any_of(_collections.GetModels(), &CollectionModel::WithAlert);
}

Task<bool> CollectionsTab::Prepare(Token token) {
  if (!_content.IsLoadContent(assets::ContentLoadType::Remote))
    co_await _content.LoadContentAsync(assets::ContentLoadType::Remote, true, std::move(token));
  co_return _content.IsLoadContent(assets::ContentLoadType::Remote);
}

}  // namespace game::collections
