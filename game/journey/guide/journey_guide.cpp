#include "game/journey/guide/journey_guide.hpp"

#include "engine/async/waits.hpp"
#include "engine/log/logger.hpp"
#include "engine/records/random.hpp"
#include "engine/scene/object_guard.hpp"
#include "game/journey/items/lost_things.hpp"
#include "game/journey/map/map_gates.hpp"

namespace game::journey {

/// How long the first look at the gates lasts, unless the player taps.
constexpr double kGatesSeconds = 5;
/// From the last find to the reminder that somebody waits for the things.
constexpr double kFoundSeconds = 6;
/// Without a find, before a ray helps.
constexpr double kIdleSeconds = 10;
constexpr float kCameraSeconds = 1, kPersonZoom = 0.15f, kGatesZoom = 0.9f;
/// How far below people and gates the words are, as a share of the camera's size. People may have a sign above them.
constexpr float kBelowPeople = 0.42f, kBelowGates = 0.25f;
/// Where a finger is expected: not at the feet.
constexpr Vec2 kBody{0, 1};

static GuideStep FindFirstStep(const QuestsModel& quests) {
  if (!quests.CompletedQuests.empty() || !quests.CompletedQuestModels.empty()) return GuideStep::None;
  const bool isStarted = !quests.InProgressQuests.empty() || !quests.CooldownQuests.empty();
  return isStarted ? GuideStep::WaitAllItemsFound : GuideStep::FirstGates;
}

/// Until that happens to a quest of theirs.
static Task<> WaitFor(const Signal<const QuestModel&>* event, std::string questGiverId) {
  Completion<> happened;
  Subscription heard = event->Subscribe([&](const QuestModel& quest) {
    if (quest.QuestGiverID == questGiverId) happened.Set();
  });
  co_await happened.GetTask();
}

void JourneyGuide::Begin() {
  const GuideStep first = FindFirstStep(_progress.GetData().QuestsModel);
  if (first == GuideStep::None) return;
  _step.Set(first);
  scope.Start([this, first]() -> Task<> {
    try {
      co_await Lead(first);
    } catch (const std::exception&) {
      LogException(std::current_exception(), "Journey");
    }
    _step.Set(GuideStep::Finished);
  });
}

Task<> JourneyGuide::Lead(GuideStep first) {
  co_await NextFrame();  // the gates come last
  const auto& people = *_world.Find<IQuestGiverFacade>();
  const Home home = _layouts.FindHome({});
  const std::string firstPerson = home ? home.place->Id : "";
  Spotlight light(_world);
  if (first == GuideStep::FirstGates) {
    // Whoever knocks at the gates has taken the quest by then.
    Task<> started = WaitFor(&_quests.QuestStarted(), firstPerson);
    co_await ShowFirstGates(light);
    if (!started.IsDone()) {
      _step.Set(GuideStep::FirstQuestReceive);
      auto* person = people.Find(firstPerson);
      const auto* quest = _quests.GetCurrentQuest(firstPerson);
      if (!person || !quest || quest->GetState() != QuestState::Available) co_return;
      Task<> lesson = ShowPerson(light, *person, "tut_journey_2");
      co_await started;
    }
  }
  light.TurnOff();
  _step.Set(GuideStep::WaitAllItemsFound);
  Task<> rewarded = WaitFor(&_quests.QuestCompleted(), firstPerson);
  {
    Task<> help = ShineOnThings();
    co_await FirstOf(rewarded, WaitUntilReminded(firstPerson));
  }
  if (!rewarded.IsDone()) {
    _step.Set(GuideStep::QuestComplete);
    auto* person = people.Find(firstPerson);
    if (!person) co_return;
    Task<> lesson = ShowPerson(light, *person, "tut_journey_4");
    co_await rewarded;
  }
  co_await LeadThroughGates(light);
}

// ---- people

Task<> JourneyGuide::ShowPerson(Spotlight& light, IQuestGiver& person, std::string text) {
  _avatar.StandBeside(person.GetID());
  // With what they say.
  light.TurnOn({person.GetCharacter().GetSceneObject().GetParent(), GetFigure()});
  const Vec2 place = person.GetPosition(), middle = (place + _avatar.GetPosition()) / 2;
  co_await ShowPlace(light.GetCamera(), middle, GetCameraSize(light.GetCamera(), kPersonZoom), kCameraSeconds);
  co_await Delay(0.1);
  auto words = light.Say(std::move(text), middle, kBelowPeople);
  auto hand = light.GetStage().PointAt(place + kBody);
  co_await Completion<>().GetTask();
}

Task<> JourneyGuide::WaitUntilReminded(std::string questGiverId) {
  co_await Until([&] {
    const auto* quest = _quests.GetCurrentQuest(questGiverId);
    return quest && quest->GetState() == QuestState::ReadyToComplete;
  });
  co_await Delay(kFoundSeconds);
}

// ---- gates

MapGates* JourneyGuide::FindGates() const {
  Object* region = _world.Find<IJourneyMap>()->FindRegion(_regions.GetLastOpenedRegionID());
  return region ? region->Find<MapGates>() : nullptr;
}

std::vector<Ref<Object>> JourneyGuide::GetGatehouse(const MapGates& gates) {
  std::vector<Ref<Object>> parts;
  for (auto& part : gates.GetObject().GetParent()->GetChildren())
    if (part->transform.GetLocalPosition() == gates.GetTransform().GetLocalPosition() &&
        (part->Get<SpriteRenderer>() || part->Get<MapGates>()))
      parts.emplace_back(*part);
  return parts;
}

bool JourneyGuide::CanOpenGates() const {
  return FindGates() && _keys.IsTargetCompleted() && _regions.IsNextRegionInGame() &&
         _layouts.GetRegionContentConfigByID(_regions.GetNextRegionID());
}

Task<> JourneyGuide::ShowFirstGates(Spotlight& light) {
  tutorials::ITutorialStage::Shown words;
  if (auto* gates = FindGates()) {
    const Rect box = gates->GetTapBox();
    light.TurnOn(GetGatehouse(*gates));
    auto& camera = light.GetCamera();
    camera.LookAt(box.Center(), GetCameraSize(camera, kGatesZoom));
    words = light.Say("tut_journey_1", box.min, kBelowGates);
  }
  co_await FirstOf(Until([this] { return _input.WasReleased(); }), Delay(kGatesSeconds));
}

Task<> JourneyGuide::LeadThroughGates(Spotlight& light) {
  // It takes its time to hand the things over, and then goes there by itself.
  co_await NextFrame();
  co_await While([this] { return _avatar.GetState().Get() == AvatarState::CompleteQuest; });
  if (!CanOpenGates()) co_return;
  const std::string region = _regions.GetLastOpenedRegionID();
  Task<bool> way;
  if (_avatar.GetState().Get() != AvatarState::TeleportToGates) way = _avatar.GoToGates(region);
  _step.Set(GuideStep::UnlockGates);
  auto& gates = *FindGates();
  const Rect box = gates.GetTapBox();
  auto lit = GetGatehouse(gates);
  lit.push_back(GetFigure());
  light.TurnOn(std::move(lit));
  co_await Delay(1);
  auto words = light.Say("tut_journey_5", box.min, kBelowGates);
  auto hand = light.GetStage().PointAt(box.Center());
  co_await While([&] { return _regions.GetLastOpenedRegionID() == region; });
}

// ---- help

Task<> JourneyGuide::ShineOnThings() {
  const auto& finds = _world.Find<IItemsFoundObserver>()->AnyItemFound();
  for (;;) {
    auto found = Next(finds);
    if (co_await FirstOf(found, Delay(kIdleSeconds)) == 0) continue;
    const ObjectGuard ray(Shine());
    co_await found;
  }
}

Object* JourneyGuide::Shine() const {
  // There is no junk yet: all that lies about is wanted.
  auto things = _world.FindAll<LostThing>();
  const auto& map = *_world.Find<IJourneyMap>();
  const auto isInView = [&](LostThing* thing) { return map.IsInView(thing->GetTapBox().Center()); };
  const auto getDistance = [eye = Vec2(map.GetCamera().GetTransform().GetPosition())](LostThing* thing) {
    return (thing->GetTapBox().Center() - eye).Length();
  };
  if (things.empty()) return nullptr;
  if (std::ranges::any_of(things, isInView))
    std::erase_if(things, std::not_fn(isInView));
  else
    things = {*std::ranges::min_element(things, {}, getDistance)};
  const auto& picture = Random::Shared().Pick(things)->GetPicture();
  Object& ray = _world.templates.Instantiate("SoftTutorialRayEffect", *picture.GetObject().GetParent());
  ray.transform.CopyFrom(picture.GetTransform());
  if (auto* mask = ray.Find<SpriteMask>()) mask->SetSprite(picture.GetSprite());
  return &ray;
}

Ref<Object> JourneyGuide::GetFigure() const {
  auto* view = _avatar.GetView();
  return view ? &view->GetSceneObject() : nullptr;
}

}  // namespace game::journey
