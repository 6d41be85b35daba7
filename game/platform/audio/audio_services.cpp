#include "game/platform/audio/audio_services.hpp"

#include "engine/container/container.hpp"

namespace game::platform {

constexpr std::string_view kSettingsKey = "PlayerAudioSettings";
constexpr float kAmbientVolume = 0.7f;

// ---- the player's switches

PlayerAudioSettingsProvider::PlayerAudioSettingsProvider(Preferences& preferences)
    : _preferences(preferences), _settings(preferences.GetRecord<PlayerAudioSettings>(kSettingsKey)) {}

bool PlayerAudioSettingsProvider::IsOnBySavedProgress(AudioSettingType type) const {
  switch (type) {
    case AudioSettingType::Sound:
      return _settings._isSound;
    case AudioSettingType::Music:
      return _settings._isMusic;
    case AudioSettingType::Haptic:
      return _settings._isHaptic;
  }
  throw std::out_of_range("AudioSettingType");
}

void PlayerAudioSettingsProvider::ChangeStateInProgress(AudioSettingType type, bool isOn) {
  switch (type) {
    case AudioSettingType::Sound:
      _settings._isSound = isOn;
      break;
    case AudioSettingType::Music:
      _settings._isMusic = isOn;
      break;
    case AudioSettingType::Haptic:
      _settings._isHaptic = isOn;
      break;
    default:
      throw std::out_of_range("AudioSettingType");
  }
  changed.Emit();
  _preferences.SetRecord(kSettingsKey, _settings);
}

// ---- sounds

void AudioService::Initialize() {
  _device.loop.SetVolume(kAmbientVolume);
  ApplySettings();
  _onChanged = _settings.changed.Subscribe([this] { ApplySettings(); });
}

void AudioService::ApplySettings() {
  bool isMusicOn = _settings.IsOnBySavedProgress(AudioSettingType::Music);
  _device.effects.SetMuted(!_settings.IsOnBySavedProgress(AudioSettingType::Sound));
  _device.loop.SetMuted(!isMusicOn);
  if (!isMusicOn)
    _device.loop.Pause();
  else if (!_lastAmbient.empty())
    PlayAmbient(_lastAmbient);
}

void AudioService::PlayOneShot(std::string_view clip, float volume) {
  if (!_settings.IsOnBySavedProgress(AudioSettingType::Sound)) return;
  _device.effects.Play(Sound::Load(std::string(clip)), volume);
}

void AudioService::PlayAmbient(std::string_view clip) {
  _lastAmbient = clip;
  if (!_settings.IsOnBySavedProgress(AudioSettingType::Music) || _device.loop.IsPlaying()) return;
  _device.loop.SetSound(Sound::Load(_lastAmbient));
  _device.loop.Play();
}

void AudioSystemInstaller::Install(Container& container) {
  container.Bind<PlayerAudioSettingsProvider>().Self().Interfaces();
  container.Bind<AudioService>().Interfaces();
  container.Bind<VibrationService>().Interfaces();
}

}  // namespace game::platform
