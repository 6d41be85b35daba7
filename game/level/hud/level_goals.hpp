#pragma once
#include "engine/scene/reference_fields.hpp"
#include "engine/texts/localized_text.hpp"
#include "engine/ui/image.hpp"
#include "game/level/api/hidden_object.hpp"

namespace game::level {

/// What there is to do in a level.
enum class GoalType { HiddenItems, InteractiveObjects, Puzzles };

/// So many of a kind.
struct GoalInstance {
  GoalType Type = GoalType::HiddenItems;
  int Amount = 0;
};
using Goals = std::vector<GoalInstance>;

/// How many items of a kind are found, and how many there are.
Progress GetGoalValue(const ILevelAllHiddenObjects& objects, GoalType type);

/// A line that tells of one kind.
class GoalInstanceView final : public Component {
 public:
  void Setup(GoalType type, std::string amount);

 private:
  Ref<Image> _image;
  Ref<Text> _requiredAmount;
  Ref<LocalizedText> _title;
  BOOST_DESCRIBE_CLASS(GoalInstanceView, (), (), (), (_image, _requiredAmount, _title))
};

}  // namespace game::level
