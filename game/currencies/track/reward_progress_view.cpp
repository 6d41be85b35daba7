#include "engine/motion/tweens.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/ui/progress_bar.hpp"
#include "game/currencies/api/reward_track.hpp"

namespace game::currencies {
namespace {

class RewardProgressView final : public Extends<Component, IRewardProgressView> {
 public:
  void Show(const RewardTrack& track, int points, bool hasPass) override {
    const RewardStage& stage = track.GetCurrent(points);
    const bool isComplete = track.IsComplete(points);
    _number->SetText(std::to_string(stage.Number));
    _star->SetSprite(isComplete ? _reachedStar : _openStar);
    _bar->SetCount(std::min(points - stage.Points + stage.Size, stage.Size), stage.Size);
    _count->SetActive(!isComplete);
    _complete->SetActive(isComplete);
    const bool isNew = hasPass && _hasPass == false;
    _crown->SetActive(hasPass);
    if (isNew) Punch(*_crown, {0.5f, 0.5f}, 0.5f, 3, 0.5f);
    _hasPass = hasPass;
  }

 private:
  Ref<Text> _number;
  Ref<Image> _star;
  Ref<ProgressBar> _bar;
  Ref<Object> _count, _complete, _crown;
  Sprite _openStar, _reachedStar;
  BOOST_DESCRIBE_CLASS(RewardProgressView, (), (), (),
                       (_number, _star, _bar, _count, _complete, _crown, _openStar, _reachedStar))

  /// Not known before it is shown.
  std::optional<bool> _hasPass;
};
COMPONENT(RewardProgressView);

}  // namespace
}  // namespace game::currencies
