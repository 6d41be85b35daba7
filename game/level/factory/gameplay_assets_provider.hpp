#pragma once
#include "engine/assets/assets.hpp"
#include "game/game.hpp"

namespace game::level {

/// Loads what belongs to single levels. It stays loaded until it is released.
struct IGameplayAssetsProvider {
  virtual ~IGameplayAssetsProvider() = default;
  /// The template with this name, with everything that it shows. Throws if there is none.
  virtual Task<Object*> LoadTemplateAsync(std::string address) = 0;
  /// The clean picture of an item.
  virtual Task<Sprite> LoadSpriteAsync(std::string address) = 0;
  /// What was never loaded is ignored.
  virtual void Release(const std::string& address) = 0;
  virtual void CleanUp() = 0;
};

class GameplayAssetsProvider final : public Implements<IGameplayAssetsProvider> {
 public:
  explicit GameplayAssetsProvider(Assets& assets) : _assets(assets) {}

  Task<Object*> LoadTemplateAsync(std::string address) override;
  Task<Sprite> LoadSpriteAsync(std::string address) override;
  void Release(const std::string& address) override;
  void CleanUp() override;

 private:
  /// The asset with this id, loaded once.
  Task<AssetHandle> Load(std::string address, AssetKind kind, std::string id);

  Assets& _assets;
  struct Loading {
    std::string id;
    Task<AssetHandle> task;
  };
  std::map<std::string, Loading> _loads;  // by address

 public:
  Scope scope;
};

}  // namespace game::level
