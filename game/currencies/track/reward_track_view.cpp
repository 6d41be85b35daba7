#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/ui/image.hpp"
#include "engine/ui/recycling_list.hpp"
#include "engine/ui/text.hpp"
#include "game/currencies/api/reward_track.hpp"
#include "game/currencies/api/valuable_display.hpp"

namespace game::currencies {
namespace {

/// How the ground is painted, before it gets its colour.
constexpr Color kGround{0.77f, 0.8f, 0.88f};
/// What it has less of that colour than a button would.
constexpr float kPallor = 0.36f;
/// How far the way leaves the middle.
constexpr float kSwing = 44;

class RewardTrackView final : public Extends<Component, IRewardTrackView> {
 public:
  void Show(const RewardTrack& track, int points, bool hasPass) override {
    const bool isFirst = _stages.empty();
    _stages = track.GetStages(), _reached = track.GetReached(points), _hasPass = hasPass;
    if (_stages.empty()) return;
    // In rows; each star lies so deep in its own.
    constexpr float kStar = 2 / 3.f;
    const RewardStage& current = track.GetCurrent(points);
    const float share = std::min(1.f, float(points - current.Points + current.Size) / float(current.Size));
    _way = _reached == 0                     ? share * kStar
           : _reached == int(_stages.size()) ? float(_reached)
                                             : float(_reached - 1) + kStar + share;
    if (!isFirst) return _list->Refresh();
    _list->Setup([this] { return int(_stages.size()); },
                 [this](int index, Object& cell, Bag&) { Fill(_stages.at(std::size_t(index)), cell); });
    _list->JumpTo(std::max(0, _reached - 1));
  }

  void SetGround(const Color& color) override {
    _colour = Lerp(color, Color(), kPallor);
    for (auto& part : {_haze, _land})
      for (auto* image : part->FindAll<Image>()) image->SetColor(_colour * kGround);
  }

 private:
  void Fill(const RewardStage& stage, Object& cell) const {
    // The pictures go on without end: two rows follow each other.
    const int turn = (stage.Number - 1) % 2;
    const auto lay = [&](std::string_view part, std::string_view picture) -> Image& {
      Image& image = cell.FindPath(part)->Need<Image>();
      image.SetSprite(FindSprite(picture));
      return image;
    };
    lay("ground", fmt::format("gift-way/ground-{}", turn)).SetColor(_colour);
    lay("carpet", "gift-way/carpet");
    const float walked = std::clamp(_way - float(stage.Number - 1), 0.f, 1.f);
    lay("way", fmt::format("gift-way/stones-{}", turn)).SetFill(1 - walked);
    lay("way/fill", fmt::format("gift-way/stones-{}", turn)).SetFill(walked);
    const bool isReached = stage.Number <= _reached;
    FillSide(*cell.FindChild("silver"), stage.Silver, isReached);
    FillSide(*cell.FindChild("platinum"), stage.Platinum, isReached && _hasPass);
    cell.FindPath("platinum/lock")->SetActive(!_hasPass);
    const bool isNext = stage.Number == _reached + 1;
    cell.FindChild("light")->SetActive(isNext);
    Object& player = *cell.FindChild("player");
    player.SetActive(isNext);
    player.transform.SetAnchoredPosition({turn == 0 ? -kSwing : kSwing, player.transform.GetAnchoredPosition().y});
    cell.FindChild("star")->Need<Image>().SetSprite(isReached ? _reachedStar : _star);
    cell.FindPath("star/number")->Need<Text>().SetText(std::to_string(stage.Number));
  }

  void FillSide(Object& side, const data::Rewards& rewards, bool isDone) const {
    Object& row = *side.FindChild("rewards");
    row.Find<IRewardsRow>()->SetRewards(rewards);
    row.transform.SetLocalScale(rewards.size() > 1 ? 0.7f : 0.8f);
    side.FindChild("done")->SetActive(isDone);
  }

  Ref<RecyclingList> _list;
  Sprite _star, _reachedStar;
  /// Where the rows come and go, and what lies before the first and after the last.
  Ref<Object> _haze, _land;
  BOOST_DESCRIBE_CLASS(RewardTrackView, (), (), (), (_list, _star, _reachedStar, _haze, _land))

  std::vector<RewardStage> _stages;
  int _reached = 0;
  bool _hasPass = false;
  float _way = 0;
  Color _colour;
};
COMPONENT(RewardTrackView);

}  // namespace
}  // namespace game::currencies
