#include "engine/draw/changes.hpp"

#include <boost/container_hash/hash.hpp>

namespace engine {

constexpr int kSquare = 64;
constexpr size_t kMaxBoxes = 80;  // each costs one more call for everything that is drawn there
constexpr int kMaxFrames = 5;     // enough for a window with four buffers

void Changes::Begin(const Rect& view, size_t background) {
  if (_view != view) {
    _view = view;
    // They begin at the top, as the tiles do in which graphics cards work.
    _corner = {0, float(int(view.Height()) % kSquare - kSquare)};
    _columns = int(view.Width()) / kSquare + 1;
    _rows = int(view.Height()) / kSquare + 2;
    _frames.clear();
  }
  _frames.emplace_front(size_t(_columns) * _rows, background);
  if (_frames.size() > kMaxFrames) _frames.pop_back();
}

void Changes::Add(const Rect& box, size_t paint) {
  Vec2 first = (box.min - _corner) / kSquare, last = (box.max - _corner) / kSquare;
  for (int y = int(first.y); y <= int(last.y); y++)
    for (int x = int(first.x); x <= int(last.x); x++)
      boost::hash_combine(_frames.front()[size_t(y) * _columns + x], paint);
}

std::optional<std::vector<Rect>> Changes::Since(int age) const {
  // A window that has just changed its size may lose its picture once more.
  if (age < 1 || age >= kMaxFrames || _frames.size() < kMaxFrames) return std::nullopt;
  std::vector<Rect> boxes;
  for (int y = 0; y < _rows; y++)
    for (int x = 0; x < _columns; x++) {
      auto isChanged = [&] {
        size_t i = size_t(y) * _columns + x;
        return x < _columns && _frames[0][i] != _frames[age][i];
      };
      int first = x;
      while (isChanged()) x++;
      if (x == first) continue;
      Rect box{_corner + Vec2(first, y) * kSquare, _corner + Vec2(x, y + 1) * kSquare};
      auto isBelow = [&](const Rect& b) { return b.min.x == box.min.x && b.max == Vec2{box.max.x, box.min.y}; };
      if (auto below = std::ranges::find_if(boxes, isBelow); below != boxes.end())
        below->max = box.max;
      else
        boxes.push_back(box);
    }
  if (boxes.size() <= kMaxBoxes) return boxes;
  Rect all = boxes.front();
  for (const Rect& box : boxes) all = all.With(box);
  return std::vector{all};
}

}  // namespace engine
