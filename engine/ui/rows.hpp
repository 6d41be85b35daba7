#pragma once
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

}  // namespace engine
