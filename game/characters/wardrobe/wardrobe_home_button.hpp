#pragma once
#include "engine/container/implements.hpp"
#include "game/lobby/api/tabs.hpp"

namespace game::characters {

/// Leads from the lobby to the wardrobe.
class WardrobeHomeButton final : public Implements<lobby::IHomeButton> {
 public:
  std::string_view GetTemplate() const override { return "WardrobeButton"; }
  const Property<bool>& IsActive() const override { return _isActive; }
  int GetOrder() const override { return 100; }

 private:
  const Property<bool> _isActive{true};
};

}  // namespace game::characters
