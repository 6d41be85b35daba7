#include <fstream>
#include <gtest/gtest.h>
#include <set>

#include "engine/async/time.hpp"
#include "engine/container/message_broker.hpp"
#include "engine/input/back_key.hpp"
#include "engine/texts/localized_text.hpp"
#include "game/core/api/clocks.hpp"
#include "game/core/api/messages.hpp"
#include "game/lobby/seasons/download_error_handler.hpp"
#include "game/ui/windows/error_window_opener_service.hpp"
#include "game/ui/windows/escape_button_listener.hpp"
#include "game/ui/windows/waiting_screen_service.hpp"
#include "game/ui/windows/window_rules.hpp"
#include "game/ui/windows/windows_service.hpp"
#include "tests/engine/ui/ui_stage.hpp"
#include "tests/support/bystanders.hpp"
#include "tests/support/captured_log.hpp"
#include "tests/support/manual_clock.hpp"

namespace game::ui {
namespace {

std::string* heard = nullptr;
std::function<void()> whileOpening;

/// Tells what happens to it.
class TestWindow final : public PayloadWindow<std::string> {
 private:
  void OnOpening(const std::string& payload) override {
    _payload = payload;
    Say("opening");
    if (whileOpening) whileOpening();
  }
  void OnOpenAnimFinished() override { Say("shown"); }
  void OnOpenAnimFinishedAndTouchUnlocked() override { Say("free"); }
  void OnClosed() override { Say("closed"); }
  void Say(std::string_view what) const { *heard += fmt::format("{}:{} ", _payload, what); }

  std::string _payload;
  BOOST_DESCRIBE_CLASS(TestWindow, (PayloadWindow<std::string>), (), (), ())
};
COMPONENT(TestWindow);

/// Needs somebody who isn't there.
class LonelyWindow final : public Window {
 public:
  void Inject(std::string& friendName) { _friendName = &friendName; }

 private:
  void OnOpening() override { *heard += *_friendName; }
  std::string* _friendName = nullptr;
  BOOST_DESCRIBE_CLASS(LonelyWindow, (Window), (), (), ())
};
COMPONENT(LonelyWindow);

struct Popup {
  static constexpr std::string_view kName = "Popup";
  using Payload = std::string;
};
struct Sudden {
  static constexpr std::string_view kName = "Sudden";
  using Payload = std::string;
};
struct Stubborn {
  static constexpr std::string_view kName = "Stubborn";
  using Payload = std::string;
};
struct Unread {
  static constexpr std::string_view kName = "Unread";
  using Payload = std::string;
};
struct Lonely {
  static constexpr std::string_view kName = "Lonely";
};
struct Unknown {
  static constexpr std::string_view kName = "Unknown";
  using Payload = std::string;
};

class WindowsTest : public testing::Test {
 protected:
  WindowsTest() {
    ui::heard = &heard;
    Write("Popup", R"(<TestWindow/><use template="CloseButton" name="close"/>)");
    Write("Sudden", R"(<TestWindow animationId="None"/>)");
    Write("Stubborn", R"(<TestWindow closableFromUser="false"/><use template="CloseButton" name="close"/>)");
    Write("Unread", R"(<TestWindow/><use template="CloseButton" name="close"><AppearsLater seconds="2"/></use>)");
    stage.world.templates.AddFolder("content/templates/windows");
    stage.world.templates.AddFolder(stage.folder.GetPath());
    stage.project.BindInstance(clock).Interfaces();
    stage.project.BindInstance(service).Interfaces();
    Listen(service.WindowOpened(), "opened");
    Listen(service.WindowOpeningFinished(), "ready");
    Listen(service.WindowBeginClosing(), "leaving");
    Listen(service.WindowClosingFinished(), "left");
  }
  ~WindowsTest() override { whileOpening = nullptr; }

  void Write(std::string_view name, std::string_view content) {
    std::ofstream(stage.folder / fmt::format("{}.xml", name)) << "<object size=\"600 400\">" << content << "</object>";
  }
  void Listen(const Signal<BaseWindow&>& signal, std::string_view what) {
    bag.Add(signal.Subscribe([this, what](BaseWindow&) { heard += fmt::format("{} ", what); }));
  }
  /// Until every animation is over.
  void Settle() {
    for (int i = 0; i < 60; ++i) stage.Frame();
  }
  std::string TakeHeard() { return std::exchange(heard, {}); }
  std::size_t CountWindows() { return stage.world.FindAll<TestWindow>().size(); }

  UiStage stage;
  MessageBroker broker;
  core::ManualClock clock;
  std::string heard;
  Bystanders bystanders;
  WindowsService service{stage.world, stage.lock, broker, bystanders.Get<assets::IAssetsProvider>()};
  Bag bag;
};

TEST_F(WindowsTest, CloseThemselvesAndNobodyElse) {
  service.OpenInHigherLayer<Popup>("a");
  Settle();
  BaseWindow* a = service.GetTopmostWindow();
  service.OpenInHigherLayer<Popup>("b");
  Settle();
  TakeHeard();
  a->Close();
  Settle();
  EXPECT_EQ(TakeHeard(), "leaving left a:closed ");
  EXPECT_EQ(CountWindows(), 1u);
}

TEST_F(WindowsTest, AreShownOneAfterTheOtherToWhoeverWaits) {
  bool isOver = false;
  auto& windows = static_cast<IWindowsService&>(service);
  const Task<bool> other = windows.Show<Popup>("a");
  stage.world.GetKept().scope.Start([&]() -> Task<> {
    EXPECT_TRUE(co_await windows.Show<Popup>("b"));
    CapturedLog log;
    EXPECT_FALSE(co_await windows.Show<Unknown>(std::string()));
    isOver = true;
  });
  const Task<bool> third = windows.Show<Popup>("c");
  Settle();
  Settle();
  EXPECT_EQ(CountWindows(), 3u);
  service.CloseTopmostWindow();
  Settle();
  EXPECT_TRUE(third.GetResult());
  EXPECT_FALSE(isOver);
  service.CloseTopmostWindow();
  Settle();
  EXPECT_TRUE(isOver);
}

TEST_F(WindowsTest, StandAboveEachOtherInThreeLayers) {
  for (std::string name : {"a", "b", "c", "d"}) {
    EXPECT_TRUE(service.OpenInHigherLayer<Popup>(name));
    EXPECT_TRUE(stage.lock.IsLocked());
    Settle();
    EXPECT_FALSE(stage.lock.IsLocked());
  }
  EXPECT_EQ(TakeHeard(),
            "a:opening opened a:shown ready a:free b:opening opened b:shown ready b:free "
            "c:opening opened c:shown ready c:free leaving d:opening opened left c:closed d:shown ready d:free ");
  EXPECT_EQ(CountWindows(), 3u);

  EXPECT_EQ(stage.renderer.FindAt({5, 5}).object->GetName(), "Darken") << "what lies behind is out of reach";

  for (int left : {2, 1, 0}) {
    EXPECT_TRUE(service.CloseTopmostWindow([&] { heard += "callback "; }));
    EXPECT_FALSE(service.AllClosedAndNotOpening());
    Settle();
    EXPECT_EQ(CountWindows(), std::size_t(left));
  }
  EXPECT_EQ(TakeHeard(),
            "leaving callback left d:closed leaving callback left b:closed leaving callback left a:closed ");
  EXPECT_TRUE(service.AllClosedAndNotOpening());
  EXPECT_FALSE(service.CloseTopmostWindow([&] { heard += "callback "; }));
  EXPECT_EQ(TakeHeard(), "");
}

TEST_F(WindowsTest, ReplaceTheTopmostOfTheirLayer) {
  service.OpenInCurrentLayer<Popup>("a");
  Settle();
  TakeHeard();
  EXPECT_TRUE(service.OpenInCurrentLayer<Popup>("b"));
  EXPECT_EQ(service.GetTopmostWindow(), nullptr);
  Settle();
  EXPECT_EQ(TakeHeard(), "leaving b:opening opened left a:closed b:shown ready b:free ");
  EXPECT_EQ(CountWindows(), 1u);
  EXPECT_TRUE(service.IsTopmost<Popup>());

  service.OpenInCurrentLayer<Sudden>("c");
  Settle();
  TakeHeard();
  service.CloseTopmostWindow();
  EXPECT_TRUE(service.AllClosedAndNotOpening()) << "without animations, all happens in the call";
  EXPECT_EQ(TakeHeard(), "leaving left c:closed ");
}

TEST_F(WindowsTest, DroppedRequestsTellTheirCaller) {
  CapturedLog log;
  EXPECT_FALSE(service.OpenInCurrentLayer<Unknown>());
  whileOpening = [] { throw std::runtime_error("broken"); };
  EXPECT_FALSE(service.OpenInCurrentLayer<Popup>("a"));
  whileOpening = nullptr;
  EXPECT_TRUE(service.AllClosedAndNotOpening());
  EXPECT_FALSE(stage.lock.IsLocked());

  EXPECT_TRUE(service.OpenInCurrentLayer<Popup>("b"));
  EXPECT_FALSE(service.OpenInHigherLayer<Popup>("c"));
  EXPECT_FALSE(service.CloseTopmostWindow([] { FAIL(); }));
  EXPECT_EQ(log.entries.back().text, "[WindowsService] Can't open window while touch is locked");
  Settle();
  EXPECT_EQ(CountWindows(), 1u);
}

TEST_F(WindowsTest, FailureInPlaceOfAnotherWindowLeavesNothingBehind) {
  CapturedLog log;
  service.OpenInCurrentLayer<Popup>("a");
  Settle();
  whileOpening = [] { throw std::runtime_error("broken"); };
  service.OpenInCurrentLayer<Popup>("b");
  Settle();
  EXPECT_TRUE(service.AllClosedAndNotOpening());
  EXPECT_FALSE(stage.lock.IsLocked());
  EXPECT_EQ(stage.world.FindByName("Darken"), nullptr);
}

TEST_F(WindowsTest, AWindowThatLacksAServiceDoesNotOpen) {
  Write("Lonely", "<LonelyWindow/>");
  stage.world.templates.AddFolder(stage.folder.GetPath());
  CapturedLog log;
  EXPECT_FALSE(service.OpenInCurrentLayer<Lonely>());
  Settle();
  EXPECT_TRUE(service.AllClosedAndNotOpening());
  EXPECT_FALSE(stage.lock.IsLocked());
  EXPECT_EQ(stage.world.FindByName("Darken"), nullptr);
}

TEST_F(WindowsTest, ForcedClosingEndsWhateverIsUnderWay) {
  auto forceClose = [&] {
    service.ForceCloseAllOpenWindowsImmediately();
    EXPECT_TRUE(service.AllClosedAndNotOpening());
    EXPECT_FALSE(stage.lock.IsLocked());
    std::string atOnce = TakeHeard();
    Settle();
    EXPECT_EQ(TakeHeard(), "");
    EXPECT_EQ(CountWindows(), 0u);
    EXPECT_EQ(stage.world.FindByName("Darken"), nullptr);
    return atOnce;
  };
  service.OpenInCurrentLayer<Popup>("a");
  Settle();
  service.OpenInHigherLayer<Popup>("b");
  TakeHeard();
  EXPECT_EQ(forceClose(), "b:closed a:closed ");

  service.OpenInCurrentLayer<Popup>("a");
  Settle();
  service.OpenInCurrentLayer<Popup>("b");
  stage.Frame();
  TakeHeard();
  EXPECT_EQ(forceClose(), "a:closed ") << "the window that was about to open never does";

  service.OpenInCurrentLayer<Popup>("a");
  Settle();
  service.CloseTopmostWindow([] { FAIL(); });
  TakeHeard();
  EXPECT_EQ(forceClose(), "a:closed ");
}

TEST_F(WindowsTest, ForcedClosingInACallbackLetsTheNextWindowOpen) {
  service.OpenInCurrentLayer<Popup>("a");
  Settle();
  service.CloseTopmostWindow([&] {
    service.ForceCloseAllOpenWindowsImmediately();
    EXPECT_TRUE(service.OpenInCurrentLayer<Popup>("b"));
  });
  while (!service.GetTopmostWindow()) stage.Frame();
  EXPECT_TRUE(stage.lock.IsLocked());
  Settle();
  EXPECT_FALSE(stage.lock.IsLocked());
  EXPECT_EQ(CountWindows(), 1u);
}

TEST_F(WindowsTest, BackKeyDoesWhatTheCloseButtonDoes) {
  BackKey key;
  WaitingScreenService waitingScreen(stage.world);
  EscapeButtonListener listener(key, stage.lock, service, waitingScreen, {});
  auto isClosedBy = [&](auto press) {
    press();
    bool isClosing = !service.GetTopmostWindow();
    Settle();
    return isClosing;
  };
  auto back = [&] { key.Press(); };
  std::string placement;
  bag.Add(broker.Receive<core::IMessageActionButton>().Subscribe(
      [&](const core::IMessageActionButton& message) { placement = message.GetPlacement(); }));
  key.Press();  // nothing is open

  service.OpenInCurrentLayer<Popup>("a");
  EXPECT_FALSE(isClosedBy(back)) << "it is just opening";
  waitingScreen.Open();
  EXPECT_FALSE(isClosedBy(back));
  waitingScreen.Close();
  {
    auto lock = key.Lock();
    EXPECT_FALSE(isClosedBy(back));
  }
  EXPECT_EQ(placement, "");
  EXPECT_TRUE(isClosedBy(back));
  EXPECT_EQ(placement, "MessageWindowCloseButtonPressed");

  auto tapClose = [&] { stage.Tap(*stage.world.FindByName("close")); };
  service.OpenInCurrentLayer<Popup>("a");
  Settle();
  EXPECT_TRUE(isClosedBy(tapClose));

  service.OpenInCurrentLayer<Popup>("a", [&] { heard = "instead"; });
  Settle();
  EXPECT_FALSE(isClosedBy(tapClose));
  EXPECT_EQ(heard, "instead");

  for (auto press : {std::function<void()>(back), std::function<void()>(tapClose)}) {
    service.OpenInCurrentLayer<Unread>("a");
    Settle();
    EXPECT_FALSE(isClosedBy(back)) << "its button isn't there yet";
    Settle();
    EXPECT_TRUE(isClosedBy(press));
  }

  service.OpenInHigherLayer<Stubborn>("b");
  Settle();
  EXPECT_FALSE(isClosedBy(back));
  EXPECT_FALSE(isClosedBy(tapClose));
}

TEST_F(WindowsTest, GoWithTheirScene) {
  Write("First", "");
  Write("Second", "");
  stage.world.templates.AddFolder(stage.folder.GetPath());
  auto load = [&](const char* name) {
    auto loading = stage.world.Load(name);
    while (!loading.IsDone()) stage.Frame();
  };
  load("First");
  service.OpenInCurrentLayer<Popup>("a");
  load("Second");
  EXPECT_TRUE(service.AllClosedAndNotOpening());
  EXPECT_FALSE(stage.lock.IsLocked());
  EXPECT_TRUE(service.OpenInCurrentLayer<Popup>("b"));
  Settle();
  EXPECT_EQ(CountWindows(), 1u);
}

TEST_F(WindowsTest, ModalAcceptsAfterAWhileAndOnlyOnline) {
  int accepted = 0;
  auto ask = [&](ModalWindowPayload payload) {
    payload.OnAccept = [&] { ++accepted; };
    service.OpenInCurrentLayer<UIWindowModal>(payload);
    Settle();
  };
  auto tapAccept = [&] { stage.Tap(*stage.world.FindByName("accept")); };
  ask({.AcceptDelaySeconds = 2});
  tapAccept();
  EXPECT_EQ(accepted, 0);
  Settle();
  tapAccept();
  EXPECT_EQ(accepted, 1);
  EXPECT_TRUE(service.IsTopmost<UIWindowModal>()) << "it is the caller who closes it";

  clock.isSynced.Set(false);
  ask({.AcceptDelaySeconds = 0, .OnAcceptInternetRequired = false});
  tapAccept();
  EXPECT_EQ(accepted, 2);
  ask({.AcceptDelaySeconds = 0});
  tapAccept();
  Settle();
  EXPECT_EQ(accepted, 2);
  EXPECT_TRUE(service.IsTopmost<UIWindowWarning>());
}

TEST_F(WindowsTest, WarningsOfTheOutsideWorld) {
  ErrorWindowOpenerService errors(clock, service);
  EXPECT_FALSE(errors.TryOpenNoInternetWindow());
  EXPECT_TRUE(errors.TryOpenNoInternetWindow(true));
  Settle();
  errors.OpenServersConnectionErrorWindow([&] { heard = "again"; });
  Settle();
  stage.Tap(*stage.world.FindByName("close"));
  EXPECT_TRUE(heard.starts_with("again"));
  Settle();
  EXPECT_TRUE(service.AllClosedAndNotOpening());
}

TEST_F(WindowsTest, TellWhatEndedADownload) {
  lobby::DownloadErrorHandler handler(service, clock);
  struct {
    DownloadError error;
    bool isSynced;
    std::string text;
  } cases[]{
      {DownloadError::UnableToWriteData, true, "not_enough_space"},
      {DownloadError::UnableToWriteData, false, "not_enough_space"},
      {DownloadError::FailedToReceiveData, true, "season_loading_internet_error"},
      {DownloadError::FailedToReceiveData, false, "no_internet_desc"},
      {DownloadError::DataProcessingError, true, "general_error"},
  };
  for (auto& [error, isSynced, text] : cases) {
    clock.isSynced.Set(isSynced);
    handler.HandleError(error);
    Settle();
    EXPECT_EQ(stage.world.FindByName("text")->Need<LocalizedText>().GetText(),
              stage.texts.GetLocalizationTextByKey(text));
    stage.Tap(*stage.world.FindByName("close"));
    Settle();
  }
}

TEST(WaitingScreen, EndsByItselfOrByThePlayer) {
  UiStage stage;
  stage.world.templates.AddFolder("content/templates/windows");
  WaitingScreenService service(stage.world);
  std::string heard;
  auto pass = [&](double seconds) {
    for (double end = Now().game + seconds; Now().game < end;) stage.Frame(0.25);
  };

  service.Open();
  service.Open({.OnAutoClose = [&] { heard += "dropped "; }});
  pass(9.5);
  EXPECT_TRUE(service.IsOpen());
  EXPECT_EQ(stage.world.FindByName("close"), nullptr);
  pass(1);
  EXPECT_FALSE(service.IsOpen());

  WaitingScreenConfiguration configuration{.OnAutoClose = [&] { heard += "over "; },
                                           .CloseButtonShowingDelay = 5,
                                           .OnUserClosed = [&] { heard += "closed "; }};
  service.Open(configuration);
  pass(4.5);
  EXPECT_EQ(stage.world.FindByName("close"), nullptr);
  pass(1);
  stage.Tap(*stage.world.FindByName("close"));
  EXPECT_FALSE(service.IsOpen());
  EXPECT_EQ(heard, "closed ");

  service.Open(configuration);
  service.Close();
  service.Open(configuration);
  pass(10.5);
  EXPECT_EQ(heard, "closed over ");
  EXPECT_EQ(stage.world.FindByName("WaitingScreen"), nullptr);

  service.Open();
  {
    const WaitingScreenGuard another(service);
  }
  EXPECT_TRUE(service.IsOpen()) << "the first one still waits";
  service.Close();
  {
    const WaitingScreenGuard alone(service);
  }
  EXPECT_FALSE(service.IsOpen());

  std::optional<WaitingScreenGuard> tooLong(std::in_place, service);
  pass(10.5);
  const WaitingScreenGuard next(service);
  tooLong.reset();
  EXPECT_TRUE(service.IsOpen()) << "the next one still waits";
}

TEST(WindowRules, NameEveryWindow) {
  UiStage stage;
  stage.world.templates.AddFolder("content/templates");
  std::set<std::string> windows, named;
  for (auto& name : stage.world.templates.GetNames())
    if (stage.world.templates.Get(name)->Get<BaseWindow>()) windows.insert(name);
  for (auto* frame : {"RewardStagesWindow", "RewardTrackWindow"}) windows.erase(frame);  // others are made of them
  auto rules = WindowsAddressesProvider::ReadRules("content/windows.json");
  for (auto& rule : rules) named.insert(rule.windowName);
  EXPECT_EQ(named, windows);
}

/// Loaded only when it opens, a window keeps the player waiting.
TEST(WindowRules, HaveInEachLevelWhatTheShopAndAdsLeadTo) {
  using enum level::GameModeType;
  const WindowsAddressesProvider rules(WindowsAddressesProvider::ReadRules("content/windows.json"));
  for (auto mode : {Classic, Event, Premium, Daily}) {
    const auto loaded = rules.GetWindowsAddressesForGameMode(mode);
    for (auto* window : {"UIWindowShop", "UIWindowSubscription", "UIWindowNoAdsOffer", "UIWindowNoAdsOfferTriple"})
      EXPECT_TRUE(std::ranges::count(loaded, window)) << window << " in " << EnumName(mode);
  }
}

TEST(WindowRules, SayWhereWindowsAreNeeded) {
  using enum WindowSceneOwner;
  using level::GameModeType;
  WindowsAddressesProvider rules({{"all"},
                                  {"lobby", {Lobby}},
                                  {"both", {Lobby, Game}, {GameModeType::Daily}},
                                  {"level", {Game}},
                                  {"all levels of events", {}, {GameModeType::Event}}});
  using Names = std::vector<std::string>;
  EXPECT_EQ(rules.GetCommonWindowsAddresses(), (Names{"all", "all levels of events"}));
  EXPECT_EQ(rules.GetWindowsAddressesFor(Lobby), (Names{"lobby", "both"}));
  EXPECT_EQ(rules.GetWindowsAddressesFor(Journey), Names{});
  EXPECT_EQ(rules.GetWindowsAddressesFor(None), Names{});
  EXPECT_EQ(rules.GetWindowsAddressesFor(All), rules.GetCommonWindowsAddresses());
  EXPECT_EQ(rules.GetWindowsAddressesForGameMode(GameModeType::Daily), (Names{"all", "both", "level"}));
  EXPECT_EQ(rules.GetWindowsAddressesForGameMode(GameModeType::Event), (Names{"all", "level", "all levels of events"}));
}

}  // namespace
}  // namespace game::ui
