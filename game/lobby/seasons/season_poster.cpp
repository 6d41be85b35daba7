#include "engine/async/waits.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/render/wrappers.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/scene/world.hpp"
#include "engine/ui/image.hpp"
#include "game/lobby/api/seasons.hpp"

namespace game::lobby {
namespace {

/// Shows the season's card until its large picture has come, and for good where there is none.
class SeasonPoster final : public Extends<Component, ISeasonPoster> {
 public:
  void Inject(const ISeasonPreviewSpriteProvider& pictures) { _pictures = &pictures; }

  void Show(const std::string& seasonId) override {
    const Sprite card = _pictures->GetSprite({seasonId, Placement::Rect});
    _backdrop->SetSprite(card);
    _card->Find<Image>()->SetSprite(card);
    const std::string name = "SeasonPicture_" + seasonId;
    const bool isLarge = GetWorld().templates.Has(name);
    _card->SetActive(!isLarge);
    if (!isLarge) return;
    Object& picture = GetWorld().templates.Instantiate(name, *_place);
    GetWorld().templates.Drop(name);
    if (auto* animals = picture.FindChild("animals")) animals->SetActive(false);  // they answer in the lobby only
    CanvasGroup* group = &picture.Add<CanvasGroup>();
    group->SetAlpha(0);
    scope.Start([group] { return Arrive(group); });
  }

 private:
  static Task<> Arrive(CanvasGroup* picture) {
    constexpr float kFadeSeconds = 0.25f;
    co_await Until([pictures = Texture::CountLoads()] { return Texture::HaveArrived(0, pictures); });
    co_await Fade(*picture, 1, kFadeSeconds);
  }

  Ref<Image> _backdrop;
  Ref<Object> _card, _place;
  BOOST_DESCRIBE_CLASS(SeasonPoster, (), (), (), (_backdrop, _card, _place))

  const ISeasonPreviewSpriteProvider* _pictures = nullptr;
};
COMPONENT(SeasonPoster);

}  // namespace
}  // namespace game::lobby
