#include "engine/scene/component_type.hpp"
#include "game/boosters/field/booster.hpp"
#include "game/events/api/events.hpp"

namespace game::boosters {
namespace {

/// The pepper: the most points for a while, in live events.
class PepperBooster final : public Booster {
 public:
  BoosterType GetType() const override { return BoosterType::Pepper; }
  bool CanBeUsed() const override { return true; }
  bool IsInPlay() const override { return GetLevel().GetGameModeType() == level::GameModeType::Event; }

 private:
  Task<> Apply(Token) override {
    SetForced(true);
    co_return;
  }
  void End() override { SetForced(false); }
  void SetForced(bool isForced) {
    if (auto* level = dynamic_cast<events::IEventLevel*>(GetLevel().GetLevelInPlay()))
      level->SetForceMaxPointsMultiplier(isForced);
  }
  BOOST_DESCRIBE_CLASS(PepperBooster, (Booster), (), (), ())
};
COMPONENT(PepperBooster);

}  // namespace
}  // namespace game::boosters
