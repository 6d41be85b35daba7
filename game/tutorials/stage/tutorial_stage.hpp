#pragma once
#include "engine/render/canvas.hpp"
#include "engine/render/wrappers.hpp"
#include "game/tutorials/api/stage.hpp"
#include "game/tutorials/first_level/tutorial_events.hpp"
#include "game/tutorials/hand/hand_tutorial.hpp"
#include "game/ui/api/message_bubble.hpp"

namespace game::tutorials {

/// Lies on a canvas that sorts with the world, so that things of both can be drawn over the darkness.
class TutorialStage final : public Extends<Component, ITutorialStage, ITouchFilter> {
 public:
  void Inject(Screen& screen, TutorialEvents& events) { _screen = &screen, _events = &events; }
  void OnLateUpdate() override;

  Shown Darken(std::vector<Ref<Object>> lifted, float seconds) override;
  Shown Say(std::string textKey, Vec2 position) override;
  Shown PointAt(Vec2 position) override;
  Shown PointAt(Object& target) override;

  /// The darkness takes all touches but those of what is lifted.
  bool TakesTouch(Vec2 point) const override;

 private:
  struct Darkness {
    std::vector<Ref<Object>> lifted;
  };
  struct Words {
    Ref<Object> bubble;
    Vec2 position;
  };
  void Brighten(const Darkness& darkness, float seconds);
  /// Whatever has joined the lifted objects since is lifted too.
  void Lift();
  void Lift(Object& object);
  void LiftParts(Object& object, bool isInGroup);
  void Lift(Sorted& sorted);
  void PutBack();
  void Place(const Words& words) const;
  Vec2 GetPixel(Vec2 position) const;
  Shown ShowHand(HandTutorial::FindPixel findPixel);

  Ref<CanvasGroup> _dark;
  Ref<Object> _front;
  BOOST_DESCRIBE_CLASS(TutorialStage, (), (), (), (_dark, _front))

  Screen* _screen = nullptr;
  TutorialEvents* _events = nullptr;

  std::list<Darkness> _darkness;
  std::optional<TutorialEvents::Guard> _isActive;
  std::vector<std::pair<Ref<Sorted>, SortingLayer>> _lifted;  // and the layers they came from
  std::vector<Ref<Canvas>> _canvases;                         // that lift parts of the interface
  std::vector<Words> _words;
};

}  // namespace game::tutorials
