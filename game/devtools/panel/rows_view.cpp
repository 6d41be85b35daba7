#include "game/devtools/panel/rows_view.hpp"

#include "engine/async/time.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/ui/rows.hpp"
#include "game/devtools/panel/row_view.hpp"

namespace game::devtools {

COMPONENT(RowsView);

constexpr double kRefreshSeconds = 0.25;

void RowsView::Show(GetRows getRows) {
  _getRows = std::move(getRows);
  Refresh();
  GetObject().Need<ScrollView>().SetVerticalPosition(1);
}

void RowsView::OnUpdate() {
  if (_getRows && Now().real >= _nextRefresh) Refresh();
}

void RowsView::Refresh() {
  _nextRefresh = Now().real + kRefreshSeconds;
  Object& list = GetObject().Need<ScrollView>().GetContent();
  std::vector<Row> rows = _getRows();
  while (list.GetChildCount() > rows.size() + 1) list.GetChildren().back()->DestroyNow();
  for (std::size_t i = 0; i < rows.size(); ++i) {
    if (list.GetChildCount() == i + 1)
      AddToRow(list, i, [this](Object& copy) {
        auto& view = copy.Need<RowView>();
        view.scope.Add(view.Used().Subscribe([this](bool folds) {
          _nextRefresh = 0;
          if (folds) _folding.Emit();
        }));
      });
    list.GetChild(i + 1).SetName(rows[i].name);
    list.GetChild(i + 1).Need<RowView>().Show(std::move(rows[i]));
  }
}

}  // namespace game::devtools
