#include "game/journey/avatar/avatar_facade.hpp"

#include "engine/async/waits.hpp"
#include "engine/records/random.hpp"
#include "engine/scene/component_type.hpp"
#include "game/journey/map/camera_move.hpp"

namespace game::journey {

using characters::CharacterClip;

/// Of a way to somebody whom the player looks at, and of one that isn't urgent.
constexpr float kTeleportSeconds = 1;
/// How near the map is when something happens to the figure, and how far it is again afterwards.
constexpr float kCameraSeconds = 0.5f, kNearZoom = 0.2f;

void AvatarFacade::Initialization() {
  _map = _world.Find<IJourneyMap>();
  _view = _world.templates.Instantiate<AvatarView>("JourneyAvatar", _world.GetActiveScene()->GetRoot());

  const std::string& region = _progress.GetData().AvatarOnMapUserModel.RegionID;
  if (region.empty()) return StandBeside({});
  std::ignore = Do(AvatarState::Path, [this]() -> Task<> { return Stroll(true); });
}

// ---- places

std::optional<AvatarFacade::Spot> AvatarFacade::FindPerson(std::string_view questGiverId) const {
  for (auto& region : _progress.GetData().MapUserModel.RegionUserModels)
    if (const auto* layout = _layouts.GetRegionContentConfigByID(region.RegionID))
      for (auto& person : layout->QuestGivers)
        if (questGiverId.empty() || person.Id == questGiverId) {
          const Vec2 place = layout->LocalPosition + Vec2(person.TransformData.LocalPosition);
          return Spot{region.RegionID, place + person.AvatarData.AvatarPositionOffset, place};
        }
  return {};
}

std::optional<AvatarFacade::Spot> AvatarFacade::FindGates(const std::string& regionId) const {
  const auto* layout = _layouts.GetRegionContentConfigByID(regionId);
  if (!layout || layout->GateViews.empty()) return {};
  const auto& gates = layout->GateViews.front();
  const Vec2 place = layout->LocalPosition + Vec2(gates.TransformData.LocalPosition);
  return Spot{regionId, place + gates.AvatarData.AvatarPositionOffset, place};
}

bool AvatarFacade::IsInView(const RegionContentConfig& region) const {
  const auto& camera = _map->GetCamera().GetObject().Need<Camera>();
  return std::abs(camera.GetTransform().GetPosition().y - region.LocalPosition.y) <
         region.Height / 2 + camera.GetSize();
}

// ---- one thing at a time

Task<bool> AvatarFacade::Do(AvatarState state, std::function<Task<>()> act) {
  scope.Cancel();
  auto done = std::make_shared<Completion<bool>>();
  if (!_view)
    done->Set(false);
  else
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

Task<> AvatarFacade::TeleportTo(Spot spot, float seconds) {
  auto& region = _progress.GetData().AvatarOnMapUserModel.RegionID;
  if (region != spot.regionId) {
    region = spot.regionId;
    _save.RequestSave();
  }
  co_await _view->TeleportTo(spot.position, spot.target, seconds);
}

Task<> AvatarFacade::Rest() {
  _state.Set(AvatarState::Idle);
  co_await While([this] { return IsInView(); });
  co_await Stroll(false);
}

Task<> AvatarFacade::Stroll(bool atOnce) {
  const auto* region = _layouts.GetRegionContentConfigByID(_progress.GetData().AvatarOnMapUserModel.RegionID);
  if (!region || region->Paths.empty()) co_return;
  _state.Set(AvatarState::Path);
  for (;; atOnce = true) {
    std::size_t path = std::size_t(Random::Shared().Below(int(region->Paths.size())));
    if (path == _lastPath) path = (path + 1) % region->Paths.size();
    _lastPath = path;
    auto points = region->Paths[path]._points;
    if (points.empty()) co_return;
    for (Vec2& point : points) point += region->LocalPosition;
    const std::size_t start = std::size_t(Random::Shared().Below(int(points.size())));

    co_await TeleportTo({region->RegionID, points[start], points[start]}, atOnce ? 0 : kTeleportSeconds);
    Task<> walk = _view->Walk(std::move(points), start);
    co_await While([&] { return IsInView(*region); });
    walk = {};
    co_await Until([&] { return IsInView(*region); });
  }
}

// ---- what it is told to do

void AvatarFacade::StandBeside(std::string_view questGiverId) {
  std::ignore = Do(AvatarState::ImmediateQuestGiver, [this, id = std::string(questGiverId)]() -> Task<> {
    if (const auto spot = FindPerson(id)) {
      _view->StandAt(spot->position);
      _view->LookAt(spot->target);
    }
    co_await Until([] { return false; });
  });
}

Task<bool> AvatarFacade::GoToGates(std::string regionId) {
  return Do(AvatarState::TeleportToGates, [this, regionId = std::move(regionId)]() -> Task<> {
    if (const auto spot = FindGates(regionId)) co_await TeleportTo(*spot, kTeleportSeconds);
  });
}

Task<bool> AvatarFacade::UnlockGates(std::string regionId) {
  return Do(AvatarState::TeleportToGates, [this, regionId = std::move(regionId)]() -> Task<> {
    const auto spot = FindGates(regionId);
    if (!spot) co_return;
    co_await TeleportTo(*spot, kTeleportSeconds);
    co_await _tosses.Toss({3, FindSprite("ui/key-icon")}, _view->GetHand(), spot->target + Vec2{0, 1.5f});
  });
}

Task<bool> AvatarFacade::UseAbility(AbilityType) {
  return Do(AvatarState::Ability, [this]() -> Task<> {
    TouchLock::Guard guard(_touches, "the figure's spell");
    co_await ShowPlace(_map->GetCamera(), _view->GetPosition(), kNearZoom, kCameraSeconds);
    _view->GetCharacter().Play(CharacterClip::Happiness);
    co_await Delay(0.5);
  });
}

}  // namespace game::journey
