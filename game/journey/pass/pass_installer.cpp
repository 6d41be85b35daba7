#include "game/data/api/bind_sheet.hpp"
#include "game/devtools/api/window_samples.hpp"
#include "game/journey/installers.hpp"
#include "game/journey/pass/journey_pass.hpp"
#include "game/journey/pass/pass_windows.hpp"
#include "game/journey/tab/gate_picture.hpp"

namespace game::journey {

void JourneyPassInstaller::Install(Container& container) {
  data::BindSheet<JourneyPassData>(container);
  data::BindSheet<JourneyPassRewardListData>(container);
  data::BindSheet<JourneyPassRewardData>(container);
  container.Bind<JourneyPass>().Self().Interfaces();
  const auto getList = [&container]() -> const PassList& { return container.Get<JourneyPass>().GetLists().at(0); };
  devtools::BindWindowSample<UIWindowJourneyPassRewards>(container, [&container, getList] {
    auto shown = container.Get<JourneyPass>().Show(getList().ID);
    shown.Podium = GetPodium("region_1");
    shown.Points = shown.Track.GetStages().at(1).Points, shown.HasPass = [] { return true; };
    return shown;
  });
  devtools::BindWindowSample<UIWindowJourneyPassStageReward>(container, [getList] {
    return currencies::RevealedStages{
        .Stages = getList().Track.GetUnpaid(5, 3, 3), .Progress = 2, .HasPass = true, .Podium = GetPodium("region_1")};
  });
}

}  // namespace game::journey
