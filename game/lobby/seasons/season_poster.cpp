#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/ui/image.hpp"
#include "game/lobby/api/seasons.hpp"
#include "game/lobby/seasons/season_picture.hpp"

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
    Object* picture = AddSeasonPicture(seasonId, *_place);
    _card->SetActive(!picture);
    if (!picture) return;
    if (auto* animals = picture->FindChild("animals")) animals->SetActive(false);  // they answer in the lobby only
    scope.Start([picture = Ref<Object>(*picture)] { return FadeIn(picture, 0.25f); });
  }

 private:
  Ref<Image> _backdrop;
  Ref<Object> _card, _place;
  BOOST_DESCRIBE_CLASS(SeasonPoster, (), (), (), (_backdrop, _card, _place))

  const ISeasonPreviewSpriteProvider* _pictures = nullptr;
};
COMPONENT(SeasonPoster);

}  // namespace
}  // namespace game::lobby
