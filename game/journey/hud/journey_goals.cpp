#include "game/journey/hud/journey_goals.hpp"

#include "engine/motion/tweens.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/world.hpp"
#include "engine/ui/button.hpp"
#include "engine/ui/text.hpp"
#include "game/core/api/messages.hpp"
#include "game/journey/hud/journey_collection.hpp"
#include "game/platform/api/audio.hpp"

namespace game::journey {

COMPONENT(JourneyGoals);
COMPONENT(FoundThings);

constexpr std::string_view kCollectionOpened = "msg_goal_handle_click_strategy_open_collection_window";
constexpr float kNameSeconds = 6, kMarkerSeconds = 1.75f, kScrollSeconds = 0.2f, kLeaveSeconds = 0.3f;
constexpr Vec2 kEffectSize{0.5f, 0.5f};
/// How far the strip may move below a name.
constexpr float kStill = 10;

void JourneyGoals::Inject(IGarbageProgressUserModelController& garbage, ui::IWindowsService& windows,
                          ui::IVFXPlayer& effects, MessageBroker& broker, const core::BuildSettings& settings) {
  _junk = &garbage, _windows = &windows, _effects = &effects, _broker = &broker, _settings = &settings;
}

void JourneyGoals::OnCreated() {
  JourneyGoal junk{.Picture = FindSprite("journey/junk"),
                   .GetProgress = [this] { return _junk->GetCurrentGarbage().Get(); }};
  junk.OnTap = [this] {
    _broker->Publish(core::MessagePlacement(kCollectionOpened));
    _windows->OpenInHigherLayer<UIWindowJourneyCollection>();
  };
  Listen(_goals.emplace_back(std::move(junk), *_garbage));
  scope.Add(_scroll->Changed().Subscribe([this](Vec2) {
    if (std::abs(GetScrolled() - _namedAt) > kStill) HideName();
  }));
  ShowTotal();
}

// ---- goals

void JourneyGoals::Add(JourneyGoal goal) {
  auto& card = GetWorld().templates.Instantiate<ui::GoalCard>("JourneyGoal", _scroll->GetContent());
  card.AppearAfter(0);
  Listen(_goals.emplace_back(std::move(goal), card));
  Arrange();
  ShowTotal();
}

void JourneyGoals::Listen(const Entry& entry) {
  entry.card->SetPicture(entry.goal.Picture);
  Show(entry, entry.goal.GetProgress());
  entry.card->scope.Add(entry.card->Clicked().Subscribe([this, &entry] {
    const auto onTap = entry.goal.OnTap;  // which may remove the goal
    if (!entry.goal.NameKey.empty()) ShowName(entry);
    if (onTap) onTap();
  }));
}

void JourneyGoals::Remove(std::string_view questId) {
  const auto found = std::ranges::find(_goals, questId, [](auto& entry) { return entry.goal.QuestID; });
  if (questId.empty() || found == _goals.end()) return;
  if (_named == found->card->GetObject()) HideName();
  Object& card = found->card->GetObject();
  found->card->scope.Cancel();
  _effects->Play(ui::VFXEffect::GoalComplete, card.transform.GetPosition(), kEffectSize);
  Scale(card, 0, 0.25f).Ease(Ease::InBack);
  card.DestroyAfter(kLeaveSeconds);
  _goals.erase(found);
  Arrange();
  ShowTotal();
  auto& hint = _hint->Need<Text>();  // it stands where the card still is
  KillTweens(hint);
  hint.SetAlpha(0);
  Fade(hint, 1, kLeaveSeconds).Delay(kLeaveSeconds);
}

void JourneyGoals::Refresh() {
  for (auto& entry : _goals) Show(entry, entry.goal.GetProgress());
  ShowTotal();
}

void JourneyGoals::Show(const Entry& entry, int progress) { entry.card->ShowProgress(progress, entry.goal.Target); }

void JourneyGoals::ShowTotal() {
  int progress = 0, target = 0;
  for (auto& [goal, card] : _goals)
    if (goal.Target > 0) progress += std::min(goal.GetProgress(), goal.Target), target += goal.Target;
  _total->SetActive(target > 0);
  _hint->SetActive(target == 0);
  _total->Find<Text>(Search::All)->SetText(fmt::format("{}/{}", progress, target));
}

void JourneyGoals::Arrange() {
  const float room = _scroll->GetViewport().transform.GetSize().x;
  _scroll->GetContent().transform.SetWidth(std::max(room, float(_goals.size() - 1) * _spacing));
  int place = 0;
  for (auto& entry : _goals)
    if (entry.card != _garbage) entry.card->PlaceAt((float(place++) + 0.5f) * _spacing);
}

// ---- finds

ui::GoalCard* JourneyGoals::FindCard(std::string_view questId) const {
  const auto found = std::ranges::find(_goals, questId, [](auto& entry) { return entry.goal.QuestID; });
  return found == _goals.end() ? nullptr : found->card.Get();
}

void JourneyGoals::ScrollTo(const ui::GoalCard& card) {
  if (_garbage != &card && _scroll->GetContent().transform.GetSize().x > _scroll->GetViewport().transform.GetSize().x)
    _scroll->ScrollTo(card.GetObject(), kScrollSeconds);
}

std::vector<JourneyGoals::Arrival> JourneyGoals::Await(const ItemDataFacade& thing) const {
  std::vector<Arrival> arrivals;
  for (auto& [goal, card] : _goals)
    if (!goal.ItemID.empty() && goal.ItemID == thing.ItemID)
      arrivals.push_back({card, goal.GetProgress(), goal.Target});
  // It flies to where it is missing.
  std::ranges::stable_partition(arrivals, [](auto& arrival) { return !arrival.card->IsCompleted(); });
  if (arrivals.empty()) arrivals.push_back({_garbage, _junk->GetCurrentGarbage().Get(), 0});
  return arrivals;
}

void JourneyGoals::Arrive(const std::vector<Arrival>& arrivals) {
  for (auto& [card, progress, target] : arrivals)
    for (auto& entry : _goals)
      if (card && card == entry.card) {
        Show(entry, std::min(progress, entry.goal.GetProgress()));  // junk may have been handed in meanwhile
        card->Bounce();
      }
  ShowTotal();
}

// ---- names

void JourneyGoals::ShowName(const Entry& entry) {
  const bool wasShown = _bubble && _named == entry.card->GetObject();
  HideName();
  if (wasShown) return;
  _named = entry.card->GetObject();
  _namedAt = GetScrolled();
  auto& bubble = GetWorld().templates.Instantiate<ui::BubbleNameView>("BubbleItemName", *_bubbles);
  bubble.Setup(*_named, entry.goal.NameKey, kNameSeconds);
  _bubble = bubble.GetObject();
  if (!_settings->FindAllOfKind) return;
  Object& plate = *_bubble->FindByName("plate");
  plate.Need<Image>().SetTakesTouches(true);
  scope.Add(plate.Add<Button>().Clicked().Subscribe(
      [this, id = entry.goal.ItemID] { GetWorld().Find<LostThings>()->FindAll(id); }));
}

void JourneyGoals::HideName() {
  if (_bubble) _bubble->Destroy();
  _bubble = nullptr;
}

// ---- flights

void FoundThings::OnCreated() {
  scope.Add(
      _things->Leaving().Subscribe([this](const LostThing& thing, const ItemDataFacade& data) { Show(thing, data); }));
}

void FoundThings::Show(const LostThing& thing, const ItemDataFacade& data) {
  const auto& picture = thing.GetPicture();
  Object& copy = ui::CopyToCanvas(picture.GetObject(), picture.GetSprite(), {1, 1}, data.ItemID, GetObject(), *_screen);
  const bool isHeld = thing.IsHeld();
  scope.Start([this, copy = Ref(copy), data, isHeld]() -> Task<> {
    // What is found now counts, also where more is found before it arrives.
    co_await NextFrame();
    const auto arrivals = _goals->Await(data);
    // A spell brings several to one place, where their names would cover each other.
    if (!isHeld) ShowName(data, arrivals.front());
    const auto find = [this, &card = arrivals.front().card]() -> Object* {
      if (!card) return nullptr;
      _goals->ScrollTo(*card);
      return &card->GetObject();
    };
    co_await ui::FlyToGoal(copy, find, *_screen);
    _goals->Arrive(arrivals);
    _broker->Publish(platform::MessageLegacyInteractionSound{"points"});
  });
}

void FoundThings::ShowName(const ItemDataFacade& thing, const JourneyGoals::Arrival& goal) {
  if (!thing.IsGarbage && goal.target == 0) return;  // nobody has asked for it
  auto& marker = GetWorld().templates.Instantiate<ui::FoundMarker>("FoundMarker", *GetObject().GetParent());
  marker.Setup(thing.LocalizationKey, goal.target > 1 ? fmt::format("{}/{}", goal.progress, goal.target) : "",
               thing.WorldPosition + Vec2{0, 0.5f}, kMarkerSeconds);
}

}  // namespace game::journey
