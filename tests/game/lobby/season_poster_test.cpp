#include <gtest/gtest.h>

#include "game/lobby/api/seasons.hpp"
#include "tests/engine/ui/ui_stage.hpp"

namespace game::lobby {
namespace {

struct Cards final : Implements<ISeasonPreviewSpriteProvider> {
  Task<> PreloadSprites(Placement) override { return {}; }
  void Release(Placement) override {}
  Sprite GetSprite(const LocationSpriteAssetContext& context) const override {
    return FindSprite(fmt::format("season-cards/{}-card", context.SeasonID));
  }
};

TEST(SeasonPoster, ShowsTheCardOfASeasonWithoutALargePicture) {
  UiStage stage;
  Cards cards;
  stage.project.BindInstance(cards).Interfaces();
  stage.world.templates.AddFolder("content/templates");
  for (auto [season, isLarge] : {std::pair("asian_adventure", true), {"a_season_to_come", false}}) {
    Object& poster = stage.world.templates.Instantiate("SeasonPoster", stage.canvas);
    poster.Find<ISeasonPoster>()->Show(season);
    EXPECT_EQ(poster.FindChild("view")->FindChild("card")->IsActive(), !isLarge) << season;
    EXPECT_EQ(poster.FindChild("view")->FindChild("place")->GetChildCount(), isLarge) << season;
  }
}

}  // namespace
}  // namespace game::lobby
