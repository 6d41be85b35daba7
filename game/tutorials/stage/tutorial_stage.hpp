#pragma once
#include "engine/input/input.hpp"
#include "engine/render/canvas.hpp"
#include "engine/render/wrappers.hpp"
#include "game/tutorials/api/stage.hpp"
#include "game/tutorials/hand/hand_tutorial.hpp"
#include "game/tutorials/lessons/tutorial_events.hpp"
#include "game/ui/api/message_bubble.hpp"

namespace game::tutorials {

/// Lies on a canvas of the scene's HUD. One that sorts with the world lets things of both be drawn over the darkness.
class TutorialStage final : public Extends<Component, ITutorialStage, ITouchFilter> {
 public:
  void Inject(Screen& screen, TutorialEvents& events, Input& input) {
    _screen = &screen, _events = &events, _input = &input;
  }
  void OnLateUpdate() override;

  Shown Teach(Lesson lesson) override;
  Task<> TeachUntilRead(Lesson lesson) override;

  Shown Darken(std::vector<Ref<Object>> lifted, float seconds) override;
  Shown Say(std::string textKey, Vec2 position) override;
  Shown PointAt(Vec2 position) override;
  Shown PointAt(Object& target) override;

  /// The darkness takes all touches but those of what is light.
  bool TakesTouch(Vec2 point) const override;

 private:
  struct Darkness {
    std::vector<Ref<Object>> lifted;
    /// What the spot lies on.
    Ref<Object> target;
  };
  /// Where the middle of a bubble should be, in pixels from the lower edge of the screen. It is told how high that is.
  using FindHeight = std::function<float(float height)>;
  struct Words {
    Ref<Object> bubble;
    FindHeight findHeight;
  };

  Shown Darken(Darkness darkness, float seconds);
  void Brighten(const Darkness& darkness, float seconds);
  /// Whatever has joined the lifted objects since is lifted too.
  void Lift();
  void Lift(Object& object);
  void LiftParts(Object& object, bool isInGroup);
  void Lift(Sorted& sorted);
  void PutBack();
  void PlaceSpot();

  /// On the screen; none once it has gone.
  std::optional<Rect> FindBox(const Ref<Object>& object) const;
  static bool IsInInterface(const Ref<Object>& object);
  Vec2 GetPixel(Vec2 position) const;
  float GetPixelsPerUnit() const { return _screen->GetSize().y / Screen::kCanvasReference.y; }

  Object& AddWords(std::string textKey, FindHeight findHeight);
  static void AddPicture(Object& bubble, Sprite picture);
  static Shown HideLater(Object& bubble);
  void Place(const Words& words) const;
  float GetHeightBeside(const Ref<Object>& target, float height) const;
  Shown ShowHand(HandTutorial::FindPixel findPixel);

  Ref<CanvasGroup> _dark;
  Ref<Object> _spot, _front;
  /// If not, the player can do everything meanwhile.
  bool _takesTouches = true;
  BOOST_DESCRIBE_CLASS(TutorialStage, (), (), (), (_dark, _spot, _front, _takesTouches))

  Screen* _screen = nullptr;
  TutorialEvents* _events = nullptr;
  Input* _input = nullptr;

  std::list<Darkness> _darkness;
  std::optional<TutorialEvents::Guard> _isActive;
  std::vector<std::pair<Ref<Sorted>, SortingLayer>> _lifted;  // and the layers they came from
  std::vector<Ref<Canvas>> _canvases;                         // that lift parts of the interface
  std::vector<Words> _words;
  Vec2 _spotSize;
  float _openness = 0;  // of the spot, from 0 to 1
};

}  // namespace game::tutorials
