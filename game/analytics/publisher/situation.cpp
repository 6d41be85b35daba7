#include "game/analytics/publisher/situation.hpp"

namespace game::analytics {
namespace {

using boosters::BoosterType;
using journey::AbilityType;
using level::GameModeType;

/// Beside those of classic seasons.
constexpr std::pair<std::string_view, int> kSeasonNumbers[]{
    {"winter_wounderland", 15}, {"underwater_world", 16},    {"insurgent_camp", 17}, {"retroville", 18},
    {"siesta_village", 19},     {"starlight_cityscape", 21}, {"city_of_love", 22},   {"shamrock_valley", 23},
    {"bunny_town", 24},         {"tropical_island", 25},     {"flower_valley", 26},  {"bbq_premium", 27},
    {"olympic_premium", 28},    {"retroville_premium", 29},  {"middle_ages", 30},    {"phantom_fest", 31}};

std::string_view GetType(GameModeType mode) {
  switch (mode) {
    case GameModeType::Classic:
      return "main";
    case GameModeType::Event:
      return "event";
    case GameModeType::Premium:
      return "premium";
    case GameModeType::Daily:
      return "daily";
  }
  return "unknown";
}

/// A member for each value but one.
template <class Type, class F>
Data Count(std::optional<Type> leftOut, std::string_view suffix, F count) {
  Data data;
  for (auto& entry : EnumEntries<Type>())
    if (Type(entry.value) != leftOut)
      data.emplace(ToAnalyticsParam(entry.name) + std::string(suffix), count(Type(entry.value)));
  return data;
}

template <class Type>
auto AmountIn(const player_data::ValuableStorage<Type>& storage) {
  return [&storage](Type type) {
    const auto found = storage.GetValuables().find(type);
    return found == storage.GetValuables().end() ? 0 : found->second.Get();
  };
}

}  // namespace

std::string ToAnalyticsParam(std::string_view text) {
  std::string name(text);
  for (char& letter : name) letter = letter == ' ' ? '_' : char(std::tolower(static_cast<unsigned char>(letter)));
  return name;
}

Data WithSeconds(Data details, std::int64_t seconds) {
  details.emplace("live_ops_data", Data{{"spend_seconds", seconds}});
  return details;
}

std::optional<int> TryGetReportedSeasonNumber(std::string_view seasonId) {
  if (const auto number = data::TryGetSeasonNumber(seasonId)) return number;
  const auto* found = std::ranges::find(kSeasonNumbers, seasonId, &std::pair<std::string_view, int>::first);
  return found == std::end(kSeasonNumbers) ? std::nullopt : std::optional(found->second);
}

// ---- what the player is at

Mission Situation::GetMission() const {
  Mission mission = GetLevel();
  const std::string& closeUp = _history.GetLastInternalLocation();
  if (!closeUp.empty() && !_state->IsJourneyState()) mission.Type = ToAnalyticsParam(closeUp);
  return mission;
}

Mission Situation::GetLevel() const {
  if (_state->IsJourneyState()) {
    const std::string region = ToAnalyticsParam(GetRegion());
    return {"journey", "journey_" + region, region};
  }
  const auto& episode = _history.GetLastMission();
  return {std::string(GetType(episode.GameModeType)), GetName(), std::to_string(episode.EpisodeNumber)};
}

std::string Situation::GetName() const {
  const auto& episode = _history.GetLastMission();
  if (episode.GameModeType == GameModeType::Daily)
    return _dailyBundle.empty() ? "daily_unknown" : "level_" + _dailyBundle;
  if (!FindSeason(episode.SeasonID)) return "error";
  return fmt::format("{:02}_{}", TryGetReportedSeasonNumber(episode.SeasonID).value_or(0),
                     GetSeasonName(episode.SeasonID));
}

std::string Situation::GetNumbers() const {
  const auto& episode = _history.GetLastMission();
  const auto season = TryGetReportedSeasonNumber(episode.SeasonID);
  return season ? fmt::format("{}_{}", *season, episode.EpisodeNumber) : "";
}

const data::ISeasonConfig* Situation::FindSeason(std::string_view seasonId) const {
  for (auto mode : {GameModeType::Classic, GameModeType::Premium})
    for (auto* season : _seasons->GetSeasonConfigs(mode))
      if (season->GetID() == seasonId) return season;
  return nullptr;
}

std::string Situation::GetSeasonName(const std::string& seasonId) const {
  const auto* season = FindSeason(seasonId);
  return season ? ToAnalyticsParam(season->GetLocalizationKey()) : seasonId;
}

bool Situation::IsJourneyNew() const {
  const auto& journey = _journey.GetData();
  return journey.MapUserModel.RegionUserModels.size() <= 1 && journey.QuestsModel.InProgressQuests.empty() &&
         journey.QuestsModel.CompletedQuests.empty();
}

// ---- what they have

Data Situation::Get(std::initializer_list<Fact> facts) const {
  Data data;
  for (const Fact fact : facts)
    if (fact != Fact::quests_data || _state->IsJourneyState()) data.emplace(EnumName(fact), Get(fact));
  return data;
}

Data Situation::Get(Fact fact) const {
  const auto& episode = _history.GetLastMission();
  switch (fact) {
    case Fact::mission_data: {
      const Mission mission = GetMission();
      return {{"is_tutorial", false},     {"mission_type", mission.Type},     {"mission_name", mission.Name},
              {"mission_id", mission.Id}, {"mission_attempt", GetAttempts()}, {"mission_id_pair", GetNumbers()}};
    }
    case Fact::items_data:
      return GetItems();
    case Fact::quests_data: {
      const auto& quests = _journey.GetData().QuestsModel;
      return {{"quests_in_progress", quests.InProgressQuests.size()},
              {"quests_completed", quests.CompletedQuests.size()}};
    }
    case Fact::boosters_data:
      return Count<BoosterType>(BoosterType::Pepper, "_used",
                                [&](BoosterType type) { return _history.GetBoostersUsed(episode, type); });
    case Fact::ability_data:
      return Count<AbilityType>(AbilityType::None, "_used",
                                [&](AbilityType type) { return _history.GetAbilitiesUsed(GetRegion(), type); });
    case Fact::booster_balance_data:
      return Count<BoosterType>({}, "", AmountIn(_boosters.GetData()));
    case Fact::ability_balance_data:
      return Count<AbilityType>(AbilityType::None, "", AmountIn(_abilities.GetData()));
  }
  return {};
}

Data Situation::GetItems() const {
  if (_state->IsJourneyState()) return {{"collected_items", _history.GetJourneyItems()}};
  const auto& episode = _history.GetLastMission();
  const auto* season = _classic.GetData().SeasonsProgress.FindSeason(episode.SeasonID);
  return {{"total_items", _progress->GetTotalObjectCount(episode.SeasonID, episode.EpisodeNumber)},
          {"collected_items", season ? season->FoundIndexes.size() : 0}};
}

}  // namespace game::analytics
