#include "game/journey/avatar/avatar_facade.hpp"

#include "engine/async/timers.hpp"
#include "engine/async/waits.hpp"
#include "engine/motion/particle_system.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/records/random.hpp"
#include "engine/scene/component_type.hpp"
#include "game/journey/api/abilities.hpp"
#include "game/journey/map/camera_move.hpp"
#include "game/lobby/api/lobby.hpp"
#include "game/tutorials/api/stage.hpp"

namespace game::journey {

using characters::CharacterClip;

/// Of a way to another place. Out of sight it vanishes at once.
constexpr float kVanishSeconds = 0.3f, kAppearSeconds = 0.45f;
constexpr float kCameraSeconds = 0.5f;
/// How near the map is when the figure meets somebody.
constexpr float kMeetingZoom = 0.2f;
/// For the last words of somebody who was helped, before anything else follows.
constexpr float kReadSeconds = 3;
/// What it throws at gates, and where their lock is.
constexpr int kKeys = 5;
constexpr float kKeysSeconds = 0.9f;
constexpr Vec2 kLock{0, 1.6f};

namespace {

/// How the figure works a spell, and how near the player sees it.
std::pair<CharacterClip, float> GetGesture(AbilityType ability) {
  switch (ability) {
    case AbilityType::Staff:
      return {CharacterClip::Staff, 0.5f};
    case AbilityType::Fairy:
      return {CharacterClip::Fairy, 0.2f};
    case AbilityType::Butterfly:
      return {CharacterClip::Butterfly, 0.2f};
    case AbilityType::Crystal:
      return {CharacterClip::Crystal, 0.2f};
    case AbilityType::Windhorn:
      return {CharacterClip::Windhorn, 0.1f};
    case AbilityType::Magnet:
      return {CharacterClip::Magnet, 0.1f};
    case AbilityType::None:
      break;
  }
  return {CharacterClip::Happiness, 0};
}

}  // namespace

void AvatarFacade::Initialization() {
  _map = _world.Find<IJourneyMap>();
  _view = _world.templates.Instantiate<AvatarView>("JourneyAvatar", _map->GetCamera().GetScene().GetRoot());
  _subscriptions.Add(_quests.QuestStarted().Subscribe([this](const QuestModel& quest) { OnQuestStarted(quest); }));
  _subscriptions.Add(_quests.QuestCompleted().Subscribe([this](const QuestModel& quest) { OnQuestCompleted(quest); }));
  // A whole costume comes piece by piece.
  _subscriptions.Add(_clothes.GetData().Avatar.OnChangePart().Subscribe(
      [this](const auto&) { _newClothes = AfterFrames(1, [this] { _view->ChangeClothes(); }); }));

  if (_progress.GetData().AvatarOnMapUserModel.RegionID.empty()) return StandBeside({});
  if (!CanUnlockGates()) {
    std::ignore = Do(AvatarState::Path, [this] { return Stroll(true); });
    return;
  }
  _view->StandAt(FindGates(_regions.GetLastOpenedRegionID())->position);
  std::ignore = Do(AvatarState::TeleportToGates, [this] { return WaitAtGates(); });
}

// ---- places

std::optional<AvatarFacade::Spot> AvatarFacade::FindPerson(std::string_view questGiverId) const {
  const Home home = _layouts.FindHome(questGiverId);
  if (!home) return {};
  const Vec2 place = home.GetPosition();
  return Spot{home.region->RegionID, place + home.place->AvatarData.AvatarPositionOffset, place};
}

std::optional<AvatarFacade::Spot> AvatarFacade::FindGates(std::string_view regionId) const {
  const auto* layout = _layouts.GetRegionContentConfigByID(regionId);
  if (!layout || layout->GateViews.empty()) return {};
  const auto& gates = layout->GateViews.front();
  const Vec2 place = layout->LocalPosition + gates.TransformData.LocalPosition;
  return Spot{layout->RegionID, place + gates.AvatarData.AvatarPositionOffset, place};
}

std::optional<AvatarFacade::Spot> AvatarFacade::FindSpotInView() const {
  const Vec2 middle = _map->GetCamera().GetTransform().GetPosition();
  std::optional<Spot> nearest;
  for (auto& region : _progress.GetData().MapUserModel.RegionUserModels)
    if (const auto* layout = _layouts.GetRegionContentConfigByID(region.RegionID))
      for (auto& path : layout->Paths)
        for (Vec2 point : path._points) {
          point += layout->LocalPosition;
          if (!nearest || (point - middle).Length() < (nearest->position - middle).Length())
            nearest = Spot{region.RegionID, point, point};
        }
  return nearest;
}

Task<> AvatarFacade::Show(Vec2 place, float zoom) {
  return ShowPlace(_map->GetCamera(), place, GetCameraSize(_map->GetCamera(), zoom), kCameraSeconds);
}

bool AvatarFacade::IsInView() const { return _map->IsInView(_view->GetPosition() + kChest, 1); }

// ---- one thing at a time

Task<bool> AvatarFacade::Do(AvatarState state, std::function<Task<>()> act) {
  scope.Cancel();
  auto done = std::make_shared<Completion<bool>>();
  if (!_view) {
    done->Set(false);
    return done->GetTask();
  }
  scope.Start([this, state, act = std::move(act), done]() -> Task<> {
    struct Guard {
      ~Guard() { done.Set(false); }
      Completion<bool>& done;
    } guard{*done};
    _state.Set(state);
    co_await act();
    done->Set(true);
    co_await Rest();
  });
  return done->GetTask();
}

Task<> AvatarFacade::TeleportTo(Spot spot, bool atOnce) {
  auto& region = _progress.GetData().AvatarOnMapUserModel.RegionID;
  if (region != spot.regionId) {
    region = spot.regionId;
    _save.RequestSave();
  }
  // On its walks nobody needs to hear it.
  if (_state.Get() != AvatarState::Path && spot.position != GetPosition()) _audio.PlayOneShot("teleport");
  co_await _view->TeleportTo(spot.position, spot.target, atOnce || !IsInView() ? 0 : kVanishSeconds,
                             atOnce ? 0 : kAppearSeconds);
}

Task<> AvatarFacade::Rest() {
  _view->GetCharacter().Play(CharacterClip::Idle);
  _state.Set(AvatarState::Idle);
  co_await While([this] { return IsInView(); });
  co_await Stroll(false);
}

Task<> AvatarFacade::Stroll(bool atOnce) {
  const auto* region = _layouts.GetRegionContentConfigByID(_progress.GetData().AvatarOnMapUserModel.RegionID);
  if (!region || region->Paths.empty()) {
    const auto gates = atOnce ? FindGates(_progress.GetData().AvatarOnMapUserModel.RegionID) : std::nullopt;
    if (gates) co_await TeleportTo(*gates, true);
    co_return;
  }
  const auto isRegionInView = [this, region] {
    const auto& camera = _map->GetCamera();
    return std::abs(camera.GetTransform().GetPosition().y - region->LocalPosition.y) <
           region->Height / 2 + camera.GetObject().Need<Camera>().GetSize();
  };
  _state.Set(AvatarState::Path);
  for (;; atOnce = true) {
    const int count = int(region->Paths.size());
    int path = Random::Shared().Below(count);
    if (path == _lastPath) path = (path + 1) % count;
    _lastPath = path;
    auto points = region->Paths[std::size_t(path)]._points;
    if (points.empty()) co_return;
    for (Vec2& point : points) point += region->LocalPosition;
    const auto start = std::size_t(Random::Shared().Below(int(points.size())));

    co_await TeleportTo({region->RegionID, points[start], points[start]}, atOnce);
    Task<> walk = _view->Walk(std::move(points), start);
    co_await While(isRegionInView);
    walk = {};
    co_await Until(isRegionInView);
  }
}

// ---- what it is told to do

void AvatarFacade::StandBeside(std::string_view questGiverId) {
  std::ignore = Do(AvatarState::ImmediateQuestGiver, [this, id = std::string(questGiverId)]() -> Task<> {
    if (const auto spot = FindPerson(id)) {
      _view->StandAt(spot->position);
      _view->LookAt(spot->target);
    }
    _view->GetCharacter().Play(CharacterClip::Idle);
    co_await Until([] { return false; });
  });
}

Task<bool> AvatarFacade::GoToGates(std::string regionId) {
  return Do(AvatarState::TeleportToGates, [this, regionId = std::move(regionId)]() -> Task<> {
    if (const auto spot = FindGates(regionId)) co_await TeleportTo(*spot);
  });
}

Task<bool> AvatarFacade::UnlockGates(std::string regionId) {
  return Do(AvatarState::TeleportToGates, [this, regionId = std::move(regionId)]() -> Task<> {
    const auto spot = FindGates(regionId);
    if (!spot) co_return;
    co_await TeleportTo(*spot);
    co_await ThrowKeys(spot->target + kLock);
    // From now on it belongs to what lies behind them.
    _progress.GetData().AvatarOnMapUserModel.RegionID = _regions.GetLastOpenedRegionID();
    _save.RequestSave();
  });
}

Task<> AvatarFacade::ThrowKeys(Vec2 lock) {
  co_await PlayToMoment(&_view->GetCharacter(), CharacterClip::TransmitStart);
  struct Guard {
    ~Guard() {
      if (!sparkle) return;
      for (auto* particles : sparkle->FindAll<ParticleSystem>()) particles->Stop();
      sparkle->DestroyAfter(1);
    }
    Ref<Object> sparkle;
  } guard{_world.templates.Instantiate("KayPS", _view->GetScene().GetRoot())};
  guard.sparkle->transform.SetPosition(GetHand());
  Jump(*guard.sparkle, lock, 1, 1, kKeysSeconds);
  co_await _tosses.Toss({kKeys, FindSprite("rewards/item_key")}, GetHand(), lock);
}

Task<bool> AvatarFacade::UseAbility(AbilityType ability) {
  return Do(AvatarState::Ability, [this, ability]() -> Task<> {
    const auto [gesture, zoom] = GetGesture(ability);
    TouchLock::Guard lock(_touches, "the figure's spell");
    auto& figure = _view->GetCharacter();
    if (const auto spot = IsInView() ? std::nullopt : FindSpotInView()) co_await TeleportTo(*spot, true);
    figure.Play(CharacterClip::Idle);
    // Until the gesture is over, which the spell doesn't wait for.
    figure.Hold(GetAbilityItemID(ability));
    _emptyHand = After(kCameraSeconds + GetLength(gesture), [&figure] { figure.Hold(""); });

    auto* stage = _world.Find<tutorials::ITutorialStage>();
    const auto darkness = stage ? stage->Darken({_view->GetObject()}) : tutorials::ITutorialStage::Shown();
    co_await Show(GetPosition() + kChest, zoom);
    co_await PlayToMoment(&figure, gesture);
  });
}

// ---- quests

void AvatarFacade::OnQuestStarted(const QuestModel& quest) {
  std::ignore = Do(AvatarState::ReceiveQuest, [this, id = quest.QuestGiverID]() -> Task<> {
    const auto spot = FindPerson(id);
    if (!spot) co_return;
    {
      TouchLock::Guard guard(_touches, "the figure's new quest");
      const auto looking = Show(spot->GetMiddle() + kChest, kMeetingZoom);
      co_await TeleportTo(*spot);
      co_await looking;
    }
    const auto* people = _world.Find<IQuestGiverFacade>();
    if (auto* person = people ? people->Find(id) : nullptr) person->Speak();
  });
}

void AvatarFacade::OnQuestCompleted(const QuestModel& quest) {
  std::ignore = Do(AvatarState::CompleteQuest, [this, &quest]() -> Task<> {
    currencies::NewGifts reward(quest.Rewards, _flights);
    std::optional<TouchLock::Guard> guard(std::in_place, _touches, "the figure's reward");
    if (const auto spot = FindPerson(quest.QuestGiverID)) {
      const auto looking = Show(spot->GetMiddle() + kChest, kMeetingZoom);
      co_await TeleportTo(*spot);
      co_await looking;
      co_await _handingIn.Show(quest, reward, _view->GetCharacter());
    }
    // Whoever has all keys is led to the gates, and not torn away from a search later.
    if (!CanUnlockGates()) guard.reset();
    _view->GetCharacter().Play(CharacterClip::Happiness);
    co_await Delay(GetLength(CharacterClip::Happiness) + kReadSeconds);
    if (CanUnlockGates()) co_await WaitAtGates();
  });
}

bool AvatarFacade::CanUnlockGates() const {
  return _keys.IsTargetCompleted() && _regions.IsNextRegionInGame() && FindGates(_regions.GetLastOpenedRegionID());
}

Task<> AvatarFacade::WaitAtGates() {
  const auto spot = FindGates(_regions.GetLastOpenedRegionID());
  _state.Set(AvatarState::TeleportToGates);
  const auto looking =
      ShowPlace(_map->GetCamera(), spot->target, lobby::CameraSettings().OrthographicSize, kCameraSeconds);
  co_await TeleportTo(*spot);
  co_await looking;
}

}  // namespace game::journey
