#include <gtest/gtest.h>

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

}  // namespace
}  // namespace game::platform
