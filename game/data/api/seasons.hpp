#pragma once
#include "game/core/api/episode_settings.hpp"
#include "game/data/api/sheets.hpp"

namespace game::data {

enum class ContentStatus { InGame, Preview, NotReady };
BOOST_DESCRIBE_ENUM(ContentStatus, InGame, Preview, NotReady)

/// A season, or whatever stands in for one: a live event or a daily level.
struct ISeasonConfig {
  virtual ~ISeasonConfig() = default;
  virtual const std::string& GetID() const = 0;
  /// Its levels and pictures go by it. All runs of an event share them.
  virtual const std::string& GetContentID() const { return GetID(); }
  virtual const std::string& GetLocalizationKey() const = 0;
  virtual Color GetColor() const = 0;
  virtual int GetEpisodesCount() const = 0;
  virtual ContentStatus GetContentStatus() const = 0;
  virtual level::GameModeType GetGameMode() const = 0;
  bool IsContentInGame() const { return GetContentStatus() == ContentStatus::InGame; }
};

/// A season that opens when the one before it was played far enough.
struct IClassicSeasonConfig : Implements<ISeasonConfig> {
  /// The episode of the season before that has to be reached.
  virtual int GetCompleteEpisodeToUnlock() const = 0;
  virtual bool CanBeUnlocked(int previousEpisodeNumber) const = 0;
};

/// A season that is bought.
struct IPremiumSeasonConfig : Implements<ISeasonConfig> {
  virtual const std::string& GetProductID() const = 0;
  /// The live event that the season was made of.
  virtual const std::string& GetEventID() const = 0;
};

/// Base of the rows of seasons and live events.
struct SeasonConfigBase : Extends<SheetData, ISeasonConfig> {
  std::string LocalizationKey, HtmlColor;
  int EpisodesCount = 0;
  data::ContentStatus ContentStatus = data::ContentStatus::InGame;

  const std::string& GetID() const override { return ID; }
  const std::string& GetLocalizationKey() const override { return LocalizationKey; }
  Color GetColor() const override { return Color::From(HtmlColor); }
  int GetEpisodesCount() const override { return EpisodesCount; }
  data::ContentStatus GetContentStatus() const override { return ContentStatus; }

  BOOST_DESCRIBE_CLASS(SeasonConfigBase, (SheetData), (LocalizationKey, HtmlColor, EpisodesCount, ContentStatus), (),
                       ())
};

struct SeasonConfig final : Extends<SeasonConfigBase, IClassicSeasonConfig> {
  static constexpr Sheet kSheet{"SeasonConfig", "[Classic]Config"};
  int CompleteEpisodeToUnlock = 0;

  level::GameModeType GetGameMode() const override { return level::GameModeType::Classic; }
  int GetCompleteEpisodeToUnlock() const override { return CompleteEpisodeToUnlock; }
  bool CanBeUnlocked(int previousEpisodeNumber) const override {
    return IsContentInGame() && previousEpisodeNumber >= CompleteEpisodeToUnlock;
  }

  BOOST_DESCRIBE_CLASS(SeasonConfig, (SeasonConfigBase), (CompleteEpisodeToUnlock), (), ())
};

struct PremiumSeasonConfig final : Extends<SeasonConfigBase, IPremiumSeasonConfig> {
  static constexpr Sheet kSheet{"PremiumSeasonConfig", "[Premium]Config"};
  std::string ProductID, EventID;

  level::GameModeType GetGameMode() const override { return level::GameModeType::Premium; }
  const std::string& GetProductID() const override { return ProductID; }
  const std::string& GetEventID() const override { return EventID; }

  BOOST_DESCRIBE_CLASS(PremiumSeasonConfig, (SeasonConfigBase), (ProductID, EventID), (), ())
};

/// The seasons of one table, in its order. The feature that owns the table binds it.
struct ISeasonSheet {
  virtual ~ISeasonSheet() = default;
  virtual std::vector<const ISeasonConfig*> GetSeasonConfigs() const = 0;
};

/// All seasons of all modes.
struct ISeasonConfigsProvider {
  virtual ~ISeasonConfigsProvider() = default;
  /// In the order of the mode's table.
  virtual std::vector<const ISeasonConfig*> GetSeasonConfigs(level::GameModeType mode) const = 0;
  /// Throws where there is none.
  virtual const ISeasonConfig& GetSeasonConfig(std::string_view id) const = 0;
  /// Throws, too, where it is a season of another kind.
  template <class T>
  const T& GetSeasonConfig(std::string_view id) const {
    if (auto* season = dynamic_cast<const T*>(&GetSeasonConfig(id))) return *season;
    throw std::invalid_argument(fmt::format("Season with {} config is not {} type", id, TypeName<T>()));
  }
  /// Nothing after the last one, or where the given season isn't in the game.
  virtual std::optional<std::string> TryGetNextSeasonID(level::GameModeType mode, std::string_view seasonId) const = 0;
  virtual std::optional<std::string> TryGetPreviousSeasonID(level::GameModeType mode,
                                                            std::string_view seasonId) const = 0;
  /// Its place in the mode's table, -1 where there is none.
  virtual int GetSeasonIndex(level::GameModeType mode, std::string_view seasonId) const = 0;
};

/// The number of hidden objects in a classic episode.
struct ClassicAmount {
  static constexpr Sheet kSheet{"ClassicAmount", "ClassicAmount"};
  std::string ID, SeasonID;
  int EpisodeNumber = 0, amount = 0;
  BOOST_DESCRIBE_CLASS(ClassicAmount, (), (ID, SeasonID, EpisodeNumber, amount), (), ())
};

// Seasons had numbers once. Old saved games and the names of their assets still have them.
std::optional<int> TryGetSeasonNumber(std::string_view seasonId);
std::optional<std::string> TryGetSeasonID(int seasonNumber);
std::optional<int> TryGetPremiumSeasonNumber(std::string_view seasonId);
std::optional<std::string> TryLegacyPremiumSeasonID(int seasonNumber);
/// Puts a season id in place of a classic season's number.
void Migrate(level::EpisodeSettings& episode);
/// The same for a premium season.
void MigratePremium(level::EpisodeSettings& episode);

}  // namespace game::data
