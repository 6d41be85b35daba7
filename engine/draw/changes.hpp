#pragma once
#include <deque>

#include "engine/math/rect.hpp"

namespace engine {

/// Finds out where the window's picture changes from frame to frame. It is divided into squares, and each has a number
/// that stands for all that is drawn there, in its order.
class Changes {
 public:
  /// The next frame, with nothing in it yet.
  void Begin(const Rect& view, size_t background);
  /// Something lies in the box, in pixels of the view. The same number stands for the same paint.
  void Add(const Rect& box, size_t paint);
  /// Where this frame differs from the one so many frames before, in boxes that don't overlap; none if nobody knows.
  std::optional<std::vector<Rect>> Since(int age) const;

 private:
  Rect _view;
  Vec2 _corner;  // of the lowest squares
  int _columns = 0, _rows = 0;
  std::deque<std::vector<size_t>> _frames;  // their squares, the newest first
};

}  // namespace engine
