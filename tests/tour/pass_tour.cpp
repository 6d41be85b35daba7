#include "engine/ui/text.hpp"
#include "game/assets/api/content_loaders.hpp"
#include "game/core/api/game_state_machine.hpp"
#include "game/core/api/lobby_payload.hpp"
#include "game/currencies/api/reward_runtime.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/journey/api/people.hpp"
#include "game/journey/cooldown/cooldown_window.hpp"
#include "game/journey/items/lost_things.hpp"
#include "game/journey/pass/journey_pass.hpp"
#include "game/ui/api/window_service.hpp"
#include "tests/tour/player.hpp"

namespace tour {

using namespace game;
using namespace game::journey;

namespace {

class Holder {
 public:
  explicit Holder(Tour& tour) : _tour(tour) {}

  template <class T>
  T& Get() const {
    return _tour.GetGame().GetProject().Get<T>();
  }
  JourneyPassListProgress& GetProgress(const std::string& list) const { return Get<JourneyPass>().GetProgress(list); }
  int Count(const currencies::Valuable& type) const {
    return Get<currencies::IUserDataValuableStorageAdapter>().GetReactiveProperty(type).Get();
  }

  /// The game is closed for so long.
  Task<> ComeBackLater(double days) {
    std::ofstream(_tour.GetProfile() / "services.json")
        << fmt::format(R"({{"device": {{"clockOffset": {0}}}, "time": {{"offset": {0}}}}})", days * 86400);
    co_await _tour.Restart();
    Player player(_tour);
    co_await player.SeeLobby();
    co_await Player(_tour).EnterMap();
    co_await Delay(0.7);
  }
  /// Finds things that somebody has lost.
  Task<> Collect(int count) {
    for (int i = 0; i < count; ++i) {
      const auto things = _tour.GetGame().GetWorld().FindAll<LostThing>();
      const auto thing = std::ranges::find_if(
          things, [](auto* thing) { return !thing->IsGarbage() && thing->GetTapBox().Size().x > 0; });
      _tour.Expect(thing != things.end(), "there is something to find");
      (*thing)->Collect();
      co_await Delay(0.4);
    }
  }

 private:
  Tour& _tour;

 public:
  Scope scope;
};

}  // namespace

/// A video shortens the wait for a quest, stopwatches end it.
TOUR_FROM(wait, "pass") {
  Player player(tour);
  Holder holder(tour);
  co_await player.SeeLobby();
  co_await holder.Get<assets::IJourneyContentLoader>().LoadJourneyMode(false);
  co_await player.EnterMap();
  co_await Delay(0.7);
  auto& quests = tour.GetGame().GetWorld().GetActiveScene()->GetContainer().Get<IQuestsFacade>();
  const auto getSeconds = [&] {
    auto* quest = quests.FindQuest("granny_bears");
    return quest && quest->GetState() == QuestState::Cooldown ? quests.GetSecondsLeft(*quest) : 0;
  };
  quests.ReduceQuestCooldownTimer("granny_bears", 1);  // what is saved lies in a far future
  tour.Expect(getSeconds() > 3500 && getSeconds() <= 3600, "she needs an hour");
  holder.Get<ui::IWindowsService>().OpenInHigherLayer<UIWindowCooldown>({"granny_bears", "grannyLegacy"});
  co_await Delay(0.8);
  co_await tour.Picture("she isn't ready");
  co_await tour.Tap("offers/video");
  for (int i = 0; i < 10; ++i) {
    co_await Delay(0.3);
    co_await tour.Picture("a video");
  }
  tour.Expect(getSeconds() > 1700 && getSeconds() < 1800, "half an hour less");
  co_await tour.Tap("offers/msg_stopwatch_reset_request");
  for (int i = 0; i < 12; ++i) {
    co_await tour.Picture("a stopwatch");
    co_await Delay(0.25);
  }
  co_await tour.SeeNoMore("UIWindowCooldown");
  tour.Expect(getSeconds() == 0, "she is ready");
  tour.Expect(holder.Count(currencies::MetaBoosterType::Stopwatch) == 2, "it took one stopwatch");
  co_await Delay(0.5);
  co_await tour.Picture("on the map");
}

/// From the first find to the next list: stages are claimed, the pass is bought, and nothing is paid twice or lost.
TOUR_FROM(pass, "pass") {
  Player player(tour);
  Holder holder(tour);
  co_await player.SeeLobby();
  co_await holder.Get<assets::IJourneyContentLoader>().LoadJourneyMode(false);
  co_await player.EnterMap();
  co_await Delay(0.7);
  co_await tour.See("msg_journey_pass_button_click");
  co_await Delay(0.6);
  co_await tour.Picture("a pass");
  co_await tour.TapAt(tour.GetScreen() * Vec2{0.5f, 0.3f});
  co_await Delay(0.4);
  co_await tour.Tap("msg_journey_pass_button_click");
  co_await Delay(1.2);
  co_await tour.Picture("what it pays");
  co_await tour.Tap("offer/buy");
  co_await Delay(0.8);
  co_await tour.Picture("what it costs");
  tour.PressBack();
  co_await tour.Tap("UIWindowModal/accept");
  co_await tour.SeeNoMore("UIWindowModal");
  co_await tour.Tap("UIWindowJourneyPassRewards/close");
  co_await tour.SeeNoMore("UIWindowJourneyPassRewards");

  const int coins = holder.Count(currencies::CurrencyType::Coin);
  co_await holder.Collect(3);
  co_await Delay(2);
  co_await tour.Picture("the first stage");
  co_await tour.Tap("msg_journey_pass_button_click");
  for (int i = 0; i < 9; ++i) {
    co_await Delay(0.4);
    co_await tour.Picture("a reward");
  }
  tour.Expect(holder.Count(currencies::CurrencyType::Coin) == coins + 30, "it is paid");
  co_await tour.Tap("buttons/next");
  co_await tour.See("UIWindowJourneyPassRewards");
  co_await Delay(1.2);
  co_await tour.Picture("one stage further");
  co_await tour.Tap("UIWindowJourneyPassRewards/close");
  co_await tour.SeeNoMore("UIWindowJourneyPassRewards");

  // Much is found, and claimed without a look at it.
  holder.GetProgress("pass_1").TotalItemCount = 34;
  co_await holder.Collect(1);
  co_await Delay(0.8);
  co_await tour.Tap("msg_journey_pass_button_click");
  co_await tour.See("buttons/skip");
  co_await Delay(0.6);
  co_await tour.Picture("the second of five");
  co_await tour.Tap("buttons/skip");
  co_await tour.See("UIWindowJourneyPassRewards");
  co_await Delay(1.2);
  co_await tour.Picture("five stages");
  const int gems = holder.Count(currencies::CurrencyType::Vararoz);
  const auto buy = [&] {
    holder.Get<currencies::IRewardReceiver>().Receive(std::make_shared<data::RewardJourneyPass>("pass_1"));
  };
  buy();
  co_await tour.See("UIWindowJourneyPassStageReward");
  co_await Delay(4.5);
  co_await tour.Picture("bought");
  tour.Expect(holder.Count(currencies::CurrencyType::Vararoz) == gems + 2, "platinum is paid for them");
  buy();
  tour.Expect(holder.Count(currencies::CurrencyType::Vararoz) == gems + 2, "but once");
  co_await tour.Tap("buttons/skip");
  co_await tour.SeeNoMore("UIWindowJourneyPassStageReward");
  co_await Delay(0.6);
  co_await tour.Picture("all of it");
  co_await tour.Tap("UIWindowJourneyPassRewards/close");

  holder.GetProgress("pass_1").TotalItemCount = 50;  // a stage that nobody claims
  const int stopwatches = holder.Count(currencies::MetaBoosterType::Stopwatch);
  co_await holder.ComeBackLater(20);
  co_await tour.See("UIWindowJourneyPassStageReward");
  tour.Expect(holder.Count(currencies::MetaBoosterType::Stopwatch) == stopwatches + 3, "what was reached isn't lost");
  co_await Delay(3.5);
  co_await tour.Picture("the list has ended");
  co_await tour.Tap("buttons/next");
  co_await tour.SeeNoMore("UIWindowJourneyPassStageReward");
  co_await Delay(0.8);
  co_await tour.Picture("a rest");
  co_await tour.Tap("msg_journey_pass_button_click");
  co_await Delay(0.6);
  co_await tour.Picture("the next one comes");

  co_await holder.ComeBackLater(22);
  co_await Delay(1);
  co_await tour.Tap("msg_journey_pass_button_click");
  co_await Delay(1.2);
  co_await tour.Picture("the next list");
  tour.Expect(holder.Count(currencies::MetaBoosterType::Stopwatch) == stopwatches + 3, "nothing was paid again");
}

/// The payment comes while they look at something else, and then they go home.
TOUR_FROM(unseen_pass, "pass") {
  Player player(tour);
  Holder holder(tour);
  co_await player.SeeLobby();
  co_await holder.Get<assets::IJourneyContentLoader>().LoadJourneyMode(false);
  co_await player.EnterMap();
  const std::string list = holder.Get<JourneyPass>().Update().List->ID;
  holder.GetProgress(list).TotalItemCount = 40;
  holder.Get<ui::IWindowsService>().OpenInHigherLayer<UIWindowCooldown>({"granny_bears", "grannyLegacy"});
  co_await Delay(0.8);
  holder.Get<currencies::IRewardReceiver>().Receive(std::make_shared<data::RewardJourneyPass>(list));
  co_await Delay(0.8);
  holder.Get<core::IGameStateMachine>().Enter<core::ILoadLobbySceneState>(
      std::make_shared<core::ClassicScreenPayload>());
  co_await player.SeeLobby();
  const std::string owned = std::to_string(holder.Count(currencies::CurrencyType::Coin));
  co_await tour.Wait(owned + " coins on the counter", [&] {
    return tour.Find("LobbyCounters/safeArea/coins")->FindChild("amount")->Need<Text>().GetText() == owned;
  });
}

}  // namespace tour
