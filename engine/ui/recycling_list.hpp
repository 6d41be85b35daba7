#pragma once
#include "engine/draw/sprite.hpp"
#include "engine/ui/scroll_view.hpp"

namespace engine {

/// Shows any number of entries, row below row, in a scroll view with no more cells than are in sight. The content's
/// first child is the cell that is copied.
class RecyclingList final : public Component {
 public:
  using Needs = Types<ScrollView>;
  void OnCreated() override { Prepare(); }
  void OnLateUpdate() override;

  using Count = std::function<int()>;
  /// Makes a cell show an entry. What is added to the bag ends when the cell shows another one.
  using Fill = std::function<void(int index, Object& cell, Bag& subscriptions)>;
  void Setup(Count count, Fill fill);
  /// Counts again, and fills everything in sight anew.
  void Refresh();

  void JumpTo(int index);
  Tween ScrollTo(int index, float seconds = 0.4f);

 private:
  struct Cell {
    Ref<Object> object;
    int index = -1;  // none
    std::unique_ptr<Bag> subscriptions = std::make_unique<Bag>();
  };
  void Prepare();
  /// An entry's place in the content's coordinates.
  Rect GetBox(int index) const;
  void SetHeight(float height);
  void ShowEntriesInSight();
  void Show(Cell& cell, int index);

  /// More than one make a grid.
  int _columns = 1;
  Vec2 _spacing;
  Border _padding;
  BOOST_DESCRIBE_CLASS(RecyclingList, (), (), (), (_columns, _spacing, _padding))

  Count _count;
  Fill _fill;
  int _entries = 0;
  Ref<Object> _content, _model;
  std::vector<Cell> _cells;
};

}  // namespace engine
