#pragma once
#include "engine/files/preferences.hpp"
#include "engine/loop/application.hpp"
#include "game/ads/api/ads_user_model.hpp"
#include "game/core/api/time_user_model.hpp"
#include "game/player_data/api/bind_user_data.hpp"
#include "game/player_data/api/currencies_user_model.hpp"
#include "game/player_data/api/mode_progress.hpp"
#include "game/player_data/api/valuable_storage.hpp"
#include "game/player_data/installers.hpp"
#include "game/tutorials/api/one_time_events.hpp"
#include "tests/support/bystanders.hpp"
#include "tests/support/manual_clock.hpp"
#include "tests/support/temporary_folder.hpp"

namespace game::player_data {

/// One device. Each `GameRun` on it is a start of the game.
struct Profile {
  using Files = std::map<std::string, std::string>;

  /// With what lay on the disk before.
  explicit Profile(Disk& disk = Disk::Real(), const Files& files = {})
      : temporary(std::in_place), data(temporary->GetPath()), preferences(Fill(files), disk) {}
  /// With what lies in the folder, which stays.
  explicit Profile(const std::filesystem::path& folder) : data(folder), preferences(data) {}

  const DataFolder& Fill(const Files& files) const {
    for (auto& [name, text] : files) data.Write(name, text);
    return data;
  }

  std::optional<TemporaryFolder> temporary;
  DataFolder data;
  Preferences preferences;
};

/// The afternoon on which a test begins.
inline const DateTime kAfternoon(2024, 3, 15, 14, 5, 9, DateTimeKind::Local);

/// The player's progress without the features that bind parts of it. The bystanders must be bound.
inline void InstallProgress(Container& container) {
  container.Install<UserDataInstaller>();
  BindUserData<ClassicModeProgress>(container, "ClassicModeUserData");
  BindUserData<PremiumModeProgress>(container, "PremiumModeUserData");
  BindUserData<ValuableStorage<journey::AbilityType>>(container, "AbilityStorageUserData");
  BindUserData<ValuableStorage<boosters::BoosterType>>(container, "BoostersStorageUserData");
  BindUserData<ValuableStorage<currencies::CurrencyType>>(container, "CurrenciesStorageUserData");
  BindUserData<ValuableStorage<events::TicketsType>>(container, "EventTicketsStorageUserData");
  BindUserData<ValuableStorage<currencies::MetaBoosterType>>(container, "MetaBoostersStorageUserData");
  BindUserData<tutorials::OneTimeEventsUserModel>(container, "OneTimeEventsUserData");
  BindUserData<ads::AdsUserModel>(container, "AdsUserData");
  BindUserData<LocationsRewardModel>(container, "LocationRewardUserData");
  BindUserData<core::TimeUserModel>(container, "TimeUserData");
}

/// A run of the game that has nothing but the player's progress, and what `bind` adds.
struct GameRun {
  explicit GameRun(Profile& profile, const std::function<void(Container&)>& bind = [](Container&) {}) {
    BindBystanders(container);
    container.BindInstance(profile.data).Self();
    container.BindInstance(profile.preferences).Self();
    container.BindInstance(application).Self();
    container.BindInstance(clock).Interfaces();
    InstallProgress(container);
    bind(container);
    container.Start();
  }

  template <class Model>
  Model& Get() {
    return container.Get<IUserDataProvider<Model>>().GetData();
  }
  ISaveTriggerProvider& GetSaving() { return container.Get<ISaveTriggerProvider>(); }
  void PassFrames(int count) {
    for (; count > 0; --count) container.LateTick();
  }

  Application application;
  core::ManualClock clock{kAfternoon};
  Container container;
};

}  // namespace game::player_data
