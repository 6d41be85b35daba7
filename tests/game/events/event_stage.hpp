#pragma once
#include "game/data/api/bind_sheet.hpp"
#include "game/events/boxes/challenge_boxes.hpp"
#include "game/events/level/event_points.hpp"
#include "tests/game/core/manual_clock.hpp"
#include "tests/game/player_data/profile.hpp"
#include "tests/support/captured_log.hpp"

namespace game::events {

/// A fair that runs from the first to the eleventh of March, as tables, remote values and the saved game have it.
class EventStage final : public Implements<data::ISpreadSheetsDatabase> {
 public:
  struct Given {
    /// JSON; empty for none.
    std::string_view remote = {}, progress = {};
    /// A table without rows.
    std::string_view missing = {};
  };

  explicit EventStage(const Given& given) : _missing(given.missing) {
    if (!given.remote.empty()) ReadJson(_remote.model, given.remote);
    run.emplace(profile, [this](Container& container) {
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
      container.Decorate<data::ISheetDataProvider<EventConfigData>, EventConfigSheetDataProviderDecorator>();
      player_data::BindUserData<EventUserModel>(container, "EventUserData");
      container.Bind<EventsFacade>().Self();
      container.Bind<ChallengeBoxes>().Self();
    });
    if (given.progress.empty()) return;
    EventProgressModel progress{.EventID = "fair"};
    ReadJson(progress, given.progress);
    run->Get<EventUserModel>().UserProgress.ProgressUserData = {progress};
  }

  template <class T>
  T& Get() {
    return run->container.Get<T>();
  }

  std::string Read(const data::Sheet& sheet) const override {
    const std::map<std::string_view, std::pair<std::string_view, std::string_view>> tables{
        {"EventConfigData", {"events", R"("fair": {"EpisodesCount": 3, "startDate": "01.03.2024",
            "finishDate": "11.03.2024", "Tickets": [{"TicketType": "Snowball", "Value": 3}]})"}},
        {"EventVariablesData", {"variables", R"("1": {"ID": "1"})"}},
        {"EventTicketsSheetData", {"tickets", R"("1": {"EventID": "fair", "Type": "Snowball"})"}},
        {"EventLevelConfigSheetData", {"levels", R"("0": {"EventID": "fair"})"}},
        {"EventChallengeBoxData", {"boxes", R"("1": {"EventId": "fair", "Tier": 1}, "2": {"EventId": "fair", "Tier": 2},
            "3": {"EventId": "fair", "Tier": 3})"}}};
    const auto found = tables.find(sheet.File);
    const bool isThere = found != tables.end() && found->second.first != _missing;
    return fmt::format(R"({{"sheetData": {{{}}}}})", isThere ? found->second.second : "");
  }

  player_data::Profile profile;
  core::ManualClock clock;
  core::BuildSettings settings;
  CapturedLog log;
  std::optional<player_data::GameRun> run;

 private:
  struct Remote final : Implements<data::IRemoteModelProvider<EventConfigRemoteModel>> {
    const EventConfigRemoteModel& GetModel() const override { return model; }
    EventConfigRemoteModel model;
  };

  std::string_view _missing;
  Remote _remote;
};

}  // namespace game::events
