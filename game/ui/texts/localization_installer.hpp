#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace engine {
class Preferences;
}

namespace game::ui {

/// The texts of the game in the player's language.
class LocalizationProviderInstaller final : public Installer {
 public:
  explicit LocalizationProviderInstaller(Preferences& preferences) : _preferences(preferences) {}
  void Install(Container& container) override;

 private:
  Preferences& _preferences;
};

}  // namespace game::ui
