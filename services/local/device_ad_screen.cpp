#include "services/local/device_ad_screen.hpp"

#include "engine/async/waits.hpp"
#include "engine/ui/image.hpp"
#include "engine/ui/text.hpp"

namespace services {

using namespace engine;

namespace {

/// The game is seen and heard again when it goes.
struct Cover {
  Cover(SoundDevice& device, Object& picture) : sound(device), poster(picture) {}
  ~Cover() {
    sound.SetPaused(false);
    if (poster) poster->Destroy();
  }
  SoundDevice& sound;
  Ref<Object> poster;
};

}  // namespace

Object& DeviceAdScreen::Open(const std::string& name) {
  Object& picture = _world.templates.Instantiate(name, _world.GetKept().GetRoot());
  WaitForImages(picture);
  return picture;
}

bool DeviceAdScreen::IsTouched(const Object& object) const {
  const Vec2 low = _screen.GetPoint(object, {0, 0}), high = _screen.GetPoint(object, {1, 1});
  return std::ranges::any_of(_input.GetTouches(), [&](const Touch& touch) {
    const Vec2 at = touch.position;
    return touch.phase == TouchPhase::Ended && at.x >= low.x && at.x <= high.x && at.y >= low.y && at.y <= high.y;
  });
}

Task<bool> DeviceAdScreen::Play(LocalSettings::Ad ad, bool isVideo) {
  {
    const TouchLock::Guard endsWhatFingersDo(_touches, "ad");
  }
  const Cover cover(_sound, Open("AdPoster"));
  Object& close = *cover.poster->FindChild("close");
  auto& seconds = cover.poster->FindPath("seconds/text")->Need<Text>();
  bool isClosed = false;
  const auto back = _backKey.Take([&] { isClosed = true; });
  for (double left = ad.seconds;; left -= Now().unscaledFrame) {
    const bool isOver = left <= 0;
    close.SetActive(isVideo || isOver);
    seconds.SetText(fmt::format("{}", std::max(0, int(std::ceil(left)))));
    if (ad.answer == AdChoice::CloseEarly && isVideo && left <= ad.seconds / 2) co_return false;
    if (isOver && (isVideo || ad.answer)) co_return true;
    if (isClosed && close.IsActive()) co_return isOver;
    _sound.SetPaused(true);  // coming back from the background would let it go on
    isClosed = false;
    co_await NextFrame();
    isClosed |= IsTouched(close);
  }
}

void DeviceAdScreen::ShowBanner(float height) {
  if (_banner && height <= 0) _banner->Destroy();
  if (height <= 0) return;
  if (!_banner) _banner = Open("AdBanner");
  _banner->FindChild("strip")->transform.SetHeight(height * _screen.GetCanvasSize().y / _screen.GetSize().y);
}

}  // namespace services
