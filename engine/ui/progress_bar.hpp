#pragma once
#include "engine/motion/tween.hpp"
#include "engine/ui/image.hpp"
#include "engine/ui/text.hpp"

namespace engine {

/// A bar that fills up, with a text on it.
class ProgressBar final : public Component {
 public:
  /// From 0 to 1, shown in whole per cent. A change that still runs ends at its goal first.
  void SetProgress(float progress, float seconds = 0);
  /// Shown as "3/10".
  void SetCount(int current, int target);

 private:
  Ref<Image> _fill;
  Ref<Text> _text;
  BOOST_DESCRIBE_CLASS(ProgressBar, (), (), (), (_fill, _text))

  Tween _change;
};

}  // namespace engine
