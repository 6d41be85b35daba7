#pragma once
#include "engine/render/sprite_renderer.hpp"
#include "engine/scene/object.hpp"
#include "game/game.hpp"

namespace game::level {

/// Shows pictures that follow each other, again and again. Without a sequence they come in their order; it says more:
///
///     0-7, 7:1.5, 3-5:4 (0.5), 0:forever
///
/// once through the first eight, the last of them for 1.5 seconds, in every other round 3 to 5 in turn for 4 seconds,
/// and then the first one for good.
class SpritesAnimator final : public Component {
 public:
  using Needs = Types<SpriteRenderer>;
  void OnEnabled() override;

 private:
  struct Item {
    int start = 0, end = 0;
    double duration = 0;  ///< once through at 0
    float chance = 1;
  };
  std::vector<Item> ReadSequence() const;
  void ShowFrame(int frame);
  Task<> Play(std::vector<Item> items);

  std::vector<Sprite> _frames;
  float _fps = 8;
  std::string _sequenceCode;
  BOOST_DESCRIBE_CLASS(SpritesAnimator, (), (), (), (_frames, _fps, _sequenceCode))
};

}  // namespace game::level
