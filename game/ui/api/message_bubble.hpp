#pragma once
#include "engine/async/task.hpp"
#include "game/data/api/localization_key.hpp"
#include "game/ui/api/pivot_type.hpp"

namespace engine {
class Object;
}

namespace game::ui {

/// A speech bubble in the world, made from the template "MessageBubble" below whoever speaks. The tip of its tail is
/// its place, and it is as large as what is in it.
struct IMessageBubbleView {
  virtual ~IMessageBubbleView() = default;
  /// What is said. An empty key leaves only what else lies in the bubble.
  virtual void SetText(const data::LocalizationKey& text) = 0;
  /// A column, whose first child is the text: pictures and counters can be added to it.
  virtual Object& GetContent() = 0;
  /// Where the tail is along the lower edge, from 0 to 1. Nothing changes while there is none.
  virtual void SetArrow(float position) = 0;
  virtual void SetActiveArrow(bool isActive) = 0;

  /// In the world, while the bubble is active. The lower ones are as low as the tail.
  virtual Vec2 GetPoint(PivotType point) const = 0;
  /// Moves the bubble so that this point of it lies there.
  virtual void SetPosition(Vec2 position, PivotType point) = 0;
  /// Puts another bubble beside it: the opposite point of that one lies on this point, or so far out from it.
  virtual void Attach(IMessageBubbleView& other, PivotType point, float space = 0) = 0;

  /// It pops up, and the text comes letter by letter. Where the token ends that, all of it is there at once.
  virtual Task<> PlayAppear(Token token = {}) = 0;
  /// It bursts, and can appear again.
  virtual void PlayHide() = 0;
};

}  // namespace game::ui
