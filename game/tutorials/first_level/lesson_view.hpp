#pragma once
#include "engine/render/wrappers.hpp"
#include "engine/texts/localized_text.hpp"
#include "game/game.hpp"

namespace game::tutorials {

/// Darkens the level's picture, but for a spot, and says what to do there. The player can touch everything as before.
class LessonView final : public Component {
 public:
  using Needs = Types<CanvasGroup>;

  /// Appears, or changes what it says.
  void Show(std::string text);
  void HideText() { _bubble->SetActive(false); }
  void Hide();
  /// Without a size there is none.
  Object& GetSpot() const { return *_spot; }

 private:
  Ref<Object> _spot, _bubble;
  Ref<LocalizedText> _text;
  BOOST_DESCRIBE_CLASS(LessonView, (), (), (), (_spot, _bubble, _text))
};

}  // namespace game::tutorials
