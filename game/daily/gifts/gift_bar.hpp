#pragma once
#include "engine/motion/tween.hpp"
#include "engine/scene/component.hpp"
#include "engine/ui/image.hpp"
#include "engine/ui/text.hpp"
#include "game/data/api/rewards.hpp"
#include "game/ui/api/tooltip.hpp"

namespace engine {
class MessageBroker;
}

namespace game::daily {

/// A gift on the way, and where it lies on the bar, from 0 to 1.
struct GiftStep {
  int points = 0;
  float fill = 0;
  data::Rewards rewards;
};

/// The share of the bar that so many points fill: in a straight line from one gift to the next.
float GetFill(const std::vector<GiftStep>& steps, int points);

/// Shows points on their way to gifts. A tap on a gift tells what is in it. Gifts look like `GiftMark`, unless the
/// template has some of its own.
class GiftBar final : public Component {
 public:
  void Inject(ui::IUITooltip& tooltip, MessageBroker& broker);
  void OnCreated() override;

  /// At once.
  void Setup(std::vector<GiftStep> steps, int points);
  /// The points are counted, the bar follows, and gifts that it reaches open. Ends with that.
  Task<> PlayTo(int points);
  /// Tells what the next gift is.
  void ExplainNextGift();
  /// What new points fly to.
  Object& GetStar() const { return *_star; }

 private:
  struct Mark {
    Ref<Object> object;
    bool isOpen = false;
  };
  void Add(Object& mark);
  void ShowGifts(bool isPlayed);
  void Show(Mark& mark, bool isOpen, bool isPlayed);
  void Explain(std::size_t step);

  Ref<Image> _fill;
  Ref<Text> _count;
  Ref<Object> _star, _marks;
  BOOST_DESCRIBE_CLASS(GiftBar, (), (), (), (_fill, _count, _star, _marks))

  ui::IUITooltip* _tooltip = nullptr;
  MessageBroker* _broker = nullptr;
  std::vector<GiftStep> _steps;
  std::vector<Mark> _gifts;
  int _points = 0;
  Tween _change;
};

}  // namespace game::daily
