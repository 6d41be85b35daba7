#include "game/characters/wardrobe/wardrobe_stock.hpp"

#include "engine/log/logger.hpp"

namespace game::characters {

using player_data::WardrobeItem;

namespace {

const Logger kLogger("Wardrobe");

}  // namespace

// ---- statuses

WardrobeItemStatus WardrobeStock::GetStatus(std::string_view itemId) const {
  using enum WardrobeItemStatus;
  const auto& avatar = GetAvatar();
  if (std::ranges::count(avatar.Parts, itemId, &WardrobeItem::Id)) return Equipped;
  const auto* item = FindItem(_items, itemId);
  if (!item) {
    kLogger.Error("WardrobeItemData is null {0}", itemId);
    return None;
  }
  if (item->isDefault || std::ranges::count(avatar.AvailableParts, itemId)) return Available;
  if (item->questReward) return QuestReward;
  if (item->eventReward) return EventReward;
  if (data::IsPurchasableProduct(item->productId)) return Purchasable;
  for (auto& [id, costume] : _costumes.GetSheetData())
    if (std::ranges::count(costume.wardrobeItemIds, itemId)) return BundleOnly;
  return None;  // nobody can ever get it
}

WardrobeItemStatus WardrobeStock::GetStatus(const std::vector<WardrobeItem>& items) const {
  using enum WardrobeItemStatus;
  WardrobeItemStatus worst = Equipped;
  for (auto& item : items) {
    const auto status = GetStatus(item.Id);
    if (status == None) return None;
    if (worst > Available && status > Available && status != worst) return None;
    worst = std::max(worst, status);
  }
  return worst == BundleOnly && items.size() > 1 ? Purchasable : worst;
}

std::vector<std::string> WardrobeStock::GetOutfit(const WardrobeEntry& entry) const {
  std::vector<std::string> outfit;
  for (auto& worn : GetAvatar().Parts) {
    const auto found = std::ranges::find(entry.items, worn.Type, &WardrobeItem::Type);
    outfit.push_back(found == entry.items.end() ? worn.Id : found->Id);
  }
  return outfit;
}

std::string WardrobeStock::GetProduct(std::string_view costumeId) const {
  const auto& costumes = _costumes.GetSheetData();
  const auto found = costumes.find(costumeId);
  if (found == costumes.end() || !data::IsPurchasableProduct(found->second.GetStoreProductId())) return {};
  return found->second.GetStoreProductId();
}

// ---- lists

WardrobeEntry WardrobeStock::Make(std::string id, std::vector<WardrobeItem> items) const {
  WardrobeEntry entry{std::move(id), std::move(items), {}, {}};
  entry.status = GetStatus(entry.items);
  for (auto& item : entry.items)
    if (auto* row = FindItem(_items, item.Id); row && entry.ability == journey::AbilityType::None)
      entry.ability = row->abilityType;
  return entry;
}

std::vector<WardrobeEntry> WardrobeStock::GetEntries(CharacterPart tab) const {
  std::vector<WardrobeEntry> entries;
  if (tab == CharacterPart::None) {
    for (auto& [id, costume] : _costumes.GetSheetData()) {
      if (!costume.available) continue;
      auto items = GetAvatar().Parts;
      for (auto& itemId : costume.GetItems()) {
        const auto* row = FindItem(_items, itemId);
        for (auto& item : items)
          if (row && item.Type == row->characterPart) item.Id = itemId;
        if (!row) items.push_back({itemId, {}});  // which leaves the costume without a status
      }
      entries.push_back(Make(id, std::move(items)));
    }
  } else {
    auto owned = GetAvatar().AvailableParts;
    for (auto& [key, item] : _items.GetSheetData())
      if (item.isDefault && !std::ranges::count(owned, item.id)) owned.push_back(item.id);
    for (auto& id : owned)
      if (const auto* item = FindItem(_items, id); item && item->characterPart == tab)
        entries.push_back(Make(id, {{id, tab}}));
  }
  for (auto& entry : entries)
    if (entry.status == WardrobeItemStatus::None)
      kLogger.Error("Nobody can ever wear all of {0}: it is left out", entry.id);
  std::erase_if(entries, [](auto& entry) { return entry.status == WardrobeItemStatus::None; });
  std::ranges::stable_sort(entries, {}, &WardrobeEntry::status);
  return entries;
}

std::string WardrobeStock::GetWorn(CharacterPart tab) const {
  const auto& worn = GetAvatar().Parts;
  if (tab != CharacterPart::None) {
    const auto found = std::ranges::find(worn, tab, &WardrobeItem::Type);
    return found == worn.end() ? "" : found->Id;
  }
  std::string best;
  std::ptrdiff_t most = 1;
  for (auto& [id, costume] : _costumes.GetSheetData()) {
    if (!costume.available) continue;
    const auto count =
        std::ranges::count_if(worn, [&](auto& item) { return std::ranges::count(costume.wardrobeItemIds, item.Id); });
    if (count > most) most = count, best = id;
  }
  return best;
}

}  // namespace game::characters
