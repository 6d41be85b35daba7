#pragma once
#include "engine/files/content.hpp"
#include "game/characters/installers.hpp"
#include "game/data/sheets/spread_sheets_database.hpp"
#include "game/player_data/api/avatar.hpp"
#include "game/player_data/api/user_data.hpp"
#include "tests/support/bystanders.hpp"

namespace game::characters {

/// A player's look that is never saved.
struct TestAvatar final : Implements<player_data::IUserDataProvider<player_data::AvatarData>> {
  player_data::AvatarData& GetData() override { return data; }
  const Signal<>& OnDataOverride() const override { return overridden; }
  player_data::AvatarData data;
  Signal<> overridden;
};

/// For stages whose templates have characters in them: the game's own, with their pictures, and the bystanders. Comes
/// before everything that takes a bystander's place.
inline TestAvatar& BindCharacters(Container& container) {
  BindBystanders(container);
  container.BindInstance(std::make_unique<TestAvatar>()).Self().Interfaces();
  container.BindInstance(std::make_unique<data::SpreadSheetsDatabase>(GetContentFolder(), "Game")).Interfaces();
  container.Install<CharactersInstaller>();
  return container.Get<TestAvatar>();
}

}  // namespace game::characters
