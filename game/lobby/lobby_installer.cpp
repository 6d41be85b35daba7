#include "game/data/api/bind_remote_model.hpp"
#include "game/lobby/installers.hpp"
#include "game/lobby/navigation/home_entries.hpp"
#include "game/lobby/navigation/lobby_model.hpp"
#include "game/lobby/seasons/completed_seasons.hpp"
#include "game/lobby/seasons/season_animations.hpp"
#include "game/lobby/seasons/season_launch.hpp"
#include "game/lobby/seasons/season_preview_state.hpp"
#include "game/player_data/api/bind_user_data.hpp"
#include "game/player_data/api/currencies_user_model.hpp"

namespace game::lobby {

void LobbyInstaller::Install(Container& container) {
  container.Bind<HomeTab>().Interfaces();
  container.Bind<ClassicSeasons>().Interfaces();
  container.Bind<PremiumSeasons>().Interfaces();

  container.Bind<SeasonLaunch>().Interfaces();
  container.Bind<SeasonPreviewState>().Interfaces();
  container.Decorate<ISeasonPreviewState, SeasonPreviewAdditionalStateDecorator>();

  data::BindRemoteModel<CompletedSeasonAccessRemoteModel>(container);
  player_data::BindUserData<CompletedSeasonsUserModel>(container, "CompletedSeasonsUserData");
  player_data::BindUserData<player_data::LocationsRewardModel>(container, "LocationRewardUserData");
  container.Bind<ClassicSeasonCompletionProvider>().Interfaces();
  container.Bind<CompletedSeasonsEpisodesAccessProvider>().Interfaces();
}

void LobbySceneInstaller::Install(Container& container) {
  container.Bind<UILobbyModel>().Self().Interfaces();
  container.Bind<ClassicSeasonPreviewLobbyAnimationService>().Interfaces();
}

}  // namespace game::lobby
