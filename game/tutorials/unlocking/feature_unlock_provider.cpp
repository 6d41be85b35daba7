#include "game/tutorials/unlocking/feature_unlock_provider.hpp"

#include "engine/records/enums.hpp"
#include "game/tutorials/api/feature_unlock_event.hpp"
#include "game/tutorials/unlocking/feature_unlock_tutorial.hpp"

namespace game::tutorials {

std::string FeatureUnlockProvider::GetEventID(FeatureType feature) {
  return fmt::format("{}Unlock", EnumName(feature));
}

bool FeatureUnlockProvider::IsUnlocked(FeatureType feature) const {
  const auto* row = Find(feature);
  return row && row->IsEnabled && (IsReached(*row) || _events.IsCompleted(GetEventID(feature)));
}

std::vector<FeatureType> FeatureUnlockProvider::GetUnlockedFeatures(bool excludeAnnounced) const {
  std::vector<FeatureType> features;
  for (auto& [id, row] : _features.GetSheetData())
    if (IsReached(row) && !std::ranges::count(features, row.Feature) &&
        !(excludeAnnounced && _events.IsCompleted(GetEventID(row.Feature))))
      features.push_back(row.Feature);
  return features;
}

std::optional<data::SeasonEpisode> FeatureUnlockProvider::GetUnlockCondition(FeatureType feature) const {
  const auto* row = Find(feature);
  return row ? std::optional(row->UnlockCondition) : std::nullopt;
}

void FeatureUnlockProvider::TryUnlockAllFeatures() {
  for (auto feature : GetUnlockedFeatures(true)) {
    const auto* row = Find(feature);
    if (!row->IsEnabled) continue;
    _events.Complete(GetEventID(feature));
    _messages.Publish(FeatureUnlockEvent(feature, HasLesson(feature) ? "" : row->LocalizationKey,
                                         [this, feature] { return IsNews(feature); }));
  }
}

const FeatureUnlockConfigData* FeatureUnlockProvider::Find(FeatureType feature) const {
  for (auto& [id, row] : _features.GetSheetData())
    if (row.Feature == feature) return &row;
  return nullptr;
}

bool FeatureUnlockProvider::IsReached(const FeatureUnlockConfigData& row) const {
  return _progress.GetData().IsEpisodeCompleted(row.UnlockCondition.SeasonID, row.UnlockCondition.Episode);
}

bool FeatureUnlockProvider::HasLesson(FeatureType feature) const {
  return _lessons.GetModel().IsForceTutorialEnabled && FeatureUnlockTutorial::FindButton(feature);
}

bool FeatureUnlockProvider::IsNews(FeatureType feature) const {
  using enum level::GameModeType;
  return !(feature == FeatureType::Events && _played.contains(Event)) &&
         !(feature == FeatureType::DailyLevels && _played.contains(Daily));
}

}  // namespace game::tutorials
