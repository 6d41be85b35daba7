#include "game/level/objects/sprites_animator.hpp"

#include "engine/async/waits.hpp"
#include "engine/log/logger.hpp"
#include "engine/motion/clip.hpp"
#include "engine/records/random.hpp"
#include "engine/scene/component_type.hpp"

namespace engine {
namespace {

using game::level::SpritesAnimator;

/// "2" or "2-4".
template <class T>
bool ReadRange(std::string_view text, T& first, T& last) {
  auto ends = detail::Split(text, '-');
  return !ends.empty() && ends.size() <= 2 && Codec<T>::SetText(first, ends.front()) &&
         Codec<T>::SetText(last, ends.back());
}

}  // namespace

bool Codec<SpritesAnimator::Part>::SetText(SpritesAnimator::Part& part, std::string_view text) {
  const auto bracket = std::min(text.find('('), text.size());
  if (auto chance = text.substr(bracket); !chance.empty()) {
    if (!chance.ends_with(')') || !Codec<float>::SetText(part.chance, chance.substr(1, chance.size() - 2)))
      return false;
  }
  auto words = detail::Split(text.substr(0, bracket), ':');
  if (words.empty() || words.size() > 2) return false;
  // They say something to whoever reads the sequence, and show nothing.
  if (words[0] == "label" || words[0] == "goto" || words[0] == "fps") {
    part.chance = -1;
    return true;
  }
  if (words.size() == 2 && words[1] == "forever")
    part.duration = std::numeric_limits<double>::infinity();
  else if (words.size() == 2 && !Codec<double>::SetText(part.duration, words[1]))
    return false;
  return ReadRange(words[0], part.start, part.end) && part.start >= 0 && part.end >= part.start;
}

bool Codec<SpritesAnimator::Cue>::SetText(SpritesAnimator::Cue& cue, std::string_view text) {
  auto words = detail::Split(text, ':');
  if (words.empty() || words.size() > 2) return false;
  cue.animation = words.back();
  if (words.size() == 1) return true;
  auto& [least, most] = cue.seconds.emplace();
  return ReadRange(words[0], least, most);
}

}  // namespace engine

namespace game::level {

COMPONENT(SpritesAnimator);

void SpritesAnimator::OnEnabled() {
  if (!_playAnimationOnStart.empty()) Play(_playAnimationOnStart, true);
}

const SpritesAnimator::Animation* SpritesAnimator::GetAnimation(std::string_view name) const {
  auto found = std::ranges::find(_animation, name, &Animation::name);
  return found != _animation.end() && !found->frames.empty() ? &*found : nullptr;
}

void SpritesAnimator::Play(std::string_view name, bool loop, int startFrame) {
  if (!IsPlaying(name)) ForcePlay(name, loop, startFrame);
}

void SpritesAnimator::ForcePlay(std::string_view name, bool loop, int startFrame) {
  auto* animation = GetAnimation(name);
  if (!animation)
    return Log(LogLevel::Warning, fmt::format("{} could not find animation: {}", GetObject().GetPath(), name));
  activeScope.Cancel();
  _current = animation;
  _speedMultiplier = 1;
  _loop = loop || animation->cue.seconds;
  ShowFrame(*animation, startFrame);
  if (auto seconds = animation->cue.seconds)
    activeScope.Start([this, animation, seconds]() -> Task<> {
      co_await Delay(Random::Shared().Between(seconds->first, seconds->second));
      ForcePlay(animation->cue.animation);
    });
  activeScope.Start([this, animation] { return Run(*animation); });
}

void SpritesAnimator::SlipPlay(std::string_view name, int wantFrame, const std::vector<std::string>& otherNames) {
  if (_current && std::ranges::count(otherNames, _current->name)) wantFrame = _currentFrame;
  Play(name, true, wantFrame);
}

void SpritesAnimator::FlipTo(float direction) {
  Vec3 scale = GetTransform().GetLocalScale();
  scale.x = std::copysign(scale.x, direction);
  GetTransform().SetLocalScale(scale);
}

Task<> SpritesAnimator::Run(const Animation& animation) {
  const int last = int(animation.frames.size()) - 1;
  const bool hasSequence = !animation.sequenceCode.empty();
  const bool hasNext = !animation.cue.animation.empty() && !animation.cue.seconds;
  int first = _currentFrame;
  double passed = 0;
  do {
    if (!hasSequence) co_await PlayPart(animation, {std::exchange(first, 0), last}, passed);
    bool isAllPassed = hasSequence;
    for (auto& part : animation.sequenceCode) {
      if (Random::Shared().Share() > part.chance) continue;
      isAllPassed = false;
      co_await PlayPart(animation, part, passed);
    }
    if (isAllPassed) co_await NextFrame();
  } while (hasSequence ? !hasNext : _loop);
  _current = nullptr;
  if (hasNext) ForcePlay(animation.cue.animation, _loop);
}

Task<> SpritesAnimator::PlayPart(const Animation& animation, Part part, double& passed) {
  constexpr double kRounding = 1e-6;
  const double pace = 1 / std::max(0., double(animation.fps));
  const int count = part.end - part.start + 1;
  const bool isTimed = part.duration > 0 && !std::isinf(part.duration);
  double left = part.duration > 0 ? part.duration : pace * count;
  for (int i = 0; i == 0 || left > kRounding; ++i) {
    ShowFrame(animation, part.start + i % count);
    const double seconds = count > 1 ? std::min(pace, left) : left;
    left -= seconds;
    passed -= seconds;
    if (!isTimed) CallTriggers(animation, _currentFrame);  // last: where they play another one, `passed` is gone
    do {
      co_await NextFrame();
      passed += Now().frame * _speedMultiplier;
    } while (passed < 0);
    passed = std::min(passed, pace);  // it doesn't race after a long frame
  }
}

void SpritesAnimator::ShowFrame(const Animation& animation, int frame) {
  _currentFrame = std::clamp(frame, 0, int(animation.frames.size()) - 1);
  GetObject().Need<SpriteRenderer>().SetSprite(animation.frames[std::size_t(_currentFrame)]);
}

void SpritesAnimator::CallTriggers(const Animation& animation, int frame) {
  for (auto& trigger : animation.triggers)
    if (trigger.frame == frame)
      GetObject().Bubble<IClipEvents>([&](IClipEvents& handler) {
        CallGuarded([&] { handler.OnClipEvent(trigger.name, {}); });
        return false;
      });
}

}  // namespace game::level
