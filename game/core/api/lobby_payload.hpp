#pragma once
#include "game/core/api/lobby_screen_type.hpp"

namespace game::core {

/// How the lobby is entered. With the screen `None`, the entry opens no screen.
struct LobbySceneStatePayload {
  explicit LobbySceneStatePayload(lobby::LobbyScreenType forceScreen, bool withCurtain = true)
      : ForceScreen(forceScreen), WithCurtain(withCurtain) {}
  virtual ~LobbySceneStatePayload() = default;

  lobby::LobbyScreenType ForceScreen;
  bool WithCurtain;
};

/// To the classic seasons. A season id says that its panel was just unlocked, or that its next episodes are locked now.
struct ClassicScreenPayload final : LobbySceneStatePayload {
  explicit ClassicScreenPayload(std::string justUnlockedSeasonId = {}, std::string lockedNextEpisodesSeasonId = {})
      : LobbySceneStatePayload(lobby::LobbyScreenType::Home),
        JustUnlockedSeasonID(std::move(justUnlockedSeasonId)),
        LockedNextEpisodesSeasonID(std::move(lockedNextEpisodesSeasonId)) {}

  std::string JustUnlockedSeasonID, LockedNextEpisodesSeasonID;
};

/// To the daily levels, after one of them.
struct DailyScreenPayload final : LobbySceneStatePayload {
  DailyScreenPayload(std::string levelId, bool isCompletedLevel)
      : LobbySceneStatePayload(lobby::LobbyScreenType::Home),
        LevelIDCache(std::move(levelId)),
        IsCompletedLevel(isCompletedLevel) {}

  std::string LevelIDCache;
  bool IsCompletedLevel;
};

/// To the premium seasons.
struct PremiumScreenPayload final : LobbySceneStatePayload {
  PremiumScreenPayload() : LobbySceneStatePayload(lobby::LobbyScreenType::Home) {}
};

}  // namespace game::core
