#include <gtest/gtest.h>

#include "game/currencies/field/field_valuables_spawner.hpp"
#include "game/currencies/field/valuable_on_field.hpp"
#include "game/currencies/rewards/reward_service.hpp"
#include "game/currencies/valuables/user_data_valuable_storage_adapter.hpp"
#include "game/level/api/episode.hpp"
#include "tests/engine/ui/ui_stage.hpp"
#include "tests/game/player_data/profile.hpp"
#include "tests/support/captured_log.hpp"

namespace game::currencies {
namespace {

/// A season of two episodes, in which a coin is worth 5. Nothing flies.
struct Field final
    : Implements<data::ISeasonConfigsProvider, data::ISheetDataProvider<FieldValuablesSingleRewardsData>,
                 IValuableFlights, IFieldValuablesLimit, IValuablesAssetsProvider, events::IEventTicketsProvider> {
  Field() {
    season.ID = "countryside";
    season.EpisodesCount = 2;
    rows["field"].rewards = {std::make_shared<data::RewardCurrency>(CurrencyType::Coin, 5)};
  }
  std::vector<const data::ISeasonConfig*> GetSeasonConfigs(level::GameModeType) const override { return {&season}; }
  const data::ISeasonConfig& GetSeasonConfig(std::string_view) const override { return season; }
  std::optional<std::string> TryGetNextSeasonID(level::GameModeType, std::string_view) const override { return {}; }
  std::optional<std::string> TryGetPreviousSeasonID(level::GameModeType, std::string_view) const override { return {}; }
  int GetSeasonIndex(level::GameModeType, std::string_view) const override { return 0; }
  const OrderedMap<std::string, FieldValuablesSingleRewardsData>& GetSheetData() const override { return rows; }
  std::shared_ptr<void> HoldBack(const Valuable&, int) override { return {}; }
  const Property<int>& GetHeldBack(const Valuable&) override { return none; }
  void Fly(const Valuable&, int, const Object&) override {}
  std::optional<int> TryGetMaxCount(const Valuable& type, const level::EpisodeSettings&) const override {
    return type == Valuable(CurrencyType::Star) ? std::optional(stars) : std::nullopt;
  }

  Sprite GetAmountSprite(const Valuable&) const override { return {}; }
  Sprite GetFieldViewSprite(const Valuable&) const override { return {}; }
  Sprite GetFlyEffectSprite(const Valuable&) const override { return {}; }
  float GetFlyEffectSpriteScaleFactor(const Valuable&) const override { return 1; }
  std::optional<events::TicketsType> Resolve(events::TicketsType type) const override { return type; }
  const events::EventTicketsSheetData* TryGetTicketByType(events::TicketsType) const override { return nullptr; }

  data::SeasonConfig season;
  int stars = 1;
  Property<int> none;
  OrderedMap<std::string, FieldValuablesSingleRewardsData> rows;
};

TEST(FieldValuables, AreTakenOnce) {
  CapturedLog log;
  UiStage stage;
  Field field;
  stage.project.BindInstance(field).As<events::IEventTicketsProvider>();
  MessageBroker broker;
  player_data::Profile profile;
  player_data::GameRun player(profile, [](Container& container) {
    container.Bind<UserDataValuableStorageAdapter>().Interfaces();
    container.Bind<RewardService>().Interfaces();
  });
  auto& valuables = player.container.Get<IUserDataValuableStorageAdapter>();
  FieldValuablesSpawner spawner(valuables, Lazy<IRewardReceiver>(player.container.Get<IRewardReceiver>()), field, field,
                                field, broker, All<IFieldValuablesLimit>({&field}), field);

  /// The kinds that lie there.
  const auto open = [&](int episode) {
    Object& level = stage.Build(R"(<object name="level"><Episode/>
      <object name="a"><ValuableOnField kind="Coin"/></object><object name="b"><ValuableOnField kind="Button"/></object>
      <object name="c"><ValuableOnField kind="Coin"/></object><object name="d"><ValuableOnField kind="Star"/></object>
      <object name="d"><ValuableOnField kind="Star"/></object><object name="e"><ValuableOnField kind="Candy"/></object>
    </object>)");
    level.Get<level::Episode>()->EpisodeSettings = {level::GameModeType::Classic, "countryside", episode};
    spawner.Spawn(*level.Get<level::Episode>());
    return level.FindAll<ValuableOnField>();
  };
  const auto names = [](const std::vector<ValuableOnField*>& views) {
    std::string all;
    for (auto* view : views) all += view->GetObject().GetName();
    return all;
  };

  auto views = open(1);
  EXPECT_EQ(names(views), "acd") << "what nobody knows is left out";
  PointerEvent tap;
  views[0]->OnClick(tap);
  views[2]->OnClick(tap);
  EXPECT_EQ(valuables.GetReactiveProperty(CurrencyType::Coin).Get(), 5);
  EXPECT_EQ(valuables.GetReactiveProperty(CurrencyType::Star).Get(), 1) << "the table says nothing of stars";
  EXPECT_EQ(names(open(1)), "c") << "they stay away";
  EXPECT_EQ(names(open(2)), "acd") << "a new episode";
  EXPECT_EQ(names(open(3)), "d") << "the season is played again";
  field.stars = 0;
  EXPECT_EQ(names(open(3)), "") << "no more stars are allowed";
}

}  // namespace
}  // namespace game::currencies
