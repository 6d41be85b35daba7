#pragma once
#include "engine/container/parameters.hpp"
#include "engine/input/pointer.hpp"
#include "engine/motion/tween.hpp"

namespace engine {

class Input;
class Renderer;
class Screen;

/// Moves its content behind a window. It follows the finger, runs on, and gives way elastically at the ends. Disabled,
/// it stands still.
class ScrollView final : public Extends<Component, IDragHandler> {
 public:
  void Inject(Input& input, Screen& screen, Lazy<Renderer> renderer);
  void OnUpdate() override;
  void OnLateUpdate() override;
  void OnDisabled() override;
  void OnDragBegin(PointerEvent& event) override;
  void OnDrag(PointerEvent& event) override;
  void OnDragEnd(PointerEvent& event) override;

  Object& GetContent() const { return *_content; }
  /// The view's own object unless another one is set.
  Object& GetViewport() const { return _viewport ? *_viewport : GetObject(); }

  /// x from 0 left to 1 right, y from 0 bottom to 1 top.
  Vec2 GetPosition() const;
  void SetPosition(Vec2 position);
  float GetVerticalPosition() const { return GetPosition().y; }
  void SetVerticalPosition(float position) { SetPosition({GetPosition().x, position}); }
  float GetHorizontalPosition() const { return GetPosition().x; }
  void SetHorizontalPosition(float position) { SetPosition({position, GetPosition().y}); }
  /// Stops, and brings the content back between its ends at once.
  void Settle();
  /// Once a frame, if it has moved.
  const Signal<Vec2>& Changed() const { return _changed; }

  /// Brings the middle of something in the content to the middle of the view, as far as the ends allow.
  void JumpTo(const Object& target);
  /// Touches and later scrolls end it early.
  Tween ScrollTo(const Object& target, float seconds = 0.4f);
  /// The same for a box in the content's own coordinates.
  void JumpTo(const Rect& box);
  Tween ScrollTo(const Rect& box, float seconds = 0.4f);

 private:
  Rect GetView() const;
  /// The content's box in the viewport's coordinates.
  Rect GetContentBox() const;
  Vec2 GetHiddenSize() const;
  void MoveTo(Vec2 corner);
  /// What brings content at this corner back to where it may rest.
  Vec2 GetWayBack(Vec2 corner) const;
  Vec2 GetCornerFor(const Rect& box) const;
  void Glide(float seconds);
  bool IsPointedAt() const;
  Vec2 ToViewport(Vec2 pixel) const;

  Ref<Object> _content, _viewport;
  bool _horizontal = false, _vertical = true;
  BOOST_DESCRIBE_CLASS(ScrollView, (), (), (), (_content, _viewport, _horizontal, _vertical))

  Input* _input = nullptr;
  Screen* _screen = nullptr;
  std::optional<Lazy<Renderer>> _renderer;

  std::optional<std::int64_t> _touch;  // the finger on it
  bool _isDragged = false;             // that finger has moved far enough
  Vec2 _grip, _start;                  // where the finger took the content, and where its corner was
  Vec2 _velocity, _last;
  Tween _scroll;
  Vec2 _told;
  Signal<Vec2> _changed;
};

}  // namespace engine
