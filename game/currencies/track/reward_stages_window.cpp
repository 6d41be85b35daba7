#include "engine/async/waits.hpp"
#include "engine/container/message_broker.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/texts/localized_text.hpp"
#include "engine/ui/button.hpp"
#include "engine/ui/late_picture.hpp"
#include "game/characters/api/character_view.hpp"
#include "game/core/api/messages.hpp"
#include "game/core/api/placements.hpp"
#include "game/currencies/api/reward_track.hpp"
#include "game/ui/api/window.hpp"

namespace game::currencies {
namespace {

namespace placements = core::placements;
constexpr float kPopSeconds = 0.35f;

/// Shows how each stage was reached, and what it has paid. The player has everything already: who closes it loses
/// nothing.
class RewardStagesWindow final : public ui::PayloadWindow<RevealedStages> {
 public:
  void Inject(MessageBroker& broker) { _broker = &broker; }

 private:
  void OnOpening(const RevealedStages& revealed) override {
    _revealed = revealed;
    _podium->Show(revealed.Podium);
    if (revealed.Stages.empty()) return;
    Prepare(revealed.Stages.front(), revealed.Progress);
    scope.Add(_skip->Clicked().Subscribe([this] { Close(); }));
  }
  void OnOpenAnimFinishedAndTouchUnlocked() override {
    scope.Start([this] { return Play(); });
  }

  Task<> Play() {
    Tell(placements::kEventEpisodeCompleteSound);
    for (std::size_t i = 0; i < _revealed.Stages.size(); ++i) {
      const RewardStage& stage = _revealed.Stages[i];
      if (i > 0) Prepare(stage, 0);
      co_await Delay(kPopSeconds);
      co_await _stage->FillTo(stage.Size);
      _figure->Play(characters::CharacterClip::Happiness);
      co_await _stage->Unwrap();
      const bool isLast = i + 1 == _revealed.Stages.size();
      _skip->GetObject().SetActive(!isLast);
      _buttons->SetActive(true);
      PopUp(*_buttons, kPopSeconds);
      co_await Next(_next->Clicked());
    }
    Close();
  }

  void Prepare(const RewardStage& stage, int progress) {
    _title->SetArgumentsToLocalizationText({stage.Number});
    _stage->Prepare(stage, progress);
    _buttons->SetActive(false);
    Tell(stage.IsPremium() ? placements::kPremiumRewardShift : placements::kEpisodeRewardLayerShifted);
  }

  void Tell(std::string_view placement) { _broker->Publish(core::MessagePlacement(placement)); }

  Ref<LatePicture> _podium;
  Ref<characters::ICharacterView> _figure;
  Ref<LocalizedText> _title;
  Ref<IRewardStageView> _stage;
  Ref<Object> _buttons;
  Ref<Button> _next, _skip;
  BOOST_DESCRIBE_CLASS(RewardStagesWindow, (PayloadWindow<Payload>), (), (),
                       (_podium, _figure, _title, _stage, _buttons, _next, _skip))

  MessageBroker* _broker = nullptr;
  RevealedStages _revealed;
};
COMPONENT(RewardStagesWindow);

}  // namespace
}  // namespace game::currencies
