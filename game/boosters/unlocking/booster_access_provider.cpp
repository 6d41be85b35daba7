#include "game/boosters/unlocking/booster_access_provider.hpp"

#include "engine/log/logger.hpp"
#include "game/player_data/api/mode_progress.hpp"

namespace game::boosters {
namespace {

std::string GetEventId(BoosterType booster) { return fmt::format("booster_unlocked_{}", EnumName(booster)); }

}  // namespace

const std::vector<BoosterAccessProvider::Rule>& BoosterAccessProvider::GetRules() const {
  if (_rules) return *_rules;
  _rules.emplace();
  if (!_config.GetModel().IsEnabled) return *_rules;
  for (Rule rule : _config.GetModel().ProgressionUnlockRules) {
    std::erase_if(rule.EpisodeSettings, [this](const level::EpisodeSettings& episode) {
      return _seasons.GetSeasonIndex(episode.GameModeType, episode.SeasonID) < 0;
    });
    if (!rule.EpisodeSettings.empty())
      _rules->push_back(std::move(rule));
    else
      Logger("BoosterAccessProvider").Warning("No level opens {0}: it stays open", EnumName(rule.BoosterType));
  }
  return *_rules;
}

const BoosterAccessProvider::Rule* BoosterAccessProvider::FindRule(BoosterType booster) const {
  const auto rule = std::ranges::find(GetRules(), booster, &Rule::BoosterType);
  return rule == GetRules().end() ? nullptr : &*rule;
}

bool BoosterAccessProvider::IsAccepted(BoosterType booster) const { return _events.IsCompleted(GetEventId(booster)); }

bool BoosterAccessProvider::CanExecute(BoosterType booster) const {
  const auto& config = _config.GetModel();
  if (!config.IsEnabled || _purchases.HasPurchased(booster) || IsAccepted(booster)) return true;
  const bool isWand = booster == BoosterType::Magic || booster == BoosterType::ExtraMagic;
  return isWand ? !config.InternalLocationUnlockRule.IsEnabled : !FindRule(booster);
}

std::optional<level::EpisodeSettings> BoosterAccessProvider::GetProgressUnlockCondition(BoosterType booster) const {
  const Rule* rule = FindRule(booster);
  return rule ? std::optional(rule->EpisodeSettings.front()) : std::nullopt;
}

bool BoosterAccessProvider::HasReached(const level::EpisodeSettings& wanted,
                                       const level::EpisodeSettings& level) const {
  if (wanted.GameModeType == level.GameModeType && wanted.SeasonID == level.SeasonID)
    return level.EpisodeNumber >= wanted.EpisodeNumber;
  const auto* progress = _modes.CreateGameModeFor(wanted.GameModeType)->GetModeProgress();
  return progress && progress->RecentEpisodeInSeason(wanted.SeasonID).value_or(0) > wanted.EpisodeNumber;
}

std::optional<BoosterType> BoosterAccessProvider::FindNew(const level::EpisodeSettings& level) const {
  if (level::HasClock(level.GameModeType)) return {};
  if (_closeUps.WasShown() && IsWandNew()) return BoosterType::Magic;
  for (auto& rule : GetRules())
    if (!IsAccepted(rule.BoosterType) &&
        std::ranges::any_of(rule.EpisodeSettings, [&](auto& wanted) { return HasReached(wanted, level); }))
      return rule.BoosterType;
  return {};
}

bool BoosterAccessProvider::IsWandNew() const {
  const auto& config = _config.GetModel();
  return config.IsEnabled && config.InternalLocationUnlockRule.IsEnabled && !IsAccepted(BoosterType::Magic);
}

void BoosterAccessProvider::OnUserAcceptBoosterUnlock(BoosterType booster) { _events.Complete(GetEventId(booster)); }

}  // namespace game::boosters
