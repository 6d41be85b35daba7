#include "engine/motion/tweens.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/ui/progress_bar.hpp"
#include "game/journey/pass/journey_pass.hpp"
#include "game/journey/pass/pass_windows.hpp"
#include "game/shop/api/shop.hpp"
#include "game/ui/api/countdown.hpp"
#include "game/ui/api/window.hpp"

namespace game::journey {
namespace {

constexpr float kFillSeconds = 0.75f, kHeight = 1566, kHeightWithOffer = 1262;

/// All stages of a list, how far the player is, and the offer to buy it.
class PassWindow final : public ui::PayloadWindow<UIWindowJourneyPassRewards::Payload> {
 public:
  void Inject(JourneyPass& pass) { _pass = &pass; }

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
    _time->CountTo({.Time = progress.StartDate + _list->Time, .IsServerTimeBased = true});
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

  Ref<Text> _number;
  Ref<ui::Countdown> _time;
  Ref<ProgressBar> _progress;
  Ref<Object> _crown, _offer, _sides;
  Ref<currencies::IRewardTrackView> _track;
  Ref<shop::IPurchaseItem> _product;
  BOOST_DESCRIBE_CLASS(PassWindow, (PayloadWindow<Payload>), (), (),
                       (_number, _time, _progress, _crown, _offer, _sides, _track, _product))

  JourneyPass* _pass = nullptr;
  const PassList* _list = nullptr;
  int _count = 0;
};
COMPONENT(PassWindow);

}  // namespace
}  // namespace game::journey
