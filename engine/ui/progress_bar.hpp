#pragma once
#include "engine/ui/image.hpp"
#include "engine/ui/text.hpp"

namespace engine {

/// A bar that fills up, with a text on it.
class ProgressBar final : public Component {
 public:
  void OnUpdate() override;
  void OnDisabled() override;

  /// From 0 to 1, shown in whole per cent. A change that still runs ends at its goal first.
  void SetProgress(float progress, float seconds = 0);
  /// Shown as "3/10".
  void SetCount(int current, int target);

 private:
  void Show(float progress);

  Ref<Image> _fill;
  Ref<Text> _text;
  BOOST_DESCRIBE_CLASS(ProgressBar, (), (), (), (_fill, _text))

  float _from = 0, _to = 0, _seconds = 0;
  double _began = 0;
};

}  // namespace engine
