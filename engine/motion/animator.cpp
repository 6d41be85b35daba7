#include "engine/motion/animator.hpp"

#include "engine/motion/motion.hpp"
#include "engine/scene/component_type.hpp"

namespace engine {

COMPONENT(Animator);
COMPONENT(ClipPlayer);

bool Codec<Animator::Condition>::SetText(Animator::Condition& condition, std::string_view text) {
  auto sign = text.find_first_of("=<>");
  if (sign == text.npos) {
    bool isNot = text.starts_with('!');
    condition = {std::string(text.substr(isNot)), isNot ? '=' : '>', 0};
    return true;
  }
  auto parts = detail::Split(text, text[sign]);
  if (parts.size() != 2) return false;
  condition = {std::string(parts[0]), text[sign]};
  return Codec<int>::SetText(condition.value, parts[1]);
}

void Animator::OnEnabled() {
  if (!_keepsState)
    for (Layer& layer : _layers) layer.state = nullptr;
  for (auto& state : _state)
    if (!GetLayer(state.layer).state) Enter(state, 0);
  activeScope.Add(GetMotionSteps().animators.Subscribe([this](float seconds) { Step(seconds * _speed); }));
}

void Animator::Step(float seconds) {
  for (std::size_t i = 0; i < _layers.size() && IsRunning(); ++i) Step(_layers[i], seconds);
}

void Animator::Step(Layer& layer, float seconds) {
  if (!layer.state) return;
  if (auto* state = TakeChange(*layer.state)) Enter(*state, 0);
  auto clip = layer.playback.GetClip();
  auto events = layer.playback.Advance(seconds * layer.state->speed);
  layer.playback.Show(layer.weight);
  if (layer.playback.IsAtEnd())
    if (auto* next = Find(layer.state->next)) Enter(*next, 0);
  if (clip) CallClipEvents(*this, *clip, events);
}

const Animator::State* Animator::TakeChange(const State& now) {
  auto isTrigger = [&](const Condition& condition) { return _parameters[condition.name].isTrigger; };
  for (auto& change : _change) {
    auto* to = Find(change.to);
    if (!to || to->layer != now.layer || (!change.from.empty() && change.from != now.name)) continue;
    if (!std::ranges::all_of(change.when, [&](auto& condition) { return Holds(condition); })) continue;
    // Only a trigger starts the present state again.
    if (to == &now && std::ranges::none_of(change.when, isTrigger)) continue;
    for (auto& condition : change.when)
      if (isTrigger(condition)) _parameters[condition.name] = {};
    return to;
  }
  return nullptr;
}

bool Animator::Holds(const Condition& condition) const {
  auto found = _parameters.find(condition.name);
  int value = found == _parameters.end() ? 0 : found->second.value;
  return condition.sign == '='   ? value == condition.value
         : condition.sign == '<' ? value < condition.value
                                 : value > condition.value;
}

const Animator::State* Animator::Find(std::string_view name) const {
  // By layer, not by place in the list.
  const State* first = nullptr;
  for (auto& state : _state)
    if (state.name == name && (!first || state.layer < first->layer)) first = &state;
  return first;
}

Animator::Layer& Animator::GetLayer(int index) {
  if (index < 0) throw std::out_of_range("an animator has no layer below 0");
  while (_layers.size() <= std::size_t(index)) _layers.emplace_back();
  return _layers[std::size_t(index)];
}

void Animator::Enter(const State& state, float share) {
  Layer& layer = GetLayer(state.layer);
  layer.state = &state;
  layer.playback = Playback(state.clip, GetObject(), state.clip ? share * state.clip->length : 0);
  layer.playback.Show(layer.weight);
}

void Animator::Play(std::string_view name, float share) {
  if (auto* state = Find(name)) Enter(*state, share);
}

std::string Animator::GetState(int layer) const {
  auto index = std::size_t(layer);
  return index < _layers.size() && _layers[index].state ? _layers[index].state->name : "";
}

bool Animator::GetFlag(std::string_view name) const { return Holds({std::string(name)}); }

bool Animator::HasParameter(std::string_view name) const {
  for (auto& change : _change)
    if (std::ranges::count(change.when, name, &Condition::name) > 0) return true;
  return false;
}

void Animator::SetLayerWeight(int layer, float weight) { GetLayer(layer).weight = weight; }

float Animator::GetClipLength(std::string_view clip) const {
  for (auto& state : _state)
    if (state.clip && state.clip->name == clip) return state.clip->length;
  return 0;
}

float Animator::GetPlayingClipLength(int layer) const {
  auto index = std::size_t(layer);
  auto* clip = index < _layers.size() ? _layers[index].playback.GetClip().get() : nullptr;
  return clip ? clip->length : 0;
}

// ---- a single clip

void ClipPlayer::OnEnabled() {
  if (_playsAutomatically) Play();
  activeScope.Add(GetMotionSteps().animators.Subscribe([this](float seconds) { Step(seconds * _speed); }));
}

void ClipPlayer::Play() {
  _playback = Playback(_clip, GetObject(), std::exchange(_start, 0) * GetLength());
  _playback.Show();
  _isPlaying = _clip != nullptr;
}

void ClipPlayer::Step(float seconds) {
  if (!_isPlaying) return;
  auto events = _playback.Advance(seconds);
  _playback.Show();
  _isPlaying &= !_playback.IsAtEnd();
  CallClipEvents(*this, *std::shared_ptr(_clip), events);
}

}  // namespace engine
