#include "game/level/mediator/level_mediator.hpp"

#include "engine/async/time.hpp"
#include "engine/input/input.hpp"
#include "engine/log/logger.hpp"
#include "engine/scene/component_type.hpp"
#include "game/analytics/api/level_events.hpp"
#include "game/analytics/api/mission_history.hpp"
#include "game/level/api/internal_location.hpp"
#include "game/level/api/messages.hpp"
#include "game/level/finds/found_objects_mediator.hpp"
#include "game/level/hud/level_goals.hpp"
#include "game/level/mediator/level_finish.hpp"
#include "game/level/objects/level_all_hidden_objects.hpp"
#include "game/player_data/api/mode_progress.hpp"

namespace game::level {

COMPONENT(LevelMediator);

void LevelMediator::Inject(MessageBroker& broker, IGameModesFactory& modes, player_data::ISaveTriggerProvider& save,
                           Input& input, All<ILevelMode> levelModes, ui::IUIBridgeListener& bridge,
                           analytics::ILevelEventsTracker& tracker, analytics::IMissionHistory& history) {
  _broker = &broker;
  _modes = &modes;
  _save = &save;
  _input = &input;
  _levelModes = levelModes;
  _bridge = &bridge;
  _tracker = &tracker;
  _history = &history;
}

void LevelMediator::OnCreated() {
  _input->SetMultiTouch(true);
  scope.Add(_bridge->OnEpisodeExitEvent().Subscribe([this] { OnLevelAbandoned(); }));
}

ILevelAllHiddenObjects& LevelMediator::GetAllHiddenObjects() const { return *_levelAllHiddenObjects; }

player_data::ModeProgress* LevelMediator::GetModeProgress() const { return CreateGameMode()->GetModeProgress(); }

// ---- the parts

template <class Part, class F>
void LevelMediator::Tell(F call) const {
  auto components = _allComponents;
  for (auto& component : components) {
    auto* part = dynamic_cast<Part*>(component.Get());
    if (!part) continue;
    std::string path = component->GetObject().GetPath();
    try {
      call(*part);
    } catch (...) {
      ReportError(std::current_exception(), path);
    }
  }
}

template <class T>
T* LevelMediator::FindPart() const {
  return GetObject().Find<T>(Search::All);
}

void LevelMediator::InitializeAllParts() {
  _allComponents.clear();
  for (auto* component : GetObject().FindAll<Component>(Search::All)) _allComponents.emplace_back(component);
  _levelAllHiddenObjects = FindPart<LevelAllHiddenObjects>();
  _foundObjectsMediator = FindPart<FoundObjectsMediator>();
  _boostersProcessor = FindPart<boosters::IBoostersProcessor>();
  Tell<ILevelPart>([this](ILevelPart& part) { part.SetLevelMediator(*this); });
}

// ---- start and end

void LevelMediator::StartLevel(Episode& episode, std::shared_ptr<daily::TaskUserModel> fromTask) {
  _episodeSettings = episode.EpisodeSettings;
  _inPlay = nullptr;
  _isInternalLocationOpened = false;
  _input->SetMultiTouch(true);
  _history->IncrementAttempts(_episodeSettings);
  _history->SetLastLaunchedMission(_episodeSettings);
  if (KeepsProgress(GetGameModeType())) _tracker->ReportEpisodeStarted(_episodeSettings);

  InitializeAllParts();
  Tell<ILevelProgressReader>([](auto& reader) { reader.ReadProgressOnStartLevel(); });
  Tell<ILevelStartListener>([](auto& listener) { listener.OnLevelStarted(); });

  _lastTimeItemFound = Now().game;
  _totalFoundItemsOnStart = _levelAllHiddenObjects->GetTotalProgress().Current;
  if (KeepsProgress(GetGameModeType())) _broker->Publish(MessageEpisodeStarted(_episodeSettings));
  if (GetGameModeType() != GameModeType::Daily) PublishGoals(std::move(fromTask));
  for (auto* mode : _levelModes)
    if (!_inPlay) _inPlay = mode->TryCreate(*this);
  if (_inPlay) _inPlay->OnLevelStarted();
  _broker->Publish(MessageEpisodeStartedSound(_episodeSettings));
}

void LevelMediator::PublishGoals(std::shared_ptr<daily::TaskUserModel> fromTask) {
  auto count = [this](GoalType type) { return GetGoalValue(*_levelAllHiddenObjects, type).Target; };
  _broker->Publish(MessageEpisodeGoalCall{.EpisodeSettings = _episodeSettings,
                                          .FromTask = std::move(fromTask),
                                          .HiddenItemsCount = count(GoalType::HiddenItems),
                                          .InteractiveObjectsCount = count(GoalType::InteractiveObjects),
                                          .PuzzlesCount = count(GoalType::Puzzles)});
}

void LevelMediator::CompleteLevel() {
  if (auto* finish = FindPart<LevelFinishHandler>()) finish->CompleteLevel();
}

void LevelMediator::OnLevelComplete() {
  Tell<ILevelCompleteListener>([](auto& listener) { listener.OnLevelComplete(); });
  if (!KeepsProgress(GetGameModeType())) return;
  _broker->Publish(MessageEpisodeCompleted(_episodeSettings));
  _tracker->ReportEpisodeCompleted(_episodeSettings);
  _history->ForgetBoosters(_episodeSettings);
}

void LevelMediator::OnLevelAbandoned() {
  if (!KeepsProgress(GetGameModeType())) return;
  _broker->Publish(MessageEpisodeAbandoned(_episodeSettings));
  _tracker->ReportEpisodeAbandoned(_episodeSettings);
}

// ---- finds

void LevelMediator::SetupGoalsIfExist(const std::vector<HiddenObjectProgressDTO>& goals) {
  if (_foundObjectsMediator) _foundObjectsMediator->Setup(goals);
}

void LevelMediator::OnFoundObject(HiddenObject& hiddenObject, const HiddenObjectProgressDTO& data) {
  if (_foundObjectsMediator) {
    bool withFlyToGoal = GetGameModeType() != GameModeType::Daily || hiddenObject.IsFoundWithMagnet();
    _foundObjectsMediator->ShowFoundObject(hiddenObject, data, KeepsProgress(GetGameModeType()), withFlyToGoal);
  }
  _broker->Publish(MessageItemFoundSound(_episodeSettings));

  int found = _levelAllHiddenObjects->GetTotalProgress().Current;
  _broker->Publish(MessageItemFound(found - _totalFoundItemsOnStart, GetGameModeType()));
  if (KeepsProgress(GetGameModeType())) {
    GetModeProgress()->AddFoundIndex(_episodeSettings.SeasonID, hiddenObject.GetIndexOnMap());
    _save->RequestSaveLocal();
  }
  Tell<ICorrectItemFoundListener>([&](auto& listener) { listener.OnCorrectFound(hiddenObject); });
  ReportFoundItem(hiddenObject, found);
  if (_inPlay) _inPlay->OnCorrectFound(hiddenObject);
}

void LevelMediator::ReportFoundItem(HiddenObject& hiddenObject, int totalFoundOnEpisode) {
  if (!KeepsProgress(GetGameModeType())) return;
  double& last = hiddenObject.IsInsideLocation() ? _lastTimeLocationItemFound : _lastTimeItemFound;
  double time = Now().game - std::exchange(last, Now().game);
  bool withHint = (_boostersProcessor && _boostersProcessor->CompassIsActiveAndNoInnerLocationOpened()) ||
                  hiddenObject.GetMarkedWithHintBehaviour().WasMarkedWithHintBeforeFound() ||
                  hiddenObject.IsFoundWithMagnet() || hiddenObject.IsHintUsed();
  _tracker->ReportItemFound(_episodeSettings, hiddenObject, time, withHint, totalFoundOnEpisode);
}

// ---- everything else that happens

void LevelMediator::OnObjectProducedByProducer(IHiddenObject& hiddenObject) {
  Tell<IObjectProducedByProducerListener>([&](auto& listener) { listener.OnProduced(hiddenObject); });
}

void LevelMediator::OnPuzzleStepSolved() {
  Tell<IPuzzleStepSolvedListener>([](auto& listener) { listener.OnPuzzleStepSolved(); });
}

void LevelMediator::OnInternalLocationOpened(IInternalLocation& location) {
  _input->SetMultiTouch(false);
  _history->SetLastLaunchedMission(_episodeSettings, location.GetLocationName());
  Tell<IInternalLocationOpenedListener>([&](auto& listener) { listener.OnInternalLocationOpened(location); });
  _tracker->ReportEpisodeStarted(_episodeSettings);
  _lastTimeLocationItemFound = Now().game;
  _broker->Publish(MessageInternalLocationStatus(true));
  _isInternalLocationOpened = true;
}

void LevelMediator::OnInternalLocationClosed(IInternalLocation& location) {
  _input->SetMultiTouch(true);
  _tracker->ReportInternalLocationAbandoned(_episodeSettings);
  _history->SetLastLaunchedMission(_episodeSettings);
  Tell<IInternalLocationClosedListener>([&](auto& listener) { listener.OnInternalLocationClosed(location); });
  _broker->Publish(MessageInternalLocationStatus(false));
  _isInternalLocationOpened = false;
}

void LevelMediator::OnPanelInsideInternalLocationStateChanged(bool isOpened) {
  Tell<IPanelInsideInternalLocationListener>([&](auto& listener) {
    isOpened ? listener.OnPanelInsideInternalLocationOpened() : listener.OnPanelInsideInternalLocationClosed();
  });
}

// ---- boosters

Task<> LevelMediator::OnBoosterClicked(boosters::BoosterType booster, Token token) {
  _history->OnBoosterUsed(_episodeSettings, booster);
  std::vector<Task<>> tasks;
  Tell<IBoosterApplyListener>([&](auto& listener) { tasks.push_back(listener.OnBoosterApplyAsync(booster, token)); });
  if (!co_await WhenAll(std::move(tasks)).Quiet(token))
    Logger("LevelMediator").Debug("OnBoosterClicked OperationCanceledException");
}

void LevelMediator::OnBoosterTimeFinished(boosters::BoosterType booster) {
  Tell<IBoosterTimeOutListener>([&](auto& listener) { listener.OnBoosterTimeOut(booster); });
}

}  // namespace game::level
