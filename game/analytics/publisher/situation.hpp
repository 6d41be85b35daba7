#pragma once
#include "engine/container/parameters.hpp"
#include "game/analytics/history/mission_history.hpp"
#include "game/core/api/game_state_machine.hpp"
#include "game/data/api/seasons.hpp"
#include "game/journey/api/journey.hpp"
#include "game/journey/api/progress.hpp"
#include "game/player_data/api/mode_progress.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/player_data/api/valuable_storage.hpp"

namespace game::analytics {

using Data = boost::json::object;

/// Something that is begun, and then completed or abandoned.
struct Mission {
  std::string Type, Name, Id;
};

/// What the publisher's events can say of the player; the member's name is the key.
enum class Fact {
  mission_data,
  items_data,
  /// Only on the map.
  quests_data,
  boosters_data,
  ability_data,
  booster_balance_data,
  ability_balance_data
};
BOOST_DESCRIBE_ENUM(Fact, mission_data, items_data, quests_data, boosters_data, ability_data, booster_balance_data,
                    ability_balance_data)

/// In small letters, without blanks.
std::string ToAnalyticsParam(std::string_view text);

/// With the time that was spent on it.
Data WithSeconds(Data details, std::int64_t seconds);

/// Reports also number seasons that are no classic ones.
std::optional<int> TryGetReportedSeasonNumber(std::string_view seasonId);

/// Where the player is, and what they have.
class Situation final {
 public:
  using Boosters = player_data::ValuableStorage<boosters::BoosterType>;
  using Abilities = player_data::ValuableStorage<journey::AbilityType>;

  Situation(MissionHistory& history, player_data::IUserDataProvider<player_data::ClassicModeProgress>& classic,
            player_data::IUserDataProvider<journey::JourneyModeProgress>& journey,
            player_data::IUserDataProvider<Boosters>& boosters, player_data::IUserDataProvider<Abilities>& abilities,
            Lazy<player_data::IUserProgressProvider> progress, Lazy<data::ISeasonConfigsProvider> seasons,
            Lazy<core::ICurrentGameStateProvider> state, Lazy<journey::INextRegionProvider> regions)
      : _history(history),
        _classic(classic),
        _journey(journey),
        _boosters(boosters),
        _abilities(abilities),
        _progress(progress),
        _seasons(seasons),
        _state(state),
        _regions(regions) {}

  /// The map, the close-up that is open, or the level.
  Mission GetMission() const;
  /// The same without close-ups.
  Mission GetLevel() const;
  int GetAttempts() const { return _history.GetAttempts(_history.GetLastMission()); }
  /// Of the level, such as "1_3"; empty where its season has no number.
  std::string GetNumbers() const;
  /// Of the last region that is open.
  std::string GetRegion() const { return _regions->GetLastOpenedRegionID(); }
  /// Nothing was done on the map yet.
  bool IsJourneyNew() const;
  /// As reports name it.
  std::string GetSeasonName(const std::string& seasonId) const;
  void SetDailyBundle(std::string bundleId) { _dailyBundle = std::move(bundleId); }

  Data Get(std::initializer_list<Fact> facts) const;

 private:
  const data::ISeasonConfig* FindSeason(std::string_view seasonId) const;
  std::string GetName() const;
  Data Get(Fact fact) const;
  Data GetItems() const;

  MissionHistory& _history;
  player_data::IUserDataProvider<player_data::ClassicModeProgress>& _classic;
  player_data::IUserDataProvider<journey::JourneyModeProgress>& _journey;
  player_data::IUserDataProvider<Boosters>& _boosters;
  player_data::IUserDataProvider<Abilities>& _abilities;
  Lazy<player_data::IUserProgressProvider> _progress;
  Lazy<data::ISeasonConfigsProvider> _seasons;
  Lazy<core::ICurrentGameStateProvider> _state;
  Lazy<journey::INextRegionProvider> _regions;
  /// Of the daily level that was begun last.
  std::string _dailyBundle;
};

}  // namespace game::analytics
