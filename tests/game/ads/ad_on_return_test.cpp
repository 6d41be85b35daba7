#include "game/ads/on_return/ad_on_return.hpp"

#include <gtest/gtest.h>

#include "tests/game/composition/game_on_stage.hpp"

namespace game::ads {

TEST(AdOnReturn, SaysFirstWhyThisPlayerSeesNone) {
  player_data::Profile device;
  GameOnStage game(device);
  const auto& ad = game.Get<AdOnReturn>();
  EXPECT_EQ(ad.GetAvailability(), Availability::restricted_launch_count_not_passed);
  game.Get<INoAdsService>().EnablePermanentNoAds();
  EXPECT_EQ(ad.GetAvailability(), Availability::restricted_no_ads);
}

}  // namespace game::ads
