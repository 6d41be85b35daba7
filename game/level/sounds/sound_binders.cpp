#include "game/level/sounds/sound_binders.hpp"

#include "engine/container/container.hpp"
#include "game/core/api/placements.hpp"
#include "game/level/api/episode.hpp"
#include "game/level/installers.hpp"

namespace game::level {

void GameStateMessageSoundBinder::OnReceive(const MessageEpisodeStartedSound& message) {
  _audio.PauseAmbient();
  _audio.PlayAmbient(MelodyNameString(message.EpisodeSettings));
}

void GameStateMessageSoundBinder::OnReceive(const MessageItemFoundSound& message) {
  _audio.PlayOneShot(message.EpisodeSettings.GameModeType == GameModeType::Daily ? "daily_correct" : "right_tap");
}

void GameStateMessageSoundBinder::OnReceive(const MessageEpisodeCompletedSound&) { _audio.PauseAmbient(); }

void GameMessageSoundBinder::OnReceive(const core::IMessageActionButton&) { _audio.PlayOneShot("tap"); }

void GameMessageSoundBinder::OnReceive(const core::IMessagePlacement& message) {
  namespace placements = core::placements;
  static constexpr std::pair<std::string_view, std::string_view> kSounds[]{
      {placements::kInteractionMissclick, "wrong_tap"},
      {placements::kFreePresentOpen, "eventgift"},
      {placements::kProducerInteracted, "tap_interactive"},
      {placements::kBonusWheelTimerTick, "timer"},
      {placements::kEpisodeCompletedSound, "end_lvl"},
      {placements::kWheelOnSpin, "wheel_spin"},
      {placements::kInternalLocationCompleted, "internal_complete"},
      {placements::kItemFoundWindowOpened, "internal_complete"},
      {placements::kPuzzleSolved, "puzzle_solved"},
      {placements::kBonusWheelTimerOut, "no_bonus"},
      {placements::kWheelRewardGranted, "gift"},
      {placements::kRewardEffect, "reward"},
      {placements::kBonusWheelRewardGranted, "bonus"},
      {placements::kEventEpisodeCompleteSound, "eventwin"},
      {placements::kEpisodeRewardLayerShifted, "whoosh"},
      {placements::kEpisodeRewardProgressEarned, "stage_fill"},
      {placements::kEpisodeRewardPointsEarned, "star"},
      {placements::kEpisodeRewardRewardGranted, "gift"},
      {placements::kStopwatchReset, "stopwatch"},
      {placements::kLobbyTabOpened, "tab"},
      {placements::kSeasonLeafed, "tab"},
      {placements::kSeasonOpened, "season_open"},
      {placements::kSeasonClosed, "season_close"},
  };
  std::string placement = message.GetPlacement();
  for (auto& [name, clip] : kSounds)
    if (name == placement) _audio.PlayOneShot(clip);
  if (placement == placements::kBonusWheelTimerInterrupt) _audio.StopOneShot();
  if (placement == placements::kLobbyEntered) {
    _audio.PauseAmbient();
    _audio.PlayAmbient("bg_music_lobby");
  }
}

void InteractableMessageSoundBinder::OnReceive(const platform::MessageLegacyInteractionSound& message) {
  _audio.PlayOneShot(message.Clip);
}

void GameMessageInstaller::Install(Container& container) {
  container.Bind<InteractableMessageSoundBinder>().Self().Interfaces();
  container.Bind<GameStateMessageSoundBinder>().Self().Interfaces();
  container.Bind<GameMessageSoundBinder>().Self().Interfaces();
}

}  // namespace game::level
