#include "engine/files/content.hpp"
#include "engine/render/camera.hpp"
#include "engine/render/sprite_renderer.hpp"
#include "engine/scene/component_type.hpp"
#include "tests/tour/tour.hpp"

namespace tour {

/// What shows for a moment on the map, side by side on turf: six to a picture, early and late.
BARE_TOUR(effects) {
  auto& world = tour.GetGame().GetWorld();
  Object& root = world.GetScenes().front()->GetRoot();
  auto& camera = root.AddChild("camera").Add<Camera>();
  camera.SetBackground(Color::From("#8db76a"));
  camera.SetSize(8);
  std::vector<std::string> names{"SoftTutorialRayEffect", "KayPS", "CloudPS1", "StarPS"};
  for (auto& name : world.templates.GetNames())
    if (exists(GetContentFolder() / "templates/spells" / (name + ".xml"))) names.push_back(name);
  for (std::size_t first = 0; first < names.size(); first += 6) {
    Object& page = root.AddChild("page");
    for (std::size_t i = first; i < std::min(first + 6, names.size()); ++i) {
      Object& place = page.AddChild("place");
      place.transform.SetLocalPosition({i % 2 ? 2.2f : -2.2f, 5 - 5 * float((i - first) / 2)});
      place.Add<SortingGroup>();
      if (i == 0) place.AddChild("picture").Add<SpriteRenderer>().SetSprite(FindSprite("rewards/gift"));
      Object& effect = world.templates.Instantiate(names[i], place);
      if (auto* mask = effect.Find<SpriteMask>()) mask->SetSprite(FindSprite("rewards/gift"));
    }
    co_await tour.Wait("pictures", [] { return !Texture::IsLoading(); });
    for (int moment = 0; moment < 4; ++moment) {
      co_await Delay(0.25);
      co_await tour.Picture(fmt::format("{} {}", names[first], moment));
    }
    page.DestroyNow();
  }
}

}  // namespace tour
