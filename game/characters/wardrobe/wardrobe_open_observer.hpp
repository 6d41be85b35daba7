#pragma once
#include "engine/files/preferences.hpp"
#include "game/characters/api/characters.hpp"

namespace game::characters {

class WardrobeWindowOpenObserver final : public Implements<IWardrobeWindowOpenObserver> {
 public:
  explicit WardrobeWindowOpenObserver(Preferences& preferences) : _preferences(preferences) {}

  bool HasOpenedEarlier() const override { return _preferences.Has(kKey); }
  const Signal<>& OnWardrobeWindowOpen() const override { return _opened; }
  void HandleWardrobeWindowOpen() {
    _preferences.SetInt(kKey, 1);
    _opened.Emit();
  }

 private:
  static constexpr std::string_view kKey = "games.zelmor.wardrobe_opened";

  Preferences& _preferences;
  Signal<> _opened;
};

}  // namespace game::characters
