#include "game/core/states/preloader_state.hpp"

#include "engine/async/pace.hpp"
#include "engine/files/preferences.hpp"
#include "engine/texts/localization_provider.hpp"
#include "game/ads/api/ads.hpp"
#include "game/assets/api/content.hpp"
#include "game/assets/api/content_loaders.hpp"
#include "game/assets/api/preloaders.hpp"
#include "game/core/api/game_launch.hpp"
#include "game/core/api/load_timer.hpp"
#include "game/core/start/load_timer_provider.hpp"
#include "game/core/start/stages.hpp"
#include "game/core/start/support_initializer.hpp"
#include "game/core/states/load_progress_state.hpp"
#include "game/core/time/time_sync.hpp"
#include "game/data/api/remote_configuration.hpp"
#include "game/platform/api/social.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/ui/api/loader.hpp"

namespace game::core {

/// How long the start waits for an answer of the outside world.
constexpr double kPatience = 8;
constexpr int kStepCount = 8;

void PreloaderState::Enter() {
  _log.Information("[STATE] Preloader Enter");
  scope.Start([this] { return Preload(); });
}

Task<> PreloaderState::Preload() {
  Task<> steps = TrackAsyncMethod("Total", [this] { return RunSteps(); }, &_crashReports);
  co_await _loader.RunAsync(CountParts(_stepDone, kStepCount, steps), ui::TipsGameMode::None, false);
  _timer.TrackLoadTime("PreloaderState");
  Run("PushNotificationsInitializer.Initialize", &platform::IPushNotificationsInitializer::Initialize);
  Run("HelpshiftInitializer.Initialize", &SupportInitializer::Initialize);
  RunStage<PostPreloaderInitializeState>(_container);
  _timer.TrackLoadTime("PostPreloaderInitializeState");
  _states.Enter<LoadProgressState>();
}

Task<> PreloaderState::RunSteps() {
  co_await NextFrame();  // the loading screen comes first
  LoadAhead();
  co_await Run("CheckServerAccessAndInitAddressables", &assets::IServerAccessChecker::CheckServerAccess);
  co_await Run("TimeServerConncetion", &ITimeSyncStatusController::ForceSync);
  co_await Run("RemoteConfigInit", [this] { return FetchRemoteConfiguration(); });
  RunStage<PreloaderInitializeState>(_container);
  RunInBackground(&ads::IAdsInitializer::Initialize);
  co_await Run("InitLocalizationAsync", [this]() -> Task<> {
    _container.Get<ILocalizationProvider>().GetAvailableLocales();  // reads the texts
    co_return;
  });
  RunInBackground(&ui::IPreloaderTipLoadAssetProvider::PreloadAllAssets);
  co_await WhenAll(Run("CommonAssetsLoader", &assets::ICommonAssetsLoader::LoadAssets),
                   Run("ContentLoadStatusService",
                       [this] { return Ask(&assets::IContentLoadStatusService::UpdateContentLoadStatuses); }),
                   Run("GameLaunchBehaviour.PreloadAssets", &IGameLaunchBehaviour::PreloadAssets));
  co_await Run("FetchInitializationService", [this] { return FetchAndInitialize(&_container); });
  RunInBackground(&assets::IAdditionalDownloadingLoadedSeasons::DownloadingLoadedSeasons);
}

void PreloaderState::LoadAhead() {
  RunInBackground(&assets::ICommonAssetsLoader::LoadAssets);
  auto* lobby = _container.TryGet<assets::ILobbyAssetsLoader>();
  if (lobby && Preferences::Current().Has(player_data::kProgressKey))
    scope.Start([lobby] { return lobby->PreloadAssets(nullptr); });
}

Task<> PreloaderState::FetchRemoteConfiguration() {
  RunInBackground(&platform::IInstallationsProvider::Initialize);
  co_await Ask(&data::IRemoteConfigFetcher::FetchAsync);
  RunStage<RemoteFetchedInitializeState>(_container);
  RunStage<PostRemoteFetchedInitializeState>(_container);
}

template <class S>
Task<> PreloaderState::Ask(Task<> (S::*question)()) {
  if (auto* service = _container.TryGet<S>()) co_await WaitForAnswer((service->*question)());
}

Task<> PreloaderState::WaitForAnswer(Task<> answer) {
  scope.Add(Subscription::Holding(answer));
  try {
    co_await FirstOf(answer, DelayReal(kPatience)).Quiet();
  } catch (const std::exception&) {
    LogException(std::current_exception(), "Preloader");
  }
}

// ---- steps

Task<> PreloaderState::Run(std::string label, std::function<Task<>()> work) {
  co_await Breathe();
  try {
    co_await TrackAsyncMethod(label, std::move(work), &_crashReports).Quiet();  // who gives up doesn't end the start
  } catch (const std::exception&) {
    LogException(std::current_exception(), label);
  }
  _stepDone.Emit();
}

template <class S>
Task<> PreloaderState::Run(std::string label, Task<> (S::*work)()) {
  return Run(std::move(label), [this, work]() -> Task<> {
    if (auto* service = _container.TryGet<S>()) co_await (service->*work)();
  });
}

template <class S>
void PreloaderState::RunInBackground(Task<> (S::*work)()) {
  if (auto* service = _container.TryGet<S>()) scope.Start([service, work] { return (service->*work)(); });
}

template <class S>
void PreloaderState::Run(std::string_view label, void (S::*work)()) {
  if (auto* service = _container.TryGet<S>()) CallGuarded([&] { (service->*work)(); });
  _timer.TrackLoadTime(label);
}

}  // namespace game::core
