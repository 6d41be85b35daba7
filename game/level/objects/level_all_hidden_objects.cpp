#include "game/level/objects/level_all_hidden_objects.hpp"

#include "engine/log/logger.hpp"
#include "engine/scene/component_type.hpp"
#include "game/analytics/api/level_events.hpp"
#include "game/core/api/find_nearest.hpp"
#include "game/level/api/internal_location.hpp"
#include "game/level/mediator/level_mediator.hpp"
#include "game/player_data/api/mode_progress.hpp"

namespace game::level {

COMPONENT(LevelAllHiddenObjects);

namespace {

using Objects = ILevelAllHiddenObjects::Objects;

float GetDistance(const Transform& a, const Transform& b) {
  return (Vec2(a.GetPosition()) - Vec2(b.GetPosition())).Length();
}

bool IsIn(const Objects& objects, const IHiddenObject& object) {
  return std::ranges::find(objects, &object) != objects.end();
}

template <class T>
T* FindNearest(const Transform& target, const std::vector<T*>& candidates, float tolerance) {
  std::vector<Transform*> places;
  for (T* candidate : candidates) places.push_back(&candidate->GetTransform());
  auto nearest = std::ranges::find(places, core::FindNearestOrCloseTo(target, places, tolerance));
  return nearest == places.end() ? nullptr : candidates[std::size_t(nearest - places.begin())];
}

template <class T>
std::vector<T*> FindEnabled(const Object& root, Search which) {
  auto found = root.FindAll<T>(which);
  std::erase_if(found, [](T* part) { return !dynamic_cast<Component&>(*part).IsEnabled(); });
  return found;
}

}  // namespace

// ---- set-up

std::vector<data::HiddenObjectConfig> LevelAllHiddenObjects::GetUniqueObjectConfigsSet() const {
  std::vector<data::HiddenObjectConfig> configs;
  for (auto* object : GetObject().FindAll<HiddenObject>())
    if (auto& config = object->GetHiddenObjectConfig(); std::ranges::find(configs, config) == configs.end())
      configs.push_back(config);
  return configs;
}

void LevelAllHiddenObjects::InitAllObjects() {
  if (!_objectsOriginAll.empty()) return;
  _objectsOriginAll = GetObject().FindAll<HiddenObject>();
  _notFoundObjects.assign(_objectsOriginAll.begin(), _objectsOriginAll.end());
  for (auto* holder : FindEnabled<IHiddenObjectsHolder>(GetObject(), Search::Active)) holder->SetupObjectsInside();
  for (int i = 0; auto* object : _objectsOriginAll) {
    object->Initialize(*this, i++);
    ++_goals[object->GetID()].Target;
  }
}

void LevelAllHiddenObjects::SetLevelMediator(ILevelMediator& mediator) {
  _mediator = dynamic_cast<LevelMediator&>(mediator);
}

void LevelAllHiddenObjects::ReadProgressOnStartLevel() {
  Objects statics;
  for (auto* object : _objectsOriginAll)
    if (!object->IsInsideProducer() && !object->IsInsideLocation()) statics.push_back(object);
  _spawnStrategy = _mediator->CreateGameMode()->CreateLevelObjectsSpawnStrategy(_mediator->GetEpisodeSettings());
  _spawnStrategy->Initialize(std::move(statics));
  RestoreFoundObjects();
  for (auto* holder : FindEnabled<IHiddenObjectsHolder>(GetObject(), Search::All))
    holder->OnHiddenObjectsInitialized(*this);
  _locationOpeners = GetObject().FindAll<IInternalLocationOpener>();
  WatchProducers();
}

void LevelAllHiddenObjects::WatchProducers() {
  for (auto* producer : GetAllProducers())
    scope.Add(producer->OnAllObjectsProduced().Subscribe([this] {
      if (GetAllNotEmptyProducers().empty()) _tracker->TrackAllObjectsProducerEmpty();
    }));
}

void LevelAllHiddenObjects::RestoreFoundObjects() {
  auto* progress = _mediator->GetModeProgress();
  auto* season = progress ? progress->SeasonsProgress.FindSeason(_mediator->GetEpisodeSettings().SeasonID) : nullptr;
  if (!season) return;
  std::vector<int> saved = season->FoundIndexes;
  Logger("LevelAllHiddenObjects").Debug("SAVED FOUND INDEXES {0}", saved.size());
  for (int index : saved) {
    if (index < 0 || index >= int(_objectsOriginAll.size()) || _objectsOriginAll[index]->IsFound()) continue;
    RemoveFoundObject(*_objectsOriginAll[index]);
    _spawnStrategy->TrySpawnNextWithoutFoundItems(*_objectsOriginAll[index], saved);
  }
}

void LevelAllHiddenObjects::OnLevelStarted() { _mediator->SetupGoalsIfExist(GetGoalsData()); }

// ---- finds

bool LevelAllHiddenObjects::CanFind(const HiddenObject& object) const {
  return object.IsInsideLocation() || !_mediator->IsInternalLocationOpened();
}

void LevelAllHiddenObjects::OnHiddenObjectClicked(HiddenObject& object) {
  RemoveFoundObject(object);
  _spawnStrategy->TrySpawnNextOnFound(object);
  _mediator->OnFoundObject(object, CreateObjProgressDataFor(object.GetID()));
}

void LevelAllHiddenObjects::RemoveFoundObject(HiddenObject& object) {
  ++_goals.at(object.GetID()).Current;
  RemoveFromNotFound(object);
}

void LevelAllHiddenObjects::RemoveFromNotFound(HiddenObject& object) {
  std::erase(_notFoundObjects, &object);
  object.DeactivateAndSetFound();
}

// ---- goals

HiddenObjectProgressDTO LevelAllHiddenObjects::CreateObjProgressDataFor(const std::string& imageName) const {
  const bool isElsewhere = std::ranges::any_of(
      _objectsOriginAll, [&](auto* object) { return object->GetID() == imageName && !object->IsInsideLocation(); });
  return {data::HiddenObjectConfig(imageName), _goals.at(imageName), !isElsewhere};
}

std::vector<HiddenObjectProgressDTO> LevelAllHiddenObjects::GetGoalsData() const {
  std::vector<HiddenObjectProgressDTO> goals;
  for (auto& [imageName, _] : _goals) goals.push_back(CreateObjProgressDataFor(imageName));
  return goals;
}

Progress LevelAllHiddenObjects::GetTotalProgress() const {
  Progress total;
  for (auto& [_, goal] : _goals) {
    total.Current += goal.Current;
    total.Target += goal.Target;
  }
  return total;
}

// ---- queries

std::vector<HiddenObject*> LevelAllHiddenObjects::Where(const std::function<bool(HiddenObject&)>& isWanted) const {
  std::vector<HiddenObject*> objects = _objectsOriginAll;
  std::erase_if(objects, [&](HiddenObject* object) { return object->IsFound() || !isWanted(*object); });
  return objects;
}

Objects LevelAllHiddenObjects::GetCurrentStaticOrProducedObjects() const {
  auto objects = Where([](HiddenObject& object) { return !object.IsInsideProducer(); });
  return {objects.begin(), objects.end()};
}

Objects LevelAllHiddenObjects::GetCurrentStaticOrProducedActiveObjects() const {
  auto objects = Where(
      [this](HiddenObject& object) { return !object.IsInsideProducer() && object.IsRunning() && CanFind(object); });
  return {objects.begin(), objects.end()};
}

std::vector<IHiddenObjectProducer*> LevelAllHiddenObjects::GetAllProducers() const {
  return FindEnabled<IHiddenObjectProducer>(GetObject(), Search::Active);
}

std::vector<IHiddenObjectProducer*> LevelAllHiddenObjects::GetAllNotEmptyProducers() const {
  auto producers = GetAllProducers();
  std::erase_if(producers, [](auto* producer) { return producer->GetProducedCount() >= producer->GetObjectsCount(); });
  return producers;
}

IHiddenObject* LevelAllHiddenObjects::FindNearestForCompassOrSearch(const Transform& target,
                                                                    boosters::BoosterType booster, float tolerance,
                                                                    const Objects& excluded) const {
  bool showsMarked = booster != boosters::BoosterType::Search;
  auto candidates = Where([&](HiddenObject& object) {
    return object.CanBeShownByCompassOrClassic() && CanFind(object) && !IsIn(excluded, object) &&
           (showsMarked || !object.GetMarkedWithHintBehaviour().IsMarkedWithHint());
  });
  return FindNearest(target, candidates, tolerance);
}

IHiddenObject* LevelAllHiddenObjects::FindNearestHiddenObject(const Transform& target, float tolerance,
                                                              const Objects& excluded) const {
  auto candidates = Where([&](HiddenObject& object) {
    return object.CanBeShownByCompassOrClassic() && CanFind(object) && !object.IsInsideProducer() &&
           object.IsRunning() && !IsIn(excluded, object);
  });
  return FindNearest(target, candidates, tolerance);
}

IInternalLocationOpener* LevelAllHiddenObjects::FindNearestNotMarkedLocationOpener(const Transform& target) const {
  auto candidates = _locationOpeners;
  std::erase_if(candidates, [](auto* opener) {
    return opener->AllFound() || opener->GetMarkedWithHintBehaviour().IsMarkedWithHint();
  });
  return FindNearest(target, candidates, 2);
}

Objects LevelAllHiddenObjects::FindNearestStaticOrProducedObjectsOfCount(const Transform& target,
                                                                         int preferredCount) const {
  Objects objects = GetCurrentStaticOrProducedActiveObjects();
  std::ranges::stable_sort(objects, {}, [&](auto* object) { return GetDistance(object->GetTransform(), target); });
  objects.resize(std::min<std::size_t>(std::max(preferredCount, 0), objects.size()));
  return objects;
}

}  // namespace game::level
