#include "game/journey/avatar/handing_in.hpp"

#include "engine/async/waits.hpp"
#include "engine/records/random.hpp"
#include "engine/render/canvas.hpp"
#include "engine/scene/object_guard.hpp"
#include "game/journey/api/goals.hpp"
#include "game/ui/api/finds.hpp"

namespace game::journey {

using characters::CharacterClip;
using characters::ICharacterView;

constexpr int kMostThings = 5;
/// How long it waits for somebody who isn't there yet.
constexpr float kPatienceSeconds = 1.5f;

Task<> PlayToMoment(ICharacterView* figure, CharacterClip clip) {
  figure->Play(clip);
  co_await Delay(GetMoment(clip));
}

Task<> HandingIn::Show(const QuestModel& quest, currencies::NewGifts& gift, ICharacterView& figure) {
  const auto person = co_await Await(quest.QuestGiverID);
  if (!person) co_return;
  auto& other = person->GetCharacter();
  const Vec2 place = figure.GetSceneObject().transform.GetPosition();

  co_await PlayToMoment(&figure, CharacterClip::TransmitStart);
  co_await _tosses.Toss(GetThings(quest.QuestItemCondition), figure.GetHand(), person->GetPosition() + kChest);
  person->Speak();
  const std::string reward = GetRewardItemID(quest);
  if (reward.empty()) co_return;

  co_await PlayToMoment(&other, CharacterClip::TransmitStart);
  const Sprite picture = other.GetHeld();
  person->HideReward();
  co_await _tosses.Toss({picture}, other.GetHand(), place + kChest);
  gift.heldBack.clear();
  other.Play(CharacterClip::TransmitFinish);
  figure.Play(CharacterClip::TransmitFinish);
  if (reward == "item_key") co_await FlyToCounter(picture, figure.GetSceneObject());
  // What works a spell stays in the hand. For other pieces there is the wardrobe.
  if (_wardrobe.GetAbilityType(reward) != AbilityType::None) {
    _clothes.GetData().Avatar.Change(reward, characters::CharacterPart::Item);
    _save.RequestSave();
  }
}

/// Somebody far away comes into being when the player looks there.
Task<Ref<IQuestGiver>> HandingIn::Await(std::string questGiverId) {
  const Ref<IQuestGiverFacade> people = _world.Find<IQuestGiverFacade>();
  const auto find = [&] { return people ? people->Find(questGiverId) : nullptr; };
  if (!find()) co_await FirstOf(Until([&] { return find() != nullptr; }), Delay(kPatienceSeconds));
  co_return find();
}

std::vector<Sprite> HandingIn::GetThings(const QuestItemCondition& condition) const {
  std::vector<Sprite> pictures, things;
  for (auto& [index, row] : _items.GetSheetData())
    if (condition.IsGarbage ? row.IsGarbage() : row.ItemID == condition.ID) pictures.push_back(FindSprite(row.Pic));
  for (int i = 0; i < std::min(condition.Count, kMostThings) && !pictures.empty(); ++i)
    things.push_back(Random::Shared().Pick(pictures));
  return things;
}

Task<> HandingIn::FlyToCounter(Sprite key, const Object& figure) {
  auto* counter = _world.Find<IKeysIconProvider>();
  if (!counter || !key) co_return;
  Object& icon = counter->GetIconTransform();
  const ObjectGuard copy(ui::CopyToCanvas(figure, key, {1, 1}, "Key",
                                          *icon.FindTopmost<Canvas>()->GetObject().FindChild("flights"), _screen));
  const Vec2 chest = Vec2(figure.transform.GetPosition()) + kChest;
  copy.object->transform.SetPosition(
      _screen.GetPositionAt(_screen.GetMainCamera()->WorldToScreen(chest), *copy.object));
  co_await ui::FlyToGoal(copy.object, [&icon] { return &icon; }, _screen);
  counter->OnKeyArrived();
}

}  // namespace game::journey
