#pragma once
#include "engine/texts/localization_provider.hpp"
#include "game/collections/content/feature_content.hpp"
#include "game/collections/model/unlock_service.hpp"
#include "game/lobby/api/tabs.hpp"
#include "game/ui/api/common_windows.hpp"

namespace game::collections {

/// The collections' place in the lobby.
class CollectionsTab final : public Implements<lobby::ILobbyTab> {
 public:
  CollectionsTab(const AllCollectionsModel& collections, const CollectionsUnlockService& unlock,
                 CollectiblesContentLoader& content, const data::ISeasonConfigsProvider& seasons,
                 Lazy<ILocalizationProvider> texts, ui::IWaitingScreenService& waiting,
                 Optional<tutorials::IFeatureUnlockProvider> features)
      : _collections(collections),
        _unlock(unlock),
        _content(content),
        _seasons(seasons),
        _texts(texts),
        _waiting(waiting),
        _features(features) {}

  lobby::LobbyScreenType GetType() const override { return lobby::LobbyScreenType::Collections; }
  std::string_view GetIcon() const override { return "ui/collection-icon"; }
  std::string_view GetTitle() const override { return "collections_title"; }
  std::string_view GetScreen() const override { return "CollectionsScreenView"; }
  std::string GetLock() const override;
  bool IsMarked() const override;
  /// Downloads the pictures that are missing.
  Task<bool> Prepare(Token token) override;

 private:
  const AllCollectionsModel& _collections;
  const CollectionsUnlockService& _unlock;
  CollectiblesContentLoader& _content;
  const data::ISeasonConfigsProvider& _seasons;
  Lazy<ILocalizationProvider> _texts;
  ui::IWaitingScreenService& _waiting;
  Optional<tutorials::IFeatureUnlockProvider> _features;

 public:
  Scope scope;
};

}  // namespace game::collections
