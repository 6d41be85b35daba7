#include "game/journey/wardrobe/wardrobe_tutorial.hpp"

#include "engine/async/waits.hpp"
#include "engine/scene/scene.hpp"
#include "game/data/api/rewards.hpp"
#include "game/journey/guide/spotlight.hpp"

namespace game::journey {

constexpr float kZoom = 0.25f, kCameraSeconds = 0.5f;
constexpr Vec2 kAboveFigure{0, 5};

void WardrobeTutorial::Initialization() {
  scope.Add(_quests.QuestCompleted().Subscribe([this](const QuestModel& quest) {
    if (IsToWear(quest)) Start(true);
  }));
}

bool WardrobeTutorial::IsToWear(const QuestModel& quest) const {
  const auto* piece =
      quest.Rewards.empty() ? nullptr : dynamic_cast<const data::RewardWardrobeItem*>(quest.Rewards.front().get());
  return piece && _pieces.GetAbilityType(piece->ItemID) == AbilityType::None;
}

void WardrobeTutorial::Start(bool isAfterQuest) {
  if (!CanRun() || std::exchange(_isRunning, true)) return;
  scope.Start([this, isAfterQuest]() -> Task<> {
    if (isAfterQuest) {
      // The things are handed over first.
      co_await NextFrame();
      co_await While([this] { return _avatar.GetState().Get() == AvatarState::CompleteQuest || _guide.IsRunning(); });
      co_await Delay(1);
    }
    const auto turn = co_await _quiet.Wait();
    if (CanRun()) co_await Lead();
    _isRunning = false;
  });
}

Task<> WardrobeTutorial::Lead() {
  Spotlight light(_world);
  auto* button = light.GetCamera().GetScene().GetRoot().FindByName("WardrobeButton");
  if (!button) co_return;
  auto opened = Next(_wardrobe.OnWardrobeWindowOpen());
  light.TurnOn({button});
  const Vec2 figure = _avatar.GetPosition();
  co_await ShowPlace(light.GetCamera(), figure, GetCameraSize(light.GetCamera(), kZoom), kCameraSeconds);
  auto words = light.GetStage().Say("tut_journey_wardrobe", figure + kAboveFigure);
  auto hand = light.GetStage().PointAt(*button);
  co_await opened;
}

}  // namespace game::journey
