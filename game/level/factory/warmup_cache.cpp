#include "game/level/factory/warmup_cache.hpp"

namespace game::level {

Task<> WarmupCache::Preload(std::vector<assets::LoadRequest> requests) {
  for (auto& request : std::exchange(_new, std::move(requests)))
    if (std::ranges::count(_old, request) == 0) _old.push_back(std::move(request));
  return _assets.PreloadAssetsAsync(*this, _new);
}

void WarmupCache::TryReleaseUnused() {
  std::erase_if(_old, [this](const assets::LoadRequest& request) {
    return std::ranges::count(_new, request) > 0 || _assets.TryRelease(*this, request);
  });
}

}  // namespace game::level
