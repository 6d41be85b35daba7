#include "engine/motion/tweens.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/texts/localized_text.hpp"
#include "engine/ui/progress_bar.hpp"
#include "game/currencies/api/reward_track.hpp"
#include "game/shop/api/shop.hpp"
#include "game/ui/api/countdown.hpp"
#include "game/ui/api/window.hpp"

namespace game::currencies {
namespace {

constexpr float kFillSeconds = 0.75f, kHeight = 1566, kHeightWithOffer = 1262;

/// All stages of a track, how far the player is, and the offer to buy its pass.
class RewardTrackWindow final : public ui::PayloadWindow<ShownTrack> {
 private:
  void OnOpening(const ShownTrack& shown) override {
    _shown = shown;
    const auto& current = GetCurrent();
    _number->SetText(std::to_string(current.Number));
    ShowCount(std::max(_shown.SeenPoints, current.Points - current.Size));
    _product->SetProductID(_shown.ProductID);
    _text->SetLocalizationKey(_shown.Offer);
    ShowPass();
    if (_shown.Bought)
      scope.Add(_shown.Bought->Subscribe([this] {
        ShowPass();
        Punch(*_crown, {0.5f, 0.5f}, 0.5f, 3, 0.5f);
      }));
    _time->CountTo({.Time = _shown.End, .IsServerTimeBased = true}, [this] {
      _shown.ProductID.clear();  // nothing more can be reached
      ShowPass();
    });
  }
  void OnOpenAnimFinished() override {
    const auto& current = GetCurrent();
    Counter(*this, std::max(_shown.SeenPoints, current.Points - current.Size), _shown.Points, kFillSeconds,
            [this](int count) { ShowCount(count); });
  }
  void OnClosed() override {
    if (_shown.OnClosed) _shown.OnClosed();
  }

  const RewardStage& GetCurrent() const { return _shown.Track.GetCurrent(_shown.Points); }
  void ShowCount(int count) {
    const auto& current = GetCurrent();
    _progress->SetCount(std::min(count - current.Points + current.Size, current.Size), current.Size);
  }
  void ShowPass() {
    const bool isBought = _shown.HasPass();
    const bool isOffered = !isBought && !_shown.ProductID.empty();
    _offer->SetActive(isOffered);
    _sides->transform.SetHeight(isOffered ? kHeightWithOffer : kHeight);
    _crown->SetActive(isBought);
    _track->Show(_shown.Track, _shown.Points, isBought);
  }

  Ref<Text> _number;
  Ref<LocalizedText> _text;
  Ref<ui::Countdown> _time;
  Ref<ProgressBar> _progress;
  Ref<Object> _crown, _offer, _sides;
  Ref<IRewardTrackView> _track;
  Ref<shop::IPurchaseItem> _product;
  BOOST_DESCRIBE_CLASS(RewardTrackWindow, (PayloadWindow<Payload>), (), (),
                       (_number, _text, _time, _progress, _crown, _offer, _sides, _track, _product))

  ShownTrack _shown;
};
COMPONENT(RewardTrackWindow);

}  // namespace
}  // namespace game::currencies
