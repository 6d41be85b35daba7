#pragma once
#include "engine/async/task.hpp"
#include "engine/draw/sprite.hpp"
#include "game/data/api/remote_configuration.hpp"

namespace game::daily {
struct TaskUserModel;
}
namespace game::data {
struct ISeasonConfig;
}
namespace game::currencies {
struct PurchaseModel;
}

namespace game::lobby {

/// The shape of a season's picture.
enum class Placement { Circular, Rect };

/// Names such a picture.
struct LocationSpriteAssetContext {
  std::string SeasonID;
  lobby::Placement Placement = lobby::Placement::Circular;
  bool Colored = true;
};

/// Gives them; a magenta one where there is none.
struct ISeasonPreviewSpriteProvider {
  virtual ~ISeasonPreviewSpriteProvider() = default;
  virtual Task<> PreloadSprites(Placement placement) = 0;
  virtual void Release(Placement placement) = 0;
  virtual Sprite GetSprite(const LocationSpriteAssetContext& context) const = 0;
};

/// Shows a season as large as a window: the template `SeasonPoster`.
struct ISeasonPoster {
  virtual ~ISeasonPoster() = default;
  virtual void Show(const std::string& seasonId) = 0;
};

/// Says something of its own about a season: a component in the template of the season's card.
struct ISeasonBadge {
  virtual ~ISeasonBadge() = default;
  virtual void SetSeason(std::string seasonId) = 0;
};

/// Starts the episode that the player has come to. What it takes to be allowed to is up to `ISeasonLaunch`.
struct IGameplayStartService {
  virtual ~IGameplayStartService() = default;
  /// `fromTask` is the task that led there.
  virtual void StartClassicEpisode(std::string seasonId, std::shared_ptr<daily::TaskUserModel> fromTask = nullptr) = 0;
  /// A season that the player doesn't own is offered for sale.
  virtual void StartPremiumEpisode(std::string seasonId, std::shared_ptr<daily::TaskUserModel> fromTask = nullptr) = 0;
};

/// Goes on with a season from outside of a level, if it can be played now, is on the device and is paid for. Otherwise
/// it leads to the season's card, which says why. An open window closes first.
struct ISeasonLaunch {
  virtual ~ISeasonLaunch() = default;
  /// For a button.
  virtual currencies::PurchaseModel CreatePurchase(const std::string& seasonId) = 0;
  /// Pays at once. `fromTask` is the task that led there.
  virtual void Launch(const std::string& seasonId, std::shared_ptr<daily::TaskUserModel> fromTask = nullptr) = 0;
};

/// Premium seasons that the player owns.
struct ISeasonPurchaseService {
  virtual ~ISeasonPurchaseService() = default;
  /// In the store; empty where it isn't sold there.
  virtual std::string GetProductID(std::string_view seasonId) const = 0;
  virtual bool IsSeasonUnlocked(std::string_view seasonId) const = 0;
  /// Ask for a save after it.
  virtual void UnlockSeason(std::string_view seasonId) = 0;
  virtual const Signal<std::string>& SeasonPurchaseUnlock() const = 0;
};

/// How far the player has come with the classic seasons.
struct IClassicSeasonCompletionProvider {
  virtual ~IClassicSeasonCompletionProvider() = default;
  virtual bool IsClassicEpisodeEqualsUnlockNextSeasonCondition(std::string_view seasonId, int episodeNumber) const = 0;
  virtual bool AllEpisodesToUnlockNextSeasonPassed(std::string_view seasonId) const = 0;
  /// The first open one with an episode that is new to the player. Once there is none, the first where pieces of a
  /// collection lie; else the one that was played through least often.
  virtual std::string GetSeasonToPlay() const = 0;
  virtual bool HasNewEpisodes() const = 0;
};

/// How a completed season can be played again: always, once its feature is open, or once a day.
enum class CompletedSeasonLockerType { None, LevelProgress, Daily };
BOOST_DESCRIBE_ENUM(CompletedSeasonLockerType, None, LevelProgress, Daily)

struct CompletedSeasonAccessRemoteModel {
  static constexpr std::string_view kKey = "completed_season_access";
  std::string Version = "0.0.1";
  /// After the level that opens the next season.
  bool ForceGoToLobbyOnEpisodeWin = false;
  lobby::CompletedSeasonLockerType CompletedSeasonLockerType = lobby::CompletedSeasonLockerType::None;
  BOOST_DESCRIBE_CLASS(CompletedSeasonAccessRemoteModel, (),
                       (Version, ForceGoToLobbyOnEpisodeWin, CompletedSeasonLockerType), (), ())
};

/// What the player can do with a season now. The template "SeasonLockView" shows the state `Lock`, and so on.
enum class SeasonState {
  Loading,
  Lock,
  DownloadRequired,
  Unlock,
  PurchaseRequired,
  /// Completed, and held back until the player has come further.
  LockVariantA,
  /// Completed, and held back until tomorrow.
  TemporaryLock,
  UnlockForEnergy
};
BOOST_DESCRIBE_ENUM(SeasonState, Loading, Lock, DownloadRequired, Unlock, PurchaseRequired, LockVariantA, TemporaryLock,
                    UnlockForEnergy)

/// Decides it. Features with a say in it decorate this.
struct ISeasonPreviewState {
  virtual ~ISeasonPreviewState() = default;
  virtual SeasonState GetState(const data::ISeasonConfig& season) const = 0;
  /// What it would be if the season could be played.
  virtual SeasonState GetUnlockedState(const data::ISeasonConfig& season) const = 0;
};

/// Published when completed seasons may have opened or closed.
struct MessageCompletedSeasonsNeedCheckUpdate {};

/// Whether a completed season's next episodes are locked now, and by what.
struct ICompletedSeasonsEpisodesAccessProvider {
  virtual ~ICompletedSeasonsEpisodesAccessProvider() = default;
  virtual std::optional<CompletedSeasonLockerType> WithLockedNextEpisodes(std::string_view seasonId) const = 0;
};

}  // namespace game::lobby
