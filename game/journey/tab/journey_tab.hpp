#pragma once
#include "engine/container/parameters.hpp"
#include "game/journey/api/journey.hpp"
#include "game/journey/quests/quest_book.hpp"
#include "game/lobby/api/tabs.hpp"
#include "game/tutorials/api/tutorials.hpp"

namespace game::journey {

/// The lobby's way to the map. Whoever has been there comes in, also when the feature has another condition now.
class JourneyTab final : public Implements<lobby::ILobbyTab> {
 public:
  JourneyTab(INextRegionProvider& regions, player_data::IUserDataProvider<JourneyModeProgress>& progress,
             tutorials::IFeatureUnlockProvider& features, tutorials::IUnlockConditionTexts& conditions,
             const QuestBook& quests)
      : _regions(regions), _progress(progress), _features(features), _conditions(conditions), _quests(quests) {}

  lobby::LobbyScreenType GetType() const override { return lobby::LobbyScreenType::Journey; }
  std::string_view GetTitle() const override { return "journey_tab"; }
  std::string_view GetScreen() const override { return "JourneyScreen"; }
  std::string_view GetIcon() const override { return "ui/map-icon"; }
  std::string GetLock() const override {
    const auto feature = tutorials::FeatureType::Journey;
    const bool isOpen = !_progress.GetData().MapUserModel.RegionUserModels.empty() || _features.IsUnlocked(feature);
    return isOpen ? std::string() : _conditions.GetText(feature);
  }
  bool IsMarked() const override { return _quests.HasQuestToTake(); }
  Task<bool> Prepare(Token token = {}) override;

 private:
  INextRegionProvider& _regions;
  player_data::IUserDataProvider<JourneyModeProgress>& _progress;
  tutorials::IFeatureUnlockProvider& _features;
  tutorials::IUnlockConditionTexts& _conditions;
  const QuestBook& _quests;

 public:
  Scope scope;
};

}  // namespace game::journey
