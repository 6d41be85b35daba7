#pragma once
#include "engine/container/implements.hpp"
#include "game/level/api/hidden_object.hpp"

namespace game::analytics {

/// A thing that the player has found.
struct FoundVase final : Implements<level::IHiddenObject> {
  Transform& GetTransform() const override { throw std::logic_error("nowhere"); }
  Vec2 GetPositionCenter() const override { return {}; }
  const std::string& GetID() const override { return id; }
  int GetIndexOnMap() const override { return 12; }
  const data::HiddenObjectConfig& GetHiddenObjectConfig() const override { return config; }
  Sprite GetSprite() const override { return {}; }
  Vec2 GetSpriteLossyScale() const override { return {}; }
  bool IsFound() const override { return true; }
  bool IsInsideProducer() const override { return false; }
  bool IsInsideLocation() const override { return isInside; }
  level::IMarkedWithHintBehaviour& GetMarkedWithHintBehaviour() const override { throw std::logic_error("no mark"); }
  void HideImmediately() override {}
  void ShowImmediately() override {}
  void AnimateShow() override {}
  void ForceFind() override {}
  void FindWithMagnet() override {}
  const Signal<level::IHiddenObject&>& Found() const override { return found; }
  const Signal<>& Tapped() const override { return tapped; }

  std::string id = "vase";
  data::HiddenObjectConfig config;
  bool isInside = false;
  Signal<level::IHiddenObject&> found;
  Signal<> tapped;
};

}  // namespace game::analytics
