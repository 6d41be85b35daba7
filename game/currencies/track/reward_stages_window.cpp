#include "engine/async/waits.hpp"
#include "engine/container/message_broker.hpp"
#include "engine/container/parameters.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/render/wrappers.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/texts/localized_text.hpp"
#include "engine/ui/button.hpp"
#include "engine/ui/progress_bar.hpp"
#include "game/characters/api/character_view.hpp"
#include "game/core/api/messages.hpp"
#include "game/core/api/placements.hpp"
#include "game/currencies/api/reward_track.hpp"
#include "game/currencies/api/valuable_display.hpp"
#include "game/ui/api/tooltip.hpp"
#include "game/ui/api/window.hpp"

namespace game::currencies {
namespace {

namespace placements = core::placements;
/// Where the figure stands, and how large it is before the rewards come.
constexpr float kFeet = -740, kFeetAlone = -930, kSizeAlone = 1.3f;
constexpr float kFadeSeconds = 0.2f, kFillSeconds = 0.75f, kPopSeconds = 0.35f;

/// Shows how each stage was reached, and what it has paid. The player has everything already: who closes it loses
/// nothing.
class RewardStagesWindow final : public ui::PayloadWindow<RevealedStages> {
 public:
  void Inject(MessageBroker& broker, Optional<ui::IRewardTooltipFirstAppear> explanations) {
    _broker = &broker, _explanations = explanations;
  }

 private:
  void OnOpening(const RevealedStages& revealed) override {
    _revealed = revealed;
    if (revealed.Stages.empty()) return;
    Prepare(revealed.Stages.front(), revealed.Progress);
    scope.Add(_skip->Clicked().Subscribe([this] { Close(); }));
  }
  void OnOpenAnimFinishedAndTouchUnlocked() override {
    scope.Start([this] { return Play(); });
  }
  void OnClosed() override {
    if (_revealed.OnClosed) _revealed.OnClosed();
  }

  Task<> Play() {
    Tell(placements::kEventEpisodeCompleteSound);
    for (std::size_t i = 0; i < _revealed.Stages.size(); ++i) {
      const RewardStage& stage = _revealed.Stages[i];
      const int progress = i == 0 ? _revealed.Progress : 0;
      if (i > 0) Prepare(stage, progress);
      co_await Fill(stage, progress);
      co_await Unwrap(stage);
      const bool isLast = i + 1 == _revealed.Stages.size();
      _skip->GetObject().SetActive(!isLast);
      Appear(*_buttons);
      co_await Next(_next->Clicked());
    }
    Close();
  }

  void Prepare(const RewardStage& stage, int progress) {
    _title->SetArgumentsToLocalizationText({stage.Number});
    _number->SetText(std::to_string(stage.Number));
    _progress->SetCount(progress, stage.Size);
    _star->SetSprite(_openStar);
    _way->SetAlpha(1);
    PlaceFigure(kFeetAlone, kSizeAlone, 0);
    for (auto& part : {_gift, _silver, _platinum, _buttons}) part->SetActive(false);
    Tell(placements::kEpisodeRewardLayerShifted);
  }

  void PlaceFigure(float feet, float size, float seconds) {
    Object& figure = _figure->GetSceneObject();
    MoveY(figure, feet, seconds, Space::Anchored).Ease(Ease::InOutQuad);
    Scale(figure, size, seconds).Ease(Ease::InOutQuad);
  }

  Task<> Fill(const RewardStage& stage, int progress) {
    co_await Delay(kPopSeconds);
    Tell(placements::kEpisodeRewardProgressEarned);
    co_await Counter(*this, progress, stage.Size, kFillSeconds,
                     [this, size = stage.Size](int count) { _progress->SetCount(count, size); });
    Tell(placements::kEpisodeRewardPointsEarned);
    _figure->Play(characters::CharacterClip::Happiness);
    _star->SetSprite(_reachedStar);
    co_await Punch(*_star, {0.3f, 0.3f}, kPopSeconds, 4);
  }

  /// A present takes the place of the way to it, shakes, and bursts.
  Task<> Unwrap(const RewardStage& stage) {
    Fade(*_way, 0, kFadeSeconds);
    PlaceFigure(kFeet, 1, kPopSeconds);  // there has to be room for the rewards
    Appear(*_gift);
    co_await Delay(kPopSeconds);
    co_await PunchRotation(*_gift, 12, 0.5f, 8);
    co_await Scale(*_gift, 0, 0.12f);
    _gift->SetActive(false);
    Tell(placements::kEpisodeRewardRewardGranted);
    const bool hasBoth = !stage.Silver.empty() && !stage.Platinum.empty();
    Show(*_silver, stage.Silver, hasBoth ? 170.f : 0);
    Show(*_platinum, stage.Platinum, hasBoth ? -170.f : 0);
    co_await Delay(kPopSeconds);
    if (!_explanations) co_return;
    data::Rewards all = stage.Silver;
    all.insert(all.end(), stage.Platinum.begin(), stage.Platinum.end());
    _explaining = _explanations->TryForceShowOnFirstAppearing(all, stage.Silver.empty() ? _platinum : _silver);
  }

  static void Show(Object& side, const data::Rewards& rewards, float height) {
    if (rewards.empty()) return;
    Appear(side);
    side.Find<IRewardsRow>()->SetRewards(rewards);
    side.transform.SetAnchoredPosition({0, height});
  }

  static void Appear(Object& part) {
    part.SetActive(true);
    part.transform.SetLocalScale(0);
    Scale(part, 1, kPopSeconds).Ease(Ease::OutBack);
  }

  void Tell(std::string_view placement) { _broker->Publish(core::MessagePlacement(placement)); }

  Ref<characters::ICharacterView> _figure;
  Ref<LocalizedText> _title;
  Ref<Text> _number;
  Ref<ProgressBar> _progress;
  Ref<Image> _star;
  Ref<CanvasGroup> _way;
  Ref<Object> _gift, _silver, _platinum, _buttons;
  Ref<Button> _next, _skip;
  Sprite _openStar, _reachedStar;
  BOOST_DESCRIBE_CLASS(RewardStagesWindow, (PayloadWindow<Payload>), (), (),
                       (_figure, _title, _number, _progress, _star, _way, _gift, _silver, _platinum, _buttons, _next,
                        _skip, _openStar, _reachedStar))

  MessageBroker* _broker = nullptr;
  Optional<ui::IRewardTooltipFirstAppear> _explanations;
  RevealedStages _revealed;
  Task<> _explaining;
};
COMPONENT(RewardStagesWindow);

}  // namespace
}  // namespace game::currencies
