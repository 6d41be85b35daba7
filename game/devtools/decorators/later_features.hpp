#pragma once
#include "engine/container/parameters.hpp"
#include "game/core/api/build_settings.hpp"
#include "game/tutorials/api/tutorials.hpp"

namespace game::devtools {

/// Lets features open one after the other in the first season, while developers want to see how they do.
class FeatureUnlockConfigDataDevDecoratorLaterLevels final
    : public Implements<data::ISheetDataProvider<tutorials::FeatureUnlockConfigData>> {
 public:
  using Table = OrderedMap<std::string, tutorials::FeatureUnlockConfigData>;

  FeatureUnlockConfigDataDevDecoratorLaterLevels(
      Inner<data::ISheetDataProvider<tutorials::FeatureUnlockConfigData>> inner, const core::BuildSettings& settings)
      : _inner(inner), _settings(settings) {}

  const Table& GetSheetData() const override {
    if (!_settings.UnlockFeaturesOnLaterLevels) return _inner->GetSheetData();
    if (!_later) {
      _later = _inner->GetSheetData();
      for (auto& [id, row] : *_later)
        if (const int episode = GetEpisode(row.Feature)) row.UnlockCondition = {"countryside", episode};
    }
    return *_later;
  }

 private:
  /// 0 for those that stay as they are.
  static int GetEpisode(tutorials::FeatureType feature) {
    using enum tutorials::FeatureType;
    if (feature == Collection || feature == CompletedSeasons) return 0;
    return feature == Task ? 7 : feature == Journey ? 5 : feature == Events ? 3 : 1;
  }

  Inner<data::ISheetDataProvider<tutorials::FeatureUnlockConfigData>> _inner;
  const core::BuildSettings& _settings;
  /// Made when it is first needed, and then kept.
  mutable std::optional<Table> _later;
};

}  // namespace game::devtools
