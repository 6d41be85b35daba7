#include "engine/motion/tweens.hpp"

#include "engine/motion/tween_state.hpp"

namespace engine {

namespace {

Numbers Between(const Numbers& from, const Numbers& to, double share) {
  Numbers value;
  for (std::size_t i = 0; i < value.size(); ++i) value[i] = from[i] + (to[i] - from[i]) * share;
  return value;
}

double Distance(const Numbers& a, const Numbers& b) {
  double sum = 0;
  for (std::size_t i = 0; i < a.size(); ++i) sum += (b[i] - a[i]) * (b[i] - a[i]);
  return std::sqrt(sum);
}

class ValueTween final : public TweenState {
 public:
  ValueTween(Ref<Object> target, Change change) : TweenState(target), _change(std::move(change)) {}

 private:
  void Begin() override {
    if (std::exchange(_hasStart, true)) return;
    _from = _change.get();
    if (isRelative)
      for (std::size_t i = 0; i < _from.size(); ++i) _change.to[i] += _from[i];
    if (speed > 0) seconds = GetLength() / speed;
  }

  void Show(int lap, double share) override {
    if (!_hasStart) return;
    Numbers value = GetValue(GetProgress(lap, share) + carry + (loop == Loop::Incremental ? lap : 0));
    if (isSnapping)
      for (double& number : value) number = std::round(number);
    _change.set(value);
  }

  Numbers GetValue(double share) const {
    return _change.way ? _change.way(_from, _change.to, share) : Between(_from, _change.to, share);
  }

  double GetLength() const {
    constexpr int kParts = 32;
    double length = 0;
    for (int i = 0; i < kParts; ++i) length += Distance(GetValue(double(i) / kParts), GetValue(double(i + 1) / kParts));
    return length;
  }

  Change _change;
  Numbers _from{};
  bool _hasStart = false;
};

// ---- objects

Vec2 GetPlace(const Transform& transform, Space space) {
  if (space == Space::World) return transform.GetPosition();
  return space == Space::Local ? Vec2(transform.GetLocalPosition()) : transform.GetAnchoredPosition();
}

void SetPlace(Transform& transform, Space space, Vec2 to) {
  if (space == Space::World) {
    transform.SetPosition({to, transform.GetPosition().z});
  } else if (space == Space::Local) {
    transform.SetLocalPosition({to, transform.GetLocalPosition().z});
  } else {
    transform.SetAnchoredPosition(to);
  }
}

using Way = decltype(Change::way);

Change ChangePlace(Ref<Object> object, Vec2 to, Space space, Way way = {}) {
  return {[=] { return ToNumbers(GetPlace(object->transform, space)); },
          [=](const Numbers& n) { SetPlace(object->transform, space, FromNumbers<Vec2>(n)); }, ToNumbers(to),
          std::move(way)};
}

template <float Vec2::* Axis>
Tween MoveAxis(const TweenOwner& target, float to, float seconds, Space space) {
  Ref<Object> object = target.object;
  return StartTween(target,
                    {[=] { return ToNumbers(GetPlace(object->transform, space).*Axis); },
                     [=](const Numbers& n) {
                       Vec2 place = GetPlace(object->transform, space);
                       place.*Axis = float(n[0]);
                       SetPlace(object->transform, space, place);
                     },
                     ToNumbers(to)},
                    seconds);
}

Change ChangeScale(Ref<Object> object, Vec2 to) {
  return {[=] { return ToNumbers(Vec2(object->transform.GetLocalScale())); },
          [=](const Numbers& n) {
            object->transform.SetLocalScale({FromNumbers<Vec2>(n), object->transform.GetLocalScale().z});
          },
          ToNumbers(to)};
}

Change ChangeAngle(Ref<Object> object, float degrees, Way way = {}) {
  return {[=] { return ToNumbers(object->transform.GetLocalRotation()); },
          [=](const Numbers& n) { object->transform.SetLocalRotation(float(n[0])); }, ToNumbers(degrees),
          std::move(way)};
}

/// Lines through points, walked at an even speed.
class Polyline {
 public:
  explicit Polyline(std::vector<Vec2> points) : _points(std::move(points)), _lengths{0} {
    for (std::size_t i = 1; i < _points.size(); ++i)
      _lengths.push_back(_lengths.back() + (_points[i] - _points[i - 1]).Length());
  }

  Vec2 At(double share) const {
    float length = float(share) * _lengths.back();
    auto next = std::ranges::upper_bound(_lengths, length) - _lengths.begin();
    if (next <= 0) return _points.front();
    if (next >= std::ptrdiff_t(_points.size())) return _points.back();
    float before = _lengths[next - 1];
    return Lerp(_points[next - 1], _points[next], (length - before) / (_lengths[next] - before));
  }

 private:
  std::vector<Vec2> _points;
  std::vector<float> _lengths;
};

/// A Catmull-Rom curve through the points, as many short lines.
std::vector<Vec2> Smooth(const std::vector<Vec2>& points) {
  constexpr int kParts = 16;
  std::vector<Vec2> line{points.front()};
  int last = int(points.size()) - 1;
  auto at = [&](int i) {
    return i < 0 ? points[0] * 2 - points[1] : i > last ? points[last] * 2 - points[last - 1] : points[i];
  };
  for (int i = 0; i < last; ++i) {
    Vec2 a = at(i - 1), b = at(i), c = at(i + 1), d = at(i + 2);
    for (int part = 1; part <= kParts; ++part) {
      float t = float(part) / kParts;
      line.push_back(
          (b * 2 + (c - a) * t + (a * 2 - b * 5 + c * 4 - d) * (t * t) + (b * 3 - a - c * 3 + d) * (t * t * t)) * 0.5f);
    }
  }
  return line;
}

Tween StartTween(std::shared_ptr<TweenState> state, const TweenOwner& owner, float seconds) {
  state->seconds = seconds;
  Start(state, owner);
  return Tween(state);
}

/// To and fro, each time a little less.
Tween Swing(Swinging what, const TweenOwner& target, Change change, float seconds, int vibrations, float elasticity) {
  EndSwing(target, what);
  const double count = std::max(std::round(seconds * vibrations), 1.f);
  change.way = [=](const Numbers& from, const Numbers& by, double share) {
    double swing = std::sin(share * count * kPi) * (1 - std::floor(share * count) / count);
    if (swing < 0) swing *= elasticity;
    Numbers value = from;
    for (std::size_t i = 0; i < value.size(); ++i) value[i] += by[i] * swing;
    return value;
  };
  auto state = std::make_shared<ValueTween>(target.object, std::move(change));
  state->swinging = what;
  return StartTween(state, target, seconds).Ease(Ease::Linear);
}

}  // namespace

Tween StartTween(TweenOwner owner, Change change, float seconds) {
  return StartTween(std::make_shared<ValueTween>(owner.object, std::move(change)), owner, seconds);
}

Tween Move(TweenOwner target, Vec2 to, float seconds, Space space) {
  return StartTween(target, ChangePlace(target.object, to, space), seconds);
}

Tween MoveX(TweenOwner target, float to, float seconds, Space space) {
  return MoveAxis<&Vec2::x>(target, to, seconds, space);
}

Tween MoveY(TweenOwner target, float to, float seconds, Space space) {
  return MoveAxis<&Vec2::y>(target, to, seconds, space);
}

Tween Path(TweenOwner target, std::vector<Vec2> points, float seconds, Curve curve, Space space) {
  if (points.empty()) throw std::invalid_argument("a path needs points");
  Vec2 end = points.back();
  auto way = [=, line = std::shared_ptr<Polyline>()](const Numbers& from, const Numbers&, double share) mutable {
    if (!line) {
      std::vector<Vec2> all{FromNumbers<Vec2>(from)};
      all.insert(all.end(), points.begin(), points.end());
      line = std::make_shared<Polyline>(curve == Curve::Smooth ? Smooth(all) : all);
    }
    return ToNumbers(line->At(share));
  };
  return StartTween(target, ChangePlace(target.object, end, space, std::move(way)), seconds);
}

Tween Jump(TweenOwner target, Vec2 to, float height, int jumps, float seconds, Space space) {
  auto way = [=](const Numbers& from, const Numbers& to, double share) {
    Numbers place = Between(from, to, share);
    double jump = share * jumps - std::floor(share * jumps);
    place[1] += height * 4 * jump * (1 - jump);
    return place;
  };
  return StartTween(target, ChangePlace(target.object, to, space, way), seconds).Ease(Ease::Linear);
}

Tween Scale(TweenOwner target, Vec2 to, float seconds) {
  return StartTween(target, ChangeScale(target.object, to), seconds);
}

Tween Scale(TweenOwner target, float to, float seconds) { return Scale(target, Vec2{to, to}, seconds); }

Tween PopUp(TweenOwner target, float seconds) {
  target.object->transform.SetLocalScale(0);
  return Scale(target, 1, seconds).Ease(Ease::OutBack);
}

Tween Rotate(TweenOwner target, float degrees, float seconds) {
  auto way = [](const Numbers& from, const Numbers& to, double share) {
    return Numbers{from[0] + std::remainder(to[0] - from[0], 360) * share};
  };
  return StartTween(target, ChangeAngle(target.object, degrees, way), seconds);
}

Tween Spin(TweenOwner target, float degrees, float seconds) {
  return StartTween(target, ChangeAngle(target.object, degrees), seconds).Relative();
}

Tween Resize(TweenOwner target, Vec2 size, float seconds) {
  Ref<Object> object = target.object;
  return StartTween(target,
                    {[=] { return ToNumbers(object->transform.GetSize()); },
                     [=](const Numbers& n) { object->transform.SetSize(FromNumbers<Vec2>(n)); }, ToNumbers(size)},
                    seconds);
}

Tween Punch(TweenOwner target, Vec2 scale, float seconds, int vibrations, float elasticity) {
  return Swing(Swinging::Scale, target, ChangeScale(target.object, scale), seconds, vibrations, elasticity);
}

Tween PunchPosition(TweenOwner target, Vec2 by, float seconds, int vibrations, float elasticity) {
  return Swing(Swinging::Place, target, ChangePlace(target.object, by, Space::Local), seconds, vibrations, elasticity);
}

Tween PunchRotation(TweenOwner target, float degrees, float seconds, int vibrations, float elasticity) {
  return Swing(Swinging::Angle, target, ChangeAngle(target.object, degrees), seconds, vibrations, elasticity);
}

}  // namespace engine
