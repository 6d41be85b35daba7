#pragma once
#include "game/journey/api/journey.hpp"
#include "game/journey/api/progress.hpp"
#include "game/player_data/api/user_data.hpp"

namespace game::analytics {
struct IJourneyEventsTracker;
}

namespace game::journey {

/// How far the player has come on the map: open regions, keys, collected junk. It is there in the lobby too.
class MapProgress final : public Implements<INextRegionProvider, IKeysProgressUserModelController,
                                            IRegionUnlockProcessor, IGarbageProgressUserModelController> {
 public:
  MapProgress(player_data::IUserDataProvider<JourneyModeProgress>& progress, player_data::ISaveTriggerProvider& save,
              data::ISheetDataProvider<RegionSheetData>& regions,
              data::ISheetDataProvider<JourneyVariablesData>& variables, analytics::IJourneyEventsTracker& tracker)
      : _progress(progress), _save(save), _regions(regions), _variables(variables), _tracker(tracker) {}

  std::string GetLastOpenedRegionID() const override;
  std::string GetNextRegionID() const override;
  bool IsNextRegionInGame() const override;

  void Change(int amount) override;
  const Property<int>& GetCurrentValue() const override { return Get().KeysUserModel.KeysCollected; }
  int GetCurrentRegionTarget() const override;

  bool TryUnlockNextRegion() override;
  const Signal<std::string>& RegionUnlocked() const override { return _unlocked; }

  void ChangeWithClampCheck(int amount) override;
  const Property<int>& GetCurrentGarbage() const override { return Get().GarbageUserModel.GarbageItemsFound; }
  void OnGarbageItemFound(const std::string& picture, const std::string& itemId) override;

 private:
  JourneyModeProgress& Get() const { return _progress.GetData(); }
  const RegionSheetData* FindRow(std::string_view regionId) const;

  player_data::IUserDataProvider<JourneyModeProgress>& _progress;
  player_data::ISaveTriggerProvider& _save;
  data::ISheetDataProvider<RegionSheetData>& _regions;
  data::ISheetDataProvider<JourneyVariablesData>& _variables;
  analytics::IJourneyEventsTracker& _tracker;
  Signal<std::string> _unlocked;
};

}  // namespace game::journey
