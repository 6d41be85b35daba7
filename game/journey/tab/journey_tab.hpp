#pragma once
#include "engine/container/parameters.hpp"
#include "engine/draw/sprite.hpp"
#include "game/journey/api/journey.hpp"
#include "game/lobby/api/tabs.hpp"

namespace game::journey {

/// The lobby's way to the map.
class JourneyTab final : public Implements<lobby::ILobbyTab> {
 public:
  explicit JourneyTab(INextRegionProvider& regions) : _regions(regions) {}

  lobby::LobbyScreenType GetType() const override { return lobby::LobbyScreenType::Journey; }
  std::string_view GetTitle() const override { return "journey_tab"; }
  std::string_view GetScreen() const override { return "JourneyScreen"; }
  std::string_view GetIcon() const override { return "ui/map-icon"; }
  Task<bool> Prepare(Token token = {}) override;

 private:
  INextRegionProvider& _regions;
  std::shared_ptr<const Atlas> _picture;

 public:
  Scope scope;
};

}  // namespace game::journey
