#pragma once
#include "game/game.hpp"

namespace game::platform {

/// Plays sounds by their names, as far as the player wants to hear them. Unknown names are silent.
struct IAudioEvents {
  virtual ~IAudioEvents() = default;
  virtual void PlayOneShot(std::string_view clip, float volume = 1) = 0;
  virtual void StopOneShot() = 0;
  virtual void PlayAmbient(std::string_view clip) = 0;
  virtual void PauseAmbient() = 0;
};

/// Shakes the device, if the player wants that.
struct IVibrationService {
  virtual ~IVibrationService() = default;
  virtual void TryVibrate() = 0;
};

enum class AudioSettingType { Sound, Music, Haptic };
BOOST_DESCRIBE_ENUM(AudioSettingType, Sound, Music, Haptic)

/// What the player wants to hear and feel.
struct IPlayerAudioSettingsProvider {
  virtual ~IPlayerAudioSettingsProvider() = default;
  virtual bool IsOnBySavedProgress(AudioSettingType type) const = 0;
  virtual void ChangeStateInProgress(AudioSettingType type, bool isOn) = 0;
};

/// Something in a level that makes a sound was tapped.
struct MessageLegacyInteractionSound {
  std::string Clip;
};

}  // namespace game::platform
