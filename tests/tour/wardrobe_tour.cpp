#include "engine/render/canvas.hpp"
#include "engine/render/screen.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/ui/image.hpp"
#include "game/characters/api/character_view.hpp"
#include "game/characters/wardrobe/wardrobe_tables.hpp"
#include "tests/tour/player.hpp"

namespace tour {

using namespace game;
using namespace game::characters;

namespace {

/// A page over everything else.
Object& AddPage(Tour& tour, const char* color) {
  Object& page = tour.GetGame().GetWorld().GetScenes().front()->GetRoot().AddChild("page");
  page.Add<Canvas>().SetOrder(20000);
  Object& back = page.AddChild("back");
  back.transform.MakeRect();
  back.transform.StretchToParent();
  back.Add<Image>().SetSprite(FindSprite("ui/white"));
  back.Get<Image>()->SetColor(Color::From(color));
  return page;
}

std::vector<std::string> GetPieces(Tour& tour, CharacterPart part) {
  std::vector<std::string> ids;
  auto& items = tour.GetGame().GetProject().Get<data::ISheetDataProvider<WardrobeItemData>>();
  for (auto& [key, item] : items.GetSheetData())
    if (item.characterPart == part) ids.push_back(item.id);
  return ids;
}

/// Everybody in every costume, on one sheet: gaps at neck, wrists and waist show here.
Task<> ShowFigures(Tour& tour) {
  const auto faces = GetPieces(tour, CharacterPart::Face), costumes = GetPieces(tour, CharacterPart::Costume),
             items = GetPieces(tour, CharacterPart::Item);
  auto& world = tour.GetGame().GetWorld();
  Object& page = AddPage(tour, "#bcd6c4");
  const Vec2 canvas = page.transform.GetRect().Size();
  const Vec2 cell{canvas.x / float(faces.size()), canvas.y / float(costumes.size())};
  const float height = std::min(cell.y * 0.98f, cell.x * 2);
  for (std::size_t x = 0; x < faces.size(); ++x)
    for (std::size_t y = 0; y < costumes.size(); ++y) {
      auto& figure = world.templates.Instantiate<ICharacterView>("CharacterView", page);
      std::vector<std::string> parts{faces[x], costumes[y]};
      if ((x + 2 * y) % 3 == 0) parts.push_back(items[(x + y) % items.size()]);
      figure.ChangeConcretes(parts);
      auto& place = figure.GetSceneObject().transform;
      place.SetSize({cell.x, height});
      place.SetAnchoredPosition(Vec2{float(x) + 0.5f, float(y) + 0.5f} * cell - canvas / 2);
    }
  co_await tour.Wait("pictures", [] { return !Texture::IsLoading(); });
  co_await tour.Picture("everybody in everything");
  page.DestroyNow();
}

/// Four people, a clip each, in eight moments.
Task<> ShowClips(Tour& tour) {
  auto& world = tour.GetGame().GetWorld();
  Object& page = AddPage(tour, "#d8cdb8");
  const Vec2 canvas = page.transform.GetRect().Size();
  std::vector<ICharacterView*> figures;
  for (int i = 0; i < 6; ++i) {
    auto& figure = world.templates.Instantiate<ICharacterView>("CharacterView", page);
    figure.Change(i % 2 ? "avatar_1" : "avatar_2");
    auto& place = figure.GetSceneObject().transform;
    place.SetSize(Vec2{0.32f, 0.46f} * canvas);
    place.SetAnchoredPosition((Vec2{0.333f * float(i % 3) - 0.333f, i < 3 ? 0.24f : -0.24f}) * canvas);
    figures.push_back(&figure);
  }
  for (int i = 0; i < 3; ++i) {
    for (int k = 0; k < 6; ++k) figures[std::size_t(k)]->Play(CharacterClip(i));
    for (int k = 0; k < 4; ++k) {
      co_await Delay(0.28);
      co_await tour.Picture(fmt::format("{} {}", EnumName(CharacterClip(i)), k));
    }
  }
  page.DestroyNow();
}

}  // namespace

BARE_TOUR(figures) {
  co_await ShowFigures(tour);
  co_await ShowClips(tour);
}

}  // namespace tour
