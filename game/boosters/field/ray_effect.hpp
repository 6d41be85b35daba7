#pragma once
#include "engine/render/sprite_renderer.hpp"
#include "engine/scene/reference_fields.hpp"
#include "game/boosters/api/boosters.hpp"
#include "game/level/api/hidden_object.hpp"

namespace game::boosters {

/// The thing's pictures again, in front of whatever covers them: some are painted in several.
class RayEffect final : public Extends<Component, IRayEffect> {
 public:
  void Setup(const level::IHiddenObject& thing) override;
  void SetupAt(const level::ITransformPoint& place) override;
  void OnLateUpdate() override { Follow(); }

 private:
  /// What has just come out of something else, or is pulled away, still moves.
  void Follow();

  /// The first one is copied for each picture, and shows none itself.
  Ref<SpriteRenderer> _picture, _glow;
  BOOST_DESCRIBE_CLASS(RayEffect, (), (), (), (_picture, _glow))

  /// Pictures of the thing, each with its copy.
  std::vector<std::pair<Ref<SpriteRenderer>, Ref<SpriteRenderer>>> _lit;
};

}  // namespace game::boosters
