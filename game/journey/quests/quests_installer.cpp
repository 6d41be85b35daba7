#include "game/data/api/bind_sheet.hpp"
#include "game/journey/installers.hpp"
#include "game/journey/quests/quest_sounds.hpp"

namespace game::journey {

void QuestsInstaller::Install(Container& container) {
  data::BindSheet<JourneyQuestConfigData>(container);
  container.Bind<QuestBook>().Self();
}

void QuestsSceneInstaller::Install(Container& container) {
  container.Bind<Quests>().Interfaces();
  container.Bind<QuestSounds>().Interfaces();
}

}  // namespace game::journey
