/*
 * Shows a long list with few objects: the model is copied only for entries in sight, and the
 * copies are reused as the view moves. Setup stores the callbacks, and Refresh gives the content
 * the height of the whole list. From then on each late update compares the cells with the rows in
 * view and fills those that are needed.
 */
#include "engine/ui/recycling_list.hpp"

#include "engine/scene/component_type.hpp"
#include "engine/scene/world.hpp"

namespace engine {

COMPONENT(RecyclingList);

void RecyclingList::Prepare() {
  if (_model) return;
  _content = GetObject().Need<ScrollView>().GetContent();
  // The content's first child serves as the model. It stays hidden and gives the size of a cell.
  _model = _content->GetChild(0);
  _model->SetActive(false);
}

void RecyclingList::Setup(Count count, Fill fill) {
  _count = std::move(count);
  _fill = std::move(fill);
  Refresh();
}

void RecyclingList::Refresh() {
  if (!_fill) return;
  Prepare();
  _entries = _count();
  // Frees the cells, so that entries still in sight are filled again too.
  for (Cell& cell : _cells) cell.index = -1;
  int rows = (_entries + _columns - 1) / _columns;
  float cellHeight = _model->transform.GetSize().y;
  SetHeight(_padding.top + _padding.bottom + float(rows) * (cellHeight + _spacing.y) - (rows > 0 ? _spacing.y : 0));
  GetObject().Need<ScrollView>().Settle();
  ShowEntriesInSight();
}

/// The upper edge stays where it is.
void RecyclingList::SetHeight(float height) {
  Transform& content = _content->transform;
  float grown = height - content.GetSize().y;
  content.SetHeight(height);
  // A new height spreads around the pivot: with a pivot of 0.5, 100 more would raise the upper
  // edge by 50, which is taken back here.
  content.SetAnchoredPosition(content.GetAnchoredPosition() - Vec2{0, grown * (1 - content.GetPivot().y)});
}

Rect RecyclingList::GetBox(int index) const {
  Rect content = _content->transform.GetRect();
  Vec2 size = _model->transform.GetSize(), step = size + _spacing;
  float width = step.x * float(_columns) - _spacing.x;
  float left = _padding.left + (content.Width() - _padding.left - _padding.right - width) / 2;
  Vec2 corner{content.min.x + left + step.x * float(index % _columns),
              content.max.y - _padding.top - step.y * float(index / _columns) - size.y};
  return Rect::At(corner, size);
}

void RecyclingList::OnLateUpdate() {
  if (_fill) ShowEntriesInSight();
}

void RecyclingList::ShowEntriesInSight() {
  Transform& viewport = GetObject().Need<ScrollView>().GetViewport().transform;
  auto toContent = _content->transform.GetWorld().Inverse();
  if (!toContent) return;
  Rect view = (*toContent * viewport.GetWorld()).Bounds(viewport.GetRect());
  float step = _model->transform.GetSize().y + _spacing.y, top = _content->transform.GetRect().max.y - _padding.top;
  // Rows are counted down from below the top padding. With a step of 110, a view from 250 to 500
  // starts at row 2 and ends before row 4 + 1 = 5.
  int first = std::max(0, int((top - view.max.y) / step)) * _columns;
  int end = std::min(_entries, (int((top - view.min.y) / step) + 1) * _columns);

  // After the list has shrunk, first may lie beyond end; the range is then empty.
  std::vector<bool> isShown(std::size_t(std::max(0, end - first)));
  std::vector<std::size_t> free;
  for (std::size_t i = 0; i < _cells.size(); ++i) {
    int index = _cells[i].index;
    if (index >= first && index < end)
      isShown[std::size_t(index - first)] = true;
    else
      free.push_back(i);
  }
  for (int index = first; index < end; ++index) {
    if (isShown[std::size_t(index - first)]) continue;
    if (free.empty()) {
      free.push_back(_cells.size());
      _cells.push_back({GetWorld().templates.Copy(*_model, *_content)});
    }
    Show(_cells[free.back()], index);
    free.pop_back();
  }
  // Cells left over are hidden and kept for later, without their subscriptions, so that they no
  // longer react for an old entry.
  for (std::size_t i : free) {
    _cells[i].index = -1;
    _cells[i].subscriptions->Clear();
    _cells[i].object->SetActive(false);
  }
}

void RecyclingList::Show(Cell& cell, int index) {
  cell.index = index;
  cell.subscriptions->Clear();
  Transform& place = cell.object->transform;
  place.SetLocalPosition(GetBox(index).Inner(place.GetPivot()));
  cell.object->SetActive(true);
  _fill(index, *cell.object, *cell.subscriptions);
}

void RecyclingList::JumpTo(int index) {
  GetObject().Need<ScrollView>().JumpTo(GetBox(index));
  ShowEntriesInSight();
}

Tween RecyclingList::ScrollTo(int index, float seconds) {
  return GetObject().Need<ScrollView>().ScrollTo(GetBox(index), seconds);
}

}  // namespace engine
