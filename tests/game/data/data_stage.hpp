#pragma once
#include "engine/container/container.hpp"
#include "engine/files/preferences.hpp"
#include "game/core/api/build_settings.hpp"
#include "game/core/api/last_start.hpp"
#include "game/data/api/bind_remote_model.hpp"
#include "game/data/installers.hpp"
#include "game/data/sheets/spread_sheets_database.hpp"
#include "services/configuration/remote_configuration.hpp"
#include "tests/support/captured_log.hpp"
#include "tests/support/temporary_folder.hpp"

namespace game::data {

/// Answers at once, or when the test wants it.
struct TestConfiguration final : Implements<IRemoteConfiguration> {
  void SetDefaults(const boost::json::object&) override {}
  Task<> Fetch(double) override {
    if (!answers) co_await late.GetTask();
  }
  FetchStatus GetLastStatus() const override { return status; }
  DateTime GetLastFetchTime() const override { return {}; }
  DateTime GetFirstStart() const override { return firstStart; }
  Task<bool> Activate() override {
    isActivated = true;
    co_return hasOthers;
  }
  std::string GetText(std::string_view key) const override {
    const auto value = values.find(key);
    return value == values.end() ? "" : value->second;
  }
  std::optional<double> GetNumber(std::string_view key) const override {
    const std::string text = GetText(key);
    return text.empty() ? std::nullopt : std::optional(std::stod(text));
  }

  OrderedMap<std::string, std::string> values;
  FetchStatus status = FetchStatus::Success;
  DateTime firstStart;
  bool answers = true, isActivated = false, hasOthers = true;
  Completion<> late;
  Scope scope;
};

/// A device with tables and remote values of its own.
struct DataStage : Implements<core::ILastStart> {
  int CountCrashes() const override { return crashes; }

  explicit DataStage(int crashes = 0) : crashes(crashes) {
    container.BindInstance(*this).Interfaces();
    container.BindInstance(preferences).Self();
    container.BindInstance(configuration).Interfaces();
    container.BindInstance(settings).Self();
    container.BindFunction([this] { return std::make_unique<SpreadSheetsDatabase>(folder.GetPath(), "Game"); })
        .Interfaces();
    container.Install<RemoteKeyFactoryInstaller>();
    container.Install<RemoteModelsInstaller>();
  }

  /// Makes the table known with these rows, as JSON.
  template <class Row>
  void AddTable(std::string_view rows) {
    tables.push_back(std::string(Row::kSheet.File));
    std::string profile;
    for (auto& table : tables)
      profile +=
          fmt::format(R"({}{{"SerializableType":{{"_typeFullName":"Game.{}"}}}})", profile.empty() ? "" : ",", table);
    data.Write("profiles/ProfileSerializeModels.json",
               fmt::format(R"({{"_profiles":[{{"ProfileModel":{{"Name":{{"Value":"Game"}}}},)"
                           R"("SavePathModel":{{"Path":"tables"}},"_containerSerializeModels":[{}]}}]}})",
                           profile));
    data.Write(fmt::format("tables/{}.json", Row::kSheet.File), fmt::format(R"({{"sheetData":{}}})", rows));
    BindSheet<Row>(container);
  }
  template <class Row>
  const OrderedMap<std::string, Row>& GetTable() {
    return container.Get<ISheetDataProvider<Row>>().GetSheetData();
  }
  template <class Model>
  const Model& GetModel() {
    return container.Get<IRemoteModelProvider<Model>>().GetModel();
  }
  /// What happens after the remote values have come.
  void RunRemoteFetchedStage() {
    for (auto* member : container.GetAll<core::IInitializable<core::RemoteFetchedInitializeState>>())
      member->Initialization();
  }

  const int crashes;
  CapturedLog log;
  TemporaryFolder folder;
  DataFolder data{folder.GetPath()};
  Preferences preferences{data};
  TestConfiguration configuration;
  core::BuildSettings settings;
  std::vector<std::string> tables;
  Container container;
};

}  // namespace game::data
