#include "game/offers/chest/offer_chest.hpp"

#include "engine/async/waits.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"

namespace game::offers {

constexpr double kShakeSeconds = 0.6, kShineSeconds = 0.4;

COMPONENT(OfferChest);

void OfferChest::OnClick(PointerEvent&) {
  if (_opening.IsDone()) _opening = Open();
}

Task<> OfferChest::Open() {
  {
    const TouchLock::Guard locked(*_touches, "OfferChest");
    _audio->PlayOneShot("unlock");
    PunchRotation(*this, 14, float(kShakeSeconds), 8);
    co_await Delay(kShakeSeconds);
    _audio->PlayOneShot("gift");
    _light->SetActive(true);
    PopUp(*_light, float(kShineSeconds));
    co_await Delay(kShineSeconds);
  }
  GetObject().SetActive(false);
  _opened.Emit();
}

}  // namespace game::offers
