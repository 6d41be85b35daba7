#pragma once
#include <list>

#include "game/core/api/build_settings.hpp"
#include "game/core/api/clocks.hpp"
#include "game/journey/api/journey.hpp"
#include "game/journey/api/layout.hpp"
#include "game/journey/api/progress.hpp"
#include "game/player_data/api/user_data.hpp"

namespace game::journey {

/// The rules of quests. What each one does next follows from the tables, the saved progress and the clock; nobody is
/// told, and nothing is granted. The lobby needs it too.
class QuestBook final {
 public:
  using Row = JourneyQuestConfigData;

  QuestBook(data::ISheetDataProvider<Row>& rows, data::ISheetDataProvider<JourneyVariablesData>& variables,
            data::ISheetDataProvider<RegionSheetData>& regions, IRegionContentConfigProvider& layouts,
            player_data::IUserDataProvider<JourneyModeProgress>& progress, core::ILocalTimeProvider& clock,
            const core::BuildSettings& settings)
      : _rows(rows),
        _variables(variables),
        _regions(regions),
        _layouts(layouts),
        _progress(progress),
        _clock(clock),
        _settings(settings) {}

  /// Reads what was saved, and the tables.
  void Load();
  /// All quests go on as far as they can by themselves: waits end, chains go on, what was done comes back.
  void MoveOn();

  void Start(QuestModel& quest);
  /// For each quest that still wants such a thing. Returns them.
  std::vector<QuestModel*> CountFind(std::string_view itemId);
  /// The record stays as it is until the next `Load`, also where the quest comes back.
  void Complete(QuestModel& quest);
  void Shorten(QuestModel& quest, std::int64_t seconds);

  /// Those that somebody on the map has now, the most urgent first: ready, on offer, in progress, waiting.
  std::vector<QuestModel*> GetQuests();
  /// Also one that waits for its region. Null when it isn't its turn.
  QuestModel* Find(std::string_view questId);
  int GetSecondsLeft(const QuestModel& quest) const;
  /// Whether a visit is worth it. True also where a wait has ended since the last one.
  bool HasQuestToTake() const;

 private:
  /// From its first quest to its last one.
  using Chain = std::vector<const Row*>;
  std::vector<Chain> GetChains() const;
  QuestsModel& GetSaved() const { return _progress.GetData().QuestsModel; }
  const Row* FindRow(std::string_view questId) const;
  bool IsOpen(std::string_view regionId) const;
  int CountTimes(const Row& row) const;

  QuestModel& Add(const Row& row, const Row& last);
  void CountAsFound(QuestModel& quest);
  /// Whatever has changed is saved with it.
  void Enter(QuestModel& quest, QuestState state);
  void MoveChainsOn();
  void MoveOn(QuestModel& quest);
  void BringBack(const Chain& chain);
  /// A few at a time, once the last region has nothing new. False when nothing has come back.
  bool BringBackSome();

  data::ISheetDataProvider<Row>& _rows;
  data::ISheetDataProvider<JourneyVariablesData>& _variables;
  data::ISheetDataProvider<RegionSheetData>& _regions;
  IRegionContentConfigProvider& _layouts;
  player_data::IUserDataProvider<JourneyModeProgress>& _progress;
  core::ILocalTimeProvider& _clock;
  const core::BuildSettings& _settings;

  /// Those that have begun to wait, or more; and what was completed since the last `Load`.
  std::list<QuestModel> _quests, _done;
};

}  // namespace game::journey
