#include "game/journey/quests/quest_giver.hpp"

#include "engine/motion/tweens.hpp"
#include "engine/render/camera.hpp"
#include "engine/scene/component_type.hpp"
#include "game/journey/cooldown/cooldown_window.hpp"
#include "game/journey/quests/quests.hpp"

namespace game::journey {

COMPONENT(QuestGiver);

constexpr float kSpeechSeconds = 6, kReminderSeconds = 3;
/// How long they wait for the player's figure before they speak all the same.
constexpr float kPatienceSeconds = 8;
/// What a narrow screen shows of the map then, and how far the arrow can move along a text.
constexpr float kNarrowView = 8.3f, kArrowWay = 5.9f;
/// A sign takes less paper than a text, and an hourglass still less: whoever wants to know the time taps it.
constexpr float kSignSize = 0.8f, kHourglassSize = 0.6f;
/// Signs lie below the buttons; words can be read.
constexpr int kSignOrder = -1, kWordsOrder = 1;
constexpr Vec2 kBody{1.5f, 2.5f}, kBodyWithSign{1.9f, 4.2f};

Sign GetSign(QuestState state) {
  switch (state) {
    case QuestState::Available:
      return Sign::Offer;
    case QuestState::ReadyToComplete:
      return Sign::Thing;
    case QuestState::Cooldown:
      return Sign::Time;
    default:
      return Sign::None;
  }
}

Answer GetAnswer(QuestState state) {
  switch (state) {
    case QuestState::Available:
      return Answer::Take;
    case QuestState::InProgress:
      return Answer::Remind;
    case QuestState::ReadyToComplete:
      return Answer::HandIn;
    case QuestState::Cooldown:
      return Answer::Wait;
    default:
      return Answer::None;
  }
}

void QuestGiver::Inject(IQuestsFacade& quests, data::ISheetDataProvider<JourneyItemSheetData>& items,
                        const currencies::IRewardSpriteProvider& rewards, ui::IWindowsService& windows,
                        const TouchLock& touches, MessageBroker& broker, const Screen& screen) {
  _quests = &quests, _items = &items, _rewards = &rewards;
  _windows = &windows, _touches = &touches, _broker = &broker, _screen = &screen;
}

void QuestGiver::OnUpdate() {
  constexpr float kStep = 0.04f;
  const bool hasWords = !_speech.IsDone();
  const float arrow = hasWords ? _wordsArrow : GetSignArrow();
  if (std::abs(arrow - _arrow) > kStep) _bubble->SetArrow(_arrow = arrow);
}

float QuestGiver::GetSignArrow() const {
  constexpr float kMiddle = 0.2f, kEdge = 0.32f;  // of the screen's width, from its middle
  const auto* camera = _screen->GetMainCamera();
  if (!camera) return 0.5f;
  const float way = camera->WorldToScreen(GetPosition()).x / _screen->GetSize().x - 0.5f;
  return 0.5f + std::copysign(0.5f * std::clamp((std::abs(way) - kMiddle) / (kEdge - kMiddle), 0.f, 1.f), way);
}

void QuestGiver::Setup(std::string regionId, const QuestGiverData& place) {
  _regionId = std::move(regionId), _place = &place;
  _figure->Change(place.Id);
  // They look to where the player's figure stands.
  const float side = place.AvatarData.AvatarPositionOffset.x < 0 ? -1.f : 1.f;
  _figure->GetSceneObject().transform.SetLocalScale({side, 1, 1});
  // While they talk, the player sees the middle between both, or of the map's edge: there their words have to be.
  const float x = GetPosition().x, edge = (RegionContentConfig::kWidth - kNarrowView) / 2;
  const float middle = std::clamp(x + place.AvatarData.AvatarPositionOffset.x / 2, -edge, edge);
  _wordsArrow = std::clamp(0.5f + (x - middle) / kArrowWay, 0.f, 1.f);
  _figure->GetSceneObject().Need<SortingGroup>().SetSorting(
      {place.SortingLayerName, GetUprightOrder(GetPosition().y) + place.SortingOrder});

  // Nothing is asked behind closed gates.
  scope.Start([this]() -> Task<> {
    co_await While([this] { return _touches->IsLocked(); });
    Refresh();
  });
  const auto listen = [this](auto& signal, auto act) {
    scope.Add(signal.Subscribe([this, act](const QuestModel& quest) {
      if (quest.QuestGiverID == GetID()) (this->*act)(quest);
    }));
  };
  listen(_quests->QuestChanged(), &QuestGiver::OnChanged);
  listen(_quests->QuestStarted(), &QuestGiver::Await);
  listen(_quests->QuestCompleted(), &QuestGiver::Await);
}

// ---- taps

Rect QuestGiver::GetTapBox() const {
  const Vec2 size = _bubble->GetContent().IsActiveInTree() ? kBodyWithSign : kBody;
  return Rect::At(GetPosition() - Vec2{size.x / 2, 0}, size);
}

void QuestGiver::OnTap() {
  _nod.Finish();
  _nod = Punch(_figure->GetSceneObject(), {0.06f, -0.06f}, 0.35f, 6);
  const auto* quest = _quests->GetCurrentQuest(GetID());
  if (!quest) return;
  switch (GetAnswer(quest->GetState())) {
    case Answer::Take:
      _quests->StartQuest(GetID());
      break;
    case Answer::HandIn:
      _quests->CompleteQuest(GetID());
      break;
    case Answer::Remind:
      if (!_speech.IsDone() || _topic) break;
      if (quest->_progress.Get() == 0) {
        _topic = quest;
        Speak();
      } else {
        PutThing(*quest, fmt::format("{}/{}", quest->_progress.Get(), quest->GetTarget()));
        _speech = Show("", kReminderSeconds);
      }
      break;
    case Answer::Wait:
      _windows->OpenInCurrentLayer<UIWindowCooldown>({.questId = quest->ID, .questGiverId = GetID()});
      break;
    case Answer::None:
      break;
  }
}

// ---- quests

void QuestGiver::OnChanged(const QuestModel&) {
  // Not before it is known whether they have something to say first.
  _refresh = AfterFrames(1, [this] { Refresh(); });
}

void QuestGiver::Refresh() {
  if (_speech.IsDone() && !_topic) ShowSign();
}

void QuestGiver::HideReward() {
  _figure->Hold("");
  _figure->TakeOff(characters::CharacterPart::Item);
}

void QuestGiver::Await(const QuestModel& quest) {
  _topic = &quest;
  _speech = _sign = {};
  _bubble->PlayHide();
  _figure->Hold(GetRewardItemID(quest));
  _patience = After(kPatienceSeconds, [this] { Speak(); });
}

void QuestGiver::Speak() {
  const auto* quest = std::exchange(_topic, nullptr);
  _patience = {};
  if (!quest) return;
  _broker->Publish(MessagePersonSpeaks{GetID()});
  if (quest->GetState() == QuestState::Completed) {
    PutReward(*quest);
    _speech = Show(quest->ID + "_FinishText", kSpeechSeconds);
  } else {
    PutThing(*quest, std::to_string(quest->GetTarget()));
    _speech = Show(quest->ID + "_StartText", kSpeechSeconds);
  }
}

// ---- the bubble

Task<> QuestGiver::Show(std::string textKey, float seconds) {
  ScaleBubble(textKey.empty() ? kSignSize : 1, textKey.empty() ? kSignOrder : kWordsOrder);
  _bubble->SetText({textKey});
  const auto appearing = _bubble->PlayAppear();
  co_await Delay(seconds);
  _bubble->PlayHide();
  co_await Delay(0.4);
  ShowSign();
}

void QuestGiver::ScaleBubble(float scale, int order) {
  constexpr float kUnit = 0.01f;  // of bubbles, in the world
  _speechCanvas->GetTransform().SetLocalScale(kUnit * scale);
  _speechCanvas->SetOrder(order);
}

void QuestGiver::ShowSign() {
  const auto* quest = _quests->GetCurrentQuest(GetID());
  if (quest && (quest->GetState() == QuestState::InProgress || quest->GetState() == QuestState::ReadyToComplete))
    _figure->Hold(GetRewardItemID(*quest));
  const Sign sign = quest ? GetSign(quest->GetState()) : Sign::None;
  ScaleBubble(sign == Sign::Time ? kHourglassSize : kSignSize, kSignOrder);
  _bubble->SetText({});
  switch (sign) {
    case Sign::None:
      return _bubble->PlayHide();
    case Sign::Offer:
      Put(GetRewardItemID(*quest) == "item_key" ? FindSprite("ui/key-icon") : Sprite(), "!");
      break;
    case Sign::Thing:
      PutThing(*quest, "", true);
      break;
    case Sign::Time:
      Put(FindSprite("ui/timer-icon"), "");
      break;
  }
  _sign = _bubble->PlayAppear();
}

void QuestGiver::Put(Sprite picture, std::string number, bool isDone) {
  _row->SetActive(picture || !number.empty());
  for (auto& drawn : _gift->GetChildren()) drawn->Destroy();
  _picture->GetObject().SetActive(bool(picture));
  _picture->SetSprite(std::move(picture));
  _number->GetObject().SetActive(!number.empty());
  _number->SetText(std::move(number));
  _done->SetActive(isDone);
}

void QuestGiver::PutThing(const QuestModel& quest, std::string number, bool isDone) {
  Sprite picture;
  if (quest.QuestItemCondition.IsGarbage) picture = FindSprite("journey/junk");
  for (auto& [index, row] : _items->GetSheetData())
    if (row.ItemID == quest.QuestItemCondition.ID && !picture) picture = FindSprite(row.Pic);
  Put(std::move(picture), std::move(number), isDone);
}

void QuestGiver::PutReward(const QuestModel& quest) {
  if (GetRewardItemID(quest).empty()) return Put({}, "");
  const auto& reward = *quest.Rewards.front();
  const bool isKey = dynamic_cast<const data::RewardKey*>(&reward);
  Put(isKey ? FindSprite("ui/key-icon") : _rewards->GetSprite(reward), "", true);
  _picture->GetObject().SetActive(true);
  _rewards->TryDraw(reward, *_gift);
}

}  // namespace game::journey
