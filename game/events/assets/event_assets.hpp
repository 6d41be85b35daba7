#pragma once
#include "engine/container/container.hpp"
#include "game/assets/api/preloaders.hpp"
#include "game/events/api/events.hpp"

namespace game::events {

/// What the levels of an event need, and its picture in the lobby.
class EventAssets final : public Implements<assets::IAssetsLoadRequestsContainer> {
 public:
  explicit EventAssets(Optional<ICurrentEventLaunchAvailability> event) : _event(event) {}

  void AddLobbyRequests(std::vector<assets::LoadRequest>& requests) const override;
  void AddLevelRequests(const level::EpisodeSettings& episode,
                        std::vector<assets::LoadRequest>& requests) const override;

 private:
  Optional<ICurrentEventLaunchAvailability> _event;
};

}  // namespace game::events
