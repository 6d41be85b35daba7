#pragma once
#include "engine/container/parameters.hpp"
#include "engine/files/preferences.hpp"
#include "game/ads/api/ads.hpp"
#include "game/ads/interstitials/interstitial_models.hpp"
#include "game/core/api/game_state_machine.hpp"
#include "game/data/api/localization_key.hpp"
#include "game/data/api/remote_configuration.hpp"
#include "game/journey/api/journey.hpp"
#include "game/level/api/game_factory.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::ads {

/// Says that an ad comes, and what the player can have in place of it.
struct UIWindowInterstitialInterrupt {
  static constexpr std::string_view kName = "UIWindowInterstitialInterrupt";
  struct Payload {
    std::string Title;
    data::LocalizationKey Content;
    /// For a video. Null offers nothing.
    std::shared_ptr<const data::IReward> Reward;
    /// True once the player goes on to the ad.
    std::shared_ptr<bool> Continues = std::make_shared<bool>(false);
  };
};

/// A short break where an ad would be.
struct UIWindowOfflineAds {
  static constexpr std::string_view kName = "UIWindowOfflineAds";
  /// The seconds that it lasts.
  using Payload = float;
};

/// What the player sees before an ad that comes by itself.
class Interrupt final {
 public:
  Interrupt(ui::IWindowsService& windows, const core::ICurrentGameStateProvider& states,
            Lazy<level::IGameFactory> levels, const journey::IKeysProgressUserModelController& keys,
            const IAdsAccessModelProvider& access, Preferences& preferences,
            const data::IRemoteModelProvider<ConfigurationRemoteModel>& configuration,
            const data::IRemoteModelProvider<RewardRemoteModel>& rewards,
            const data::IRemoteModelProvider<ConfigurationTemporaryNoAdsRemoteModel>& freeTime)
      : _windows(windows),
        _states(states),
        _levels(levels),
        _keys(keys),
        _access(access),
        _preferences(preferences),
        _configuration(configuration),
        _rewards(rewards),
        _freeTime(freeTime) {}

  /// True if the player goes on to the ad; false if they took something else, or have left.
  Task<bool> Ask();

 private:
  UIWindowInterstitialInterrupt::Payload GetWordsOfLevel() const;
  UIWindowInterstitialInterrupt::Payload GetWordsOfMap() const;
  std::shared_ptr<const data::IReward> GetReward() const;

  ui::IWindowsService& _windows;
  const core::ICurrentGameStateProvider& _states;
  Lazy<level::IGameFactory> _levels;
  const journey::IKeysProgressUserModelController& _keys;
  const IAdsAccessModelProvider& _access;
  Preferences& _preferences;
  const data::IRemoteModelProvider<ConfigurationRemoteModel>& _configuration;
  const data::IRemoteModelProvider<RewardRemoteModel>& _rewards;
  const data::IRemoteModelProvider<ConfigurationTemporaryNoAdsRemoteModel>& _freeTime;

 public:
  Scope scope;
};

}  // namespace game::ads
