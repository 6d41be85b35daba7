#include "game/boosters/field/booster.hpp"

#include "engine/async/time.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/scene/world.hpp"
#include "game/analytics/api/level_events.hpp"
#include "game/boosters/api/messages.hpp"
#include "game/boosters/field/field_of_boosters.hpp"
#include "game/currencies/api/catalogue.hpp"

namespace game::boosters {

void Booster::Inject(platform::IAudioEvents& audio, MessageBroker& broker, analytics::ILevelEventsTracker& tracker) {
  _audio = &audio;
  _broker = &broker;
  _tracker = &tracker;
}

Task<> Booster::OnBoosterApplyAsync(BoosterType booster, Token token) {
  if (booster != GetType()) co_return;
  _audio->PlayOneShot(_sound);
  co_await Apply(token);
  if (booster == BoosterType::ExtraMagic) co_return;  // what it finds speaks for itself
  _tracker->ReportBoosterUsed(_level->GetEpisodeSettings(), currencies::FindInCatalogue(booster)->nameInReports);
  _broker->Publish(MessageBoosterUsage{data::RewardBooster(booster, 1)});
}

void Booster::OnBoosterTimeOut(BoosterType booster) {
  if (booster == GetType()) End();
}

Object& Booster::PutOnField(const std::string& name) {
  return GetWorld().templates.Instantiate(name, GetWorld().Find<FieldOfBoosters>(Search::All)->GetObject());
}

void Leave(Ref<Object> object) {
  constexpr float kSeconds = 0.25f;
  if (!object) return;
  Scale(object->GetChild(0), 0, kSeconds).Ease(Ease::InBack);
  object->DestroyAfter(kSeconds);
}

void TurnTowards(Object& hand, Vec2 point) {
  constexpr float kSpeed = 3;
  const Vec2 place = hand.transform.GetPosition(), up = hand.transform.GetUp();
  hand.transform.LookAt(place + up + (point - place - up) * std::min(float(Now().frame) * kSpeed, 1.f));
}

}  // namespace game::boosters
