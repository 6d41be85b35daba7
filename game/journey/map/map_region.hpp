#pragma once
#include "engine/async/property.hpp"
#include "engine/draw/sprite.hpp"
#include "engine/scene/component.hpp"
#include "game/journey/api/layout.hpp"

namespace game::journey {

/// A region as the player sees it: ground, what stands on it, what moves. Its pictures stay in memory as long as it.
class MapRegion final : public Component {
 public:
  /// Over as many frames as it takes.
  Task<> Build(const RegionContentConfig& layout, int index);
  const Property<bool>& IsBuilt() const { return _isBuilt; }
  const RegionContentConfig& GetLayout() const { return *_layout; }

  /// At a place of the layout, sorted by its foot. Null for an unknown template, which is logged.
  Object* Place(const DecorViewData& view);

 private:
  void AddSprite(const DecorViewData& view, Sprite sprite);

  const RegionContentConfig* _layout = nullptr;
  std::shared_ptr<const Atlas> _pictures;
  Property<bool> _isBuilt;
};

}  // namespace game::journey
