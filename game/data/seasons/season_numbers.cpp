#include "game/data/api/seasons.hpp"

namespace game::data {
namespace {

using Numbers = std::span<const std::pair<int, std::string_view>>;

constexpr std::pair<int, std::string_view> kClassic[] = {
    {1, "countryside"},    {2, "asian_adventure"}, {3, "desert_city"},       {4, "polar_station"},
    {5, "jungle_cruise"},  {6, "amusement_park"},  {7, "wild_west"},         {8, "river_city"},
    {9, "sun_city"},       {10, "pirate_island"},  {11, "northmen_village"}, {12, "safari_park"},
    {13, "magic_kingdom"}, {14, "toy_town"}};
constexpr std::pair<int, std::string_view> kPremium[] = {
    {15, "winter_wounderland"}, {22, "city_of_love"}, {23, "shamrock_valley"}, {24, "bunny_town"}};

std::optional<int> FindNumber(Numbers numbers, std::string_view id) {
  for (auto& season : numbers)
    if (season.second == id) return season.first;
  return std::nullopt;
}

std::optional<std::string> FindID(Numbers numbers, int number) {
  for (auto& season : numbers)
    if (season.first == number) return std::string(season.second);
  return std::nullopt;
}

void Migrate(Numbers numbers, level::EpisodeSettings& episode) {
  auto id = FindID(numbers, episode.SeasonNumber);
  if (!id) return;
  episode.SeasonID = *id;
  episode.SeasonNumber = -1;
}

}  // namespace

std::optional<int> TryGetSeasonNumber(std::string_view seasonId) { return FindNumber(kClassic, seasonId); }
std::optional<std::string> TryGetSeasonID(int seasonNumber) { return FindID(kClassic, seasonNumber); }
std::optional<int> TryGetPremiumSeasonNumber(std::string_view seasonId) { return FindNumber(kPremium, seasonId); }
std::optional<std::string> TryLegacyPremiumSeasonID(int seasonNumber) { return FindID(kPremium, seasonNumber); }
void Migrate(level::EpisodeSettings& episode) { Migrate(kClassic, episode); }
void MigratePremium(level::EpisodeSettings& episode) { Migrate(kPremium, episode); }

}  // namespace game::data
