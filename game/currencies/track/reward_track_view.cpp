#include "engine/render/wrappers.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/ui/image.hpp"
#include "engine/ui/recycling_list.hpp"
#include "engine/ui/text.hpp"
#include "game/currencies/api/reward_track.hpp"
#include "game/currencies/api/valuable_display.hpp"

namespace game::currencies {
namespace {

class RewardTrackView final : public Extends<Component, IRewardTrackView> {
 public:
  void Show(const RewardTrack& track, int points, bool hasPass) override {
    const bool isFirst = _stages.empty();
    _stages = track.GetStages(), _reached = track.GetReached(points), _hasPass = hasPass;
    if (_stages.empty()) return;
    // In rows; each stage lies in the middle of its own.
    const RewardStage& current = track.GetCurrent(points);
    const float share = std::min(1.f, float(points - current.Points + current.Size) / float(current.Size));
    _way = _reached == 0 ? share / 2 : _reached == int(_stages.size()) ? float(_reached) : _reached - 0.5f + share;
    if (!isFirst) return _list->Refresh();
    _list->Setup([this] { return int(_stages.size()); },
                 [this](int index, Object& cell, Bag&) { Fill(_stages.at(std::size_t(index)), cell); });
    _list->JumpTo(std::max(0, _reached - 1));
  }

 private:
  void Fill(const RewardStage& stage, Object& cell) const {
    const bool isReached = stage.Number <= _reached;
    FillSide(*cell.FindChild("silver"), stage.Silver, isReached);
    FillSide(*cell.FindChild("platinum"), stage.Platinum, isReached && _hasPass);
    cell.FindPath("platinum/lock")->SetActive(!_hasPass);
    cell.FindPath("way/fill")->Need<Image>().SetFill(std::clamp(_way - float(stage.Number - 1), 0.f, 1.f));
    cell.FindChild("star")->Need<Image>().SetSprite(isReached ? _reachedStar : _star);
    cell.FindPath("star/number")->Need<Text>().SetText(std::to_string(stage.Number));
  }

  void FillSide(Object& side, const data::Rewards& rewards, bool isDone) const {
    Object& row = *side.FindPath("shown/rewards");
    row.Find<IRewardsRow>()->SetRewards(rewards);
    row.transform.SetLocalScale(rewards.size() > 1 ? 0.7f : 0.8f);
    side.FindChild("shown")->Need<CanvasGroup>().SetAlpha(isDone ? 0.5f : 1);
    side.FindChild("done")->SetActive(isDone);
  }

  Ref<RecyclingList> _list;
  Sprite _star, _reachedStar;
  BOOST_DESCRIBE_CLASS(RewardTrackView, (), (), (), (_list, _star, _reachedStar))

  std::vector<RewardStage> _stages;
  int _reached = 0;
  bool _hasPass = false;
  float _way = 0;
};
COMPONENT(RewardTrackView);

}  // namespace
}  // namespace game::currencies
