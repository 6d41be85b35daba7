#pragma once
#include "game/journey/api/journey.hpp"
#include "game/journey/api/quests.hpp"
#include "game/player_data/migrations/user_data_migration_service.hpp"

namespace game::player_data {

/// Abilities could be used without limit once; who had them gets some uses.
class JourneyAbilityBoostersCompensationMigration final : public IMigrationAction {
 public:
  void Migrate(SavedProgress& progress, ProgressSourceType source) override;
};

/// The first quests were replaced: those of open regions count as done, and the next region opens.
class QuestMigrationAction final : public IMigrationAction {
 public:
  QuestMigrationAction(const data::ISheetDataProvider<journey::JourneyQuestConfigData>& quests,
                       const data::ISheetDataProvider<journey::RegionSheetData>& regions)
      : _quests(quests), _regions(regions) {}
  void Migrate(SavedProgress& progress, ProgressSourceType source) override;

 private:
  /// Empty where there is none to be played.
  std::string GetRegionAfter(const std::string& regionId) const;

  const data::ISheetDataProvider<journey::JourneyQuestConfigData>& _quests;
  const data::ISheetDataProvider<journey::RegionSheetData>& _regions;
};

}  // namespace game::player_data
