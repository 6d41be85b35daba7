#include "game/currencies/counters/valuable_flights.hpp"

#include "engine/motion/tweens.hpp"
#include "engine/ui/image.hpp"
#include "game/currencies/counters/valuable_counter.hpp"
#include "game/platform/api/audio.hpp"

namespace game::currencies {

constexpr float kFlySeconds = 0.6f, kSwing = 260;

std::shared_ptr<void> ValuableFlights::HoldBack(const Valuable& type, int amount) {
  const auto change = [=, all = _heldBack](int by) {
    auto& sum = all->amounts[type];
    sum.Set(sum.Get() + by);
    if (amount > 0) all->arrived.Emit(type, -by);  // or else it is spent
  };
  change(amount);
  return {nullptr, [=](void*) { change(-amount); }};
}

int ValuableFlights::CountArrived(const Valuable& type) {
  return IValuableFlights::CountArrived(type, _valuables.GetReactiveProperty(type).Get());
}

void ValuableFlights::Fly(const Valuable& type, int amount, const Object& from) {
  auto* counter = FindCounter(_world, type);
  // One that tells the gain waits for the flight by itself.
  auto heldBack = counter ? HoldBack(type, amount) : nullptr;
  if (!counter) counter = ValuableCounter::FindTeller(_world);
  Scene& scene = _world.GetActiveScene() ? *_world.GetActiveScene() : _world.GetKept();
  Object& flight = _world.templates.Instantiate("ValuableFlight", scene.GetRoot());
  Object& picture = *flight.FindChild("picture");
  picture.Find<Image>()->SetSprite(_pictures.GetFlyEffectSprite(type));
  picture.transform.SetPosition(_screen.GetPositionAt(from, picture));
  scope.Start([=, this, flight = Ref(flight), goal = Ref(counter ? &counter->GetIcon() : nullptr)] {
    return Fly(flight, goal, heldBack);
  });
}

Task<> ValuableFlights::Fly(Ref<Object> flight, Ref<Object> goal, std::shared_ptr<void> heldBack) {
  Object& picture = *flight->FindChild("picture");
  const Vec2 from = picture.transform.GetPosition();
  const Vec2 top{_screen.GetSize().x / 2, _screen.GetSize().y};
  const Vec2 to = _screen.GetPositionAt(goal ? _screen.GetPoint(*goal) : top, picture);
  const Vec2 middle = (from + to) * 0.5f + Vec2{from.x < to.x ? -kSwing : kSwing, 0};
  Scale(picture, 0.5f, kFlySeconds).Ease(Ease::InCubic);
  co_await Path(picture, {from, middle, to}, kFlySeconds).Ease(Ease::InOutSine);
  if (flight) flight->Destroy();
  heldBack.reset();
  _broker.Publish(platform::MessageLegacyInteractionSound{"coin"});
}

}  // namespace game::currencies
