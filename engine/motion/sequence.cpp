#include "engine/motion/tween_state.hpp"

namespace engine {

namespace {

struct Gap final : TweenState {
  using TweenState::TweenState;
  void Show(int, double) override {}
};

class SequenceState final : public TweenState {
 public:
  explicit SequenceState(Ref<Object> target) : TweenState(target) { ease = engine::Ease::Linear; }

  void Insert(double time, const std::shared_ptr<TweenState>& step) {
    if (step->IsEndless() || step->speed > 0) throw std::logic_error("a step of a sequence needs a fixed duration");
    step->isStep = true;
    newest = time;
    seconds = std::max(seconds, time + step->GetDuration());
    _steps.insert(std::ranges::upper_bound(_steps, time, {}, &Step::time), {time, step});
  }

  void End(Ending how) override {
    auto self = shared_from_this();
    TweenState::End(how);
    for (auto& step : _steps) step.tween->End(how);
  }

  /// When the step that was added last begins.
  double newest = 0;

 private:
  struct Step {
    double time;
    std::shared_ptr<TweenState> tween;
  };

  void Show(int lap, double share) override {
    if (std::exchange(_lap, lap) != lap && loop != Loop::BackAndForth) ShowStart();
    double time = GetProgress(lap, share) * seconds;
    if (time < std::exchange(_time, time)) {
      PlayBack();
    } else {
      Play();
    }
  }

  void ShowStart() override {
    for (auto& step : _steps) step.tween->carry = carry + (loop == Loop::Incremental ? _lap : 0);
    for (std::size_t i = _steps.size(); i-- > 0;) _steps[i].tween->Rewind();
    _time = 0;
  }

  void Play() {
    for (std::size_t i = 0; i < _steps.size() && _steps[i].time <= _time && CanGoOn(); ++i) {
      auto& tween = *_steps[i].tween;
      if (tween.CanGoOn() && !tween.IsAtEnd()) tween.MoveTo(_time - _steps[i].time);
    }
  }

  void PlayBack() {
    for (std::size_t i = _steps.size(); i-- > 0 && CanGoOn();) {
      auto& [time, tween] = _steps[i];
      if (_time <= time) {
        tween->Rewind();
      } else if (tween->CanGoOn()) {
        tween->MoveTo(_time - time);
      }
    }
  }

  std::vector<Step> _steps;
  int _lap = 0;
  double _time = 0;
};

SequenceState& Get(const std::shared_ptr<TweenState>& state) { return static_cast<SequenceState&>(*state); }

}  // namespace

Sequence::Sequence(TweenOwner owner) : Tween(std::make_shared<SequenceState>(owner.object)) { Start(_state, owner); }

Sequence& Sequence::Append(const Tween& step) {
  Get(_state).Insert(_state->seconds, step._state);
  return *this;
}

Sequence& Sequence::Join(const Tween& step) {
  Get(_state).Insert(Get(_state).newest, step._state);
  return *this;
}

Sequence& Sequence::Insert(float time, const Tween& step) {
  Get(_state).Insert(time, step._state);
  return *this;
}

Sequence& Sequence::Interval(float seconds) {
  auto pause = std::make_shared<Gap>();
  pause->seconds = seconds;
  return Append(Tween(pause));
}

Sequence& Sequence::Call(std::function<void()> f) {
  return Append(Tween(std::make_shared<Gap>()).OnComplete(std::move(f)));
}

}  // namespace engine
