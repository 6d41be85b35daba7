#include "game/data/api/bind_remote_model.hpp"
#include "game/data/api/bind_sheet.hpp"
#include "game/tutorials/installers.hpp"
#include "game/tutorials/unlocking/feature_unlock_provider.hpp"
#include "game/tutorials/unlocking/feature_unlock_tutorial.hpp"
#include "game/tutorials/unlocking/unlock_condition_texts.hpp"

namespace game::tutorials {

void FeatureUnlockInstaller::Install(Container& container) {
  data::BindSheet<FeatureUnlockConfigData>(container);
  container.Bind<FeatureUnlockProvider>().Interfaces();
  container.Bind<UnlockConditionTexts>().Interfaces();
  data::BindRemoteModel<FeatureUnlockTutorialRemoteModel>(container);
  container.Bind<FeatureUnlockTutorial>().Self().Interfaces();
}

}  // namespace game::tutorials
