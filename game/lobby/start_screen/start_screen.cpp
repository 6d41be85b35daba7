#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/texts/localized_text.hpp"
#include "engine/ui/button.hpp"
#include "game/data/api/seasons.hpp"
#include "game/lobby/api/seasons.hpp"
#include "game/player_data/api/mode_progress.hpp"
#include "game/player_data/api/user_data.hpp"

namespace game::lobby {
namespace {

/// Shows where the player is, and a button to play on.
class StartScreen final : public Component {
 public:
  void Inject(IGameplayStartService& game, data::ISeasonConfigsProvider& seasons,
              player_data::IUserDataProvider<player_data::ClassicModeProgress>& progress) {
    _game = &game, _seasons = &seasons, _progress = &progress;
  }

  void OnCreated() override {
    const auto& progress = _progress->GetData();
    std::string season = progress.GetMostRecentSeasonID();
    _season->SetLocalizationKey(_seasons->GetSeasonConfig(season).GetLocalizationKey());
    _episode->SetArgumentsToLocalizationText({progress.RecentEpisodeInSeason(season).value()});
    scope.Add(_play->Clicked().Subscribe([this, season] { _game->StartClassicEpisode(season); }));
  }

 private:
  IGameplayStartService* _game = nullptr;
  data::ISeasonConfigsProvider* _seasons = nullptr;
  player_data::IUserDataProvider<player_data::ClassicModeProgress>* _progress = nullptr;

  Ref<LocalizedText> _season, _episode;
  Ref<Button> _play;
  BOOST_DESCRIBE_CLASS(StartScreen, (), (), (), (_season, _episode, _play))
};
COMPONENT(StartScreen);

}  // namespace
}  // namespace game::lobby
