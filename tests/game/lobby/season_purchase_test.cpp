#include <gtest/gtest.h>

#include "engine/input/touch_lock.hpp"
#include "game/assets/api/content_loaders.hpp"
#include "game/core/api/game_state_machine.hpp"
#include "game/lobby/seasons/gameplay_start_service.hpp"
#include "game/lobby/seasons/season_purchase_service.hpp"
#include "tests/game/level/level_stage.hpp"

namespace game::lobby {
namespace {

struct Venice final
    : Implements<data::ISeasonConfigsProvider, data::ISheetDataProvider<data::PremiumPurchasableSheetData>,
                 core::IGameStateMachine, ISeasonPreviewSpriteProvider> {
  Venice() {
    season.ID = "venice";
    season.ProductID = "season_1";
    season.EventID = "Carnival";
    products["season_1"].ProductId = "sw_venice";
  }
  std::vector<const data::ISeasonConfig*> GetSeasonConfigs(level::GameModeType) const override { return {&season}; }
  const data::ISeasonConfig& GetSeasonConfig(std::string_view) const override { return season; }
  std::optional<std::string> TryGetNextSeasonID(level::GameModeType, std::string_view) const override { return {}; }
  std::optional<std::string> TryGetPreviousSeasonID(level::GameModeType, std::string_view) const override { return {}; }
  int GetSeasonIndex(level::GameModeType, std::string_view) const override { return 0; }
  const OrderedMap<std::string, data::PremiumPurchasableSheetData>& GetSheetData() const override { return products; }
  Task<> PreloadSprites(Placement) override { return {}; }
  void Release(Placement) override {}
  Sprite GetSprite(const LocationSpriteAssetContext&) const override { return {}; }
  void Enter(TypeKey, const std::function<void(core::IExitableState&)>&) override { hasStarted = true; }

  data::PremiumSeasonConfig season;
  OrderedMap<std::string, data::PremiumPurchasableSheetData> products;
  bool hasStarted = false;
};

TEST(PremiumSeasons, AreOfferedUntilThePlayerOwnsThem) {
  level::LevelStage stage;
  Venice venice;
  SeasonPurchaseService purchases(venice, venice, stage.owned, venice);
  TouchLock touches;
  GameplayStartService game(venice, stage.modes, touches, purchases, venice, stage.windows);

  game.StartPremiumEpisode("venice", nullptr);
  ASSERT_EQ(stage.windows.opened, std::vector<std::string>{"UIWindowSeasonPurchaseRequest"});
  const auto offer = std::any_cast<assets::UIWindowSeasonPurchaseRequest::Payload>(stage.windows.payload);
  EXPECT_EQ(offer.EventID, "Carnival");
  EXPECT_EQ(purchases.GetProductID(offer.SeasonID), "sw_venice");

  std::string told;
  auto unlocked = purchases.SeasonPurchaseUnlock().Subscribe([&](const std::string& season) { told += season; });
  for (int i = 0; i < 2; ++i) purchases.UnlockSeason("venice");
  EXPECT_EQ(told, "venice");
  game.StartPremiumEpisode("venice", nullptr);
  EXPECT_TRUE(venice.hasStarted);
  EXPECT_EQ(stage.windows.opened.size(), 1u);

  // The player has chosen the progress of a device without it, and keeps what was bought.
  const auto before = std::exchange(stage.owned.data, {});
  stage.premium.data = {}, stage.owned.data.KeepFrom(before);
  venice.hasStarted = false;
  game.StartPremiumEpisode("venice", nullptr);
  EXPECT_TRUE(venice.hasStarted);
}

}  // namespace
}  // namespace game::lobby
