#pragma once
#include "game/journey/quests/quest_giver.hpp"

namespace game::journey {

/// Lets people stand where the layouts place them, if they have a quest to give.
class QuestGivers final : public Extends<Component, IQuestGiverFacade> {
 public:
  void Inject(data::ISheetDataProvider<JourneyQuestConfigData>& quests, IRegionContentConfigProvider& layouts,
              IQuestsFacade& facade) {
    _quests = &quests, _layouts = &layouts, _facade = &facade;
  }
  void OnCreated() override;

  IQuestGiver* Find(std::string_view questGiverId) const override;
  std::vector<IQuestGiver*> GetSpawned() const override;

  /// Takes a quest that pays a key, from whoever is nearest. False where nobody offers one.
  bool TryStartKeyQuest(Vec2 gates);

 private:
  void Settle(Object& region, const RegionContentConfig& layout);

  Ref<IJourneyMap> _map;
  BOOST_DESCRIBE_CLASS(QuestGivers, (), (), (), (_map))

  data::ISheetDataProvider<JourneyQuestConfigData>* _quests = nullptr;
  IRegionContentConfigProvider* _layouts = nullptr;
  IQuestsFacade* _facade = nullptr;
};

}  // namespace game::journey
