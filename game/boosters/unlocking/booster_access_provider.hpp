#pragma once
#include "game/boosters/api/boosters.hpp"
#include "game/boosters/unlocking/booster_purchase_listener.hpp"
#include "game/core/api/episode_settings.hpp"
#include "game/data/api/remote_configuration.hpp"
#include "game/data/api/seasons.hpp"
#include "game/level/api/game_mode.hpp"
#include "game/tutorials/api/close_up_lesson.hpp"
#include "game/tutorials/api/one_time_events.hpp"

namespace game::boosters {

/// When boosters open. A booster that no rule names is always open.
struct BoosterUnlockRemoteConfig : data::StatusCachedRemoteModel {
  static constexpr std::string_view kKey = "booster_unlock_rules";

  /// At the start of any of these levels.
  struct ProgressionBoosterUnlockRule {
    boosters::BoosterType BoosterType = {};
    std::vector<level::EpisodeSettings> EpisodeSettings;
    BOOST_DESCRIBE_CLASS(ProgressionBoosterUnlockRule, (), (BoosterType, EpisodeSettings), (), ())
  };
  /// Both wands are closed until something opens them: the first close-up, or a rule of their own.
  struct InternalLocationBoosterUnlockRule {
    bool IsEnabled = false;
    BOOST_DESCRIBE_CLASS(InternalLocationBoosterUnlockRule, (), (IsEnabled), (), ())
  };

  std::vector<ProgressionBoosterUnlockRule> ProgressionUnlockRules;
  InternalLocationBoosterUnlockRule InternalLocationUnlockRule;
  BOOST_DESCRIBE_CLASS(BoosterUnlockRemoteConfig, (data::StatusCachedRemoteModel),
                       (ProgressionUnlockRules, InternalLocationUnlockRule), (), ())
};

/// Knows which boosters the player may use yet. Each opens when the player has taken note of it.
class BoosterAccessProvider final : public Implements<IBoosterNews> {
 public:
  using Rule = BoosterUnlockRemoteConfig::ProgressionBoosterUnlockRule;

  BoosterAccessProvider(const data::IRemoteModelProvider<BoosterUnlockRemoteConfig>& config,
                        tutorials::IOneTimeEventsProvider& events, const BoosterPurchaseListener& purchases,
                        const data::ISeasonConfigsProvider& seasons, level::IGameModesFactory& modes,
                        const tutorials::ITutorialPuzzlesIsFinishedProvider& closeUps)
      : _config(config),
        _events(events),
        _purchases(purchases),
        _seasons(seasons),
        _modes(modes),
        _closeUps(closeUps) {}

  bool CanExecute(BoosterType booster) const;
  /// The level that opens it.
  std::optional<level::EpisodeSettings> GetProgressUnlockCondition(BoosterType booster) const;
  /// What the player is to hear of in a level that begins: the first booster that should be open by now.
  std::optional<BoosterType> FindNew(const level::EpisodeSettings& level) const;
  bool HasNewBooster(const level::EpisodeSettings& level) const override { return FindNew(level).has_value(); }

  /// The wand comes with the first close-up, and has yet to be presented.
  bool IsWandNew() const;

  void OnUserAcceptBoosterUnlock(BoosterType booster);

 private:
  /// Those that can be met.
  const std::vector<Rule>& GetRules() const;
  const Rule* FindRule(BoosterType booster) const;
  bool IsAccepted(BoosterType booster) const;
  bool HasReached(const level::EpisodeSettings& wanted, const level::EpisodeSettings& level) const;

  const data::IRemoteModelProvider<BoosterUnlockRemoteConfig>& _config;
  tutorials::IOneTimeEventsProvider& _events;
  const BoosterPurchaseListener& _purchases;
  const data::ISeasonConfigsProvider& _seasons;
  level::IGameModesFactory& _modes;
  const tutorials::ITutorialPuzzlesIsFinishedProvider& _closeUps;
  mutable std::optional<std::vector<Rule>> _rules;
};

}  // namespace game::boosters
