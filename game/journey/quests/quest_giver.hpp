#pragma once
#include "engine/async/timers.hpp"
#include "engine/container/container.hpp"
#include "engine/container/message_broker.hpp"
#include "engine/input/touch_lock.hpp"
#include "engine/motion/tween.hpp"
#include "engine/render/canvas.hpp"
#include "engine/render/screen.hpp"
#include "engine/render/sprite_renderer.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/ui/image.hpp"
#include "engine/ui/text.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/journey/api/journey.hpp"
#include "game/journey/api/map.hpp"
#include "game/journey/api/people.hpp"
#include "game/ui/api/message_bubble.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::journey {

/// What somebody shows above their head, and what a tap on them does, by the state of their quest.
enum class Sign { None, Offer, Thing, Time };
enum class Answer { None, Take, HandIn, Remind, Wait };
Sign GetSign(QuestState state);
Answer GetAnswer(QuestState state);

/// Somebody on the map, who shows how it stands with their quest.
class QuestGiver final : public Extends<Component, IQuestGiver, IMapTarget> {
 public:
  void Inject(IQuestsFacade& quests, data::ISheetDataProvider<JourneyItemSheetData>& items,
              const currencies::IRewardSpriteProvider& rewards, ui::IWindowsService& windows, const TouchLock& touches,
              MessageBroker& broker, const Screen& screen);
  void OnUpdate() override;
  void Setup(std::string regionId, const QuestGiverData& place);

  const std::string& GetID() const override { return _place->Id; }
  const std::string& GetRegionID() const override { return _regionId; }
  Vec2 GetPosition() const override { return GetTransform().GetPosition(); }
  characters::ICharacterView& GetCharacter() const override { return *_figure; }
  const QuestGiverData& GetPlace() const override { return *_place; }
  void OnTap() override;
  void HideReward() override;
  void Speak() override;

  Rect GetTapBox() const override;

 private:
  void OnChanged(const QuestModel& quest);
  /// Unless they are speaking, or about to.
  void Refresh();
  /// They speak when the player's figure has come.
  void Await(const QuestModel& quest);
  void ShowSign();
  /// Where the tail of a sign is: it turns to the middle of the screen, away from the buttons at its edges.
  float GetSignArrow() const;
  void ScaleBubble(float scale, int order);
  /// For some seconds; then the sign is back.
  Task<> Show(std::string textKey, float seconds);

  // ---- what lies in the bubble
  void Put(Sprite picture, std::string number, bool isDone = false);
  void PutThing(const QuestModel& quest, std::string number, bool isDone = false);
  void PutReward(const QuestModel& quest);

  Ref<characters::ICharacterView> _figure;
  Ref<ui::IMessageBubbleView> _bubble;
  Ref<Canvas> _speechCanvas;
  /// The part of the bubble below its text.
  Ref<Object> _row;
  Ref<Image> _picture;
  Ref<Text> _number;
  Ref<Object> _gift, _done;
  BOOST_DESCRIBE_CLASS(QuestGiver, (), (), (), (_figure, _bubble, _speechCanvas, _row, _picture, _number, _gift, _done))

  IQuestsFacade* _quests = nullptr;
  data::ISheetDataProvider<JourneyItemSheetData>* _items = nullptr;
  const currencies::IRewardSpriteProvider* _rewards = nullptr;
  ui::IWindowsService* _windows = nullptr;
  const TouchLock* _touches = nullptr;
  MessageBroker* _broker = nullptr;
  const Screen* _screen = nullptr;

  std::string _regionId;
  const QuestGiverData* _place = nullptr;
  /// Of the bubble with words, and of the one that is shown.
  float _wordsArrow = 0.5f, _arrow = 0.5f;
  /// What they have yet to speak about.
  const QuestModel* _topic = nullptr;
  Subscription _patience, _refresh;
  Task<> _speech, _sign;
  Tween _nod;
};

}  // namespace game::journey
