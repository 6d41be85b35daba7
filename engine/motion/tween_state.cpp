#include "engine/motion/tween_state.hpp"

#include "engine/motion/motion.hpp"

namespace engine {

namespace {

// An endless loop of no length would never let go of the frame.
constexpr double kShortestEndlessLap = 0.001;
// Times that are sums of others miss the end of a loop by their rounding.
constexpr double kRounding = 1e-9;
// Tweens of no length that start each other wait for the next step after so many.
constexpr std::size_t kMostBegunInStep = 1000;

std::vector<std::shared_ptr<TweenState>>& GetRunning() {
  static std::vector<std::shared_ptr<TweenState>> running;
  return running;
}

void Tell(const std::function<void()>& f) {
  if (f) CallGuarded(f);
}

Task<> EndWithScope(std::shared_ptr<TweenState> state) {
  struct Guard {
    ~Guard() { state.End(TweenState::Ending::Quiet); }
    TweenState& state;
  } guard{*state};
  co_await state->done.GetTask();
}

}  // namespace

void TweenState::Step(double passed) {
  if (IsLost()) return End(Ending::Killed);
  if (isPaused || _isOver) return;
  _time += passed;
  try {
    MoveTo(_time);
  } catch (...) {
    ReportError(std::current_exception(), "tween");
    End(Ending::Killed);
  }
  if (_isAtEnd) End(Ending::Complete);
}

void TweenState::MoveTo(double time) {
  if (!_isBegun) {
    if (time < delay) return;
    _isBegun = true;
    Begin();
    Tell(started);
  }
  double length = IsEndless() ? std::max(seconds, kShortestEndlessLap) : seconds;
  double laps = length > 0 ? std::max(time - delay, 0.0) / length : loops;
  int lap = IsEndless() || laps + kRounding < loops ? int(laps + kRounding) : loops;
  while (_lap < lap && CanGoOn()) {
    Show(_lap++, 1);
    Tell(looped);
  }
  if (!CanGoOn()) return;
  _lap = lap;
  bool wasAtEnd = std::exchange(_isAtEnd, lap == loops);
  if (!_isAtEnd) Show(lap, std::max(laps - lap, 0.0));
  Tell(updated);
  if (_isAtEnd && !wasAtEnd && CanGoOn()) Tell(completed);
}

void TweenState::Rewind() {
  if (CanGoOn()) ShowStart();
  _isBegun = _isAtEnd = false;
  _lap = 0;
}

void TweenState::Finish() {
  if (!CanGoOn() || std::exchange(_isFinishing, true)) return;
  if (IsEndless()) return End(Ending::Killed);
  auto self = shared_from_this();
  MoveTo(std::numeric_limits<double>::infinity());
  End(Ending::Complete);
}

void TweenState::End(Ending how) {
  if (std::exchange(_isOver, true)) return;
  auto self = shared_from_this();
  done.Set(how == Ending::Complete);
  // With its target also go those whom the callbacks would reach, unless a scope vouches for them.
  if (how != Ending::Quiet && (!IsLost() || isInScope)) Tell(ended);
}

double TweenState::GetProgress(int lap, double share) const {
  if (loop == Loop::BackAndForth && lap % 2) share = 1 - share;
  return ApplyEase(ease, float(share));
}

void Start(std::shared_ptr<TweenState> state, const TweenOwner& owner) {
  GetRunning().push_back(state);
  if (owner.scope) Tween(state).In(*owner.scope);
}

void EndSwing(const TweenOwner& owner, Swinging what) {
  auto running = GetRunning();
  for (auto& tween : running)
    if (tween->swinging == what && !tween->isStep && owner.object && tween->target == owner.object) tween->Finish();
}

void StepTweens(double seconds) {
  auto& running = GetRunning();
  std::size_t known = running.size();
  for (std::size_t i = 0; i < running.size() && i < known + kMostBegunInStep; ++i) {
    auto state = running[i];
    if (!state->isStep) state->Step(i < known ? seconds : 0);
  }
  auto end = std::stable_partition(running.begin(), running.end(), [](auto& t) { return !t->IsOver() && !t->isStep; });
  // They go when the list is whole again: what their callbacks hold may start other tweens at its end.
  std::vector over(std::move_iterator(end), std::move_iterator(running.end()));
  running.erase(end, running.end());
}

bool IsAnythingFlying() {
  return std::ranges::any_of(GetRunning(), [](auto& tween) { return tween->IsFlying(); });
}

// ---- the handle

Tween& Tween::Ease(engine::Ease ease) {
  _state->ease = ease;
  return *this;
}

Tween& Tween::Delay(float seconds) {
  _state->delay = seconds;
  return *this;
}

Tween& Tween::Loops(int count, Loop kind) {
  _state->loops = count;
  _state->loop = kind;
  return *this;
}

Tween& Tween::Relative() {
  _state->isRelative = true;
  return *this;
}

Tween& Tween::Snap() {
  _state->isSnapping = true;
  return *this;
}

Tween& Tween::Speed(float unitsPerSecond) {
  _state->speed = unitsPerSecond;
  return *this;
}

Tween& Tween::In(Scope& scope) {
  _state->isInScope = true;
  scope.Start([state = _state] { return EndWithScope(state); });
  return *this;
}

Tween& Tween::OnStart(std::function<void()> f) {
  _state->started = std::move(f);
  return *this;
}

Tween& Tween::OnUpdate(std::function<void()> f) {
  _state->updated = std::move(f);
  return *this;
}

Tween& Tween::OnLoop(std::function<void()> f) {
  _state->looped = std::move(f);
  return *this;
}

Tween& Tween::OnComplete(std::function<void()> f) {
  _state->completed = std::move(f);
  return *this;
}

Tween& Tween::OnEnd(std::function<void()> f) {
  _state->ended = std::move(f);
  return *this;
}

bool Tween::IsOver() const { return !_state || _state->IsOver(); }

void Tween::Kill() const {
  if (_state) _state->End(TweenState::Ending::Killed);
}

void Tween::Finish() const {
  if (_state) _state->Finish();
}

void Tween::Pause() const {
  if (_state) _state->isPaused = true;
}

void Tween::Resume() const {
  if (_state) _state->isPaused = false;
}

Task<bool>::Awaiter Tween::operator co_await() const {
  if (_state) return Task<bool>::Awaiter(_state->done.GetTask());
  Completion<bool> over;
  over.Set(false);
  return Task<bool>::Awaiter(over.GetTask());
}

static Task<bool> WaitFor(Tween tween, Token token) {
  Subscription fired = token.Subscribe([tween] { tween.Kill(); });
  co_return co_await tween;
}

static Task<> WaitOrThrow(Tween tween, Token token) {
  bool isComplete = co_await WaitFor(tween, token);
  if (!isComplete && token.IsFired()) throw Cancelled{};
}

Task<> Tween::With(Token token) const { return WaitOrThrow(*this, std::move(token)); }

Task<bool> Tween::Quiet(Token token) const { return WaitFor(*this, std::move(token)); }

std::vector<Tween> GetTweens(TweenOwner owner) {
  std::vector<Tween> found;
  for (auto& state : GetRunning())
    if (!state->IsOver() && !state->isStep && owner.object && state->target == owner.object) found.emplace_back(state);
  return found;
}

void KillTweens(TweenOwner owner) {
  for (auto& tween : GetTweens(owner)) tween.Kill();
}

}  // namespace engine
