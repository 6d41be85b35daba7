#pragma once
#include "engine/files/content.hpp"
#include "game/currencies/rewards/reward_service.hpp"
#include "game/currencies/valuables/user_data_valuable_storage_adapter.hpp"
#include "game/data/api/bind_sheet.hpp"
#include "game/data/sheets/spread_sheets_database.hpp"
#include "game/events/boxes/challenge_boxes.hpp"
#include "game/events/extension/event_extension.hpp"
#include "game/events/level/event_points.hpp"
#include "game/events/level/event_results.hpp"
#include "game/events/ranking/event_prizes.hpp"
#include "game/events/ranking/event_ranking.hpp"
#include "game/events/shop/event_shop.hpp"
#include "game/events/stages/event_pass.hpp"
#include "tests/game/player_data/profile.hpp"
#include "tests/support/captured_log.hpp"
#include "tests/support/manual_clock.hpp"

namespace game::events {

/// A fair that runs from the first to the eleventh of March, and each 30 days, as tables, remote values and the saved
/// game have it.
class EventStage final : public Implements<data::ISpreadSheetsDatabase> {
 public:
  struct Given {
    /// JSON; empty for none.
    std::string_view remote = {}, progress = {};
    /// A table without rows.
    std::string_view missing = {};
    /// The game's own tables in place of these.
    bool isOfTheGame = false;
  };

  explicit EventStage(const Given& given) : _isOfTheGame(given.isOfTheGame) {
    if (!given.remote.empty()) ReadJson(_remote.model, given.remote);
    Start(given.missing);
    if (given.progress.empty()) return;
    EventProgressModel progress{.EventID = "fair"};
    ReadJson(progress, given.progress);
    run->Get<EventUserModel>().UserProgress.ProgressUserData = {progress};
  }

  /// Begins anew with the same saved game.
  void Start(std::string_view missing) {
    _missing = missing;
    run.reset();
    run.emplace(profile, [&](Container& container) {
      if (_isOfTheGame)
        container.BindInstance(std::make_unique<data::SpreadSheetsDatabase>(GetContentFolder(), "Game")).Interfaces();
      else
        container.BindInstance(*this).Interfaces();
      container.BindInstance(clock).Interfaces();
      container.BindInstance(_remote).Interfaces();
      container.BindInstance(settings).Self();
      data::BindSheet<EventConfigData>(container);
      data::BindSheet<EventVariablesData>(container);
      data::BindSheet<EventTicketsSheetData>(container);
      data::BindSheet<EventLevelConfigSheetData>(container);
      data::BindSheet<PointsMultiplierConfig>(container);
      data::BindSheet<EventChallengeBoxData>(container);
      data::BindSheet<EventRewardLists>(container);
      data::BindSheet<EventRewardData>(container);
      data::BindSheet<EventExtensionSheetData>(container);
      data::BindSheet<EventPassSheetData>(container);
      data::BindSheet<EventIAPProductData>(container);
      data::BindSheet<EventLimitedIAPProductData>(container);
      data::BindSheet<BotConfigData>(container);
      data::BindSheet<BotNameData>(container);
      data::BindSheet<BotPointsData>(container);
      data::BindSheet<EventRankingBadgeData>(container);
      container.BindInstance(broker).Self();
      container.BindInstance(wardrobe).Interfaces();
      container.BindInstance(payer).Interfaces();
      container.BindInstance(features).Interfaces();
      container.Bind<EventShop>().Self();
      container.Bind<EventStages>().Self();
      container.Bind<EventExtension>().Self().Interfaces();
      container.Bind<EventRanking>().Self();
      container.Bind<EventPrizes>().Self();
      container.Decorate<data::ISheetDataProvider<EventConfigData>, EventConfigSheetDataProviderDecorator>();
      player_data::BindUserData<EventUserModel>(container, "EventUserData");
      container.Bind<EventsFacade>().Self();
      container.Bind<ChallengeBoxes>().Self();
      container.Bind<EventResults>().Self();
      container.Bind<EventPass>().Self().Interfaces();
      container.Bind<currencies::UserDataValuableStorageAdapter>().Interfaces();
      container.Bind<currencies::RewardService>().Interfaces();
    });
  }

  template <class T>
  T& Get() {
    return run->container.Get<T>();
  }

  std::string Read(const data::Sheet& sheet) const override {
    const std::map<std::string_view, std::pair<std::string_view, std::string_view>> tables{
        {"EventConfigData", {"events", R"("fair": {"Name": "fair", "EpisodesCount": 3, "startDate": "01.03.2024",
            "finishDate": "11.03.2024", "repeatDays": 30, "Tickets": [{"TicketType": "Snowball", "Value": 3}]})"}},
        {"EventVariablesData", {"variables", R"("1": {"ID": "1"})"}},
        {"EventTicketsSheetData", {"tickets", R"("1": {"EventID": "fair", "Type": "Snowball",
            "TypeImageName": "ui/gift-icon", "TicketImageName": "ui/key-icon"})"}},
        {"EventLevelConfigSheetData", {"levels", R"("0": {"EventID": "fair", "ItemsAmount": 5},
            "1": {"EventID": "fair", "Finished": 1, "ItemsAmount": 7, "MaxLevelTime": 90},
            "2": {"EventID": "fair", "Finished": 2, "ItemsAmount": 9})"}},
        {"EventRewardLists", {"stages", R"("1": {"EventID": "fair", "Stage": 1, "ItemsToFind": 10, "RewardID": "gift"},
            "1p": {"EventID": "fair", "ListType": "Platinum", "Stage": 1, "ItemsToFind": 10, "RewardID": "gift"},
            "2": {"EventID": "fair", "Stage": 2, "ItemsToFind": 30, "RewardID": "gift"},
            "2p": {"EventID": "fair", "ListType": "Platinum", "Stage": 2, "ItemsToFind": 30, "RewardID": "gift",
              "RewardIDAgain": "other gift"},
            "3": {"EventID": "fair", "Stage": 3, "ItemsToFind": 40, "RewardID": "gift"},
            "3p": {"EventID": "fair", "ListType": "Platinum", "Stage": 3, "ItemsToFind": 40, "RewardID": "gift"})"}},
        {"EventRewardData", {"gifts", R"("gift": {"rewards": [{"CurrencyType": "Coin", "Value": 5}]},
            "other gift": {"rewards": [{"CurrencyType": "Vararoz", "Value": 1}]})"}},
        {"EventExtensionSheetData", {"extensions", R"("1": {"EventID": "fair", "ExtensionDays": 3,
            "ExtensionItemMultiplier": 2, "EventExtensionDayLimit": 2})"}},
        {"EventLimitedIAPProductData", {"offers", R"(
            "payers": {"EventID": "fair", "timerSeconds": 86400, "access": ["group1"], "ProductId": "payers"},
            "1": {"EventID": "fair", "NextID": "2", "timerSeconds": 86400, "access": ["non_paid"], "ProductId": "one"},
            "2": {"EventID": "fair", "NextID": "3", "timerSeconds": 172800, "ProductId": "two"},
            "3": {"EventID": "fair", "NextID": "empty", "timerSeconds": 86400, "ProductId": "three"})"}},
        {"EventRankingBadgeData", {"prizes", R"("1": {"EventId": "fair", "positionFrom": 1, "positionTo": 3,
            "assetName": "medal"}, "2": {"EventId": "fair", "positionFrom": 4, "positionTo": 9,
            "assetName": "none"})"}},
        {"EventChallengeBoxData", {"boxes", R"("1": {"EventId": "fair", "Tier": 1}, "2": {"EventId": "fair", "Tier": 2},
            "3": {"EventId": "fair", "Tier": 3})"}}};
    const auto found = tables.find(sheet.File);
    const bool isThere = found != tables.end() && found->second.first != _missing;
    return fmt::format(R"({{"sheetData": {{{}}}}})", isThere ? found->second.second : "");
  }

  player_data::Profile profile;
  core::ManualClock clock;
  core::BuildSettings settings;
  MessageBroker broker;
  CapturedLog log;
  std::optional<player_data::GameRun> run;

  struct Payer final : Implements<shop::IPaidUserStatusProvider, shop::IPlayerPurchasesStorage> {
    const Property<shop::PaidUserType>& GetPaidUserType() const override { return type; }
    void AddBoughtProduct(const data::GameProduct&) override {}
    bool AnyProductBought() const override { return !bought.empty(); }
    BoughtKinds AnyProductBoughtExceptNoAds() const override { return {}; }
    bool HasNoAdsMoreThan(TimeSpan) const override { return false; }
    std::vector<std::string> GetAllBoughtProducts() const override { return {}; }
    std::vector<std::string> GetLastPurchases(DateTime now, int days) const override {
      std::vector<std::string> last;
      for (auto& [id, date] : bought)
        if (now.AddDays(-days) <= date && date <= now) last.push_back(id);
      return last;
    }
    const Signal<>& NewProductAdded() const override { return added; }

    Property<shop::PaidUserType> type{shop::PaidUserType::non_paid};
    std::vector<std::pair<std::string, DateTime>> bought;
    Signal<> added;
  };
  Payer payer;

 private:
  struct Features final : Implements<tutorials::IFeatureUnlockProvider> {
    bool IsUnlocked(tutorials::FeatureType) const override { return true; }
    std::optional<data::SeasonEpisode> GetUnlockCondition(tutorials::FeatureType) const override { return {}; }
    void TryUnlockAllFeatures() override {}
    void TryUnlockAllFeaturesFromLobby() override {}
  };
  Features features;

  struct Wardrobe final : Implements<characters::IWardrobeItemsFacade> {
    characters::CharacterPart GetCharacterPart(std::string_view) const override { return {}; }
    journey::AbilityType GetAbilityType(std::string_view) const override { return {}; }
    std::vector<std::string> GetItems(std::string_view) const override { return {}; }
    std::vector<std::string> GetRandomCharacterItems(const std::vector<std::string>&) const override { return {"hat"}; }
    std::vector<std::string> GetRandomCharacter(const std::vector<std::string>&) const override { return {"hat"}; }
  };
  Wardrobe wardrobe;

  struct Remote final : Implements<data::IRemoteModelProvider<EventConfigRemoteModel>> {
    const EventConfigRemoteModel& GetModel() const override { return model; }
    EventConfigRemoteModel model;
  };

  std::string_view _missing;
  bool _isOfTheGame;
  Remote _remote;
};

}  // namespace game::events
