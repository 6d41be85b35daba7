#include "game/journey/spells/spells.hpp"

#include <numbers>

#include "engine/async/waits.hpp"
#include "engine/motion/ease.hpp"

namespace game::journey {
namespace {

constexpr float kTurn = 2 * std::numbers::pi_v<float>;

Vec2 GetMiddle(const LostThing& thing) { return thing.GetPicture().GetWorldBounds().Center(); }

/// On a bow of this height.
Vec2 OnBow(Vec2 from, Vec2 to, float height, float share) {
  return from + (to - from) * share + Vec2{0, 4 * height * share * (1 - share)};
}

/// The part of a motion that lies between two shares of its time.
float Between(float share, float from, float to) { return std::clamp((share - from) / (to - from), 0.f, 1.f); }

// ---- the staff: a star flies to each thing, and draws a circle around it

Task<> ThrowStar(SpellStage& stage, const SpellRound& round, std::size_t number) {
  Ref<LostThing> thing = round.things[number];
  co_await stage.Play(0.13f * float(number));
  if (!thing) co_return;
  const Vec2 from = stage.start, to = GetMiddle(*thing);
  {
    auto star = stage.Put("StaffAbilityView", from);
    const float height = std::min(0.25f * (to - from).Length(), 4.f);
    co_await stage.Play(round.config.GetSeconds((to - from).Length()), [&](float share) {
      const float way = std::lerp(share, ApplyEase(Ease::InBack, share), 0.5f);
      star->transform.SetPosition(OnBow(from, to, height, way));
      star->transform.SetLocalScale(ApplyEase(Ease::OutBack, Between(share, 0, 0.3f)));
    });
  }
  stage.Flash("StaffBurst", to);
  if (thing) round.reach(*thing);
}

Task<> PlayStaff(SpellStage& stage, SpellRound round) {
  std::vector<Task<>> stars;
  for (std::size_t i = 0; i < round.things.size(); ++i) stars.push_back(ThrowStar(stage, round, i));
  co_await WhenAll(std::move(stars));
}

// ---- the fairy and the butterfly: they come out of the hand, and fly from thing to thing

/// Its picture looks to the right.
Task<> FlyTo(SpellStage& stage, std::string being, Vec2 to, float seconds, Vec2 flutter) {
  const bool isNew = !stage.companion;
  if (isNew) stage.companion = stage.Put(being, stage.start);
  Object& object = **stage.companion;
  const Vec2 from = stage.start;
  const float way = to.x < from.x ? -1.f : 1.f;
  co_await stage.Play(seconds, [&](float share) {
    const float size = isNew ? ApplyEase(Ease::OutBack, Between(share, 0, 0.35f)) : 1;
    const float away = share * (1 - share) * 4;
    const Vec2 aside{std::sin(share * kTurn) * flutter.x * away, std::sin(share * 2 * kTurn) * flutter.y * away};
    stage.start = OnBow(from, to, 1, ApplyEase(Ease::InOutSine, share)) + aside;
    object.transform.SetPosition(stage.start);
    object.transform.SetLocalScale({way * size, size, 1});
  });
}

/// She whirls around it once, and it rises.
Task<> PlayFairy(SpellStage& stage, SpellRound round) {
  for (auto& thing : round.things) {
    if (!thing) continue;
    const Vec2 middle = GetMiddle(*thing), above = middle + Vec2{0, 1};
    co_await FlyTo(stage, "FairyAbilityView", above, round.config.GetSeconds((above - stage.start).Length()),
                   {0.6f, 0.3f});
    if (!thing) continue;
    const LostThing::Hold hold(*thing);
    const Vec2 place = thing->GetTransform().GetPosition();
    stage.Flash("FairyDust", middle);
    co_await stage.Play(0.55f, [&](float share) {
      const float angle = share * kTurn;
      stage.start = middle + Vec2{std::sin(angle) * 1.1f, std::cos(angle)};
      (*stage.companion)->transform.SetPosition(stage.start);
      if (!thing) return;
      thing->GetTransform().SetPosition(place + Vec2{0, 0.8f * ApplyEase(Ease::InOutSine, share)});
      thing->GetTransform().SetLocalRotation(12 * std::sin(angle * 2));
    });
    if (thing) round.reach(*thing);
  }
}

/// It stays above the thing until the player has found it.
Task<> PlayButterfly(SpellStage& stage, SpellRound round) {
  Ref<LostThing> thing = round.things.front();
  const Vec2 above = GetMiddle(*thing) + Vec2{0, 1};
  co_await FlyTo(stage, "ButterflyAbilityView", above, round.config.GetSeconds((above - stage.start).Length()),
                 {1.2f, 0.8f});
  if (thing) round.reach(*thing);
  for (float seconds = 0; thing && round.hasTime(); seconds += stage.GetStep()) {
    stage.start = above + Vec2{0.35f * std::sin(seconds * 1.7f), 0.22f * std::sin(seconds * 3.4f)};
    (*stage.companion)->transform.SetPosition(stage.start);
    co_await NextFrame();
  }
}

// ---- the others bring the things to the figure

/// Where a thing is when it has covered a share of its way.
using Way = std::function<void(Transform& thing, Vec2 from, float share)>;

Task<> Bring(SpellStage& stage, const SpellRound& round, std::size_t number, std::string trail, float delay,
             float seconds, Way way) {
  Ref<LostThing> thing = round.things[number];
  if (!thing) co_return;
  const LostThing::Hold hold(*thing);
  const Vec2 from = thing->GetTransform().GetPosition();
  co_await stage.Play(delay);
  const auto dust = stage.Put(trail, from);
  co_await stage.Play(seconds, [&](float share) {
    if (!thing) return;
    way(thing->GetTransform(), from, share);
    dust->transform.SetPosition(GetMiddle(*thing));
  });
  if (thing) round.reach(*thing);
}

/// They shrink to sparks, fly into it, and tumble out of it.
Task<> PlayCrystal(SpellStage& stage, SpellRound round) {
  const Vec2 hand = stage.start, place = hand + Vec2{1.5f * stage.side, 1.2f};
  auto crystal = stage.Put("CrystalAbilityView", hand);
  std::vector<Task<>> things;
  for (std::size_t i = 0; i < round.things.size(); ++i) {
    if (round.things[i]) stage.Flash("CrystalFlash", GetMiddle(*round.things[i]));
    const float ground = (float(i) - 0.5f * float(round.things.size() - 1)) * 1.1f;
    things.push_back(Bring(stage, round, i, "CrystalTrail", 0.12f * float(i), round.config.GetSeconds(1) + 0.8f,
                           [=](Transform& thing, Vec2 from, float share) {
                             const float fly = Between(share, 0.12f, 0.45f), fall = Between(share, 0.45f, 0.9f);
                             thing.SetPosition(OnBow(from, place, 1.5f, ApplyEase(Ease::InOutQuad, fly)));
                             thing.SetLocalScale(std::lerp(1.f, 0.2f, Between(share, 0, 0.2f)));
                             thing.SetLocalRotation(720 * fly);
                             if (fall <= 0) return;
                             thing.SetPosition({place.x + ground * std::min(fall * 1.6f, 1.f),
                                                place.y - 2.5f * ApplyEase(Ease::OutBounce, fall)});
                             thing.SetLocalScale(std::min(0.2f + 2 * fall, 1.f));
                           }));
  }
  co_await stage.Play(0.4f, [&](float share) {
    crystal->transform.SetPosition(OnBow(hand, place, 0.5f, ApplyEase(Ease::OutCubic, share)));
    crystal->transform.SetLocalScale(ApplyEase(Ease::OutBack, share));
  });
  co_await WhenAll(std::move(things));
}

/// Its wind lifts them, and they whirl into it.
Task<> PlayWindhorn(SpellStage& stage, SpellRound round) {
  const Vec2 horn = stage.start + Vec2{1.7f * stage.side, 0};
  auto wind = stage.Put("WindhornAbilityView", horn);
  std::vector<Task<>> things;
  for (std::size_t i = 0; i < round.things.size(); ++i) {
    if (!round.things[i]) continue;
    const float distance = (GetMiddle(*round.things[i]) - horn).Length();
    things.push_back(Bring(stage, round, i, "WindhornTrail", 0.1f * float(i), round.config.GetSeconds(distance),
                           [=](Transform& thing, Vec2 from, float share) {
                             const float way = ApplyEase(Ease::InOutQuad, share), whirl = share * 2 * kTurn;
                             const Vec2 aside = Vec2{std::sin(whirl), std::cos(whirl) - 1} * (share * (1 - share) * 3);
                             thing.SetPosition(OnBow(from, horn, 2, way) + aside);
                             thing.SetLocalRotation(-720 * way);
                             thing.SetLocalScale(1 - 0.5f * Between(share, 0.8f, 1));
                           }));
  }
  co_await WhenAll(std::move(things));
}

/// They tremble, and then nothing holds them any more.
Task<> PlayMagnet(SpellStage& stage, SpellRound round) {
  const Vec2 hand = stage.start;
  auto magnet = stage.Put("MagnetAbilityView", hand);
  std::vector<Task<>> things;
  for (std::size_t i = 0; i < round.things.size(); ++i) {
    if (!round.things[i]) continue;
    const float distance = (GetMiddle(*round.things[i]) - hand).Length();
    things.push_back(Bring(stage, round, i, "MagnetTrail", 0.08f * float(i), round.config.GetSeconds(distance) + 0.4f,
                           [=](Transform& thing, Vec2 from, float share) {
                             const float pull = ApplyEase(Ease::InQuart, share), shake = Between(share, 0, 0.5f);
                             thing.SetPosition(from + (hand - from) * pull);
                             thing.SetLocalRotation(std::sin(share * 60) * 14 * shake * (1 - pull));
                           }));
  }
  co_await WhenAll(std::move(things));
}

constexpr Spell kSpells[]{
    {AbilityType::Staff, "ability_staff", true, false, true, NoneLeft::Video, PlayStaff},
    {AbilityType::Fairy, "ability_fairy", false, true, true, NoneLeft::Hide, PlayFairy},
    {AbilityType::Butterfly, "ability_butterfly", false, false, true, NoneLeft::Hide, PlayButterfly},
    {AbilityType::Crystal, "ability_crystal", false, true, false, NoneLeft::Shop, PlayCrystal},
    {AbilityType::Windhorn, "ability_windhorn", false, true, false, NoneLeft::Shop, PlayWindhorn},
    {AbilityType::Magnet, "ability_magnet", false, true, false, NoneLeft::Hide, PlayMagnet}};

}  // namespace

const Spell* FindSpell(AbilityType ability) {
  const auto* found = std::ranges::find(kSpells, ability, &Spell::ability);
  return found == std::end(kSpells) ? nullptr : found;
}

}  // namespace game::journey
