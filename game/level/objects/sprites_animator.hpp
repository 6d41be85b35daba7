#pragma once
#include "engine/render/sprite_renderer.hpp"
#include "engine/scene/object.hpp"
#include "game/game.hpp"

namespace game::level {

/// Shows pictures that follow each other:
///
///     <SpritesAnimator playAnimationOnStart="rests">
///       <animation name="rests" frames="owl-0, owl-1" sequenceCode="0:3, 1:0.2, 1:0.2 (0.5)" cue="20-40:flies"/>
///       <animation name="flies" frames="owl-2, owl-3, owl-4" fps="12" triggers="Flap 1" cue="rests"/>
///     </SpritesAnimator>
///
/// An animation without a sequence shows all its frames in their order. In a sequence, "0-7" is once through the first
/// eight, "3-5:4" is 3 to 5 in turn for 4 seconds, "0:forever" the first one for good, and in brackets stands the
/// chance that a part comes. It is played again and again, or once, if the cue names an animation that follows. With a
/// time before its name, that one follows after so many seconds. Triggers call the `IClipEvents` on the object and
/// above it when a frame comes, though not in parts that last a given time.
class SpritesAnimator final : public Component {
 public:
  using Needs = Types<SpriteRenderer>;
  void OnEnabled() override;
  void OnDisabled() override { _current = nullptr; }

  /// Nothing changes where it is played already.
  void Play(std::string_view name, bool loop = false, int startFrame = 0);
  void ForcePlay(std::string_view name, bool loop = false, int startFrame = 0);
  /// Loops it: from the frame that is shown now if one of the others is played, else from the one that is wanted.
  void SlipPlay(std::string_view name, int wantFrame, const std::vector<std::string>& otherNames);

  bool HasAnimation(std::string_view name) const { return GetAnimation(name); }
  bool IsPlaying() const { return _current; }
  bool IsPlaying(std::string_view name) const { return _current && _current->name == name; }
  /// Until another animation begins. 0 pauses.
  void SetSpeedMultiplier(float speed) { _speedMultiplier = speed; }

  /// 1 as it was painted, -1 mirrored.
  int GetFacing() const { return GetTransform().GetLocalScale().x < 0 ? -1 : 1; }
  /// Below 0 mirrors it.
  void FlipTo(float direction);
  void FlipTo(Vec2 position) { FlipTo(position.x - GetTransform().GetPosition().x); }

  struct Part {
    int start = 0, end = 0;
    double duration = 0;  ///< once through at 0
    float chance = 1;
  };
  struct Cue {
    std::string animation;
    std::optional<std::pair<float, float>> seconds;
  };

 private:
  struct Trigger {
    std::string name;
    int frame = 0;
    BOOST_DESCRIBE_CLASS(Trigger, (), (name, frame), (), ())
  };
  struct Animation {
    std::string name;
    float fps = 8;
    std::vector<Sprite> frames;
    std::vector<Part> sequenceCode;
    Cue cue;
    std::vector<Trigger> triggers;
    BOOST_DESCRIBE_CLASS(Animation, (), (name, fps, frames, sequenceCode, cue, triggers), (), ())
  };

  /// Null where there is none.
  const Animation* GetAnimation(std::string_view name) const;
  void ShowFrame(const Animation& animation, int frame);
  void CallTriggers(const Animation& animation, int frame);
  Task<> Run(const Animation& animation);
  /// `passed` are the seconds by which the last picture was shown too long.
  Task<> PlayPart(const Animation& animation, Part part, double& passed);

  std::vector<Animation> _animation;
  std::string _playAnimationOnStart;
  BOOST_DESCRIBE_CLASS(SpritesAnimator, (), (), (), (_animation, _playAnimationOnStart))

  const Animation* _current = nullptr;
  int _currentFrame = 0;
  bool _loop = false;
  float _speedMultiplier = 1;
};

}  // namespace game::level

namespace engine {

template <>
struct Codec<game::level::SpritesAnimator::Part> {
  static bool SetText(game::level::SpritesAnimator::Part& part, std::string_view text);
};
template <>
struct Codec<game::level::SpritesAnimator::Cue> {
  static bool SetText(game::level::SpritesAnimator::Cue& cue, std::string_view text);
};

}  // namespace engine
