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
/// Of the circle around a thing that is one unit large.
constexpr float kMarkScale = 0.48f;

void LostThing::Setup(Sprite picture, bool isGarbage, std::function<void()> onFound) {
  _picture->SetSprite(std::move(picture));
  _isGarbage = isGarbage;
  _onFound = std::move(onFound);
}

void LostThing::Mark() {
  if (_mark) return;
  // Beside it in the tree, so that it can lie above what hides the thing.
  Object& mark = GetWorld().templates.Instantiate("CircleHint", *GetObject().GetParent());
  const Rect bounds = _picture->GetWorldBounds();
  mark.transform.SetPosition(bounds.Center());
  mark.transform.SetLocalScale(kMarkScale * std::max(bounds.Width(), bounds.Height()));
  MoveToLayer(mark, SortingLayer::Location);
  _mark = mark;
}

void LostThing::OnDestroyed() {
  if (_mark) _mark->Destroy();
}

LostThing::Hold::Hold(LostThing& thing)
    : _thing(thing),
      _place(thing.GetTransform().GetPosition()),
      _sorting(thing.GetObject().Need<SortingGroup>().GetSorting()) {
  thing._isHeld = true;
  thing.GetObject().Need<SortingGroup>().SetSorting({SortingLayer::Location, 0});
}

LostThing::Hold::~Hold() {
  if (!_thing) return;
  _thing->_isHeld = false;
  auto& transform = _thing->GetTransform();
  transform.SetPosition(_place);
  transform.SetLocalRotation(0);
  transform.SetLocalScale(1);
  _thing->GetObject().Need<SortingGroup>().SetSorting(_sorting);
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
    const std::int64_t now = _clock->GetLocalTime().ToUnixSeconds();
    lastFind = std::min(lastFind, now);  // nobody waits for a clock that was ahead
    BringBack(*junk, CountReturned(*junk, now - lastFind, GetJunkInterval(), GetMostJunk(saved)));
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
  // In the first region nothing shall distract from what is wanted, as long as it is the only one.
  const bool hasTravelled = _progress->GetData().MapUserModel.RegionUserModels.size() > 1;
  if (auto& junk = saved.RegionGarbageUserModel.ChainUserModel; junk && hasTravelled)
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
  auto& thing = _views[place];
  if (thing && thing->GetObject().IsActive()) return;
  const Vec2 position = view.GetTransform().ToWorld(place->TransformData.LocalPosition);
  if (!thing) thing = Lay(region, view, *place, *row, point, position);
  thing->GetObject().SetActive(atOnce || !GetScene().GetRoot().Find<IJourneyMap>()->IsInView(position, kUnseen));
}

LostThing& LostThings::Lay(int region, MapRegion& view, const DecorViewData& place, const JourneyItemSheetData& row,
                           const ItemPointModel& point, Vec2 position) {
  DecorViewData data = place;
  data.Id = "LostThing";
  auto& thing = view.Place(data)->Need<LostThing>();
  const ItemDataFacade description{.RegionID = view.GetLayout().RegionID,
                                   .ItemID = point.ItemId,
                                   .ItemIndexInGroup = point.ItemIndexInGroup,
                                   .IsGarbage = row.IsGarbage(),
                                   .Pic = row.Pic,
                                   .LocalizationKey = row.LocalizationKey,
                                   .WorldPosition = position};
  thing.Setup(FindSprite(row.Pic), row.IsGarbage(),
              [this, region, &place, description, &thing] { Find(region, place, description, thing); });
  return thing;
}

// ---- spells

std::vector<Ref<LostThing>> LostThings::Choose(int count, Vec2 near) {
  std::vector<Ref<LostThing>> chosen, unseen;
  for (auto& [place, thing] : _views)
    if (thing && !thing->IsMarked()) (thing->GetObject().IsActive() ? chosen : unseen).push_back(thing);
  if (std::ssize(chosen) < count) chosen.insert(chosen.end(), unseen.begin(), unseen.end());
  std::ranges::sort(chosen, {}, [near](auto& thing) {
    return std::pair(thing->IsGarbage(), (thing->GetPicture().GetWorldBounds().Center() - near).Length());
  });
  if (std::ssize(chosen) > count) chosen.resize(std::size_t(count));
  for (auto& thing : chosen) thing->GetObject().SetActive(true);
  return chosen;
}

void LostThings::FindAll(std::string_view itemId) {
  std::vector<Ref<LostThing>> all;
  for (auto& [place, thing] : _views)
    if (thing && place->Id == itemId) all.push_back(thing);
  for (auto& thing : all) thing->Collect();
}

bool LostThings::HasAnyToChoose() const {
  return std::ranges::any_of(_views, [](auto& view) { return view.second && !view.second->IsMarked(); });
}

std::optional<Vec2> LostThings::FindFarAway(Vec2 from, const IJourneyMap& map) const {
  std::optional<Vec2> wanted, junk;
  const auto look = [from](const RegionContentConfig& layout, const ChainUserModel& chain, bool isGarbage,
                           std::optional<Vec2>& nearest) {
    for (auto& point : chain._points) {
      const auto* place = point.IsShown() ? layout.FindPlace(point.ItemId, point.ItemIndexInGroup, isGarbage) : nullptr;
      if (!place) continue;
      const Vec2 position = layout.LocalPosition + place->TransformData.LocalPosition;
      if (!nearest || (position - from).Length() < (*nearest - from).Length()) nearest = position;
    }
  };
  for (auto& region : _progress->GetData().MapUserModel.RegionUserModels) {
    const auto* layout =
        map.FindRegion(region.RegionID) ? nullptr : _layouts->GetRegionContentConfigByID(region.RegionID);
    if (!layout) continue;
    for (auto& chain : region.QuestItemChains) look(*layout, chain, false, wanted);
    if (auto& chain = region.RegionGarbageUserModel.ChainUserModel) look(*layout, *chain, true, junk);
  }
  return wanted ? wanted : junk;
}

// ---- finds

void LostThings::Find(int region, const DecorViewData& place, const ItemDataFacade& thing, const LostThing& view) {
  _leaving.Emit(view, thing);
  _views.erase(&place);
  view.GetObject().DestroyNow();  // a spell may hold it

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
