#pragma once
#include "engine/texts/localization_provider.hpp"
#include "game/data/api/seasons.hpp"
#include "game/tutorials/api/tutorials.hpp"

namespace game::tutorials {

class UnlockConditionTexts final : public Implements<IUnlockConditionTexts> {
 public:
  UnlockConditionTexts(IFeatureUnlockProvider& features, data::ISheetDataProvider<data::SeasonConfig>& seasons,
                       ILocalizationProvider& texts)
      : _features(features), _seasons(seasons), _texts(texts) {}

  std::string GetText(const data::SeasonEpisode& condition) const override {
    const auto season = _seasons.GetSheetData().find(condition.SeasonID);
    if (season == _seasons.GetSheetData().end()) return _texts.GetLocalizationTextByKey("coming_soon_text");
    return _texts.GetText(
        {{"feature_unlock_condition"}, {{"0", TextKey(season->second.LocalizationKey)}, {"1", condition.Episode}}});
  }
  std::string GetText(FeatureType feature) const override {
    const auto condition = _features.GetUnlockCondition(feature);
    return condition ? GetText(*condition) : _texts.GetLocalizationTextByKey("coming_soon_text");
  }

 private:
  IFeatureUnlockProvider& _features;
  data::ISheetDataProvider<data::SeasonConfig>& _seasons;
  ILocalizationProvider& _texts;
};

}  // namespace game::tutorials
