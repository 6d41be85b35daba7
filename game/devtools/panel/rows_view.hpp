#pragma once
#include "engine/ui/scroll_view.hpp"
#include "game/devtools/api/pages.hpp"

namespace game::devtools {

/// Shows the rows of a page below each other. They are asked for again now and then, so that new ones come by
/// themselves.
class RowsView final : public Component {
 public:
  using Needs = Types<ScrollView>;
  using GetRows = std::function<std::vector<Row>()>;

  void Show(GetRows getRows);
  void OnUpdate() override;
  /// A button was pressed whose work should be seen.
  const Signal<>& Folding() const { return _folding; }

 private:
  void Refresh();

  GetRows _getRows;
  double _nextRefresh = 0;
  Signal<> _folding;
};

}  // namespace game::devtools
