#include "game/journey/hud/journey_collection.hpp"

#include "engine/scene/component_type.hpp"
#include "engine/ui/image.hpp"

namespace game::journey {

COMPONENT(UIWindowJourneyCollection);

std::vector<UIWindowJourneyCollection::Cell> UIWindowJourneyCollection::GetCells() const {
  const auto& found = _progress->GetData().JourneyCollectionModel.GarbageCollection.GarbageItems;
  std::vector<Cell> cells;
  for (auto& [picture, item] : found) {
    const auto& rows = _items->GetSheetData();
    const auto row = std::ranges::find_if(rows, [&](auto& row) { return row.second.ItemID == item.Name; });
    cells.push_back({picture, row == rows.end() ? "" : row->second.LocalizationKey});
  }
  for (auto& [number, row] : _items->GetSheetData())
    if (row.IsGarbage() && !found.contains(row.Pic)) cells.emplace_back();
  return cells;
}

void UIWindowJourneyCollection::OnOpening() {
  const auto all = GetCells();
  const auto found = std::ranges::count_if(all, [](auto& cell) { return !cell.picture.empty(); });
  const bool isComplete = found == std::ssize(all);
  _count->SetLocalizationKey(isComplete ? "journey_collection_complete" : "journey_collection_count", {},
                             {int(found), int(all.size())});
  _confetti->SetActive(isComplete);
  if (isComplete) _collector->Play(characters::CharacterClip::Happiness);
  _list->Setup([count = int(all.size())] { return count; },
               [cells = all](int index, Object& cell, Bag&) {
                 const Cell& shown = cells.at(std::size_t(index));
                 cell.FindChild("found")->SetActive(!shown.picture.empty());
                 cell.FindChild("missing")->SetActive(shown.picture.empty());
                 if (shown.picture.empty()) return;
                 cell.FindPath("found/picture")->Need<Image>().SetSprite(FindSprite(shown.picture));
                 cell.FindPath("found/label/name")->Need<LocalizedText>().SetLocalizationKey(shown.nameKey);
               });
}

}  // namespace game::journey
