#include <gtest/gtest.h>

#include "game/daily/levels/day_star_sound.hpp"
#include "game/events/level/multiplier_sound.hpp"
#include "game/level/sounds/sound_binders.hpp"

namespace game::level {
namespace {

/// Notes what it is told to play.
struct NotedAudio final : Implements<platform::IAudioEvents> {
  void PlayOneShot(std::string_view clip, float) override { played += fmt::format("{} ", clip); }
  void StopOneShot() override { played += "stop "; }
  void PlayAmbient(std::string_view clip) override { played += fmt::format("({}) ", clip); }
  void PauseAmbient() override { played += "(pause) "; }
  std::string Take() { return std::exchange(played, {}); }
  std::string played;
};

struct Button final : Implements<core::IMessageActionButton> {
  std::string GetPlacement() const override { return "ShopButton"; }
};

TEST(Sounds, AnswerMessages) {
  MessageBroker broker;
  NotedAudio audio;
  GameStateMessageSoundBinder states(broker, audio);
  GameMessageSoundBinder moments(broker, audio);
  states.Initialize();
  moments.Initialize();
  events::MultiplierSound multiplier(broker, audio);
  multiplier.Initialize();
  daily::DayStarSound days(broker, audio);
  days.Initialize();

  EpisodeSettings episode(GameModeType::Classic, "countryside", 1);
  broker.Publish(MessageEpisodeStartedSound(episode));
  EXPECT_EQ(audio.Take(), "(pause) (bg_music_1) ");
  broker.Publish(MessageItemFoundSound(episode));
  EXPECT_EQ(audio.Take(), "right_tap ");
  episode.GameModeType = GameModeType::Daily;
  broker.Publish(MessageItemFoundSound(episode));
  EXPECT_EQ(audio.Take(), "daily_correct ");
  broker.Publish(MessageEpisodeCompletedSound());
  EXPECT_EQ(audio.Take(), "end_lvl (pause) ");
  broker.Publish(Button());
  EXPECT_EQ(audio.Take(), "tap ");
  broker.Publish(core::MessagePlacement("msg_bonus_wheel_timer_closed"));
  EXPECT_EQ(audio.Take(), "stop ");
  broker.Publish(core::MessagePlacement("msg_lobby_entered"));
  EXPECT_EQ(audio.Take(), "(pause) (bg_music_lobby) ");
  broker.Publish(core::MessagePlacement("msg_interaction_missclick"));
  EXPECT_EQ(audio.Take(), "wrong_tap ");
  broker.Publish(events::MessageEventMultiplierValueIncreased(3));
  EXPECT_EQ(audio.Take(), "combo3 ");
  broker.Publish(daily::DayStarCollectMessage(false));
  broker.Publish(daily::DayStarCollectMessage(true));
  EXPECT_EQ(audio.Take(), "daily_day_star_collected daily_all_day_stars_collected ");
  broker.Publish(core::MessagePlacement("msg_event_multiplier_value"));
  EXPECT_EQ(audio.Take(), "");
}

}  // namespace
}  // namespace game::level
