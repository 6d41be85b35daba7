#include <SDL_mixer.h>
#include <gtest/gtest.h>

#include "engine/files/content.hpp"
#include "game/platform/audio/audio_services.hpp"
#include "tests/support/temporary_folder.hpp"

namespace game::platform {
namespace {

struct Player {
  explicit Player(const std::filesystem::path& path) : folder(path) { audio.Initialize(); }
  DataFolder folder;
  Preferences preferences{folder};
  SoundDevice device;
  PlayerAudioSettingsProvider settings{preferences};
  AudioService audio{device, settings};
};

TEST(Audio, AMelodyGoesOnUntilItIsPaused) {
  TemporaryFolder folder;
  Player player(folder.GetPath());
  player.audio.PlayAmbient("bg_music_1");
  EXPECT_TRUE(player.device.loop.IsPlaying());
  player.settings.ChangeStateInProgress(AudioSettingType::Music, false);
  EXPECT_FALSE(player.device.loop.IsPlaying());
  player.audio.PlayAmbient("bg_music_lobby");
  EXPECT_FALSE(player.device.loop.IsPlaying());
  player.settings.ChangeStateInProgress(AudioSettingType::Music, true);
  EXPECT_TRUE(player.device.loop.IsPlaying());
}

TEST(Audio, OnlyTheSwitchForMusicBringsAPausedMelodyBack) {
  TemporaryFolder folder;
  Player player(folder.GetPath());
  player.audio.PlayAmbient("bg_music_1");
  player.audio.PauseAmbient();
  for (auto type : {AudioSettingType::Sound, AudioSettingType::Haptic, AudioSettingType::Music}) {
    player.settings.ChangeStateInProgress(type, false);
    player.settings.ChangeStateInProgress(type, true);
    EXPECT_EQ(player.device.loop.IsPlaying(), type == AudioSettingType::Music) << EnumName(type);
  }
}

TEST(Audio, RemembersTheSwitches) {
  TemporaryFolder folder;
  {
    Player player(folder.GetPath());
    EXPECT_FALSE(player.preferences.Has("PlayerAudioSettings"));
    player.settings.ChangeStateInProgress(AudioSettingType::Haptic, false);
    EXPECT_EQ(player.preferences.GetText("PlayerAudioSettings"),
              R"({"_isSound":true,"_isMusic":true,"_isHaptic":false})");
  }
  Player player(folder.GetPath());
  EXPECT_TRUE(player.settings.IsOnBySavedProgress(AudioSettingType::Sound));
  EXPECT_FALSE(player.settings.IsOnBySavedProgress(AudioSettingType::Haptic));
}

// ---- what there is to hear

struct Loudness {
  /// Decibels of the loudest moment, where 0 is all that there is.
  double moment = 0;
  bool isClipped = false;
};

Loudness Measure(const std::filesystem::path& file) {
  const std::unique_ptr<Mix_Chunk, decltype(&Mix_FreeChunk)> sound(Mix_LoadWAV(file.c_str()), Mix_FreeChunk);
  if (!sound) throw std::runtime_error(file.string() + " can't be read");
  const std::span samples(reinterpret_cast<const Sint16*>(sound->abuf), sound->alen / sizeof(Sint16));
  constexpr std::size_t kMoment = 16384;  // a fifth of a second, in stereo
  Loudness loudness;
  double loudest = 0;
  for (std::size_t start = 0; start < samples.size(); start += kMoment) {
    double power = 0;
    for (const double sample : samples.subspan(start, std::min(kMoment, samples.size() - start))) {
      power += sample * sample;
      loudness.isClipped |= std::abs(sample) > 32700;
    }
    loudest = std::max(loudest, power / kMoment);
  }
  loudness.moment = 10 * std::log10(loudest / 32768 / 32768);
  return loudness;
}

TEST(Sounds, AreAboutEquallyLoudAndTakeLittleRoom) {
  const SoundDevice device;  // reads them
  std::map<std::filesystem::path, std::uintmax_t> sizes;
  for (auto& file : std::filesystem::recursive_directory_iterator(GetContentFolder())) {
    const std::string type = file.path().extension();
    if (type != ".ogg" && type != ".flac") continue;
    sizes[file.path().parent_path()] += file.file_size();
    const Loudness loudness = Measure(file);
    EXPECT_FALSE(loudness.isClipped) << file;
    EXPECT_NEAR(loudness.moment, -20, 9) << file;
  }
  const std::uintmax_t installed = std::exchange(sizes[GetContentFolder() / "sounds"], 0);
  EXPECT_GT(installed, 1'000'000u);
  EXPECT_LT(installed, 4'000'000u);
  for (auto& [folder, bytes] : sizes) EXPECT_LT(bytes, 1'000'000u) << folder << " comes over the network";
}

}  // namespace
}  // namespace game::platform
