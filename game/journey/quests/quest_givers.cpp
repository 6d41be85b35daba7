#include "game/journey/quests/quest_givers.hpp"

#include "engine/scene/component_type.hpp"
#include "game/journey/map/map_region.hpp"

namespace game::journey {

COMPONENT(QuestGivers);

void QuestGivers::OnCreated() {
  scope.Add(_map->RegionBuilt().Subscribe(
      [this](Object& region, const RegionContentConfig& layout) { Settle(region, layout); }));
}

void QuestGivers::Settle(Object& region, const RegionContentConfig& layout) {
  for (auto& place : layout.QuestGivers) {
    const auto isTheirs = [&](const auto& quest) { return quest.second.CharacterID == place.Id; };
    // Somebody lives in one place only.
    if (_layouts->FindHome(place.Id).place != &place || std::ranges::none_of(_quests->GetSheetData(), isTheirs))
      continue;
    DecorViewData view = place;
    view.Id = "QuestGiver";
    if (Object* giver = region.Need<MapRegion>().Place(view)) giver->Need<QuestGiver>().Setup(layout.RegionID, place);
  }
}

std::vector<IQuestGiver*> QuestGivers::GetSpawned() const { return GetObject().FindAll<IQuestGiver>(); }

IQuestGiver* QuestGivers::Find(std::string_view questGiverId) const {
  for (auto* giver : GetSpawned())
    if (giver->GetID() == questGiverId) return giver;
  return nullptr;
}

bool QuestGivers::TryStartKeyQuest(Vec2 gates) {
  IQuestGiver* nearest = nullptr;
  const auto getDistance = [&](IQuestGiver* giver) { return (giver->GetPosition() - gates).Length(); };
  for (auto* giver : GetSpawned()) {
    const auto* quest = _facade->GetCurrentQuest(giver->GetID());
    if (!quest || quest->GetState() != QuestState::Available || GetRewardItemID(*quest) != "item_key") continue;
    if (!nearest || getDistance(giver) < getDistance(nearest)) nearest = giver;
  }
  return nearest && _facade->StartQuest(nearest->GetID());
}

}  // namespace game::journey
