#include "engine/motion/tweens.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/texts/localized_text.hpp"
#include "engine/ui/late_picture.hpp"
#include "game/currencies/api/reward_track.hpp"
#include "game/shop/api/shop.hpp"
#include "game/ui/api/countdown.hpp"
#include "game/ui/api/window.hpp"

namespace game::currencies {
namespace {

constexpr float kFillSeconds = 0.75f, kHeight = 1590, kHeightWithOffer = 1276;

/// All stages of a track, how far the player is, and the offer to buy its pass.
class RewardTrackWindow final : public ui::PayloadWindow<ShownTrack> {
 private:
  void OnOpening(const ShownTrack& shown) override {
    _shown = shown;
    _seen = GetSeen();
    _place->Show(_shown.Podium);
    _track->SetGround(_shown.Ground);
    _product->SetProductID(_shown.ProductID);
    _text->SetLocalizationKey(_shown.Offer.Key, {}, _shown.Offer.Args);
    if (_missing) {
      _missing->GetObject().GetParent()->SetActive(!_shown.Track.IsComplete(_shown.Points));
      _missing->SetArgumentsToLocalizationText({_shown.Track.GetCurrent(_shown.Points).Points - _shown.Points});
    }
    ShowPass();
    if (_shown.Bought) scope.Add(_shown.Bought->Subscribe([this] { ShowPass(); }));
    _time->CountTo({.Time = _shown.End, .IsServerTimeBased = true}, [this] {
      _shown.ProductID.clear();  // nothing more can be reached
      ShowPass();
    });
  }
  void OnOpenAnimFinished() override {
    Counter(*this, _seen, _shown.Points, kFillSeconds, [this](int count) {
      _seen = count;
      ShowProgress();
    });
  }
  void OnClosed() override {
    if (_shown.OnClosed) _shown.OnClosed();
  }

  /// Only the way through the stage that the player is in is new.
  int GetSeen() const {
    const auto& current = _shown.Track.GetCurrent(_shown.Points);
    return std::max(_shown.SeenPoints, current.Points - current.Size);
  }
  void ShowProgress() { _progress->Show(_shown.Track, _seen, _shown.HasPass()); }
  void ShowPass() {
    const bool isBought = _shown.HasPass();
    const bool isOffered = !isBought && !_shown.ProductID.empty();
    _offer->SetActive(isOffered);
    _sides->transform.SetHeight(isOffered ? kHeightWithOffer : kHeight);
    ShowProgress();
    _track->Show(_shown.Track, _shown.Points, isBought);
  }

  Ref<LatePicture> _place;
  Ref<LocalizedText> _text;
  /// So many points more lead to the next stage. Optional.
  Ref<LocalizedText> _missing;
  Ref<ui::Countdown> _time;
  Ref<IRewardProgressView> _progress;
  Ref<Object> _offer, _sides;
  Ref<IRewardTrackView> _track;
  Ref<shop::IPurchaseItem> _product;
  BOOST_DESCRIBE_CLASS(RewardTrackWindow, (PayloadWindow<Payload>), (), (),
                       (_place, _text, _missing, _time, _progress, _offer, _sides, _track, _product))

  ShownTrack _shown;
  int _seen = 0;
};
COMPONENT(RewardTrackWindow);

}  // namespace
}  // namespace game::currencies
