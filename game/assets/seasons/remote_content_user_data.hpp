#pragma once
#include "engine/container/lifecycle.hpp"
#include "engine/files/preferences.hpp"
#include "game/assets/api/content_loaders.hpp"

namespace game::assets {

/// Keeps them apart from the player's progress, and saves each change.
class RemoteContentUserDataProvider final : public Implements<IRemoteContentUserDataProvider, engine::IInitializable> {
 public:
  static constexpr std::string_view kPreference = "RemoteContentUserData";

  explicit RemoteContentUserDataProvider(Preferences& preferences) : _preferences(preferences) {}

  void Initialize() override;
  SeasonsModelContainer& GetSeasonsModelContainer() override { return *_seasons; }

 private:
  Task<> SaveChanges();

  Preferences& _preferences;
  std::unique_ptr<SeasonsModelContainer> _seasons = std::make_unique<SeasonsModelContainer>();

 public:
  Scope scope;
};

}  // namespace game::assets
