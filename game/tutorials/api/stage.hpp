#pragma once
#include "engine/async/task.hpp"
#include "engine/draw/sprite.hpp"
#include "engine/math/vec.hpp"
#include "engine/scene/ref.hpp"
#include "game/game.hpp"

namespace engine {
class Object;
}

namespace game::tutorials {

/// One thing that the player is told.
struct Lesson {
  /// The key of what is said; empty while only the light speaks.
  std::string Text;
  /// Stays light, wherever it moves. It lies in the world or in the interface; without one, all gets dark.
  Ref<Object> Target;
  /// Taps it, or only this part of it.
  bool HasHand = true;
  Ref<Object> Tapped;
  /// If not, there are only words.
  bool IsDark = true;
  /// Shown below the words.
  Sprite Picture;
};

/// Shows the player one thing at a time: a dark picture, of which only that is light, with words and a hand. The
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

  /// A spot of light. The darkness covers the interface, and open windows, only if the target lies in them. The last
  /// lesson is the one that is seen.
  virtual Shown Teach(Lesson lesson) = 0;
  /// The same, until the player taps; nobody taps it away unread, and after seven seconds it goes by itself.
  virtual Task<> TeachUntilRead(Lesson lesson) = 0;

  // On the map, which gives people room to stand in front of the darkness.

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
