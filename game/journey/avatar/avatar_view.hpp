#pragma once
#include "engine/async/task.hpp"
#include "engine/motion/tween.hpp"
#include "engine/render/material.hpp"
#include "engine/render/sprite_renderer.hpp"
#include "engine/scene/reference_fields.hpp"
#include "game/characters/api/character_view.hpp"
#include "game/ui/api/message_bubble.hpp"

namespace game::journey {

/// A character that stands on the map, walks there, and vanishes in one place to appear in another.
class AvatarView final : public Component {
 public:
  using Needs = Types<SortingGroup>;
  void OnCreated() override;
  void OnUpdate() override;

  characters::ICharacterView& GetCharacter() const { return *_character; }
  Vec2 GetPosition() const { return GetTransform().GetPosition(); }

  void StandAt(Vec2 position);
  void LookAt(Vec2 position);
  /// Fades out, and in again at the other place, in a puff. Whoever drops the task sees all of the figure at once.
  Task<> TeleportTo(Vec2 position, Vec2 lookAt, float vanishSeconds, float appearSeconds);
  /// To and fro on a way, from one of its points on, as long as the task is kept.
  Task<> Walk(std::vector<Vec2> points, std::size_t start);
  /// Puts on in a puff what the player's character wears now.
  void ChangeClothes();

 private:
  Tween FadeTo(float alpha, float seconds);
  void Puff();

  /// Says whose figure it is, while that strolls about.
  Ref<ui::IMessageBubbleView> _name;
  BOOST_DESCRIBE_CLASS(AvatarView, (), (), (), (_name))

  Ref<characters::ICharacterView> _character;
  std::shared_ptr<Material> _material = std::make_shared<Material>();
};

}  // namespace game::journey
