#include "game/journey/api/abilities.hpp"
#include "game/journey/api/guide.hpp"
#include "game/journey/api/progress.hpp"
#include "game/journey/items/lost_things.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/player_data/api/valuable_storage.hpp"
#include "tests/tour/player.hpp"

namespace tour {

using namespace game;
using namespace game::journey;

namespace {

class Wizard {
 public:
  explicit Wizard(Tour& tour) : _tour(tour) {}

  template <class Model>
  Model& GetData() const {
    return _tour.GetGame().GetProject().Get<player_data::IUserDataProvider<Model>>().GetData();
  }
  int Count(AbilityType ability) const {
    return GetData<player_data::ValuableStorage<AbilityType>>().GetAmount(ability);
  }
  std::vector<LostThing*> GetThings(bool isMarked) const {
    auto things = _tour.GetGame().GetWorld().FindAll<LostThing>();
    std::erase_if(things, [=](auto* thing) { return thing->IsMarked() != isMarked; });
    return things;
  }
  bool IsAtWork() const { return _tour.GetGame().GetWorld().Find<IAbilityService>()->IsAbilityActive().Get(); }

  /// Pictures of a spell from its first moment, so many seconds apart.
  Task<> Watch(std::string button, int count, double seconds) {
    const std::string name = button.substr(button.rfind('/') + 1);
    co_await _tour.Tap(button);
    for (int i = 0; i < count; ++i) {
      co_await _tour.Picture(fmt::format("{} {}", name, i + 1));
      co_await Delay(seconds);
    }
  }
  Task<> Rest() {
    co_await _tour.Wait("the end of the spell", [this] { return !IsAtWork(); }, 90);
    co_await Delay(1.5);
  }

 private:
  Tour& _tour;

 public:
  Scope scope;
};

}  // namespace

/// All six spells, a window in the middle of one, a video for the next one, and the free one a day later.
TOUR_FROM(spells, "spells") {
  Player player(tour);
  Wizard wizard(tour);
  tour.GetHost().preferences.SetText(kPassTutorialKey, "1");  // it would come in between
  co_await player.SeeLobby();
  co_await tour.Tap("buttons/Journey");
  co_await tour.See("choosing/select");
  co_await Delay(0.8);
  co_await tour.Tap("choosing/select");
  co_await tour.Tap("resuming/download");
  co_await tour.Tap("resuming/continue");
  co_await tour.See("spells/staff");
  co_await tour.SeeNoMore("LoaderView");
  co_await Delay(1);
  co_await tour.Picture("what can be done");

  co_await wizard.Watch("spells/staff", 12, 0.3);
  co_await wizard.Rest();
  tour.Expect(wizard.GetThings(true).size() == 3, "the staff marks three things");
  tour.Expect(wizard.Count(AbilityType::Staff) == 0, "it costs one");

  const auto take = [&](std::string button, AbilityType ability, int least) -> Task<> {
    const auto before = wizard.GetThings(false).size();
    co_await wizard.Watch(button, 14, 0.3);
    co_await wizard.Rest();
    tour.Expect(wizard.Count(ability) == 0, button + ": it costs one");
    tour.Expect(before >= wizard.GetThings(false).size() + std::size_t(least), button + ": things are found");
  };
  co_await take("spells/crystal", AbilityType::Crystal, 3);
  co_await take("spells/windhorn", AbilityType::Windhorn, 5);
  co_await take("plate/magnet", AbilityType::Magnet, 4);

  co_await wizard.Watch("plate/butterfly", 14, 0.3);
  co_await tour.Tap("WardrobeButton");
  co_await Delay(1);
  tour.Expect(!tour.Find("UIWindowWardrobe"), "nobody changes clothes while they cast a spell");
  auto& things = wizard.GetData<JourneyModeProgress>().GarbageUserModel.GarbageItemsFound;
  co_await tour.Tap("strip/garbage");
  co_await tour.See("UIWindowJourneyCollection");
  co_await Delay(1);
  const int found = things.Get();
  co_await tour.Picture("it waits");
  co_await Delay(70);
  tour.Expect(wizard.IsAtWork(), "no time passes while a window is open");
  co_await tour.Tap("UIWindowJourneyCollection/close");
  co_await wizard.Rest();
  tour.Expect(things.Get() == found, "the butterfly only shows the way");

  co_await take("plate/fairy", AbilityType::Fairy, 3);
  co_await tour.Picture("none left");

  co_await tour.Tap("spells/crystal");
  co_await Delay(0.6);
  co_await tour.Picture("where they come from");
  tour.PressBack();
  co_await tour.SeeNoMore("UIWindowShop");

  // A video brings one more staff, and a day another.
  co_await tour.Tap("spells/staff");
  co_await Delay(2);
  tour.Expect(wizard.Count(AbilityType::Staff) == 1, "a video brings a staff");
  co_await wizard.Watch("spells/staff", 1, 0);
  co_await wizard.Rest();
  tour.Expect(wizard.Count(AbilityType::Staff) == 0, "it is used");
  co_await tour.Tap("top/back");
  co_await player.SeeLobby();
  std::ofstream(tour.GetProfile() / "services.json")
      << R"({"device": {"clockOffset": 90000}, "time": {"offset": 90000}})";
  co_await tour.Restart();
  co_await player.SeeLobby();
  co_await tour.Tap("buttons/Journey");
  co_await Delay(0.8);
  co_await tour.Tap("resuming/continue");
  co_await tour.See("spells/staff");
  co_await tour.SeeNoMore("LoaderView");
  co_await tour.Wait("the free staff", [&] { return wizard.Count(AbilityType::Staff) == 1; });
  co_await Delay(1);
  co_await tour.Picture("a free staff the next day");
}

}  // namespace tour
