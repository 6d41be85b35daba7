#pragma once
#include <set>

#include "engine/container/implements.hpp"
#include "game/journey/api/journey.hpp"
#include "game/journey/api/layout.hpp"

namespace game::journey {

/// Reads the layouts, and stacks the regions in the order of their table.
class RegionLayouts final : public Implements<IRegionContentConfigProvider> {
 public:
  explicit RegionLayouts(data::ISheetDataProvider<RegionSheetData>& regions) : _regions(regions) {}
  const RegionContentConfig* GetRegionContentConfigByID(std::string_view regionId) override;
  Home FindHome(std::string_view questGiverId) override;

 private:
  /// Those that can't be read are tried again when the region is next asked for: it may be on its way.
  std::unique_ptr<RegionContentConfig> Read(const std::string& regionId);

  data::ISheetDataProvider<RegionSheetData>& _regions;
  std::map<std::string, std::unique_ptr<RegionContentConfig>, std::less<>> _layouts;
  std::set<std::string, std::less<>> _missing;
};

}  // namespace game::journey
