#pragma once
#include "engine/container/container.hpp"
#include "game/assets/api/content.hpp"

namespace game::assets {

class ContentLoadStatusService final : public Implements<IContentLoadStatusService> {
 public:
  explicit ContentLoadStatusService(All<IContentStatusLoader> loaders) : _loaders(std::move(loaders)) {}

  Task<> UpdateContentLoadStatuses() override {
    std::vector<Task<>> updates;
    for (auto* loader : _loaders) updates.push_back(loader->UpdateLoadStatuses());
    return WhenAll(std::move(updates));
  }

 private:
  All<IContentStatusLoader> _loaders;
};

}  // namespace game::assets
