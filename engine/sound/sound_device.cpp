#include "engine/sound/sound_device.hpp"

#include <SDL.h>
#include <SDL_mixer.h>

#include "engine/async/time.hpp"
#include "engine/log/logger.hpp"

namespace engine {

namespace {

constexpr int kChannels = 32;
constexpr int kFadeMilliseconds = 80;
/// Most effects are loudest for so long.
constexpr double kLoudSeconds = 0.3;

int ToVolume(float volume, bool isMuted) {
  return isMuted ? 0 : int(std::lround(std::clamp(volume, 0.f, 1.f) * MIX_MAX_VOLUME));
}

/// Always in the same form: what is loaded already must fit the next speaker too.
bool OpenSpeaker() {
  // Small enough that a tap is heard when it is seen.
  constexpr int kSamples = 512;
  return Mix_OpenAudioDevice(44100, MIX_DEFAULT_FORMAT, 2, kSamples, nullptr, 0) == 0;
}

}  // namespace

// ---- the loop

void SoundLoop::SetSound(std::shared_ptr<const Sound> sound) {
  if (sound == _sound) return;
  Mix_HaltMusic();
  _isPlaying = false;
  _sound = std::move(sound);
}

void SoundLoop::Play() {
  if (!_sound || !_sound->_melody) return;
  _isPlaying = true;
  if (_isHeld) return;
  if (Mix_PlayingMusic()) {
    Mix_ResumeMusic();
  } else {
    Mix_PlayMusic(_sound->_melody, -1);
  }
  Apply();
}

void SoundLoop::Pause() {
  Mix_PauseMusic();
  _isPlaying = false;
}

void SoundLoop::SetHeld(bool isHeld) {
  _isHeld = isHeld;
  if (isHeld)
    Mix_PauseMusic();
  else if (_isPlaying)
    Play();
}

void SoundLoop::SetVolume(float volume) {
  _volume = volume;
  Apply();
}

void SoundLoop::SetMuted(bool isMuted) {
  _isMuted = isMuted;
  Apply();
}

void SoundLoop::Apply() const { Mix_VolumeMusic(ToVolume(_volume, _isMuted)); }

// ---- effects

void SoundEffects::Play(std::shared_ptr<const Sound> sound, float volume) {
  if (!sound || _isHeld || !sound->GetEffect()) return;
  // Two of a kind at once are not heard as two but as one that is too loud.
  for (auto& playing : _channels)
    if (playing.sound == sound && playing.start == Now().real) return;
  for (std::size_t i = 0; i < _channels.size(); ++i)
    if (_channels[i].sound == sound) Mix_FadeOutChannel(int(i), kFadeMilliseconds);
  int channel = Mix_PlayChannel(-1, sound->_effect, 0);
  if (channel < 0) return;  // so many sound already that nobody misses it
  _channels.resize(kChannels);
  for (int i = 0; i < kChannels; ++i)
    if (!Mix_Playing(i)) _channels[i].sound = nullptr;
  _channels[channel] = {std::move(sound), volume, Now().real};
  Balance();
}

void SoundEffects::Balance() {
  const auto isLoud = [](const Channel& channel) { return channel.sound && channel.start > Now().real - kLoudSeconds; };
  const float share = 1 / std::sqrt(float(std::ranges::count_if(_channels, isLoud)));
  for (std::size_t i = 0; i < _channels.size(); ++i)
    if (isLoud(_channels[i])) Mix_Volume(int(i), ToVolume(_channels[i].volume * share, _isMuted));
}

void SoundEffects::StopAll() {
  Mix_HaltChannel(-1);
  _channels.clear();
}

void SoundEffects::SetHeld(bool isHeld) {
  _isHeld = isHeld;
  isHeld ? Mix_Pause(-1) : Mix_Resume(-1);
}

void SoundEffects::SetMuted(bool isMuted) {
  _isMuted = isMuted;
  for (std::size_t i = 0; i < _channels.size(); ++i) Mix_Volume(int(i), ToVolume(_channels[i].volume, isMuted));
}

// ---- the device

SoundDevice::SoundDevice() { Open(); }

void SoundDevice::Open() {
  if (!OpenSpeaker()) {
    Logger("Sound").Warning("there is no speaker: {0}", Mix_GetError());
    SDL_QuitSubSystem(SDL_INIT_AUDIO);  // it has kept the driver that failed
    SDL_SetHintWithPriority(SDL_HINT_AUDIODRIVER, "dummy", SDL_HINT_OVERRIDE);
    OpenSpeaker();
  }
  Mix_AllocateChannels(kChannels);
}

SoundDevice::~SoundDevice() {
  loop.SetSound(nullptr);
  effects.StopAll();
  Mix_CloseAudio();
}

void SoundDevice::Reopen() {
  bool isPlaying = loop.IsPlaying();
  effects.StopAll();
  Mix_CloseAudio();
  Open();
  if (isPlaying) loop.Play();
}

void SoundDevice::SetPaused(bool isPaused) {
  loop.SetHeld(isPaused);
  effects.SetHeld(isPaused);
}

}  // namespace engine
