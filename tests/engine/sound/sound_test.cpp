#include <SDL.h>
#include <SDL_mixer.h>
#include <gtest/gtest.h>

#include "engine/sound/sound_device.hpp"
#include "tests/engine/async/frames.hpp"
#include "tests/support/captured_log.hpp"

namespace engine {
namespace {

/// The loudest that reaches the speaker within a while.
int Listen() {
  static std::atomic<int> loudest;
  loudest = 0;
  Mix_SetPostMix(
      [](void*, Uint8* stream, int length) {
        auto* samples = reinterpret_cast<const Sint16*>(stream);
        for (int i = 0; i < length / 2; ++i) loudest = std::max<int>(loudest, std::abs(int(samples[i])));
      },
      nullptr);
  SDL_Delay(120);
  Mix_SetPostMix(nullptr, nullptr);
  return loudest;
}

/// On a busy machine it may take a while.
bool IsHeard() {
  for (int i = 0; i < 20; ++i)
    if (Listen() > 0) return true;
  return false;
}

TEST(SoundTest, LoopAndEffectsAreHeardApart) {
  setenv("SDL_AUDIODRIVER", "dummy", 0);
  SoundDevice device;
  auto music = Sound::Load("bg_music_1"), spin = Sound::Load("wheel_spin");
  ASSERT_TRUE(music && spin);
  EXPECT_EQ(Listen(), 0);

  device.loop.SetSound(music);
  device.loop.Play();
  EXPECT_TRUE(IsHeard());
  device.loop.SetMuted(true);
  Listen();
  EXPECT_EQ(Listen(), 0);
  EXPECT_TRUE(device.loop.IsPlaying());
  device.loop.SetMuted(false);
  device.loop.Pause();
  EXPECT_FALSE(device.loop.IsPlaying());
  Listen();
  EXPECT_EQ(Listen(), 0);

  device.effects.Play(spin);
  spin = nullptr;  // what sounds stays
  device.SetPaused(true);
  device.SetPaused(false);
  EXPECT_TRUE(IsHeard());
  EXPECT_FALSE(device.loop.IsPlaying());
  device.effects.StopAll();
  Listen();
  EXPECT_EQ(Listen(), 0);
}

TEST(SoundTest, MusicGoesOnWithAnotherSpeaker) {
  SoundDevice device;
  device.loop.SetSound(Sound::Load("bg_music_1"));
  device.loop.Play();
  device.Reopen();
  EXPECT_TRUE(IsHeard());
}

TEST(SoundTest, NothingIsHeardFromTheBackground) {
  SoundDevice device;
  device.SetPaused(true);
  device.loop.SetSound(Sound::Load("bg_music_1"));
  device.loop.Play();
  device.Reopen();  // as when headphones are unplugged
  device.effects.Play(Sound::Load("wheel_spin"));
  Listen();
  EXPECT_EQ(Listen(), 0);
  device.SetPaused(false);
  EXPECT_TRUE(IsHeard());
}

TEST(SoundTest, ASoundThatFollowsItselfIsNoLouder) {
  SoundDevice device;
  for (int i = 0; i < 4; ++i) {
    StepFrame();
    device.effects.Play(Sound::Load("wheel_spin"));
    SDL_Delay(150);
  }
  StepFrame();
  device.effects.Play(Sound::Load("end_lvl"));
  EXPECT_EQ(Mix_Playing(-1), 2) << "others go on";
}

TEST(SoundTest, DifferentSoundsTogetherAreAsLoudAsOne) {
  SoundDevice device;
  const auto getPower = [] {
    double power = 0;
    for (int channel = 0; channel < 32; ++channel)
      if (Mix_Playing(channel)) power += std::pow(double(Mix_Volume(channel, -1)) / MIX_MAX_VOLUME, 2);
    return power;
  };
  for (auto* name : {"wheel_spin", "end_lvl", "gift", "reward"}) {
    StepFrame(0.05);
    device.effects.Play(Sound::Load(name));
    EXPECT_NEAR(getPower(), 1, 0.05) << name;
  }
  AdvanceTime(1);
  device.effects.Play(Sound::Load("unlock"));
  EXPECT_NEAR(getPower(), 2, 0.1) << "a later one is heard in full";
}

TEST(SoundTest, AMissingSoundIsSilence) {
  SoundDevice device;
  CapturedLog log;
  auto sound = Sound::Load("no_such_sound");
  EXPECT_NE(log.GetText().find("no_such_sound"), std::string::npos);
  device.effects.Play(sound);
  device.loop.SetSound(sound);
  device.loop.Play();
  EXPECT_FALSE(device.loop.IsPlaying());
}

}  // namespace
}  // namespace engine
