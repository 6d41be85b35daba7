#pragma once
#include "engine/async/collections.hpp"
#include "engine/scene/world.hpp"

namespace engine {

/// Adds a copy of the row's first child, which is never seen itself, and gives it to `fill`.
template <class F>
void AddToRow(Object& row, std::size_t index, F fill) {
  Object& sample = row.GetChild(0);
  sample.SetActive(false);
  Object& copy = row.GetWorld().templates.Copy(sample, row);
  copy.SetSiblingIndex(index + 1);
  copy.SetActive(true);
  fill(copy);
}

inline void ClearRow(Object& row) {
  row.GetChild(0).SetActive(false);
  while (row.GetChildCount() > 1) row.GetChildren().back()->DestroyNow();
}

/// A copy for each item, in place of those of before: `FillRow(*_prizes, prizes, [](Object& view, auto& prize) { … })`.
template <class Items, class F>
void FillRow(Object& row, const Items& items, F fill) {
  ClearRow(row);
  for (auto& item : items) AddToRow(row, row.GetChildCount() - 1, [&](Object& copy) { fill(copy, item); });
}

/// The same, and the row follows the list as long as the subscription lasts.
template <class T, class F>
[[nodiscard]] Subscription BindRow(Object& row, const List<T>& list, F fill) {
  FillRow(row, list, fill);
  Bag changes;
  changes.Add(list.Added().Subscribe([row = Ref(row), fill](int index, const T& item) {
    if (row) AddToRow(*row, std::size_t(index), [&](Object& copy) { fill(copy, item); });
  }));
  changes.Add(list.Removed().Subscribe([row = Ref(row)](int index, const T&) {
    if (row) row->GetChild(std::size_t(index) + 1).DestroyNow();
  }));
  changes.Add(list.Cleared().Subscribe([row = Ref(row)] {
    if (row) ClearRow(*row);
  }));
  return Subscription::Holding(std::move(changes));
}

}  // namespace engine
