#include "services/achievements/achievements.hpp"
#include "services/device/device.hpp"
#include "services/identity/installation_identity.hpp"
#include "services/notifications/notifications.hpp"
#include "services/push/push_messages.hpp"
#include "services/review/review.hpp"
#include "services/saved_games/saved_games.hpp"
#include "services/support/support.hpp"
#include "tests/tour/player.hpp"

namespace tour {
namespace {

using namespace services;

/// Never answers, or fails at each call.
class DeadPlatform final : public Implements<INotifications, IPushMessages, ISupport, IAchievements, IReview,
                                             IInstallationIdentity, ISavedGames> {
 public:
  explicit DeadPlatform(bool fails) : _fails(fails) {}

  void AddChannel(const NotificationChannel&) override { Call(); }
  void Send(const Notification&, const std::string&) override { Call(); }
  void CancelShown(int) override { Call(); }
  void CancelPlanned(int) override { Call(); }
  void CancelAll() override { Call(); }
  bool AreAllowed() const override { return Call(); }
  Task<bool> AskPermission() override { return Ask<bool>(); }
  void OpenSettings() override { Call(); }

  void Start() override { Call(); }
  const Signal<std::string>& TokenReceived() const override { return _tokenReceived; }
  const Signal<PushMessage>& MessageReceived() const override { return _messageReceived; }

  void SetUp(const std::string&, const std::string&) override { Call(); }
  bool OpenHelp(const boost::json::object&) override { return Call(); }
  bool OpenMail(const std::string&, const std::string&, const std::string&) override { return Call(); }

  Task<std::vector<Achievement>> Load() override { return Ask<std::vector<Achievement>>(); }
  Task<bool> Report(std::string, double) override { return Ask<bool>(); }
  void Show() override { Call(); }
  void ResetAll() override { Call(); }

  Task<ReviewRequest> Request() override { return Ask<ReviewRequest>(); }
  Task<> Launch(std::string) override { return Ask<void>(); }

  Task<std::string> GetToken() override { return Ask<std::string>(); }

  const Property<bool>& IsSignedIn() const override { return _isSignedIn; }
  Task<bool> SignIn() override { return Ask<bool>(); }
  Task<OpenedGame> Open(std::string) override { return Ask<OpenedGame>(); }
  Task<ReadGame> Read(SavedGame) override { return Ask<ReadGame>(); }
  Task<SavedGameStatus> Commit(SavedGame, std::string) override { return Ask<SavedGameStatus>(); }
  Task<SavedGameStatus> Delete(SavedGame) override { return Ask<SavedGameStatus>(); }

 private:
  bool Call() const {
    if (_fails) throw std::runtime_error("the platform is out of order");
    return false;
  }
  template <class T>
  Task<T> Ask() const {
    Call();
    return Wait<T>();
  }
  template <class T>
  static Task<T> Wait() {
    for (;;) co_await NextFrame();
  }

  bool _fails;
  Signal<std::string> _tokenReceived;
  Signal<PushMessage> _messageReceived;
  Property<bool> _isSignedIn{false};
};

/// The game starts without delay, and each button that needs the platform does something.
Task<> PlayOn(Tour& tour, bool fails) {
  auto& project = tour.GetGame().GetProject();
  project.BindInstance(std::make_unique<DeadPlatform>(fails)).Interfaces();
  Player player(tour);
  const double start = Now().unscaled;
  tour.GetGame().Start();
  co_await player.SeeLobby();
  const double seconds = Now().unscaled - start;
  tour.Expect(seconds < 5, fmt::format("nobody waits for the platform: {:.1f} s", seconds));

  co_await tour.Tap("AchievementsButton");
  co_await tour.See("UIWindowWarning");
  co_await tour.Tap("UIWindowWarning/close");
  co_await tour.SeeNoMore("UIWindowWarning");

  for (int i = 0; i < 3; ++i) co_await player.LeafSeasons(1);
  co_await tour.Tap("polar_station/content/card/lock");
  co_await tour.See("UIWindowSeasonReleaseNotification/hint");
  co_await tour.Tap("UIWindowSeasonReleaseNotification/button");
  co_await tour.Tap("UIWindowSeasonReleaseNotification/close");
  co_await tour.SeeNoMore("UIWindowSeasonReleaseNotification");

  co_await tour.Tap("Lobby/top/settings");
  co_await tour.Tap("game/help/button");
  co_await tour.Wait("the help desk's address",
                     [&project] { return project.Get<IDevice>().GetClipboard().find('@') != std::string::npos; });
  co_await tour.Tap("UIWindowSettings/close");
  co_await tour.SeeNoMore("UIWindowSettings");
  tour.GetHost().application.SetVisible(false);
  tour.GetHost().application.SetVisible(true);
  co_await Delay(0.2);
}

LISTED_TOUR(silent_platform, false, "third_level") { co_await PlayOn(tour, false); }

LISTED_TOUR(failing_platform, false, "third_level") {
  tour.AllowErrors();
  co_await PlayOn(tour, true);
}

}  // namespace
}  // namespace tour
