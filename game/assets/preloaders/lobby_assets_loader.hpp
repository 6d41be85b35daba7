#pragma once
#include "engine/container/container.hpp"
#include "game/assets/api/assets_provider.hpp"
#include "game/assets/api/preloaders.hpp"
#include "game/characters/api/characters.hpp"
#include "game/collections/api/collections.hpp"
#include "game/events/api/events.hpp"
#include "game/lobby/api/seasons.hpp"
#include "game/tutorials/api/tutorials.hpp"
#include "game/ui/api/window_loaders.hpp"

namespace game::assets {

class LobbyAssetsLoader final : public Implements<ILobbyAssetsLoader, IAssetsHolder> {
 public:
  LobbyAssetsLoader(IAssetsProvider& assets, ui::ILobbyWindowsLoader& windows,
                    lobby::ISeasonPreviewSpriteProvider& previews,
                    Optional<collections::ILobbyAssetsLoader> collections,
                    Optional<characters::ICharactersDetailGroupAssetsProvider> characters,
                    Optional<tutorials::IFeatureUnlockProvider> features,
                    Optional<collections::IFeatureContentLoaderProvider> contents,
                    Optional<events::ICurrentEventLaunchAvailability> event)
      : _assets(assets),
        _windows(windows),
        _previews(previews),
        _collections(collections),
        _characters(characters),
        _features(features),
        _contents(contents),
        _event(event) {}

  Task<> PreloadAssets(std::shared_ptr<const core::LobbySceneStatePayload> payload) override;
  void ReleaseAll() override;

 private:
  std::vector<LoadRequest> GetRequests() const;
  bool HasCollections() const;
  collections::IFeatureContentLoader* FindContent(tutorials::FeatureType feature) const;

  IAssetsProvider& _assets;
  ui::ILobbyWindowsLoader& _windows;
  lobby::ISeasonPreviewSpriteProvider& _previews;
  Optional<collections::ILobbyAssetsLoader> _collections;
  Optional<characters::ICharactersDetailGroupAssetsProvider> _characters;
  Optional<tutorials::IFeatureUnlockProvider> _features;
  Optional<collections::IFeatureContentLoaderProvider> _contents;
  Optional<events::ICurrentEventLaunchAvailability> _event;

 public:
  Scope scope;
};

}  // namespace game::assets
