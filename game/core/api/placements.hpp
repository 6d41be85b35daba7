#pragma once
#include "game/game.hpp"

/// The moments that messages name with their placement.
namespace game::core::placements {

inline constexpr std::string_view kDailyDaySelected = "msg_daily_day_selected";
inline constexpr std::string_view kDailyDayStarCollected = "msg_daily_day_star_collected";
inline constexpr std::string_view kDailyProgressBarStartCollected = "msg_daily_progress_bar_star_collected";
inline constexpr std::string_view kDailyLevelFinished = "msg_daily_levels_finished";

inline constexpr std::string_view kDailyFlightOfStar = "msg_daily_flight_of_star";
inline constexpr std::string_view kDailyChestProgress = "msg_daily_chest_progress";
inline constexpr std::string_view kDailyLevelFinishedStarShow = "msg_daily_level_finished_star_show";
inline constexpr std::string_view kDailyLevelFinishedShow = "msg_daily_level_finished_show";
inline constexpr std::string_view kBonusWheelTimerTick = "msg_bonus_wheel_timer_tick";
inline constexpr std::string_view kBonusWheelTimerOut = "msg_bonus_wheel_timer_out";
inline constexpr std::string_view kBonusWheelRewardGranted = "msg_bonus_wheel_reward_granted";
inline constexpr std::string_view kBonusWheelTimerInterrupt = "msg_bonus_wheel_timer_closed";
inline constexpr std::string_view kWheelOnSpin = "msg_wheel_on_spin";
inline constexpr std::string_view kWheelRewardGranted = "msg_wheel_reward_granted";
inline constexpr std::string_view kFreePresentOpen = "msg_free_present_open";
inline constexpr std::string_view kItemFoundWindowOpened = "msg_item_found_window_opened";
inline constexpr std::string_view kRewardEffect = "msg_reward_effect";
inline constexpr std::string_view kValuableAmountInteracted = "msg_valuable_amount_interacted";
inline constexpr std::string_view kCollectionRewardWindowOpened = "msg_collection_reward_window_opened";
inline constexpr std::string_view kCollectionCompleteEffect = "msg_collection_complete_effect";
inline constexpr std::string_view kCollectionItemAddEffect = "msg_collection_item_add";
inline constexpr std::string_view kCollectionUseStar = "msg_collection_use_star";

inline constexpr std::string_view kEpisodeRewardLayerShifted = "msg_episode_reward_layer_shifted";
inline constexpr std::string_view kEpisodeRewardChestOpened = "msg_episode_reward_chest_opened";
inline constexpr std::string_view kEpisodeRewardPointsEarned = "msg_episode_reward_score_earned";
inline constexpr std::string_view kEpisodeRewardProgressEarned = "msg_episode_reward_points_earned";
inline constexpr std::string_view kEpisodeRewardRankIncreasing = "msg_episode_reward_rank_increasing";
inline constexpr std::string_view kEpisodeRewardRewardGranted = "msg_episode_reward_reward_granted";
inline constexpr std::string_view kPremiumRewardShift = "msg_premium_reward_shift";
inline constexpr std::string_view kPremiumRewardGranted = "msg_premium_reward_granted";
inline constexpr std::string_view kEventRankingResult = "msg_event_completed";
inline constexpr std::string_view kEventStarLost = "msg_event_star_lost";
inline constexpr std::string_view kEventEpisodeCompleteSound = "msg_event_episode_complete_sound";
inline constexpr std::string_view kEventMultiplierValue = "msg_event_multiplier_value";

inline constexpr std::string_view kJourneyLaunch = "msg_journey_launch";
inline constexpr std::string_view kRegionUnlocked = "msg_journey_region_unlocked";
inline constexpr std::string_view kStopwatchReset = "msg_stopwatch_reset_request";

inline constexpr std::string_view kEpisodeCompletedSound = "msg_episode_completed_sound";
inline constexpr std::string_view kEpisodeCompleted = "msg_episode_completed";
inline constexpr std::string_view kEpisodeStarted = "msg_episode_started";
inline constexpr std::string_view kEpisodeAbandoned = "msg_episode_abandoned";
inline constexpr std::string_view kInternalLocationCompleted = "msg_internal_location_completed";
inline constexpr std::string_view kInteractionMissclick = "msg_interaction_missclick";
inline constexpr std::string_view kItemFound = "msg_item_found";
inline constexpr std::string_view kProducerInteracted = "msg_producer_interacted";
inline constexpr std::string_view kLobbyEntered = "msg_lobby_entered";
inline constexpr std::string_view kLobbyTabOpened = "msg_lobby_tab_opened";
inline constexpr std::string_view kSeasonLeafed = "msg_season_leafed";
inline constexpr std::string_view kSeasonOpened = "msg_season_opened";
inline constexpr std::string_view kSeasonClosed = "msg_season_closed";
inline constexpr std::string_view kPuzzleSolved = "msg_puzzle_completed";
inline constexpr std::string_view kValuableFound = "msg_valuable_item_found";

}  // namespace game::core::placements
