#pragma once
#include "engine/sound/sound.hpp"

namespace engine {

/// Plays one melody over and over.
class SoundLoop {
 public:
  /// Another sound ends the one before; it waits for `Play`.
  void SetSound(std::shared_ptr<const Sound> sound);
  /// Goes on where it was paused.
  void Play();
  void Pause();
  bool IsPlaying() const { return _isPlaying; }
  /// From 0 to 1.
  void SetVolume(float volume);
  void SetMuted(bool isMuted);

 private:
  friend class SoundDevice;
  void SetHeld(bool isHeld);
  void Apply() const;

  std::shared_ptr<const Sound> _sound;
  float _volume = 1;
  bool _isPlaying = false, _isMuted = false, _isHeld = false;
};

/// Plays sounds once, any number at the same time.
class SoundEffects {
 public:
  /// Once, however often it is asked for in a frame. The same sound from before fades.
  void Play(std::shared_ptr<const Sound> sound, float volume = 1);
  void StopAll();
  /// What sounds goes on unheard.
  void SetMuted(bool isMuted);

 private:
  friend class SoundDevice;
  struct Channel {
    std::shared_ptr<const Sound> sound;
    float volume = 1;
    double start = 0;
  };
  /// Those that follow each other quickly share the power of one.
  void Balance();
  void SetHeld(bool isHeld);

  std::vector<Channel> _channels;
  bool _isMuted = false, _isHeld = false;
};

/// The speaker and its two sources. Where the device has none, everything works unheard.
class SoundDevice {
 public:
  SoundDevice();
  ~SoundDevice();
  SoundDevice(const SoundDevice&) = delete;
  SoundDevice& operator=(const SoundDevice&) = delete;

  /// Goes on with another speaker when this one has been unplugged.
  void Reopen();
  /// Holds everything while the program is in the background, also what is started there.
  void SetPaused(bool isPaused);

  SoundLoop loop;
  SoundEffects effects;

 private:
  static void Open();
};

}  // namespace engine
