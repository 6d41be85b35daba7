#pragma once
#include <deque>

#include "engine/motion/playback.hpp"

namespace engine {

/// Plays the clips of a state machine. Calls with unknown names are harmless.
///
///     <Animator>
///       <state name="Closed" clip="chest_rests"/>
///       <state name="Open" clip="chest_opens" next="Closed"/>
///       <change to="Open" when="Tap, Keys > 2"/>
///     </Animator>
///
/// It begins with the first state of each layer, at every activation.
class Animator final : public Component {
 public:
  void OnEnabled() override;

  /// Shows the state at once, at a share of its time from 0 to 1: the animator may be switched off in the same call.
  void Play(std::string_view state, float share = 0);
  /// Empty where none plays.
  std::string GetState(int layer = 0) const;

  // ---- What changes of state wait for. They come with the next step.
  /// Holds until a change has used it.
  void SetTrigger(std::string_view name) { Set(name, {1, true}); }
  void SetInteger(std::string_view name, int value) { Set(name, {value}); }
  void SetFlag(std::string_view name, bool value) { Set(name, {value}); }
  bool GetFlag(std::string_view name) const;
  bool HasParameter(std::string_view name) const;

  /// 0 pauses.
  void SetSpeed(float speed) { _speed = speed; }
  /// How much of a layer is seen over those below it.
  void SetLayerWeight(int layer, float weight);

  // ---- In seconds; 0 where there is none.
  float GetClipLength(std::string_view clip) const;
  float GetPlayingClipLength(int layer = 0) const;

  /// "Tap", "!IsOpen", "Reward = 2", "Keys > 2" or "Keys < 3".
  struct Condition {
    std::string name;
    char sign = '>';
    int value = 0;
  };

 private:
  struct State {
    std::string name;
    std::shared_ptr<const Clip> clip;
    std::string next;  ///< follows when the clip has ended
    float speed = 1;
    int layer = 0;
    BOOST_DESCRIBE_CLASS(State, (), (name, clip, next, speed, layer), (), ())
  };
  struct Change {
    std::string from;  ///< empty for any state of the layer
    std::string to;
    std::vector<Condition> when;  ///< all of them
    BOOST_DESCRIBE_CLASS(Change, (), (from, to, when), (), ())
  };
  struct Parameter {
    int value = 0;
    bool isTrigger = false;
  };
  struct Layer {
    const State* state = nullptr;
    Playback playback;
    float weight = 1;
  };

  void Step(float seconds);
  void Step(Layer& layer, float seconds);
  const State* Find(std::string_view name) const;
  /// The state that the conditions ask for now; uses up their triggers. Null if the present one stays.
  const State* TakeChange(const State& now);
  bool Holds(const Condition& condition) const;
  void Set(std::string_view name, Parameter parameter) { _parameters.insert_or_assign(std::string(name), parameter); }
  Layer& GetLayer(int index);
  void Enter(const State& state, float share);

  std::vector<State> _state;
  std::vector<Change> _change;
  float _speed = 1;
  bool _keepsState = false;
  BOOST_DESCRIBE_CLASS(Animator, (), (), (), (_state, _change, _speed, _keepsState))

  std::deque<Layer> _layers;
  std::map<std::string, Parameter, std::less<>> _parameters;
};

template <>
struct Codec<Animator::Condition> {
  static bool SetText(Animator::Condition& condition, std::string_view text);
};

/// Plays a single clip.
class ClipPlayer final : public Component {
 public:
  void OnEnabled() override;

  /// Shows its first picture at once.
  void Play();
  void Stop() { _isPlaying = false; }
  bool IsPlaying() const { return _isPlaying; }
  void SetSpeed(float speed) { _speed = speed; }
  float GetLength() const { return _clip ? _clip->length : 0; }
  /// Where `Play` begins the next time, as a share of the clip from 0 to 1.
  void SetTime(float share) { _start = share; }

 private:
  void Step(float seconds);

  std::shared_ptr<const Clip> _clip;
  bool _playsAutomatically = true;
  float _speed = 1;
  BOOST_DESCRIBE_CLASS(ClipPlayer, (), (), (), (_clip, _playsAutomatically, _speed))

  Playback _playback;
  float _start = 0;
  bool _isPlaying = false;
};

}  // namespace engine
