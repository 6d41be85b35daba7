#include "game/offers/stages/stages.hpp"

namespace game::offers {

using enum StageState;

StageRows GetStageRows(const data::ISheetDataProvider<OfferStageData>& sheet, const std::vector<std::string>& listIds) {
  StageRows rows;
  for (auto& list : listIds) {
    const auto begin = std::ssize(rows);
    for (auto& [id, row] : sheet.GetSheetData())
      if (row.ProgressiveOfferID == list) rows.push_back(&row);
    std::stable_sort(rows.begin() + begin, rows.end(), [](auto* a, auto* b) { return a->StageIndex < b->StageIndex; });
  }
  return rows;
}

std::vector<Stage> GetStages(const StageRows& rows, int finds, std::string_view lastClaimedId) {
  const auto last = std::ranges::find(rows, lastClaimedId, &OfferStageData::ID);
  const auto claimed = last == rows.end() ? 0 : std::size_t(last - rows.begin()) + 1;
  std::vector<Stage> stages;
  for (const OfferStageData* row : rows) {
    const StageState before = stages.empty() ? Claimed : stages.back().State;
    const int progress = std::clamp(finds, 0, row->ItemsCount);
    const bool isReached = progress == row->ItemsCount;
    finds -= row->ItemsCount;
    StageState state = isReached ? ReadyToClaim : InProgress;
    if (stages.size() < claimed)
      state = Claimed;
    else if (before == InProgress || before == Waiting)
      state = Waiting;
    else if (before != Claimed && isReached)
      state = ReadyToClaimButLocked;
    stages.push_back({row, progress, state});
  }
  return stages;
}

std::size_t GetFirstShown(const std::vector<Stage>& stages, std::size_t count) {
  const auto current =
      std::ranges::find_if(stages, [](auto& one) { return one.State == InProgress || one.State == ReadyToClaim; });
  const std::size_t last = stages.size() - std::min(count, stages.size());
  return std::min(std::size_t(current - stages.begin()), last);
}

}  // namespace game::offers
