#pragma once
#include "engine/container/container.hpp"
#include "engine/container/message_broker.hpp"
#include "engine/scene/object.hpp"
#include "game/boosters/api/boosters.hpp"
#include "game/level/api/episode.hpp"
#include "game/level/api/game_mode.hpp"
#include "game/level/api/hidden_object.hpp"
#include "game/level/api/level_mediator.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/ui/api/action_button.hpp"

namespace game::analytics {
struct ILevelEventsTracker;
struct IMissionHistory;
}  // namespace game::analytics

namespace engine {
class Input;
}

namespace game::level {

class FoundObjectsMediator;
class LevelAllHiddenObjects;
class HiddenObject;

/// The running level. Whatever happens in it comes here and goes on to the components below.
class LevelMediator final : public Extends<Component, ILevelMediator> {
 public:
  void Inject(MessageBroker& broker, IGameModesFactory& modes, player_data::ISaveTriggerProvider& save, Input& input,
              All<ILevelMode> levelModes, ui::IUIBridgeListener& bridge, analytics::ILevelEventsTracker& tracker,
              analytics::IMissionHistory& history);
  void OnCreated() override;
  void OnDestroyed() override { _inPlay = nullptr; }

  const level::EpisodeSettings& GetEpisodeSettings() const override { return _episodeSettings; }
  bool HasLevel() const override { return bool(_levelAllHiddenObjects); }
  ILevelAllHiddenObjects& GetAllHiddenObjects() const override;
  player_data::ModeProgress* GetModeProgress() const override;
  std::unique_ptr<GameMode> CreateGameMode() const override { return _modes->CreateGameModeFor(GetGameModeType()); }
  ILevelInPlay* GetLevelInPlay() const override { return _inPlay.get(); }
  bool IsInternalLocationOpened() const override { return _isInternalLocationOpened; }

  void StartLevel(Episode& episode, std::shared_ptr<daily::TaskUserModel> fromTask) override;
  void CompleteLevel() override;
  Task<> OnBoosterClicked(boosters::BoosterType booster, Token token) override;
  void OnBoosterTimeFinished(boosters::BoosterType booster) override;

  // What the level's parts report.
  void SetupGoalsIfExist(const std::vector<HiddenObjectProgressDTO>& goals);
  void OnFoundObject(HiddenObject& hiddenObject, const HiddenObjectProgressDTO& data);
  void OnObjectProducedByProducer(IHiddenObject& hiddenObject);
  void OnPuzzleStepSolved();
  void OnInternalLocationOpened(IInternalLocation& location);
  void OnInternalLocationClosed(IInternalLocation& location);
  void OnPanelInsideInternalLocationStateChanged(bool isOpened);
  /// All goals are reached.
  void OnLevelComplete();

 private:
  void InitializeAllParts();
  /// Calls all components that have the interface, in the order of the tree. One that fails doesn't stop the others.
  template <class Part, class F>
  void Tell(F call) const;
  template <class T>
  T* FindPart() const;
  void OnLevelAbandoned();
  void ReportFoundItem(HiddenObject& hiddenObject, int totalFoundOnEpisode);
  void PublishGoals(std::shared_ptr<daily::TaskUserModel> fromTask);

  MessageBroker* _broker = nullptr;
  IGameModesFactory* _modes = nullptr;
  player_data::ISaveTriggerProvider* _save = nullptr;
  Input* _input = nullptr;
  All<ILevelMode> _levelModes;
  ui::IUIBridgeListener* _bridge = nullptr;
  analytics::ILevelEventsTracker* _tracker = nullptr;
  analytics::IMissionHistory* _history = nullptr;

  level::EpisodeSettings _episodeSettings;
  std::vector<Ref<Component>> _allComponents;
  Ref<LevelAllHiddenObjects> _levelAllHiddenObjects;
  Ref<FoundObjectsMediator> _foundObjectsMediator;
  Ref<boosters::IBoostersProcessor> _boostersProcessor;
  std::unique_ptr<ILevelInPlay> _inPlay;
  bool _isInternalLocationOpened = false;
  int _totalFoundItemsOnStart = 0;
  double _lastTimeItemFound = 0, _lastTimeLocationItemFound = 0;
};

}  // namespace game::level
