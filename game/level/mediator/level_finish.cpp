#include "game/level/mediator/level_finish.hpp"

#include "engine/async/waits.hpp"
#include "engine/container/message_broker.hpp"
#include "engine/input/touch_lock.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/world.hpp"
#include "game/analytics/api/level_events.hpp"
#include "game/core/api/messages.hpp"
#include "game/data/api/remote_configuration.hpp"
#include "game/data/api/remote_models.hpp"
#include "game/data/api/seasons.hpp"
#include "game/level/api/game_mode.hpp"
#include "game/level/api/level_mode.hpp"
#include "game/level/api/messages.hpp"
#include "game/level/mediator/level_mediator.hpp"
#include "game/level/windows/level_complete_windows.hpp"
#include "game/tutorials/api/tutorials.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::level {

COMPONENT(LevelFinishHandler);

void LevelFinishHandler::SetLevelMediator(ILevelMediator& mediator) {
  _mediator = dynamic_cast<LevelMediator&>(mediator);
}

void LevelFinishHandler::OnLevelStarted() {
  _isCompleted = false;
  // Everything may have been found before; the other parts start first.
  scope.Start([this]() -> Task<> {
    co_await NextFrame();
    CheckIfAllFoundAndComplete();
  });
}

void LevelFinishHandler::CheckIfAllFoundAndComplete() {
  if (_mediator->GetAllHiddenObjects().GetTotalProgress().IsCompleted()) CompleteLevel();
}

void LevelFinishHandler::CompleteLevel() {
  if (std::exchange(_isCompleted, true)) return;
  if (_inters) _inters->SetAllowed(false);
  _mediator->OnLevelComplete();
  auto* mode = _mediator->GetLevelInPlay();
  if (!mode) throw std::logic_error("nothing follows on a completed level of this mode");
  mode->OnLevelComplete();
}

namespace {

using BundleModel = data::LevelCompleteIncentivizedRemoteConfig;

class SeasonLevelInPlay final : public ILevelInPlay {
 public:
  SeasonLevelInPlay(ILevelMediator& mediator, TouchLock& touchLock, MessageBroker& broker, ui::IWindowsService& windows,
                    data::ISeasonConfigsProvider& seasons, const data::IRemoteModelProvider<BundleModel>& bundle,
                    tutorials::IFeatureUnlockProvider& features, analytics::ILevelEventsTracker& tracker)
      : _mediator(dynamic_cast<LevelMediator&>(mediator)),
        _touchLock(touchLock),
        _broker(broker),
        _windows(windows),
        _seasons(seasons),
        _bundle(bundle),
        _features(features),
        _tracker(tracker) {}

  void OnLevelComplete() override {
    const EpisodeSettings episode = _mediator.GetEpisodeSettings();
    auto mode = _mediator.CreateGameMode();
    _payload = {episode, mode->IsNextSeasonUnlocked(episode.SeasonID)};
    mode->ChangeProgressOnEpisodeComplete(episode);
    if (episode.EpisodeNumber == _seasons.GetSeasonConfig(episode.SeasonID).GetEpisodesCount())
      _tracker.ReportAllUniqueEpisodesInSeasonCompleted(episode.SeasonID);
    scope.Start([this] { return OpenWindowLater(); });
    ThrowConfetti();
  }

 private:
  void ThrowConfetti() {
    Object& episode = _mediator.GetObject().Find<Episode>()->GetObject();  // it goes with it
    _mediator.GetWorld().templates.Instantiate("ConffetiPS", episode).DestroyAfter(6);
  }

  Task<> OpenWindowLater() {
    std::optional<TouchLock::Guard> lock(std::in_place, _touchLock, "LevelFinishBehaviour");
    co_await Delay(1);
    _broker.Publish(MessageEpisodeCompletedSound());
    _features.TryUnlockAllFeatures();  // the window leads to what is new
    const Task<bool> window = ShowWindow();
    lock.reset();  // windows that open have their own
    co_await window;
  }

  Task<bool> ShowWindow() {
    if (_payload.EpisodeSettings.GameModeType == GameModeType::Premium)
      return _windows.ShowInCurrentLayer<PremiumLevelCompleteWindow>(_payload);
    if (_bundle.GetModel().IsEnabled) return _windows.ShowInCurrentLayer<IncentivizedLevelCompleteWindow>(_payload);
    return _windows.ShowInCurrentLayer<ClassicLevelCompleteWindow>(_payload);
  }

  LevelMediator& _mediator;
  TouchLock& _touchLock;
  MessageBroker& _broker;
  ui::IWindowsService& _windows;
  data::ISeasonConfigsProvider& _seasons;
  const data::IRemoteModelProvider<BundleModel>& _bundle;
  tutorials::IFeatureUnlockProvider& _features;
  analytics::ILevelEventsTracker& _tracker;
  LevelCompletePayload _payload;

 public:
  Scope scope;
};

}  // namespace

void BindSeasonLevels(Container& container) {
  for (auto mode : {GameModeType::Classic, GameModeType::Premium}) BindLevelMode<SeasonLevelInPlay>(container, mode);
}

Task<> ThrowConfetti(World& world, TouchLock& touches, MessageBroker& broker, std::string_view placement,
                     double seconds) {
  const TouchLock::Guard lock(touches, "ThrowConfetti");
  co_await Delay(1);
  if (auto* episode = world.Find<Episode>())
    world.templates.Instantiate("ConffetiPS", episode->GetObject()).DestroyAfter(6);
  broker.Publish(core::MessagePlacement(placement));
  co_await Delay(seconds);
}

}  // namespace game::level
