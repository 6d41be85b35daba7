#include <set>

#include "engine/input/pointer.hpp"
#include "engine/render/screen.hpp"
#include "engine/texts/localization_provider.hpp"
#include "engine/ui/scroll_view.hpp"
#include "engine/ui/text.hpp"
#include "game/assets/api/content_loaders.hpp"
#include "game/devtools/api/window_samples.hpp"
#include "game/ui/api/window.hpp"
#include "game/ui/api/window_loaders.hpp"
#include "tests/tour/player.hpp"

namespace tour {

using namespace game;

namespace {

std::set<std::string> GetAllWindows(const ui::IWindowsAddressesProvider& rules) {
  std::set<std::string> all;
  const auto add = [&](const std::vector<std::string>& names) { all.insert(names.begin(), names.end()); };
  add(rules.GetCommonWindowsAddresses());
  for (auto scene : {ui::WindowSceneOwner::Lobby, ui::WindowSceneOwner::Journey})
    add(rules.GetWindowsAddressesFor(scene));
  for (auto& mode : EnumEntries<level::GameModeType>())
    add(rules.GetWindowsAddressesForGameMode(level::GameModeType(mode.value)));
  return all;
}

/// Whether its letters lie in its rectangle, at their smallest size if need be.
bool Fits(const Text& text) {
  const Transform& transform = text.GetTransform();
  if (text.GetText().empty() || !transform.IsRect()) return true;
  const auto corners = transform.GetWorldCorners();
  const float unit = std::abs(transform.GetScale().y), size = text.GetFontSize() * unit;
  // Bounds leave room around the letters, and the blank at the end of a line may lie outside.
  const Rect letters = text.GetWorldBounds().Grown(-size * Font::kReach);
  const Vec2 tolerance{0.3f * size, 4 * unit};
  Rect box{corners[0], corners[0]};
  for (auto& corner : corners) box = box.With(corner);  // it may be turned
  box = {box.min - tolerance, box.max + tolerance};
  return box.Contains(letters.min) && box.Contains(letters.max);
}

/// Texts that don't fit, and what can be pressed but not reached.
std::set<std::string> FindFaults(const Object& window, const Screen& screen, const std::string& where) {
  std::set<std::string> faults;
  for (auto* text : window.FindAll<Text>())
    if (!Fits(*text))
      faults.insert(fmt::format("{}: \"{}\" doesn't fit {}", where, text->GetText(), text->GetObject().GetPath()));
  const float unit = screen.GetSize().y / Screen::kCanvasReference.y;
  const Rect safe = screen.GetSafeArea().Grown(8 * unit);  // a sliver does no harm
  for (auto* control : window.FindAll<IClickHandler>()) {
    const Object& object = dynamic_cast<Component&>(*control).GetObject();
    if (object.FindAbove<ScrollView>()) continue;
    const Vec2 low = screen.GetPoint(object, {0, 0}), high = screen.GetPoint(object, {1, 1});
    const bool coversAll = Rect{low, high}.Contains(safe.min) && Rect{low, high}.Contains(safe.max);
    if (!coversAll && (!safe.Contains(low) || !safe.Contains(high)))
      faults.insert(fmt::format("{}: {} is out of reach", where, object.GetPath()));
    // 7 mm on a phone
    const float side = std::min(high.x - low.x, high.y - low.y) / unit;
    if (side > 1 && side < 150)  // what has yet to appear has no size
      faults.insert(fmt::format("{}: {} is too small for a finger", where, object.GetPath()));
  }
  return faults;
}

/// Looks at the window on all screens and in all languages.
Task<> LookAt(Tour* tour, Ref<Object> window, std::string name, std::set<std::string>* faults) {
  auto& project = tour->GetGame().GetProject();
  auto& texts = project.Get<ILocalizationProvider>();
  auto& screen = project.Get<Screen>();
  for (Vec2 size : {Vec2{540, 1200}, Vec2{540, 960}, Vec2{720, 960}}) {
    tour->Resize(size);
    co_await NextFrame();
    screen.SetSafeArea(Rect{{0, size.y * 0.02f}, {size.x, size.y * 0.95f}});  // below a camera
    for (const Locale& language : texts.GetAvailableLocales()) {
      texts.SetSelectedLocale(language);
      co_await Frames(2);
      const std::string where = fmt::format("{}×{} {}", size.x, size.y, language.code);
      std::set<std::string> found;
      if (window) found = FindFaults(*window, screen, where);
      if (!found.empty()) {  // unless it was only still growing
        co_await Delay(0.5f);
        if (window) found = FindFaults(*window, screen, where);
      }
      faults->merge(found);
      if (size.y == 1200) co_await tour->Picture(name + " " + language.code);
      if (size.x == 720) co_await tour->Picture(name + " tablet " + language.code);
    }
  }
}

}  // namespace

/// Every window, with something in it, on all screens and in all languages.
TOUR_FROM(layouts, "collector") {
  Player player(tour);
  co_await player.SeeLobby();
  auto& project = tour.GetGame().GetProject();
  auto& windows = project.Get<ui::IWindowsService>();
  for (auto& mode : EnumEntries<level::GameModeType>())
    co_await project.Get<ui::IGameWindowsLoader>().Preload(level::GameModeType(mode.value));
  co_await project.Get<assets::IJourneyContentLoader>().LoadJourneyMode(false);  // some show its regions
  co_await project.Get<ui::IJourneyWindowsLoader>().Preload();

  std::set<std::string> missing = GetAllWindows(project.Get<ui::IWindowsAddressesProvider>()), faults;
  for (auto* sample : project.GetAll<devtools::IWindowSample>()) {
    const std::string name(sample->GetWindow());
    missing.erase(name);
    tour.Expect(sample->Open(), name + " opens");
    const Ref<Object> window = windows.GetTopmostWindow()->GetObject();
    // Some show their buttons later, and some go by themselves.
    for (float seconds : {1.f, 2.5f}) {
      co_await Delay(seconds);
      if (window) co_await LookAt(&tour, window, name, &faults);
    }
    windows.ForceCloseAllOpenWindowsImmediately();
    co_await NextFrame();
  }
  for (auto& name : missing) tour.Say(name + " has no sample yet: nobody has looked at it");
  for (auto& fault : faults) tour.Say(fault);
  tour.Expect(faults.empty(), fmt::format("nothing is cut off or out of reach, but {} things are", faults.size()));
}

}  // namespace tour
