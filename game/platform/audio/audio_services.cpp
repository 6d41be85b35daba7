#include "game/platform/audio/audio_services.hpp"

#include "engine/container/container.hpp"
#include "engine/container/message_broker.hpp"
#include "engine/records/random.hpp"
#include "game/core/api/messages.hpp"
#include "game/platform/api/bind_sounds.hpp"
#include "game/platform/installers.hpp"
#include "game/ui/api/notifications.hpp"
#include "game/ui/api/window_service.hpp"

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
  _device.effects.Play(Sound::Load(ChooseTake(clip)), volume);
}

std::string AudioService::ChooseTake(std::string_view clip) {
  static const std::vector<std::string> kFinds{"right_tap", "right_tap_2", "right_tap_3", "right_tap_4"};
  if (clip != kFinds.front()) return std::string(clip);
  std::vector<std::string> others = kFinds;
  std::erase(others, _lastTake);
  return _lastTake = Random::Shared().Pick(others);
}

void AudioService::PlayAmbient(std::string_view clip) {
  _lastAmbient = clip;
  if (!_settings.IsOnBySavedProgress(AudioSettingType::Music) || _device.loop.IsPlaying()) return;
  _device.loop.SetSound(Sound::Load(_lastAmbient));
  _device.loop.Play();
}

// ---- moments

void WindowSounds::Initialize() {
  _subscriptions.Add(_windows.WindowOpened().Subscribe([this](auto&) { _audio.PlayOneShot("window_open"); }));
  _subscriptions.Add(_windows.WindowBeginClosing().Subscribe([this](auto&) { _audio.PlayOneShot("window_close"); }));
  _subscriptions.Add(_notices.OnPanelOpened().Subscribe([this] { _audio.PlayOneShot("notice"); }));
}

void BindSounds(Container& container, MomentSounds sounds) {
  struct Binder final : MessageReceiver<core::IMessagePlacement> {
    Binder(MessageBroker& broker, IAudioEvents& audio, MomentSounds sounds)
        : MessageReceiver(broker), audio(audio), sounds(std::move(sounds)) {}
    void OnReceive(const core::IMessagePlacement& message) override {
      const std::string placement = message.GetPlacement();
      for (auto& [moment, clip] : sounds)
        if (moment == placement) audio.PlayOneShot(clip);
    }
    IAudioEvents& audio;
    MomentSounds sounds;
  };
  container
      .BindFunction([sounds = std::move(sounds)](MessageBroker& broker, IAudioEvents& audio) {
        return std::make_unique<Binder>(broker, audio, sounds);
      })
      .Interfaces();
}

void AudioSystemInstaller::Install(Container& container) {
  container.Bind<PlayerAudioSettingsProvider>().Self().Interfaces();
  container.Bind<AudioService>().Interfaces();
  container.Bind<VibrationService>().Interfaces();
  container.Bind<WindowSounds>().Interfaces();
}

}  // namespace game::platform
