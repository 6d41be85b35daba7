#pragma once
#include "game/assets/api/assets_provider.hpp"
#include "game/level/api/warmup_cache.hpp"

namespace game::level {

class WarmupCache final : public Implements<IWarmupCache, assets::IAssetsHolder> {
 public:
  explicit WarmupCache(assets::IAssetsProvider& assets) : _assets(assets) {}

  Task<> Preload(std::vector<assets::LoadRequest> requests) override;
  void TryReleaseUnused() override;
  void TryReleaseAll() override { _assets.TryReleaseAll(*this); }

 private:
  assets::IAssetsProvider& _assets;
  std::vector<assets::LoadRequest> _new, _old;

 public:
  Scope scope;
};

}  // namespace game::level
