#pragma once
#include "engine/async/property.hpp"
#include "engine/container/lifecycle.hpp"
#include "engine/files/preferences.hpp"
#include "engine/sound/sound_device.hpp"
#include "engine/sound/vibrator.hpp"
#include "game/platform/api/audio.hpp"

namespace game::ui {
struct INotificationPanelService;
struct IWindowsService;
}  // namespace game::ui

namespace game::platform {

/// The player's switches, as they are kept on the device.
struct PlayerAudioSettings {
  Property<bool> _isSound{true}, _isMusic{true}, _isHaptic{true};
  BOOST_DESCRIBE_CLASS(PlayerAudioSettings, (), (_isSound, _isMusic, _isHaptic), (), ())
  FIELD_RULES(PlayerAudioSettings, {"_isSound", kPlain}, {"_isMusic", kPlain}, {"_isHaptic", kPlain})
};

/// Keeps what the player wants to hear and feel. Nothing is written until a switch is used.
class PlayerAudioSettingsProvider final : public Implements<IPlayerAudioSettingsProvider> {
 public:
  explicit PlayerAudioSettingsProvider(Preferences& preferences);

  const Property<bool>& GetSwitch(AudioSettingType type) const;
  bool IsOnBySavedProgress(AudioSettingType type) const override { return GetSwitch(type).Get(); }
  void ChangeStateInProgress(AudioSettingType type, bool isOn) override;

 private:
  Preferences& _preferences;
  PlayerAudioSettings _settings;
};

/// Plays the game's sounds and its melody. A melody goes on until it is paused; another one begins only then.
class AudioService final : public Implements<IAudioEvents, IInitializable> {
 public:
  AudioService(SoundDevice& device, PlayerAudioSettingsProvider& settings) : _device(device), _settings(settings) {}

  void Initialize() override;
  void PlayOneShot(std::string_view clip, float volume) override;
  void StopOneShot() override { _device.effects.StopAll(); }
  void PlayAmbient(std::string_view clip) override;
  void PauseAmbient() override { _device.loop.Pause(); }

 private:
  void SetMusicOn(bool isOn);
  /// One of the sound's takes, if it has several, but not the one that was heard last.
  std::string ChooseTake(std::string_view clip);

  SoundDevice& _device;
  PlayerAudioSettingsProvider& _settings;
  std::string _lastAmbient, _lastTake;
  Bag _subscriptions;
};

class VibrationService final : public Implements<IVibrationService> {
 public:
  VibrationService(Vibrator& vibrator, IPlayerAudioSettingsProvider& settings)
      : _vibrator(vibrator), _settings(settings) {}
  void TryVibrate() override {
    if (_settings.IsOnBySavedProgress(AudioSettingType::Haptic)) _vibrator.Vibrate();
  }

 private:
  Vibrator& _vibrator;
  IPlayerAudioSettingsProvider& _settings;
};

/// Lets windows and notices be heard.
class WindowSounds final : public Implements<IInitializable> {
 public:
  WindowSounds(IAudioEvents& audio, ui::IWindowsService& windows, ui::INotificationPanelService& notices)
      : _audio(audio), _windows(windows), _notices(notices) {}
  void Initialize() override;

 private:
  IAudioEvents& _audio;
  ui::IWindowsService& _windows;
  ui::INotificationPanelService& _notices;
  Bag _subscriptions;
};

}  // namespace game::platform
