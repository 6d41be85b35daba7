#include <gtest/gtest.h>

#include "game/ads/api/ads.hpp"
#include "game/ui/api/common_windows.hpp"
#include "tests/game/composition/game_on_stage.hpp"

namespace game::ads {

TEST(RewardedAdService, ShowsAVideoThatIsThereAfterAMomentAndOnlyOnline) {
  for (bool isOnline : {true, false}) {
    SCOPED_TRACE(isOnline);
    player_data::Profile device;
    GameOnStage game(device);
    auto& videos = game.Get<IRewardedAdService>();
    const auto start = game.Get<IAdsInitializer>().Initialize();
    game.Pass(3);
    game.outsideWorld.GetSettings().device.isOnline = isOnline;
    const auto shown = videos.Show({RewardedAdContext::wof});
    EXPECT_EQ(shown.IsDone(), !isOnline);
    EXPECT_EQ(game.Get<ui::IWaitingScreenService>().IsOpen(), isOnline);
    game.Pass(0.3);
    EXPECT_TRUE(videos.IsReady());
    game.Pass(0.4);
    EXPECT_EQ(videos.IsReady(), !isOnline);
  }
}

}  // namespace game::ads
