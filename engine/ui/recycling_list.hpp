#pragma once
#include "engine/ui/scroll_view.hpp"

namespace engine {

/// Shows any number of entries in a scroll view with no more cells than fit in sight. The content's first child is the
/// cell that is copied.
class RecyclingList final : public Component {
 public:
  using Needs = Types<ScrollView>;
  void OnCreated() override;
  void OnLateUpdate() override;
  void OnRectChanged() override;

  using Count = std::function<int()>;
  /// Makes a cell show an entry. What is added to the bag ends when the cell shows another one.
  using Fill = std::function<void(int index, Object& cell, Bag& subscriptions)>;
  void Setup(Count count, Fill fill);
  /// Fills everything in sight anew.
  void Refresh();

  void JumpTo(int index);
  Task<void> ScrollTo(int index, float seconds = 0.4f);

 private:
  struct Cell {
    Ref<Object> object;
    int index = -1;
    std::unique_ptr<Bag> subscriptions = std::make_unique<Bag>();
  };
  Rect GetBox(int index) const;
  void Resize();
  void ShowVisible();

  /// More than one make a grid. 0: as many as the width has room for.
  int _columns = 1;
  Vec2 _spacing;
  Border _padding;
  BOOST_DESCRIBE_CLASS(RecyclingList, (), (), (), (_columns, _spacing, _padding))

  Count _count;
  Fill _fillCell;
  std::vector<Cell> _cells;
  int _shown = 0;
};

}  // namespace engine
