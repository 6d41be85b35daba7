#include "engine/render/canvas.hpp"
#include "engine/render/screen.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/ui/image.hpp"
#include "game/characters/api/character_view.hpp"
#include "game/characters/wardrobe/wardrobe_tables.hpp"
#include "game/currencies/api/reward_runtime.hpp"
#include "game/currencies/api/valuables.hpp"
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

/// Everything that somebody can hold out as a reward.
Task<> ShowRewards(Tour& tour) {
  auto& world = tour.GetGame().GetWorld();
  Object& page = AddPage(tour, "#8db76a");
  const Vec2 canvas = page.transform.GetRect().Size();
  const auto rewards = Atlas::Load("rewards");
  int i = 0;
  for (auto& reward : rewards->GetSprites()) {
    auto& figure = world.templates.Instantiate<ICharacterView>("CharacterView", page);
    figure.Change(std::array{"avatar_1", "avatar_2", "grannyLegacy"}[std::size_t(i % 3)]);
    figure.Hold(reward.GetName());
    auto& place = figure.GetSceneObject().transform;
    place.SetSize(Vec2{0.25f, 0.18f} * canvas);
    place.SetAnchoredPosition(Vec2{0.24f * float(i % 4) - 0.4f, 0.4f - 0.2f * float(i / 4)} * canvas);
    ++i;
  }
  co_await tour.Wait("pictures", [] { return !Texture::IsLoading(); });
  co_await tour.Picture("rewards in their hands");
  page.DestroyNow();
}

/// Everything that a figure does, side by side, in ten moments.
Task<> ShowClips(Tour& tour) {
  static constexpr std::array<const char*, 12> kItems{
      "item_GirlWithIceCream", "item_balloon", "item_bouquet",  "item_teddy",
      "item_GirlWithIceCream", "item_lens",    "item_staff",    "item_fairy",
      "item_butterfly",        "item_crystal", "item_windhorn", "item_magnet"};
  auto& world = tour.GetGame().GetWorld();
  Object& page = AddPage(tour, "#d8cdb8");
  const Vec2 canvas = page.transform.GetRect().Size();
  std::vector<ICharacterView*> figures;
  for (int i = 0; i < int(kItems.size()); ++i) {
    auto& figure = world.templates.Instantiate<ICharacterView>("CharacterView", page);
    figure.Change(i % 2 ? "avatar_1" : "avatar_2", {kItems[std::size_t(i)]});
    auto& place = figure.GetSceneObject().transform;
    place.SetSize(Vec2{0.25f, 0.26f} * canvas);
    place.SetAnchoredPosition(Vec2{0.24f * float(i % 4) - 0.4f, 0.3f - 0.33f * float(i / 4)} * canvas);
    figures.push_back(&figure);
  }
  co_await Delay(0.5);
  for (std::size_t i = 0; i < figures.size(); ++i) figures[i]->Play(CharacterClip(i));
  for (int moment = 0; moment < 10; ++moment) {
    co_await Delay(0.17);
    co_await tour.Picture(fmt::format("clips {}", moment));
  }
  page.DestroyNow();
}

}  // namespace

/// What to wear, where it comes from, and that it is still worn tomorrow.
TOUR_FROM(wardrobe, "third_level") {
  Player player(tour);
  co_await player.SeeLobby();
  const auto open = [&]() -> Task<> {
    co_await player.OpenWardrobe();
    co_await Delay(0.8);
  };
  const auto show = [&](std::string tab) -> Task<> {
    co_await tour.Tap("UIWindowWardrobe/tabs/" + tab);
    co_await Delay(0.4);
  };
  const auto tryOn = [&](std::string id) -> Task<> {
    co_await tour.Tap("UIWindowWardrobe/list/content/" + id);
    co_await Delay(0.4);
    co_await tour.Picture(id);
  };
  const auto wear = [&]() -> Task<> {
    co_await tour.Tap("UIWindowWardrobe/side/button");
    co_await Delay(0.6);
    co_await tour.Picture("and worn");
    co_await Delay(1.2);
  };
  const auto close = [&]() -> Task<> {
    co_await tour.Tap("UIWindowWardrobe/close");
    co_await tour.SeeNoMore("UIWindowWardrobe");
  };
  const auto receive = [&](std::shared_ptr<const data::IReward> reward) -> Task<> {
    auto& project = tour.GetGame().GetProject();
    const data::Rewards rewards{reward};
    project.Get<currencies::IRewardReceiver>().Receive(rewards);
    Task<> shown = project.Get<currencies::IEffectsRewardsService>().PlayReceive(rewards);
    co_await Delay(1.6);
    co_await tour.Picture("received " + reward->ToString().substr(0, 20));
    co_await shown;
    co_await Delay(0.5);
  };

  co_await open();
  co_await tour.Picture("faces first");
  tour.Expect(tour.Find("list/content/face_GirlWithIceCream") && !tour.Find("UIWindowWardrobe/side/button"),
              "the worn face is chosen");
  co_await tryOn("face_LollipopGuy");
  co_await show("Costume");
  co_await tour.Picture("clothes, and the face is put back");
  co_await show("Item");
  co_await tour.Picture("things to hold");
  co_await show("None");
  co_await tour.Picture("whole costumes");
  co_await tryOn("detective");
  for (const char* id : {"grannyLegacy", "wizard"}) {  // further down each
    co_await tour.Drag(tour.GetScreen() * Vec2{0.5f, 0.12f}, tour.GetScreen() * Vec2{0.5f, 0.45f});
    co_await Delay(1);
    co_await tryOn(id);
  }
  co_await close();

  co_await receive(std::make_shared<data::RewardWardrobeCostume>("skier"));
  co_await receive(std::make_shared<data::RewardWardrobeItem>("item_staff"));
  co_await open();
  co_await tour.Picture("new pieces");
  co_await show("None");
  co_await tryOn("skier");
  co_await wear();
  co_await show("Costume");
  co_await tryOn("costume_LollipopGuy");
  co_await show("Item");
  co_await tryOn("item_staff");
  co_await wear();
  co_await close();

  co_await tour.Restart();
  co_await tour.See("LoaderView/picture");
  for (int i = 0; i < 3; ++i) {
    co_await tour.Picture("the mascot walks along");
    co_await Delay(0.12);
  }
  co_await player.SeeLobby();
  co_await open();
  co_await tour.Picture("still worn after a restart");
  co_await close();

  co_await ShowFigures(tour);
}

/// Somebody strolls through a level.
TOUR_FROM(stroller, "second_season") {
  Player player(tour);
  co_await player.SeeLobby();
  co_await tour.See("card/play/button");
  co_await Delay(1.5);
  co_await tour.Tap("card/play/button");
  co_await player.SeeLevel("asian_adventure_2");
  const Object& stroller = *co_await tour.See("MarketLife/stroller");
  const auto isFlipped = [&] { return stroller.transform.GetLocalScale().x < 0; };
  co_await tour.Picture("somebody below the gate");
  co_await tour.Wait("them to turn back", isFlipped);
  co_await Delay(1);
  co_await tour.Picture("on the way back");
  co_await tour.Wait("them to come again", [&] { return !isFlipped(); });
}

BARE_TOUR(figures) {
  co_await ShowFigures(tour);
  co_await ShowRewards(tour);
  co_await ShowClips(tour);
}

}  // namespace tour
