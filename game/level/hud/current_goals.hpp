#pragma once
#include "engine/scene/reference_fields.hpp"
#include "engine/ui/scroll_view.hpp"
#include "game/level/api/hidden_object.hpp"

namespace game::level {

class GoalView;

/// The strip of goals on the level's HUD, as far as found items fly to it.
struct ICurrentGoals {
  virtual ~ICurrentGoals() = default;
  /// A new level: one goal each, those that are complete at the end.
  virtual void Setup(const std::vector<HiddenObjectProgressDTO>& goals) = 0;
  /// Scrolls the strip until the goal can be seen, and returns the object to fly to, which may still be moving. Null if
  /// there is no such goal.
  virtual Object* ScrollToTarget(std::string_view objName) = 0;
  /// The item has arrived: the goal shows its new count, and goes to the end when it is complete.
  virtual void UpdateGoalProgress(const HiddenObjectProgressDTO& goal) = 0;
  /// Makes room for something else below the strip.
  virtual void HideName() = 0;
};

/// The strip of goals. What is found goes to its end, so that the next ones slide into view. Wherever it has scrolled
/// to by itself, it comes back to the goals that the player has left in view.
class CurrentGoals final : public Extends<Component, ICurrentGoals, IDragHandler> {
 public:
  void OnCreated() override;
  void OnRectChanged() override;

  void Setup(const std::vector<HiddenObjectProgressDTO>& goals) override;
  Object* ScrollToTarget(std::string_view objName) override;
  void UpdateGoalProgress(const HiddenObjectProgressDTO& goal) override;
  void HideName() override;

  void OnDragBegin(PointerEvent&) override { _return = {}, _leftAt.reset(); }
  void OnDrag(PointerEvent&) override {}

 private:
  int FindIndex(std::string_view objName) const;
  void PlaceCompletedGoalLast(int index);
  void ReturnToOpenGoals();
  float GetRoom() const;
  /// How much of the strip lies to the left of what can be seen.
  float GetOffset() const;
  float GetPlace(int index) const;
  void Arrange();
  void ShowName(GoalView& goal);

  Ref<ScrollView> _scrollRect;
  Ref<Object> _bubbles;
  float _spacing = 230, _padding = 30;
  BOOST_DESCRIBE_CLASS(CurrentGoals, (), (), (), (_scrollRect, _bubbles, _spacing, _padding))

  std::vector<Ref<GoalView>> _goals;  // in their order on the strip
  Ref<GoalView> _named;
  Ref<Object> _bubble;
  Subscription _return;
  /// The offset that the player has given it.
  std::optional<float> _leftAt;
};

}  // namespace game::level
