#include "engine/async/time.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "game/characters/api/character_view.hpp"

namespace game::characters {
namespace {

constexpr float kRestSeconds = 5;

/// Lets somebody stroll to a point and back, with a rest at either end; or stand where they are.
class PersonAnimator final : public Component {
 public:
  void OnStarted() override {
    if (!_canWalk) return SetEnabled(false);
    _ends = {GetTransform().GetPosition(),
             _pointToWalk ? _pointToWalk->transform.GetPosition() : GetTransform().GetPosition()};
    Go();
  }

  void OnUpdate() override {
    const float seconds = float(Now().frame);
    if (_rest > 0) {
      _rest -= seconds;
      if (_rest <= 0) Go();
      return;
    }
    const Vec2 place = GetTransform().GetPosition(), way = _ends[_goal] - place;
    const float step = _speed * seconds;
    GetTransform().SetPosition(way.Length() > step ? place + way.Normalized() * step : _ends[_goal]);
    if (way.Length() > step) return;
    _rest = kRestSeconds;
    Play(CharacterClip::Idle);
  }

 private:
  void Go() {
    _goal = 1 - _goal;
    Vec3 scale = GetTransform().GetLocalScale();
    scale.x = std::abs(scale.x) * (_ends[_goal].x > GetTransform().GetPosition().x ? 1.f : -1.f);
    GetTransform().SetLocalScale(scale);
    Play(CharacterClip::Walk);
  }
  void Play(CharacterClip clip) {
    if (auto* person = GetObject().Find<ICharacterView>()) person->Play(clip);
  }

  bool _canWalk = true;
  Ref<Object> _pointToWalk;
  float _speed = 1;  ///< in units of the world each second
  BOOST_DESCRIBE_CLASS(PersonAnimator, (), (), (), (_canWalk, _pointToWalk, _speed))

  std::array<Vec2, 2> _ends;
  std::size_t _goal = 0;
  float _rest = 0;
};
COMPONENT(PersonAnimator);

}  // namespace
}  // namespace game::characters
