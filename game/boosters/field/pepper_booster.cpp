#include "engine/scene/component_type.hpp"
#include "game/boosters/field/booster.hpp"

namespace game::boosters {
namespace {

/// The pepper: more points for a while, in live events.
class PepperBooster final : public Booster {
 public:
  BoosterType GetType() const override { return BoosterType::Pepper; }
  bool CanBeUsed() const override { return true; }
  bool IsInPlay() const override { return GetLevel().GetGameModeType() == level::GameModeType::Event; }

 private:
  Task<> Apply(Token) override { co_return; }
  BOOST_DESCRIBE_CLASS(PepperBooster, (Booster), (), (), ())
};
COMPONENT(PepperBooster);

}  // namespace
}  // namespace game::boosters
