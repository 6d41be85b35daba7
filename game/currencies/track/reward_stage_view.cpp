#include "engine/async/waits.hpp"
#include "engine/container/container.hpp"
#include "engine/container/message_broker.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/render/wrappers.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/ui/progress_bar.hpp"
#include "game/core/api/messages.hpp"
#include "game/core/api/placements.hpp"
#include "game/currencies/api/reward_track.hpp"
#include "game/currencies/api/valuable_display.hpp"
#include "game/ui/api/tooltip.hpp"

namespace game::currencies {
namespace {

namespace placements = core::placements;
constexpr float kFadeSeconds = 0.2f, kFillSeconds = 0.75f, kPopSeconds = 0.35f;
constexpr float kWaitingSize = 0.8f;

class RewardStageView final : public Extends<Component, IRewardStageView> {
 public:
  void Inject(MessageBroker& broker, Optional<ui::IRewardTooltipFirstAppear> explanations) {
    _broker = &broker, _explanations = explanations;
  }
  void OnCreated() override { _waitingPlace = _gift->transform.GetAnchoredPosition(); }
  void OnDisabled() override { _explaining = {}; }

  void Prepare(const RewardStage& stage, int progress) override {
    _explaining = {};  // of gifts that go now
    _stage = stage, _shown = progress;
    _number->SetText(std::to_string(stage.Number));
    _progress->SetCount(progress, stage.Size);
    _star->SetSprite(_openStar);
    _way->SetAlpha(1);
    for (auto& part : {_silver, _platinum}) part->SetActive(false);
    _gift->SetActive(!stage.Silver.empty() || !stage.Platinum.empty());
    _gift->transform.SetAnchoredPosition(_waitingPlace);
    _gift->transform.SetLocalScale(kWaitingSize);
  }

  Task<> FillTo(int progress) override {
    Tell(placements::kEpisodeRewardProgressEarned);
    co_await Counter(*this, _shown, progress, kFillSeconds,
                     [this](int count) { _progress->SetCount(count, _stage.Size); });
    _shown = progress;
    if (progress < _stage.Size) co_return;
    Tell(placements::kEpisodeRewardPointsEarned);
    _star->SetSprite(_reachedStar);
    co_await Punch(*_star, {0.3f, 0.3f}, kPopSeconds, 4);
  }

  /// The present takes the place of the way to it, shakes, and bursts.
  Task<> Unwrap() override {
    Fade(*_way, 0, kFadeSeconds);
    Move(*_gift, Vec2{}, kPopSeconds, Space::Anchored).Ease(Ease::OutBack);
    co_await Scale(*_gift, 1, kPopSeconds).Ease(Ease::OutBack);
    co_await PunchRotation(*_gift, 12, 0.5f, 8);
    co_await Scale(*_gift, 0, 0.12f);
    _gift->SetActive(false);
    Tell(_stage.IsPremium() ? placements::kPremiumRewardGranted : placements::kEpisodeRewardRewardGranted);
    if (_stage.Unseen) _stage.Unseen->heldBack.clear();
    const bool hasBoth = !_stage.Silver.empty() && !_stage.Platinum.empty();
    Show(*_silver, _stage.Silver, hasBoth ? 170.f : 0);
    Show(*_platinum, _stage.Platinum, hasBoth ? -170.f : 0);
    co_await Delay(kPopSeconds);
    if (_explanations) _explaining = Explain();
  }

 private:
  /// Once the window's buttons are there, so that they stay free.
  Task<> Explain() {
    co_await Delay(kPopSeconds);
    co_await _explanations->TryForceShowOnFirstAppearing(_stage.GetRewards(),
                                                         _stage.Silver.empty() ? _platinum : _silver);
  }
  static void Show(Object& side, const data::Rewards& rewards, float height) {
    if (rewards.empty()) return;
    side.SetActive(true);
    PopUp(side, kPopSeconds);
    side.Find<IRewardsRow>()->SetRewards(rewards);
    side.transform.SetAnchoredPosition({0, height});
  }
  void Tell(std::string_view placement) { _broker->Publish(core::MessagePlacement(placement)); }

  Ref<Text> _number;
  Ref<ProgressBar> _progress;
  Ref<Image> _star;
  Ref<CanvasGroup> _way;
  Ref<Object> _gift, _silver, _platinum;
  Sprite _openStar, _reachedStar;
  BOOST_DESCRIBE_CLASS(RewardStageView, (), (), (),
                       (_number, _progress, _star, _way, _gift, _silver, _platinum, _openStar, _reachedStar))

  MessageBroker* _broker = nullptr;
  Optional<ui::IRewardTooltipFirstAppear> _explanations;
  RewardStage _stage;
  /// Of the present, below the way that leads to it.
  Vec2 _waitingPlace;
  int _shown = 0;
  Task<> _explaining;
};
COMPONENT(RewardStageView);

}  // namespace
}  // namespace game::currencies
