#include "game/composition/common_installer.hpp"

#include "game/ads/installers.hpp"
#include "game/analytics/installers.hpp"
#include "game/assets/installers.hpp"
#include "game/boosters/installers.hpp"
#include "game/characters/installers.hpp"
#include "game/collections/installers.hpp"
#include "game/core/installers.hpp"
#include "game/currencies/installers.hpp"
#include "game/daily/installers.hpp"
#include "game/data/installers.hpp"
#include "game/events/installers.hpp"
#include "game/journey/installers.hpp"
#include "game/level/installers.hpp"
#include "game/lobby/installers.hpp"
#include "game/offers/installers.hpp"
#include "game/platform/installers.hpp"
#include "game/player_data/installers.hpp"
#include "game/shop/installers.hpp"
#include "game/tutorials/installers.hpp"
#include "game/ui/installers.hpp"

namespace game {
namespace {

template <std::derived_from<Installer> T>
constexpr Step kStep{TypeName<T>(), [](Container& container) { container.Install<T>(); }};

}  // namespace

std::span<const Step> GetProjectSteps() {
  static constexpr Step kSteps[]{
      // what everything else stands on, in this order: the start itself, tables, the player's progress, content, the
      // cloud
      kStep<core::BootstrapServicesInstaller>,
      kStep<data::SpreadSheetProvidersInstaller>,
      kStep<player_data::UserDataInstaller>,
      kStep<assets::AssetsInstaller>,
      kStep<assets::RemoteContentDistributionServicesInstaller>,
      kStep<player_data::CloudInstaller>,

      // the features, in any order
      kStep<core::Features>,
      kStep<data::Features>,
      kStep<player_data::Features>,
      kStep<assets::Features>,
      kStep<ui::Features>,
      kStep<analytics::AnalyticsInstaller>,
      kStep<platform::Features>,
      kStep<currencies::Features>,
      kStep<level::Features>,
      kStep<boosters::Features>,
      kStep<collections::Features>,
      kStep<characters::Features>,
      kStep<journey::Features>,
      kStep<events::EventsInstaller>,
      kStep<daily::Features>,
      kStep<lobby::Features>,
      kStep<tutorials::Features>,
      kStep<shop::Features>,
      kStep<offers::OffersInstaller>,
      kStep<ads::Features>,

      // windows come last
      kStep<ui::WindowsServiceInstaller>,
  };
  return kSteps;
}

std::span<const Step> GetSceneSteps(std::string_view scene) {
  static constexpr Step kJourney[]{kStep<assets::JourneySceneInstaller>, kStep<journey::SceneFeatures>};
  static constexpr Step kLobby[]{kStep<lobby::LobbySceneInstaller>};
  if (scene == "Journey") return kJourney;
  if (scene == "Lobby") return kLobby;
  return {};
}

void Install(std::span<const Step> steps, Container& container) {
  for (auto& step : steps) step.install(container);
}

}  // namespace game
