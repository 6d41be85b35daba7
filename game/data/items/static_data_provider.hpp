#pragma once
#include "game/data/api/static_data.hpp"

namespace game::data {

class StaticDataProvider final : public Implements<IStaticDataProvider> {
 public:
  StaticDataProvider(ISheetDataProvider<PremiumHiddenObjectConfig>& premium,
                     ISheetDataProvider<EventHiddenObjectConfig>& events,
                     ISheetDataProvider<ClassicHiddenObjectConfig>& classic,
                     ISheetDataProvider<DailyHiddenObjectConfig>& daily)
      : _premium(premium), _events(events), _classic(classic), _daily(daily) {}

  const std::string& GetObjectNameByImageKey(std::string_view imageName) const override;
  std::vector<std::string> GetImageNames(const level::EpisodeSettings& episode) const override;

 private:
  /// Made when it is first needed, when the tables have been replaced by newer ones.
  const std::vector<HiddenObjectConfig>& GetAllItems() const;

  ISheetDataProvider<PremiumHiddenObjectConfig>& _premium;
  ISheetDataProvider<EventHiddenObjectConfig>& _events;
  ISheetDataProvider<ClassicHiddenObjectConfig>& _classic;
  ISheetDataProvider<DailyHiddenObjectConfig>& _daily;
  mutable std::vector<HiddenObjectConfig> _items;
};

}  // namespace game::data
