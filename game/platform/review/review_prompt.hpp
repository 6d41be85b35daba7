#pragma once
#include "engine/container/message_broker.hpp"
#include "game/boosters/api/messages.hpp"
#include "game/core/api/build_settings.hpp"
#include "game/core/api/clocks.hpp"
#include "game/level/api/messages.hpp"
#include "game/player_data/api/feature_models.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/ui/api/quiet_moment.hpp"
#include "game/ui/api/window_service.hpp"
#include "services/review/review.hpp"

namespace game::platform {

/// Asks how the player likes the game.
struct UIWindowReviewPrompt {
  static constexpr std::string_view kName = "UIWindowReviewPrompt";
  struct Payload {
    std::function<void()> OnShown, LaunchNativeReviewPrompt;
  };
};

/// Never in the first half hour of play, at most five times, and no more after two visits to the store. Developers
/// don't wait so long.
bool IsPromptMoment(const player_data::ReviewPromptUserModel& asked, double secondsInGame, bool isForDevelopers);

/// Opens that window when something nice has happened and the player can be interrupted.
class ReviewPrompt final : public MessageReceiver<level::MessageEpisodeCompleted, level::MessageItemFound,
                                                  boosters::MessageCoinStack, level::MessageValuableCollected> {
 public:
  ReviewPrompt(MessageBroker& broker, player_data::IUserDataProvider<player_data::ReviewPromptUserModel>& asked,
               player_data::ISaveTriggerProvider& saving, core::IGameTimeService& time,
               const core::BuildSettings& settings, ui::IQuietMoment& quiet, ui::IWindowsService& windows,
               IReview& review)
      : MessageReceiver(broker),
        _asked(asked),
        _saving(saving),
        _time(time),
        _settings(settings),
        _quiet(quiet),
        _windows(windows),
        _review(review) {}

  void OnReceive(const level::MessageEpisodeCompleted&) override { _hasWon = true; }
  void OnReceive(const level::MessageItemFound& message) override;
  void OnReceive(const boosters::MessageCoinStack&) override { TryAsk(); }
  void OnReceive(const level::MessageValuableCollected& message) override;
  /// Whatever the player has been asked already.
  Task<> Ask();

 private:
  void TryAsk();
  Task<> AskWhenQuiet();
  Task<> LaunchNativePrompt();

  player_data::IUserDataProvider<player_data::ReviewPromptUserModel>& _asked;
  player_data::ISaveTriggerProvider& _saving;
  core::IGameTimeService& _time;
  const core::BuildSettings& _settings;
  ui::IQuietMoment& _quiet;
  ui::IWindowsService& _windows;
  IReview& _review;
  bool _hasWon = false;
  Scope _asking;

 public:
  Scope scope;
};

}  // namespace game::platform
