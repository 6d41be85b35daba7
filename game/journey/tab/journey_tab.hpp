#pragma once
#include "engine/container/parameters.hpp"
#include "game/journey/api/journey.hpp"
#include "game/journey/quests/quest_book.hpp"
#include "game/lobby/api/tabs.hpp"
#include "game/tutorials/api/tutorials.hpp"

namespace game::journey {

/// The lobby's way to the map.
class JourneyTab final : public Implements<lobby::ILobbyTab> {
 public:
  JourneyTab(INextRegionProvider& regions, tutorials::IFeatureUnlockProvider& features,
             tutorials::IUnlockConditionTexts& conditions, const QuestBook& quests)
      : _regions(regions), _features(features), _conditions(conditions), _quests(quests) {}

  lobby::LobbyScreenType GetType() const override { return lobby::LobbyScreenType::Journey; }
  std::string_view GetTitle() const override { return "journey_tab"; }
  std::string_view GetScreen() const override { return "JourneyScreen"; }
  std::string_view GetIcon() const override { return "ui/map-icon"; }
  std::string GetLock() const override {
    const auto feature = tutorials::FeatureType::Journey;
    return _features.IsUnlocked(feature) ? std::string() : _conditions.GetText(feature);
  }
  bool IsMarked() const override { return _quests.HasQuestToTake(); }
  Task<bool> Prepare(Token token = {}) override;

 private:
  INextRegionProvider& _regions;
  tutorials::IFeatureUnlockProvider& _features;
  tutorials::IUnlockConditionTexts& _conditions;
  const QuestBook& _quests;

 public:
  Scope scope;
};

}  // namespace game::journey
