#include "game/collections/ui/collections_tab.hpp"

namespace game::collections {

std::string CollectionsTab::GetLock() const {
  if (_unlock.CanAccessAnyCollection()) return {};
  const auto condition = _features->GetUnlockCondition(tutorials::FeatureType::Collection);
  if (!condition) return _texts->GetLocalizationTextByKey("collections_locked");
  const std::string& season = _seasons.GetSeasonConfig(condition->SeasonID).GetLocalizationKey();
  return _texts->GetText(
      {{"collections_locked_until"}, {{"0", TextKey{season}}, {"1", FormatValue(condition->Episode)}}});
}

bool CollectionsTab::IsMarked() const {
  return _unlock.CanAccessAnyCollection() && std::ranges::any_of(_collections.GetModels(), &CollectionModel::WithAlert);
}

Task<bool> CollectionsTab::Prepare(Token token) {
  if (!_content.IsLoadContent(assets::ContentLoadType::Remote)) {
    ui::WaitingScreenGuard waiting(_waiting);
    co_await _content.LoadContentAsync(assets::ContentLoadType::Remote, true, std::move(token));
  }
  co_return _content.IsLoadContent(assets::ContentLoadType::Remote);
}

}  // namespace game::collections
