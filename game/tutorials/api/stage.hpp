#pragma once
#include "engine/math/vec.hpp"
#include "engine/scene/ref.hpp"
#include "game/game.hpp"

namespace engine {
class Object;
}

namespace game::tutorials {

/// Shows the player one thing at a time: a dark picture, of which only that is lifted, with words and a hand. The
/// component "TutorialStage" of a scene's HUD. A tutorial counts as active while it is dark (`ITutorialEvents`).
struct ITutorialStage {
  virtual ~ITutorialStage() = default;

  /// What a call has shown, until it goes or `Hide` is called.
  class [[nodiscard]] Shown {
   public:
    Shown() = default;
    explicit Shown(std::function<void()> hide) : _hide(std::move(hide)) {}
    Shown(Shown&& other) noexcept : _hide(std::exchange(other._hide, nullptr)) {}
    Shown& operator=(Shown&& other) noexcept {
      Hide();
      _hide = std::exchange(other._hide, nullptr);
      return *this;
    }
    ~Shown() { Hide(); }
    void Hide() {
      if (auto hide = std::exchange(_hide, nullptr)) hide();
    }

   private:
    std::function<void()> _hide;
  };

  /// Everything gets dark but these, which may lie in the world or in the interface. Several can be dark at once; the
  /// picture stays dark until the last one has gone.
  virtual Shown Darken(std::vector<Ref<Object>> lifted = {}, float seconds = 0.5f) = 0;
  /// A speech bubble in the middle of the screen, at the height of a place in the world.
  virtual Shown Say(std::string textKey, Vec2 position) = 0;
  /// A hand that taps a place in the world, or something in the interface.
  virtual Shown PointAt(Vec2 position) = 0;
  virtual Shown PointAt(Object& target) = 0;
};

}  // namespace game::tutorials
