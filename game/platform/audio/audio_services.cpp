#include "game/platform/audio/audio_services.hpp"

#include "engine/container/container.hpp"

namespace game::platform {
namespace {

constexpr std::string_view kSettingsKey = "PlayerAudioSettings";
constexpr float kAmbientVolume = 0.7f;

Property<bool> PlayerAudioSettings::* GetMember(AudioSettingType type) {
  switch (type) {
    case AudioSettingType::Sound:
      return &PlayerAudioSettings::_isSound;
    case AudioSettingType::Music:
      return &PlayerAudioSettings::_isMusic;
    case AudioSettingType::Haptic:
      return &PlayerAudioSettings::_isHaptic;
  }
  throw std::out_of_range("AudioSettingType");
}

}  // namespace

// ---- the player's switches

PlayerAudioSettingsProvider::PlayerAudioSettingsProvider(Preferences& preferences) : _preferences(preferences) {
  if (const auto kept = preferences.FindRecord<PlayerAudioSettings>(kSettingsKey)) CopyRecord(_settings, *kept);
}

const Property<bool>& PlayerAudioSettingsProvider::GetSwitch(AudioSettingType type) const {
  return _settings.*GetMember(type);
}

void PlayerAudioSettingsProvider::ChangeStateInProgress(AudioSettingType type, bool isOn) {
  (_settings.*GetMember(type)).Set(isOn);
  _preferences.SetRecord(kSettingsKey, _settings);
}

// ---- sounds

void AudioService::Initialize() {
  _device.loop.SetVolume(kAmbientVolume);
  _subscriptions.Add(_settings.GetSwitch(AudioSettingType::Music).Bind([this](bool isOn) { SetMusicOn(isOn); }));
  _subscriptions.Add(
      _settings.GetSwitch(AudioSettingType::Sound).Bind([this](bool isOn) { _device.effects.SetMuted(!isOn); }));
}

void AudioService::SetMusicOn(bool isOn) {
  _device.loop.SetMuted(!isOn);
  if (!isOn)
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
