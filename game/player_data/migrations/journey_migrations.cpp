#include "game/player_data/migrations/journey_migrations.hpp"

#include "engine/log/logger.hpp"
#include "game/player_data/api/avatar.hpp"
#include "game/player_data/api/valuable_storage.hpp"
#include "game/player_data/migrations/saved_part.hpp"
#include "game/tutorials/api/one_time_events.hpp"

namespace game::player_data {
namespace {

// What the migrations need to know of the record of the journey; the rest stays as it is.

struct SavedQuest {
  std::string ID;
  Property<int> _progress, _currentState;
  BOOST_DESCRIBE_CLASS(SavedQuest, (), (ID, _progress, _currentState), (), ())
};
constexpr int kQuestIsCompleted = 5;

struct SavedQuestCount {
  std::string QuestID;
  int CompletedTimes = 0;
  BOOST_DESCRIBE_CLASS(SavedQuestCount, (), (QuestID, CompletedTimes), (), ())
};

struct SavedQuests {
  OrderedMap<std::string, Json> InProgressQuests, CooldownQuests;
  OrderedMap<std::string, SavedQuest> CompletedQuests;
  OrderedMap<std::string, Json> AvailableQuests;
  OrderedMap<std::string, SavedQuestCount> CompletedQuestModels;
  BOOST_DESCRIBE_CLASS(SavedQuests, (),
                       (InProgressQuests, CooldownQuests, CompletedQuests, AvailableQuests, CompletedQuestModels), (),
                       ())
};

struct SavedGarbage {
  Json ChainUserModel;
  std::int64_t LastTimeItemSpawned = 0;
  BOOST_DESCRIBE_CLASS(SavedGarbage, (), (ChainUserModel, LastTimeItemSpawned), (), ())
};

struct SavedRegion {
  std::string RegionID;
  std::vector<Json> QuestItemChains;
  SavedGarbage RegionGarbageUserModel;
  BOOST_DESCRIBE_CLASS(SavedRegion, (), (RegionID, QuestItemChains, RegionGarbageUserModel), (), ())
};

struct SavedMap {
  std::vector<SavedRegion> RegionUserModels;
  BOOST_DESCRIBE_CLASS(SavedMap, (), (RegionUserModels), (), ())
};

struct SavedKeys {
  Property<int> KeysCollected;
  BOOST_DESCRIBE_CLASS(SavedKeys, (), (KeysCollected), (), ())
};

struct SavedJourney {
  SavedQuests QuestsModel;
  Json AbilitiesModel;
  SavedMap MapUserModel;
  Json GarbageUserModel;
  SavedKeys KeysUserModel;
  Json AvatarOnMapUserModel, JourneyCollectionModel, JourneyTutorialsModel, JourneyPassModel;
  BOOST_DESCRIBE_CLASS(SavedJourney, (),
                       (QuestsModel, AbilitiesModel, MapUserModel, GarbageUserModel, KeysUserModel,
                        AvatarOnMapUserModel, JourneyCollectionModel, JourneyTutorialsModel, JourneyPassModel),
                       (), ())
};

struct Journey : SavedPart<SavedJourney> {
  explicit Journey(SavedProgress& progress) : SavedPart(progress, "JourneyModeUserData") {}
};

/// True the first time.
bool IsFirstTime(SavedProgress& progress, std::string id) {
  SavedPart<tutorials::OneTimeEventsUserModel> events(progress, "OneTimeEventsUserData");
  if (events.data.IsCompleted(id)) return false;
  events.data.MarkCompleted(std::move(id));
  events.Save();
  return true;
}

struct Compensation {
  std::string_view itemId;
  journey::AbilityType ability;
  int amount;
};
constexpr Compensation kCompensations[]{
    {"item_special_staff", journey::AbilityType::Staff, 0},  // as many as the player has chargers
    {"item_special_fairy", journey::AbilityType::Fairy, 10},
    {"item_special_butterflly", journey::AbilityType::Butterfly, 8},
    {"item_special_magic_crystal", journey::AbilityType::Crystal, 25},
    {"item_special_windhorn", journey::AbilityType::Windhorn, 21},
    {"item_special_magnet", journey::AbilityType::Magnet, 15}};

}  // namespace

void JourneyAbilityBoostersCompensationMigration::Migrate(SavedProgress& progress, ProgressSourceType) {
  if (!IsFirstTime(progress, "JourneyAbilityBoostersCompensation_v2")) return;
  SavedPart<AvatarData> avatar(progress, "AvatarUserData");
  if (!Journey(progress).isThere || !avatar.isThere) return;

  SavedPart<ValuableStorage<journey::AbilityType>> abilities(progress, "AbilityStorageUserData");
  SavedPart<ValuableStorage<currencies::MetaBoosterType>> boosters(progress, "MetaBoostersStorageUserData");
  const auto& items = avatar.data.Avatar.AvailableParts;
  std::string given;
  for (auto [itemId, ability, amount] : kCompensations) {
    if (std::ranges::find(items, itemId) == items.end()) continue;
    if (ability == journey::AbilityType::Staff) amount = boosters.data.GetAmount(currencies::MetaBoosterType::Charger);
    abilities.data.TryChangeAmount(ability, amount);
    given += fmt::format("{}{} - {}", given.empty() ? "" : ", ", EnumName(ability), abilities.data.GetAmount(ability));
  }
  if (given.empty()) return;
  abilities.Save();
  LogException(
      InformationException("JourneyAbilityBoostersCompensationMigration migrated. New user boosters: " + given));
}

void QuestMigrationAction::Migrate(SavedProgress& progress, ProgressSourceType) {
  if (!IsFirstTime(progress, "QuestsMigrationEvent")) return;
  Journey journey(progress);
  auto& regions = journey.data.MapUserModel.RegionUserModels;
  if (regions.empty()) return;

  auto& quests = journey.data.QuestsModel;
  quests = {.CompletedQuestModels = quests.CompletedQuestModels};
  for (auto& region : regions) {
    region.QuestItemChains.clear();
    region.RegionGarbageUserModel.ChainUserModel = nullptr;
  }
  const auto isOpen = [&](const std::string& id) {
    return std::ranges::find(regions, id, &SavedRegion::RegionID) != regions.end();
  };
  for (auto& [id, row] : _quests.GetSheetData()) {
    if (!isOpen(row.OpenedRegionID) || row.QuestRepeatableType == journey::QuestRepeatableType::Repeatable) continue;
    auto& quest = quests.CompletedQuests[id];
    quest.ID = id;
    quest._progress.Set(row.QuestCondition.Count);
    quest._currentState.Set(kQuestIsCompleted);
    auto& count = quests.CompletedQuestModels[id];
    count.QuestID = id;
    ++count.CompletedTimes;
  }
  journey.data.KeysUserModel.KeysCollected.Set(0);
  const std::string next = GetRegionAfter(regions.back().RegionID);
  if (!next.empty() && !isOpen(next)) regions.push_back({.RegionID = next});
  journey.Save();
}

std::string QuestMigrationAction::GetRegionAfter(const std::string& regionId) const {
  const auto& rows = _regions.GetSheetData();
  auto next = std::ranges::find_if(rows, [&](auto& row) { return row.second.RegionID == regionId; });
  if (next == rows.end() || ++next == rows.end()) return {};
  return next->second.Status == data::ContentStatus::InGame ? next->second.RegionID : "";
}

}  // namespace game::player_data
