#pragma once
#include "engine/draw/sprite.hpp"
#include "engine/render/screen.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/texts/localized_text.hpp"
#include "engine/ui/button.hpp"
#include "game/game.hpp"

// What a player sees of a find, in levels and on the journey's map: the name that rises, the flight, and the goal.
namespace game::ui {

/// A goal on a card: what to find, and how many of it are found.
class GoalCard : public Component {
 public:
  void SetPicture(Sprite picture) { _image->SetSprite(std::move(picture)); }
  /// Without a target, only the count is shown. A single thing needs none.
  void ShowProgress(int current, int target);
  bool IsCompleted() const { return _isCompleted; }
  void Bounce();

  // ---- to a place on the strip
  void PlaceAt(float x);
  /// For the first time.
  void AppearAfter(float seconds);
  /// It goes where it is, and comes again there.
  void ReappearAt(float x);
  /// Into the gap that such a one leaves.
  void SlideTo(float x);

  const Signal<>& Clicked() const { return _button->Clicked(); }

 private:
  Ref<Button> _button;
  Ref<Image> _card, _image;
  Ref<Text> _textCount;
  Ref<Object> _allFoundMarker;
  BOOST_DESCRIBE_CLASS(GoalCard, (), (), (), (_button, _card, _image, _textCount, _allFoundMarker))

  bool _isCompleted = false;
  Tween _move, _bounce;
};

/// The name of a goal, in a bubble above or below it. It goes by itself.
class BubbleNameView final : public Component {
 public:
  void Setup(const Object& goal, std::string nameKey, float seconds);

 private:
  /// Of the goal, from 0 at its lower edge to 1 at its upper one.
  float _edge = 0;
  Ref<Object> _plate;
  BOOST_DESCRIBE_CLASS(BubbleNameView, (), (), (), (_edge, _plate))
};

/// Says for a moment what was found, where it was.
class FoundMarker final : public Component {
 public:
  void Inject(Screen& screen) { _screen = &screen; }
  /// `count` may be empty; `origin` is in the world.
  void Setup(std::string nameKey, std::string count, Vec2 origin, float seconds = 0.45f);
  /// It stays there while the picture moves.
  void OnLateUpdate() override;

 private:
  bool Covers(const FoundMarker& other) const;

  Ref<LocalizedText> _nameItem;
  Ref<Text> _count;
  Ref<Object> _plate;
  BOOST_DESCRIBE_CLASS(FoundMarker, (), (), (), (_nameItem, _count, _plate))

  Screen* _screen = nullptr;
  Vec2 _origin;
  float _lift = 0;  ///< over the names of what was found just before
};

/// A copy of something in the world, below an object of a canvas, that looks just as the original does now. `size` is
/// the scale of its picture in the world.
Object& CopyToCanvas(const Object& original, Sprite picture, Vec2 size, std::string name, Object& parent,
                     const Screen& screen);

/// The copy grows among sparkles, flies in an arc to what `findGoal` names then, which may still be moving, and goes.
Task<> FlyToGoal(Ref<Object> copy, std::function<Object*()> findGoal, const Screen& screen);

}  // namespace game::ui
