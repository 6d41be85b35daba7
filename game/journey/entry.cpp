#include "engine/async/waits.hpp"
#include "engine/draw/texture.hpp"
#include "engine/log/logger.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/scene.hpp"
#include "game/assets/api/preloaders.hpp"
#include "game/core/api/game_state_machine.hpp"
#include "game/core/api/initialization.hpp"
#include "game/core/api/lobby_payload.hpp"
#include "game/core/api/placements.hpp"
#include "game/journey/guide/journey_ads.hpp"
#include "game/journey/guide/journey_guide.hpp"
#include "game/journey/map/journey_map.hpp"
#include "game/ui/api/loader.hpp"

namespace game::journey {
namespace {

/// Opens the map behind the loading screen. What fails leads back to the lobby; the scene's end cleans up.
class JourneyEntry final : public Component {
 public:
  void Inject(assets::IJourneyAssetsLoader& assets, ui::ILoaderService& loader, core::IGameStateMachine& states,
              MessageBroker& broker, JourneyGuide& guide, JourneyAds& ads) {
    _assets = &assets, _loader = &loader, _states = &states, _broker = &broker, _guide = &guide, _ads = &ads;
  }

  void OnStarted() override {
    scope.Start([this]() -> Task<> {
      try {
        Progress progress;
        progress.work = Open();
        co_await _loader->RunAsync(std::move(progress), ui::TipsGameMode::Journey);
      } catch (const std::exception&) {
        LogException(std::current_exception(), "Journey");
        _states->Enter<core::ILoadLobbySceneState>(std::make_shared<core::ClassicScreenPayload>());
        co_return;
      }
      _guide->Begin();
      _ads->Begin();
      _broker->Publish(core::MessagePlacement(core::placements::kJourneyLaunch));
    });
  }

 private:
  Task<> Open() {
    co_await _assets->PreloadAssets({});
    co_await _map->Open();
    core::RunStage<JourneyInitStage>(GetScene().GetContainer());
    co_await While([] { return Texture::IsLoading(); });  // of the people on it
  }

  Ref<JourneyMap> _map;
  BOOST_DESCRIBE_CLASS(JourneyEntry, (), (), (), (_map))

  assets::IJourneyAssetsLoader* _assets = nullptr;
  ui::ILoaderService* _loader = nullptr;
  core::IGameStateMachine* _states = nullptr;
  MessageBroker* _broker = nullptr;
  JourneyGuide* _guide = nullptr;
  JourneyAds* _ads = nullptr;
};
COMPONENT(JourneyEntry);

}  // namespace
}  // namespace game::journey
