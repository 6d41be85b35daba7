#pragma once
#include <set>

#include "engine/async/timers.hpp"
#include "engine/container/message_broker.hpp"
#include "engine/container/parameters.hpp"
#include "engine/render/sprite_renderer.hpp"
#include "engine/scene/reference_fields.hpp"
#include "game/core/api/clocks.hpp"
#include "game/journey/api/journey.hpp"
#include "game/journey/api/map.hpp"
#include "game/journey/api/progress.hpp"
#include "game/platform/api/audio.hpp"
#include "game/player_data/api/user_data.hpp"

namespace game::journey {

class MapRegion;

/// Something that lies on the map until it is tapped, or a spell takes it.
class LostThing final : public Extends<Component, IMapTarget> {
 public:
  void Setup(Sprite picture, bool isGarbage, std::function<void()> onFound);
  Rect GetTapBox() const override { return _isHeld ? Rect{} : _picture->GetWorldBounds(); }
  void OnTap() override { Collect(); }
  void OnDestroyed() override;
  const SpriteRenderer& GetPicture() const { return *_picture; }
  bool IsGarbage() const { return _isGarbage; }

  /// It is found, as by a tap.
  void Collect() { _onFound(); }
  /// Draws a circle around it, until it is found or far away.
  void Mark();
  bool IsMarked() const { return bool(_mark); }
  /// By a spell.
  bool IsHeld() const { return _isHeld; }

  /// A spell moves it: nobody can tap it, and it stands in front of everything. Unless it is found then, it lies again
  /// where it was.
  class [[nodiscard]] Hold {
   public:
    explicit Hold(LostThing& thing);
    Hold(Hold&& other) noexcept
        : _thing(std::exchange(other._thing, nullptr)), _place(other._place), _sorting(other._sorting) {}
    ~Hold();

   private:
    Ref<LostThing> _thing;
    Vec2 _place;
    Sorting _sorting;
  };

 private:
  Ref<SpriteRenderer> _picture;
  BOOST_DESCRIBE_CLASS(LostThing, (), (), (), (_picture))
  std::function<void()> _onFound;
  Ref<Object> _mark;
  bool _isGarbage = false, _isHeld = false;
};

/// Puts lost things where the saved progress says, and tells what is found. Junk comes back with time.
class LostThings final : public Extends<Component, IItemsFoundObserver> {
 public:
  void Inject(player_data::IUserDataProvider<JourneyModeProgress>& progress, player_data::ISaveTriggerProvider& save,
              data::ISheetDataProvider<RegionSheetData>& regions,
              data::ISheetDataProvider<JourneyVariablesData>& variables,
              data::ISheetDataProvider<JourneyItemSheetData>& items, IRegionContentConfigProvider& layouts,
              IGarbageProgressUserModelController& garbage, core::ILocalTimeProvider& clock, MessageBroker& broker,
              platform::IVibrationService& vibration);

  /// For each region, when the player comes to the map or opens it.
  void BringBackJunk(int region);
  /// Lays down what a region has to show. Only `atOnce` does anything appear where the player looks.
  void Refresh(int region, MapRegion& view, bool atOnce);

  /// Up to so many for a spell, the nearest first: what quests ask for before junk, and nothing that is marked. Only
  /// when there are too few does anything appear for it where the player looks.
  std::vector<Ref<LostThing>> Choose(int count, Vec2 near);
  bool HasAnyToChoose() const;
  /// The nearest place with something in the regions that the map doesn't show. Junk counts where nothing else is left.
  std::optional<Vec2> FindFarAway(Vec2 from, const IJourneyMap& map) const;
  /// All that a quest asks for, for developers.
  void FindAll(std::string_view itemId);

  const Signal<const ItemDataFacade&>& AnyItemFound() const override { return _found; }
  /// Before its picture goes.
  const Signal<const LostThing&, const ItemDataFacade&>& Leaving() const { return _leaving; }

 private:
  RegionUserModel& GetRegion(int region) { return _progress->GetData().MapUserModel.RegionUserModels.at(region); }
  /// Null, and logged once, for a thing that no table knows.
  const JourneyItemSheetData* FindRow(const std::string& itemId);
  void Show(int region, MapRegion& view, const ItemPointModel& point, bool atOnce);
  LostThing& Lay(int region, MapRegion& view, const DecorViewData& place, const JourneyItemSheetData& row,
                 const ItemPointModel& point, Vec2 position);
  void Find(int region, const DecorViewData& place, const ItemDataFacade& thing, const LostThing& view);
  void MoveChainOn(RegionUserModel& region, const ItemDataFacade& thing);
  void WaitForJunk(int region);
  int GetMostJunk(const RegionUserModel& region) const;
  int GetJunkInterval() const;

  player_data::IUserDataProvider<JourneyModeProgress>* _progress = nullptr;
  player_data::ISaveTriggerProvider* _save = nullptr;
  data::ISheetDataProvider<RegionSheetData>* _regions = nullptr;
  data::ISheetDataProvider<JourneyVariablesData>* _variables = nullptr;
  data::ISheetDataProvider<JourneyItemSheetData>* _items = nullptr;
  IRegionContentConfigProvider* _layouts = nullptr;
  IGarbageProgressUserModelController* _garbage = nullptr;
  core::ILocalTimeProvider* _clock = nullptr;
  MessageBroker* _broker = nullptr;
  platform::IVibrationService* _vibration = nullptr;

  std::map<const DecorViewData*, Ref<LostThing>> _views;
  std::map<int, Subscription> _timers;
  std::set<std::string> _reported;
  Signal<const ItemDataFacade&> _found;
  Signal<const LostThing&, const ItemDataFacade&> _leaving;
};

}  // namespace game::journey
