#pragma once
#include "game/player_data/api/mode_progress.hpp"

namespace game::player_data {

enum class DataSource { Local, Remote };
BOOST_DESCRIBE_ENUM(DataSource, Local, Remote)

/// What the player is told of one progress.
struct ProgressViewModel {
  int EpisodesAmount = 0;
  std::string LocationID;
  int InGameSeconds = 0;

  static ProgressViewModel From(const ClassicModeProgress& progress, int inGameSeconds);
  /// "01:02:03:04", the days first.
  std::string GetInGameTimeFormatted() const;
};

/// What the player chooses from.
struct CloudProgressChoice {
  ProgressViewModel Local, Remote;
  std::function<void(DataSource)> Keep;

  const ProgressViewModel& Get(DataSource source) const { return source == DataSource::Local ? Local : Remote; }
  /// The one that has come further.
  DataSource GetBestProgressSource() const;
};

/// Shows both and recommends one.
struct UIWindowCloudProgress {
  static constexpr std::string_view kName = "UIWindowCloudProgress";
  using Payload = std::shared_ptr<const CloudProgressChoice>;
};

/// Asks again when the player chooses the other one.
struct UIWindowCloudProgressOverwriting {
  static constexpr std::string_view kName = "UIWindowCloudProgressOverwriting";
  using Payload = std::pair<DataSource, std::shared_ptr<const CloudProgressChoice>>;
};

}  // namespace game::player_data
