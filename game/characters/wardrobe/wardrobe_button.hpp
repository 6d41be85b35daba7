#pragma once
#include "engine/container/implements.hpp"
#include "game/lobby/api/tabs.hpp"

namespace game::characters {

/// The wardrobe's door on the home screen.
class WardrobeButton final : public Implements<lobby::IHomeButton> {
 public:
  std::string_view GetTemplate() const override { return "WardrobeButton"; }
  const Property<bool>& IsActive() const override { return _isActive; }
  int GetOrder() const override { return 50; }

 private:
  Property<bool> _isActive{true};
};

}  // namespace game::characters
