#pragma once
#include "engine/container/parameters.hpp"
#include "engine/input/input.hpp"
#include "game/collections/content/collectibles_content.hpp"
#include "game/collections/model/unlock_service.hpp"
#include "game/lobby/api/tabs.hpp"

namespace game::collections {

/// The collections' place in the lobby.
class CollectionsTab final : public Implements<lobby::ILobbyTab> {
 public:
  CollectionsTab(const AllCollectionsModel& collections, const CollectionsUnlockService& unlock,
                 CollectiblesContentLoader& content, Lazy<tutorials::IUnlockConditionTexts> conditions, Input& input)
      : _collections(collections), _unlock(unlock), _content(content), _conditions(conditions), _input(input) {}

  lobby::LobbyScreenType GetType() const override { return lobby::LobbyScreenType::Collections; }
  std::string_view GetIcon() const override { return "ui/collection-icon"; }
  std::string_view GetTitle() const override { return "collections_title"; }
  std::string_view GetScreen() const override { return "CollectionsScreenView"; }
  std::string GetLock() const override;
  bool IsMarked() const override;
  const assets::AssetLoadStatus* GetDownload() const override { return &_content.GetLoadStatus(); }
  /// Downloads the pictures that are missing. The player is free meanwhile: whoever has gone on to something else isn't
  /// led away from it.
  Task<bool> Prepare(Token token) override;

 private:
  const AllCollectionsModel& _collections;
  const CollectionsUnlockService& _unlock;
  CollectiblesContentLoader& _content;
  Lazy<tutorials::IUnlockConditionTexts> _conditions;
  Input& _input;

 public:
  Scope scope;
};

}  // namespace game::collections
