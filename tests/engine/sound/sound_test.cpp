#include <SDL.h>
#include <SDL_mixer.h>
#include <gtest/gtest.h>

#include "engine/sound/sound_device.hpp"
#include "tests/engine/async/frames.hpp"
#include "tests/support/captured_log.hpp"

namespace engine {
namespace {

/// With a speaker that nobody hears, in place of the device's own.
class SoundTest : public testing::Test {
 protected:
  static void SetUpTestSuite() { setenv("SDL_AUDIODRIVER", "dummy", 0); }

  /// The loudest in the next tenth of a second of sound, however long a busy machine takes for it.
  static int Listen() {
    static std::atomic<int> loudest, piecesLeft;
    loudest = 0;
    piecesLeft = 10;
    Mix_SetPostMix(
        [](void*, Uint8* stream, int length) {
          auto* samples = reinterpret_cast<const Sint16*>(stream);
          for (int i = 0; i < length / 2; ++i) loudest = std::max<int>(loudest, std::abs(int(samples[i])));
          --piecesLeft;
        },
        nullptr);
    while (piecesLeft > 0) SDL_Delay(1);
    Mix_SetPostMix(nullptr, nullptr);
    return loudest;
  }
  /// Sounds may begin with silence.
  static bool IsHeard() {
    for (int i = 0; i < 20; ++i)
      if (Listen() > 0) return true;
    return false;
  }

  SoundDevice device;
};

TEST_F(SoundTest, LoopAndEffectsAreHeardApart) {
  auto music = Sound::Load("bg_music_1"), spin = Sound::Load("wheel_spin");
  ASSERT_TRUE(music && spin);
  EXPECT_EQ(Listen(), 0);

  device.loop.SetSound(music);
  device.loop.Play();
  EXPECT_TRUE(IsHeard());
  device.loop.SetMuted(true);
  EXPECT_EQ(Listen(), 0);
  EXPECT_TRUE(device.loop.IsPlaying());
  device.loop.SetMuted(false);
  device.loop.Pause();
  EXPECT_FALSE(device.loop.IsPlaying());
  EXPECT_EQ(Listen(), 0);

  device.effects.Play(spin);
  spin = nullptr;  // what sounds stays
  device.SetPaused(true);
  device.SetPaused(false);
  EXPECT_TRUE(IsHeard());
  EXPECT_FALSE(device.loop.IsPlaying());
  device.effects.StopAll();
  EXPECT_EQ(Listen(), 0);
}

TEST_F(SoundTest, MusicGoesOnWithAnotherSpeaker) {
  device.loop.SetSound(Sound::Load("bg_music_1"));
  device.loop.Play();
  device.Reopen();
  EXPECT_TRUE(IsHeard());
}

TEST_F(SoundTest, NothingIsHeardFromTheBackground) {
  device.SetPaused(true);
  device.loop.SetSound(Sound::Load("bg_music_1"));
  device.loop.Play();
  device.Reopen();  // as when headphones are unplugged
  device.effects.Play(Sound::Load("wheel_spin"));
  EXPECT_EQ(Listen(), 0);
  device.SetPaused(false);
  EXPECT_TRUE(IsHeard());
}

TEST_F(SoundTest, ASoundThatFollowsItselfIsNoLouder) {
  for (int i = 0; i < 4; ++i) {
    StepFrame();
    device.effects.Play(Sound::Load("wheel_spin"));
    Listen();  // until the one before has faded
  }
  StepFrame();
  device.effects.Play(Sound::Load("end_lvl"));
  EXPECT_EQ(Mix_Playing(-1), 2) << "others go on";
}

TEST_F(SoundTest, DifferentSoundsTogetherAreAsLoudAsOne) {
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

TEST_F(SoundTest, AMissingSoundIsSilence) {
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
