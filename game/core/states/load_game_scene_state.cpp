#include "game/core/states/load_game_scene_state.hpp"

#include "engine/async/waits.hpp"
#include "engine/container/container.hpp"
#include "engine/input/touch_lock.hpp"
#include "engine/log/logger.hpp"
#include "game/core/api/game_scene_objects.hpp"
#include "game/core/api/lobby_payload.hpp"
#include "game/events/api/event_level_config.hpp"
#include "game/level/api/level_mediator.hpp"

namespace game::core {

constexpr std::string_view kSceneName = "Game";

void LoadGameSceneState::Enter(std::shared_ptr<const LoadGameSceneStatePayload> payload) {
  Log(LogLevel::Debug, "[STATE] LoadGameSceneState Enter");
  scope.Start([this, payload]() -> Task<> {
    try {
      if (!co_await EnterLevel(payload).Quiet()) throw std::runtime_error("somebody gave up the level's start");
    } catch (const std::exception&) {
      LogException(std::current_exception(), payload->EpisodeSettings.ToString());
      _states.Enter<ILoadLobbySceneState>(std::make_shared<ClassicScreenPayload>());
    }
  });
}

void LoadGameSceneState::Exit() {
  scope.Cancel();
  AllowInterstitials(false);
  if (_current.GetFutureGameState() == KeyOf<ILoadGameSceneState>()) return;
  _warmUp.TryReleasePrevious();
  _assets.ReleaseAll();
  _notifications.SetIsEnabled(false);
}

Task<> LoadGameSceneState::EnterLevel(std::shared_ptr<const LoadGameSceneStatePayload> payload) {
  struct Guard {
    ~Guard() {
      state._levels.DestroyCurtain();
      state._touches.Unlock();
    }
    LoadGameSceneState& state;
  };
  {
    // Whoever asked for the level may have locked the touches.
    Guard guard{*this};
    _settings.SetEpisodeSettings(payload->EpisodeSettings);
    if (payload->WithCurtain) {
      _levels.CreateCurtain();
      co_await NextFrame();
    }
    _timer.TrackLoadTime("LoadGameSceneState Enter");
    AllowInterstitials(false);

    bool isNewScene = !_world.GetActiveScene() || _world.GetActiveScene()->GetName() != kSceneName;
    if (isNewScene) {
      co_await _assets.PreloadAssets(payload->EpisodeSettings);
      _timer.TrackLoadTime("PreloadAssets");
      co_await _world.Load(std::string(kSceneName));
    }
    co_await StartLevel(*payload, isNewScene);
  }
  AllowInterstitials(true);
  _timer.TrackLoadTime("AfterStartLevel");
  if (payload->OnLevelStarted) CallGuarded(payload->OnLevelStarted);
  _timer.StopLoadingTimer();
}

Task<> LoadGameSceneState::StartLevel(const LoadGameSceneStatePayload& payload, bool isNewScene) {
  _timer.TrackLoadTime("SceneLoaded");
  Ref<level::Episode> episode = co_await CreateEpisode(payload);
  _timer.TrackLoadTime("CreateEpisode");
  co_await _warmUp.WarmupEpisodeAssets(payload.EpisodeSettings.SeasonID, payload.EpisodeSettings.EpisodeNumber);
  _timer.TrackLoadTime("PreloadEpisodeAssets");
  if (auto* hud = _levels.FindHud())
    for (auto* feature : _world.GetContainer().GetAll<IGameSceneAdditionalObjectsCreationService>())
      CallGuarded([&] { feature->TryCreate(*hud); });
  _timer.TrackLoadTime("CreateAdditionalGameplayObjects");
  _levels.FindMediator()->StartLevel(*episode, isNewScene ? payload.FromTask : nullptr);
  _timer.TrackLoadTime("StartLevel");
  _warmUp.TryReleasePrevious();
}

Task<Ref<level::Episode>> LoadGameSceneState::CreateEpisode(const LoadGameSceneStatePayload& payload) {
  if (auto* daily = dynamic_cast<const LoadGameSceneStatePayloadDailyLevel*>(&payload);
      daily && payload.EpisodeSettings.GameModeType == level::GameModeType::Daily)
    return _levels.CreateDailyModeEpisode(payload.EpisodeSettings, daily->ItemsCount);
  if (auto* event = payload.EventLevelConfigSheetData)
    return _levels.CreateEventModeEpisode(payload.EpisodeSettings, event->GetItemsAmount(),
                                          event->GetInteractiveAmount());
  return _levels.CreateEpisode(payload.EpisodeSettings);
}

void LoadGameSceneState::AllowInterstitials(bool areAllowed) {
  if (_interstitials) _interstitials->SetAllowed(areAllowed);
}

}  // namespace game::core
