#include "engine/container/message_broker.hpp"
#include "engine/texts/localization_provider.hpp"
#include "engine/ui/text.hpp"
#include "game/level/api/game_factory.hpp"
#include "game/level/api/level_mediator.hpp"
#include "game/level/api/messages.hpp"
#include "game/level/puzzles/puzzle_facade.hpp"
#include "game/offers/start/offer_cache.hpp"
#include "game/tutorials/api/tutorials.hpp"
#include "game/ui/api/tooltip.hpp"
#include "game/ui/api/window.hpp"
#include "game/ui/api/window_service.hpp"
#include "tests/tour/player.hpp"

namespace tour {

using namespace game;

namespace {

constexpr Vec2 kNarrow{540, 1200}, kWide{720, 960};

/// What somebody hears of, and the text that says it first: a lesson, a window or a notice.
struct NewThing {
  std::string_view text, name;
};
constexpr std::array kNewThings{
    NewThing{"tutorial_first_item", "to find"},
    NewThing{"tutorial_swipe", "to drag"},
    NewThing{"tutorial_zoom", "to come closer"},
    NewThing{"tutorial_booster", "the lens"},
    NewThing{"tutorial_producer", "things with others inside"},
    NewThing{"tutorial_close_up", "a close-up"},
    NewThing{"coinmarket_tooltip_header_wand", "its wand"},
    NewThing{"coinmarket_tooltip_header_magnet", "the magnet"},
    NewThing{"coinmarket_tooltip_header_pointer", "the compass"},
    NewThing{"coinmarket_tooltip_header_super_wand", "the super wand"},
    NewThing{"daily_episode_reward_notification_key", "the calendar"},
    NewThing{"daily_levels_unlock_notification_key", "daily levels"},
    NewThing{"journey_unlock_notification_key", "the map"},
    NewThing{"wof_unlock_notification_key", "the wheel"},
    NewThing{"task_notification_key", "tasks"},
    NewThing{"events_unlock_notification_key", "events"},
    NewThing{"collection_unlock_notification_key", "collections"},
};

/// What is taught in each level, and what a line above it tells: that has opened with the one before.
struct News {
  std::string_view taught, told;
};
constexpr std::array kNews{
    News{"to find, to drag, to come closer", ""},
    News{"things with others inside", "the calendar"},
    News{"a close-up, its wand", "daily levels"},
    News{"", "the map, the wheel"},
    News{"the magnet", "tasks"},
    News{"the compass", "events"},
    News{"the super wand", "collections"},
};

/// Somebody who has never seen the game, and does what they are shown.
class Beginner {
 public:
  /// Who is in a hurry reads nothing, and does it at once.
  Beginner(Tour& tour, bool isHurried) : player(tour), _tour(tour), _isHurried(isHurried) {
    scope.Start([this] { return Listen(); });
  }

  /// From its first moment until the window at its end.
  Task<> PlayLevel(int episode) {
    const auto name = fmt::format("countryside_{}", episode);
    co_await _tour.Wait(name + " begins", [&] { return IsIn(name); });
    _heard.clear(), _noticed.clear();
    _isPlaying = _isNewHere = true;
    while (!_tour.Find("UIWindowLevelComplete")) {
      co_await Delay(0.3);
      if (_tour.Find("UIWindowBoosterUnlock/accept")) {
        co_await Read("UIWindowBoosterUnlock/name");
        co_await player.AcceptBooster();
      } else if (_tour.Find("front/TutorialBubble")) {
        co_await FollowLesson();
      } else if (GetWindows().GetTopmostWindow()) {
        co_await FirstOf(Until([this] { return _tour.Find("front/TutorialBubble") != nullptr; }), Delay(4));
        if (!_tour.Find("front/TutorialBubble")) _tour.PressBack();
      } else if (player.CountMissing() > 0) {
        co_await LookAround();
      }
    }
    _isPlaying = false;
    ExpectNews(kNews.at(std::size_t(episode - 1)), name);
    co_await Delay(2.5);
    if (!_isHurried) co_await _tour.Picture("the way on");
    co_await _tour.Tap("UIWindowLevelComplete/next");
  }

  /// So long they couldn't play, because something was said or shown.
  double GetHeldSeconds() const { return _heldSeconds; }
  /// Nobody talks at the same time as somebody else.
  void ExpectOneVoice() { _tour.Expect(_noise.empty(), "one voice at a time, not " + _noise); }

  Player player;

 private:
  template <class T>
  T& Get() const {
    return _tour.GetGame().GetProject().Get<T>();
  }
  ui::IWindowsService& GetWindows() const { return Get<ui::IWindowsService>(); }
  level::ILevelMediator& GetLevel() const { return *Get<level::IGameFactory>().FindMediator(); }
  bool IsIn(const std::string& name) const {
    return Get<level::IGameFactory>().FindMediator() && GetLevel().GetEpisodeSettings().ToString() == name &&
           !_tour.Find("LoaderView") && !_tour.Find("UIWindowLevelComplete");
  }

  // ---- ears

  std::vector<std::string> GetVoices() const {
    std::vector<std::string> voices;
    if (_tour.Find("front/TutorialBubble")) voices.emplace_back("a lesson");
    if (player.HasNotice()) voices.emplace_back("a notice");
    if (_tour.Find("goals/tooltip/bubble")) voices.emplace_back("the goals");
    const auto* window = GetWindows().GetTopmostWindow();
    const std::string name = window ? window->GetObject().GetName() : "";
    // The lesson goes on in the shop, and the window at the end explains what it gives.
    if (window && name != "UIWindowShop") voices.push_back(name);
    if (Get<ui::IUITooltip>().IsVisible().Get() && name != "UIWindowLevelComplete") voices.emplace_back("a hint");
    return voices;
  }
  Task<> Listen() {
    constexpr double kStep = 0.1;
    // Who leaves may still be fading when the next one begins.
    for (int count = 0;; co_await Delay(kStep)) {
      if (player.HasNotice()) Note(_tour.Find("NotificationCanvas/safeArea/panels"), _noticed);
      const auto voices = GetVoices();
      count = voices.size() > 1 ? count + 1 : 0;
      if (count == 5) _tour.Say(_noise = fmt::format("{}", fmt::join(voices, " and ")));
      if (_isPlaying && (_tour.Find("tutorial/dark") || GetWindows().GetTopmostWindow())) _heldSeconds += kStep;
    }
  }

  /// Who hears of something new looks at it twice, on a narrow screen and on a wide one.
  Task<> Read(std::string name) {
    const auto* thing = Note(co_await _tour.See(name), _heard);
    if (_isHurried) co_return;
    co_await Delay(2.5);
    if (!thing) co_return co_await _tour.Picture("go on");
    co_await _tour.Picture(std::string(thing->name));
    _tour.Resize(kWide);
    co_await Delay(0.5);
    co_await _tour.Picture(std::string(thing->name));
    _tour.Resize(kNarrow);
    co_await Delay(0.5);
  }
  /// Null for what isn't new.
  const NewThing* Note(Object* words, std::vector<std::string_view>& heard) const {
    const auto* text = words ? words->Find<Text>() : nullptr;
    const auto thing = std::ranges::find_if(kNewThings, [&](auto& thing) {
      return text && text->GetText() == Get<ILocalizationProvider>().GetLocalizationTextByKey(std::string(thing.text));
    });
    if (thing == kNewThings.end()) return nullptr;
    if (!std::ranges::count(heard, thing->name)) heard.push_back(thing->name);
    return &*thing;
  }
  void ExpectNews(const News& news, const std::string& where) {
    const std::string heard = fmt::format("{}; {}", fmt::join(_heard, ", "), fmt::join(_noticed, ", "));
    const std::string expected = fmt::format("{}; {}", news.taught, news.told);
    _tour.Expect(_isHurried || heard == expected, fmt::format("{} brings \"{}\", not \"{}\"", where, expected, heard));
    ExpectOneVoice();
  }

  // ---- hands

  Task<> FollowLesson() {
    co_await Read("front/TutorialBubble");
    const Ref<Object> bubble = _tour.Find("front/TutorialBubble");
    if (!bubble) co_return;
    if (auto* puzzle = FindPuzzle(); puzzle && !_tour.Find("tutorial/dark"))
      co_await DoStep(*puzzle);
    else if (const auto* hand = _tour.Find("front/HandTutorial"))
      co_await _tour.TapAt(_tour.GetPoint(*hand));
    else
      co_await _tour.TapAt(_tour.GetScreen() / 2);
    co_await FirstOf(While([bubble] { return bool(bubble); }), Delay(1.5));
  }
  /// The one that the hand shows.
  level::PuzzleFacade* FindPuzzle() const {
    auto puzzles = _tour.GetGame().GetWorld().FindAll<level::PuzzleFacade>();
    std::erase_if(puzzles, [](auto* puzzle) { return puzzle->IsSolved(); });
    return puzzles.empty() ? nullptr : *std::ranges::min_element(puzzles, {}, &level::PuzzleFacade::GetStepsLeft);
  }
  Task<> DoStep(const level::PuzzleFacade& puzzle) {
    const auto places = puzzle.GetHintPlaces().hand;
    const Vec2 from = player.GetPoint(*places.front());
    if (places.size() == 1) co_return co_await _tour.TapAt(from);
    co_await _tour.Drag(from, player.GetPoint(*places.back()), 0.5f);
  }
  /// They need a while for each thing, and longer for the first. The last one of the first level is hard to find.
  Task<> LookAround() {
    co_await FirstOf(Delay(std::exchange(_isNewHere, false) ? 9 : 5.7), Until([this] { return IsSpokenTo(); }));
    if (IsSpokenTo()) co_return;
    const bool isFirst = GetLevel().GetEpisodeSettings().ToString() == "countryside_1";
    if (isFirst && !_isHurried && player.CountMissing() == 1 && !std::ranges::count(_heard, "to come closer"))
      co_return;
    if (GetLevel().IsInternalLocationOpened())
      co_return co_await player.EmptyCloseUp(
          GetLevel().GetAllHiddenObjects().GetInternalLocationOpeners().front()->GetInternalLocation());
    co_await player.FindItems(_isHurried ? player.CountMissing() : 1);
  }
  bool IsSpokenTo() const { return _tour.Find("front/TutorialBubble") || GetWindows().GetTopmostWindow(); }

  Tour& _tour;
  bool _isHurried, _isPlaying = false, _isNewHere = false;
  std::vector<std::string_view> _heard, _noticed;
  std::string _noise;
  double _heldSeconds = 0;

 public:
  Scope scope;
};

/// Listens to whoever sells. A level begins with the level: until something was found, only lessons and its new helper
/// speak. And nobody sells within a minute after a window, a lesson or another sale.
class Etiquette {
 public:
  explicit Etiquette(Tour& tour) : _tour(tour) {
    auto& broker = tour.GetGame().GetProject().Get<MessageBroker>();
    scope.Add(broker.Receive<level::IMessageEpisodeStarted>().Subscribe([this](auto&) { _isNew = true; }));
    scope.Add(broker.Receive<level::MessageItemFound>().Subscribe([this](auto&) { _isNew = false; }));
    scope.Start([this] { return Listen(); });
  }
  void ExpectManners() { _tour.Expect(_fault.empty(), _fault); }
  /// So often something was sold.
  int CountSales() const { return _sales; }

 private:
  Task<> Listen() {
    auto& project = _tour.GetGame().GetProject();
    const auto& windows = project.Get<ui::IWindowsService>();
    const auto& lessons = project.Get<tutorials::ITutorialEvents>();
    std::string open;
    for (double lastWord = -kPause, lastLesson = 0;; co_await NextFrame()) {
      const auto* window = windows.GetTopmostWindow();
      const std::string before = std::exchange(open, window ? window->GetObject().GetName() : "");
      if (!open.empty() && open != before) {
        const double pause = Now().game - lastWord;
        if (std::ranges::count(kSales, open)) Hear(pause < kPause - 1, fmt::format("{} after {:.0f} s", open, pause));
        const bool isTaught = Now().game - lastLesson < 1 || open == "UIWindowBoosterUnlock";
        if (_isNew && !isTaught) _fault += open + " before the first find; ";
        if (_tour.Find(open + "/gems")) _fault += open + " counts gems, which it doesn't take; ";
      }
      // A lesson goes on in the window that it leads to.
      if (lessons.IsTutorialActive() || (window && Now().game - lastLesson < 1)) lastLesson = Now().game;
      if (window || lessons.IsTutorialActive()) lastWord = Now().game;
    }
  }
  void Hear(bool isTooSoon, const std::string& sale) {
    ++_sales;
    _tour.Say("sold: " + sale);
    if (isTooSoon) _fault += sale + "; ";
  }

  static constexpr double kPause = 60;
  static constexpr std::string_view kSales[]{"UIWindowNoAdsOfferTriple", "UIWindowInterstitialInterrupt",
                                             "UIWindowOfflineAds", "UIWindowOneTimeOffer", "UIWindowReviewPrompt"};
  Tour& _tour;
  bool _isNew = false;
  int _sales = 0;
  std::string _fault;

 public:
  Scope scope;
};

}  // namespace

/// The first seven levels, each of which leads into the next one, and what opens with them, in the language that needs
/// most room.
TOUR(beginner) {
  Player(tour).AllowAds();
  tour.GetHost().preferences.SetText(offers::kOfferCacheKey, "{}");
  co_await tour.Restart();
  auto& texts = tour.GetGame().GetProject().Get<ILocalizationProvider>();
  texts.SetSelectedLocale(*texts.GetLocaleById("de"));
  tour.Resize(kNarrow);
  Beginner beginner(tour, false);
  Etiquette etiquette(tour);
  for (int episode = 1; episode <= 7; ++episode) {
    co_await beginner.PlayLevel(episode);
    etiquette.ExpectManners();
  }
  co_await beginner.player.SeeLobby();
  co_await tour.See("asian_adventure/content/card");
  co_await Delay(3);
  co_await tour.Picture("the second season");
  etiquette.ExpectManners();
  tour.Expect(etiquette.CountSales() > 0, "the first ad comes in this season");
  beginner.ExpectOneVoice();
}

/// Who does at once what is shown isn't held up for long.
TOUR(hurried_beginner) {
  Beginner beginner(tour, true);
  for (int episode = 1; episode <= 3; ++episode) {
    co_await beginner.PlayLevel(episode);
    tour.Say(fmt::format("held up for {:.1f} seconds", beginner.GetHeldSeconds()));
  }
  tour.Expect(beginner.GetHeldSeconds() < 25, "lessons are short");
  std::ifstream file(tour.GetProfile() / "services/sent.log");
  const std::string sent(std::istreambuf_iterator(file), {});
  for (auto step : {"StaticTutor_1", "StaticItemCollected", "StaticTutor_2", "TutorClosed", "InteractiveTutor_1",
                    "InteractiveTap", "InteractiveTutor_2", "InteractiveItemCollected", "PuzzleTutor_1_3",
                    "LocationOpen_1_3", "PuzzleSolved_1_3", "PuzzleItemCollected_1_3"})
    tour.Expect(sent.find(fmt::format("\"{}\"", step)) != std::string::npos, fmt::format("{} is reported", step));
}

}  // namespace tour
