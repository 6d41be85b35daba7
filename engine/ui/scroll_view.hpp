#pragma once
#include "engine/async/task.hpp"
#include "engine/input/pointer.hpp"
#include "engine/scene/object.hpp"

namespace engine {

class Input;
class Renderer;
class Screen;

/// Moves its content behind a window. It follows the finger, runs on, and gives way elastically at the ends. Disable it
/// to stop scrolling.
class ScrollView final : public Extends<Component, IDragHandler> {
 public:
  void Inject(Input& input, Screen& screen, Renderer& renderer);
  void OnUpdate() override;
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
  const Signal<Vec2>& Changed() const { return _changed; }

  /// Brings the middle of something in the content to the middle of the view, as far as the ends allow. Later scrolls
  /// and touches end the task early.
  void JumpTo(const Object& target);
  Task<void> ScrollTo(const Object& target, float seconds = 0.4f);
  /// By a box in the content's own coordinates.
  void JumpTo(const Rect& box);
  Task<void> ScrollTo(Rect box, float seconds = 0.4f);

 private:
  /// The content's box in the viewport's coordinates.
  Rect GetContentBox() const;
  /// How far the content can move to the right and up, and to the left and down.
  Rect GetFreedom() const;
  Vec2 GetOvershoot() const;
  Vec2 GetTargetOffset(const Rect& box) const;
  void MoveBy(Vec2 offset);
  Vec2 ToViewport(Vec2 pixel) const;
  bool IsUnderPointer() const;
  void Glide(float seconds);

  Ref<Object> _content, _viewport;
  bool _horizontal = false, _vertical = true;
  BOOST_DESCRIBE_CLASS(ScrollView, (), (), (), (_content, _viewport, _horizontal, _vertical))

  Input* _input = nullptr;
  Screen* _screen = nullptr;
  Renderer* _renderer = nullptr;
  bool _isDragged = false;
  std::int64_t _touch = 0;
  Vec2 _grip;      // where the finger took the content, in the viewport
  Vec2 _start;     // where the content was then
  Vec2 _velocity;  // units a second
  Vec2 _lastOffset, _told;
  int _moves = 0;  // counts what ends an animated scroll
  Signal<Vec2> _changed;
};

}  // namespace engine
