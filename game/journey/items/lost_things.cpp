#include "game/journey/items/lost_things.hpp"

#include "engine/log/logger.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/world.hpp"
#include "game/journey/items/junk.hpp"
#include "game/journey/map/map_region.hpp"

namespace game::journey {

COMPONENT(LostThing);
COMPONENT(LostThings);

/// How far from the screen something new may appear, in units of the world.
constexpr float kUnseen = 0.5f;

void LostThing::Setup(Sprite picture, std::function<void()> onTap) {
  _picture->SetSprite(std::move(picture));
  _onTap = std::move(onTap);
}

void LostThings::Inject(player_data::IUserDataProvider<JourneyModeProgress>& progress,
                        player_data::ISaveTriggerProvider& save, data::ISheetDataProvider<RegionSheetData>& regions,
                        data::ISheetDataProvider<JourneyVariablesData>& variables,
                        data::ISheetDataProvider<JourneyItemSheetData>& items, IRegionContentConfigProvider& layouts,
                        IGarbageProgressUserModelController& garbage, core::ILocalTimeProvider& clock,
                        MessageBroker& broker, platform::IVibrationService& vibration) {
  _progress = &progress, _save = &save, _regions = &regions, _variables = &variables, _items = &items;
  _layouts = &layouts, _garbage = &garbage, _clock = &clock, _broker = &broker, _vibration = &vibration;
}

// ---- tables

const JourneyItemSheetData* LostThings::FindRow(const std::string& itemId) {
  for (auto& [number, row] : _items->GetSheetData())
    if (row.ItemID == itemId) return &row;
  if (_reported.insert(itemId).second) Log(LogLevel::Warning, "No table has the thing " + itemId);
  return nullptr;
}

int LostThings::GetMostJunk(const RegionUserModel& region) const {
  for (auto& [number, row] : _regions->GetSheetData())
    if (row.RegionID == region.RegionID) return row.GarbageItemsCount;
  return 0;
}

int LostThings::GetJunkInterval() const {
  const auto& rows = _variables->GetSheetData();
  return rows.empty() ? 0 : rows.begin()->second.GarbageTimer;
}

// ---- junk

void LostThings::BringBackJunk(int region) {
  auto& saved = GetRegion(region);
  const auto* layout = _layouts->GetRegionContentConfigByID(saved.RegionID);
  if (!layout || layout->GarbageItems.empty()) return;
  auto& [junk, lastFind] = saved.RegionGarbageUserModel;
  if (!junk || junk->_points.empty()) {
    junk = StrewJunk(*layout, GetMostJunk(saved));
  } else {
    const std::int64_t away = _clock->GetLocalTime().ToUnixSeconds() - lastFind;
    BringBack(*junk, CountReturned(*junk, away, GetJunkInterval(), GetMostJunk(saved)));
  }
  WaitForJunk(region);
}

void LostThings::WaitForJunk(int region) {
  auto& saved = GetRegion(region);
  auto& junk = saved.RegionGarbageUserModel.ChainUserModel;
  const int interval = GetJunkInterval();
  if (!junk || interval <= 0 || _timers.contains(region) || CountShown(*junk) >= GetMostJunk(saved)) return;
  _timers.emplace(region, After(interval, [this, region] {
                    BringBack(*GetRegion(region).RegionGarbageUserModel.ChainUserModel, 1);
                    _timers.erase(region);
                    WaitForJunk(region);
                  }));
}

// ---- what can be seen

void LostThings::Refresh(int region, MapRegion& view, bool atOnce) {
  const auto& saved = GetRegion(region);
  for (auto& chain : saved.QuestItemChains)
    for (auto& point : chain._points) Show(region, view, point, atOnce);
  if (auto& junk = saved.RegionGarbageUserModel.ChainUserModel)
    for (auto& point : junk->_points) Show(region, view, point, atOnce);
}

void LostThings::Show(int region, MapRegion& view, const ItemPointModel& point, bool atOnce) {
  if (!point.IsShown()) return;
  const auto* row = FindRow(point.ItemId);
  if (!row) return;
  const auto* place = view.GetLayout().FindPlace(point.ItemId, point.ItemIndexInGroup, row->IsGarbage());
  if (!place) {
    const std::string name =
        fmt::format("{} {} of {}", point.ItemId, point.ItemIndexInGroup, view.GetLayout().RegionID);
    if (_reported.insert(name).second) Log(LogLevel::Warning, "No layout has the place " + name);
    return;
  }
  if (_views[place]) return;
  const Vec2 position = view.GetTransform().ToWorld(place->TransformData.LocalPosition);
  if (!atOnce && GetScene().GetRoot().Find<IJourneyMap>()->IsInView(position, kUnseen)) return;

  DecorViewData data = *place;
  data.Id = "LostThing";
  auto& thing = view.Place(data)->Need<LostThing>();
  const ItemDataFacade description{.RegionID = view.GetLayout().RegionID,
                                   .ItemID = point.ItemId,
                                   .ItemIndexInGroup = point.ItemIndexInGroup,
                                   .IsGarbage = row->IsGarbage(),
                                   .Pic = row->Pic,
                                   .LocalizationKey = row->LocalizationKey,
                                   .WorldPosition = position};
  thing.Setup(FindSprite(row->Pic),
              [this, region, place, description, &thing] { Find(region, *place, description, thing); });
  _views[place] = thing;
}

// ---- finds

void LostThings::Find(int region, const DecorViewData& place, const ItemDataFacade& thing, const LostThing& view) {
  _leaving.Emit(view, thing);
  _views.erase(&place);
  view.GetObject().Destroy();

  Log(LogLevel::Debug, "Quest OnFound " + thing.ItemID);
  if (thing.IsGarbage) {
    _garbage->OnGarbageItemFound(thing.Pic, thing.ItemID);
    _garbage->ChangeWithClampCheck(1);
  }
  MoveChainOn(GetRegion(region), thing);
  if (thing.IsGarbage) WaitForJunk(region);
  _save->RequestSave();
  _found.Emit(thing);
  _broker->Publish(MessageJourneyItemFound(thing.ItemID));
  _vibration->TryVibrate();
}

void LostThings::MoveChainOn(RegionUserModel& region, const ItemDataFacade& thing) {
  const auto take = [&](ChainUserModel& chain) {
    for (auto& point : chain._points)
      if (point.IsShown() && point.ItemId == thing.ItemID && point.ItemIndexInGroup == thing.ItemIndexInGroup)
        return point.IsFound = true;
    return false;
  };
  if (thing.IsGarbage) {
    take(*region.RegionGarbageUserModel.ChainUserModel);
    region.RegionGarbageUserModel.LastTimeItemSpawned = _clock->GetLocalTime().ToUnixSeconds();
    return;
  }
  for (auto chain = region.QuestItemChains.begin(); chain != region.QuestItemChains.end(); ++chain) {
    if (!take(*chain)) continue;
    // One that waited takes its place; a chain of which all is found is over.
    const auto next = std::ranges::find_if(chain->_points, &ItemPointModel::IsWaiting);
    if (next != chain->_points.end())
      next->IsSpawned = true;
    else if (std::ranges::all_of(chain->_points, &ItemPointModel::IsFound))
      region.QuestItemChains.erase(chain);
    return;
  }
}

}  // namespace game::journey
