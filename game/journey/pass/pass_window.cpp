#include "engine/async/timers.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/texts/localization_provider.hpp"
#include "engine/ui/progress_bar.hpp"
#include "game/core/api/timers.hpp"
#include "game/journey/pass/journey_pass.hpp"
#include "game/journey/pass/pass_windows.hpp"
#include "game/shop/api/shop.hpp"
#include "game/ui/api/text_sprite.hpp"
#include "game/ui/api/window.hpp"

namespace game::journey {
namespace {

constexpr float kFillSeconds = 0.75f, kHeight = 1566, kHeightWithOffer = 1262;

/// All stages of a list, how far the player is, and the offer to buy it.
class PassWindow final : public ui::PayloadWindow<UIWindowJourneyPassRewards::Payload> {
 public:
  void Inject(JourneyPass& pass, const core::IServerTimeProvider& clock, const ILocalizationProvider& texts) {
    _pass = &pass, _clock = &clock, _texts = &texts;
  }

 private:
  void OnOpening(const std::string& id) override {
    _list = _pass->FindList(id);
    if (!_list) return;
    const auto& progress = _pass->GetProgress(id);
    _count = progress.TotalItemCount;
    const auto& current = _list->Track.GetCurrent(_count);
    _number->SetText(std::to_string(current.Number));
    ShowCount(std::max(progress.LastItemShown, current.Points - current.Size));
    _product->SetProductID(_list->ProductId);
    ShowPass();
    scope.Add(_pass->Bought().Subscribe([this] { ShowPass(); }));
    scope.Add(Every(1, 1, [this] { ShowTime(); }));
    ShowTime();
  }
  void OnOpenAnimFinished() override {
    if (!_list) return;
    const auto& current = _list->Track.GetCurrent(_count);
    const int shown = std::max(_pass->GetProgress(_list->ID).LastItemShown, current.Points - current.Size);
    Counter(*this, shown, _count, kFillSeconds, [this](int count) { ShowCount(count); });
  }
  void OnClosed() override {
    if (_list) _pass->SetShown(_list->ID, _count);
  }

  void ShowCount(int count) {
    const auto& current = _list->Track.GetCurrent(_count);
    _progress->SetCount(std::min(count - current.Points + current.Size, current.Size), current.Size);
  }
  void ShowPass() {
    const bool isBought = _pass->GetProgress(_list->ID).IsBought;
    _offer->SetActive(!isBought);
    _sides->transform.SetHeight(isBought ? kHeight : kHeightWithOffer);
    _crown->SetActive(isBought);
    _track->Show(_list->Track, _count, isBought);
  }
  void ShowTime() {
    const auto left = _pass->GetProgress(_list->ID).StartDate + _list->Time - _clock->GetUtcTime();
    _time->SetText(_clock->IsSynced().Get() ? core::TimeLeftString(std::max(left, TimeSpan()), *_texts)
                                            : core::NoConnectionText(*_texts));
  }

  Ref<Text> _number, _time;
  Ref<ProgressBar> _progress;
  Ref<Object> _crown, _offer, _sides;
  Ref<currencies::IRewardTrackView> _track;
  Ref<shop::IPurchaseItem> _product;
  BOOST_DESCRIBE_CLASS(PassWindow, (PayloadWindow<Payload>), (), (),
                       (_number, _time, _progress, _crown, _offer, _sides, _track, _product))

  JourneyPass* _pass = nullptr;
  const core::IServerTimeProvider* _clock = nullptr;
  const ILocalizationProvider* _texts = nullptr;
  const PassList* _list = nullptr;
  int _count = 0;
};
COMPONENT(PassWindow);

}  // namespace
}  // namespace game::journey
