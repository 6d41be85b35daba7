#pragma once
#include "engine/async/property.hpp"
#include "engine/async/task.hpp"
#include "engine/scene/ref.hpp"
#include "game/data/api/season_episode.hpp"
#include "game/data/api/sheets.hpp"
#include "game/tutorials/api/feature_type.hpp"

namespace engine {
class Object;
}
namespace game::core {
struct LobbySceneStatePayload;
}
namespace game::level {
struct ITransformPoint;
}

namespace game::tutorials {

/// When a feature opens.
struct FeatureUnlockConfigData final : data::SheetData {
  static constexpr data::Sheet kSheet{"FeatureUnlockConfigData", "FeatureUnlockConfig"};
  std::string LocalizationKey;
  FeatureType Feature = FeatureType::Journey;
  data::SeasonEpisode UnlockCondition;
  bool IsEnabled = false;
  BOOST_DESCRIBE_CLASS(FeatureUnlockConfigData, (data::SheetData),
                       (LocalizationKey, Feature, UnlockCondition, IsEnabled), (), ())
};

/// Knows which features are open, and opens them.
struct IFeatureUnlockProvider {
  virtual ~IFeatureUnlockProvider() = default;
  virtual bool IsUnlocked(FeatureType feature) const = 0;
  /// All of them, or at least one; false for none.
  bool IsUnlocked(std::initializer_list<FeatureType> features) const {
    return features.size() > 0 && std::ranges::all_of(features, [this](auto feature) { return IsUnlocked(feature); });
  }
  bool IsUnlockedAny(std::initializer_list<FeatureType> features) const {
    return std::ranges::any_of(features, [this](auto feature) { return IsUnlocked(feature); });
  }
  virtual std::optional<data::SeasonEpisode> GetUnlockCondition(FeatureType feature) const = 0;
  virtual void TryUnlockAllFeatures() = 0;
  /// Those that may open there.
  virtual void TryUnlockAllFeaturesFromLobby() = 0;
};

/// Tells the player what opens something.
struct IUnlockConditionTexts {
  virtual ~IUnlockConditionTexts() = default;
  /// "Play level 4 of Countryside".
  virtual std::string GetText(const data::SeasonEpisode& condition) const = 0;
  /// Also for a feature that no table knows.
  virtual std::string GetText(FeatureType feature) const = 0;
};

/// Shows the tutorial of a feature that has just opened.
struct IFeatureUnlockTutorialLauncher {
  virtual ~IFeatureUnlockTutorialLauncher() = default;
  virtual Task<> TryShowTutorialFeatureUnlock(std::shared_ptr<const core::LobbySceneStatePayload> payload,
                                              Token token = {}) = 0;
};

/// Whether one waits in the lobby; one that can't run any more is forgotten.
struct IFeatureTutorialAccessChecker {
  virtual ~IFeatureTutorialAccessChecker() = default;
  virtual std::optional<FeatureType> CheckAvailabilityAndClearOnDisabled() = 0;
};

/// The tutorials within levels.
struct ITutorialEvents {
  virtual ~ITutorialEvents() = default;
  virtual bool IsTutorialActive() const = 0;
  virtual const Signal<>& OnTutorialStart() const = 0;
  virtual const Signal<>& OnTutorialFinish() const = 0;
};

/// Whether the player has yet to play the very first level.
struct ITutorialController {
  virtual ~ITutorialController() = default;
  virtual bool NeedStaticItemsTutorial() const = 0;
};

/// The hand that shows what to do. There is one at a time.
struct IHandTutorialFactory {
  virtual ~IHandTutorialFactory() = default;
  virtual Ref<Object> CreateEndlessTapHandAndFollow(level::ITransformPoint& at, Object& parent) = 0;
  /// Drags from the first point over all others, again and again.
  virtual Ref<Object> CreateHandAtAndMoveByPath(std::vector<level::ITransformPoint*> path, Object& parent) = 0;
  virtual void DestroyHand() = 0;
};

}  // namespace game::tutorials
