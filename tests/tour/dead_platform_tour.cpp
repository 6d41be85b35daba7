#include "engine/container/message_broker.hpp"
#include "game/boosters/api/messages.hpp"
#include "game/player_data/api/feature_models.hpp"
#include "game/player_data/api/user_data.hpp"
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

enum class Trouble { IsSilent, Fails, IsSilentAfterSignIn };

/// Never answers, or fails at each call.
class DeadPlatform final : public Implements<INotifications, IPushMessages, ISupport, IAchievements, IReview,
                                             IInstallationIdentity, ISavedGames> {
 public:
  explicit DeadPlatform(Trouble trouble) : _trouble(trouble) {}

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
    if (_trouble == Trouble::Fails) throw std::runtime_error("the platform is out of order");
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

  Trouble _trouble;
  Signal<std::string> _tokenReceived;
  Signal<PushMessage> _messageReceived;
  Property<bool> _isSignedIn{_trouble == Trouble::IsSilentAfterSignIn};
};

/// The game and its levels open as fast as with a platform that answers, though no ad service starts either, and each
/// button that needs them does something.
Task<> PlayOn(Tour& tour, Trouble trouble) {
  Player player(tour);
  const auto start = [&]() -> Task<double> {
    const double begin = Now().unscaled;
    tour.GetGame().Start();
    co_await player.SeeLobby();
    co_return Now().unscaled - begin;
  };
  const auto enterLevel = [&]() -> Task<double> {
    co_await tour.Tap("card/play/button");
    const double begin = Now().unscaled;
    co_await player.SeeLevel("countryside_3");
    co_return Now().unscaled - begin;
  };
  const auto compare = [&](std::string what, double seconds, double usual) {
    tour.Say(fmt::format("{} takes {:.1f} s, {:.1f} s as a rule", what, seconds, usual));
    tour.Expect(seconds < usual + 1, what + " waits for nobody");
  };
  const double usualStart = co_await start(), usualEntry = co_await enterLevel();
  std::ofstream(tour.GetProfile() / "services.json") << R"({"ads": {"starts": false}})";
  co_await tour.Restart();
  auto& project = tour.GetGame().GetProject();
  project.BindInstance(std::make_unique<DeadPlatform>(trouble)).Interfaces();
  compare("the start", co_await start(), usualStart);
  const auto beWarned = [&](std::string button) -> Task<> {
    co_await tour.Tap(button);
    co_await tour.Tap("UIWindowWarning/close");
    co_await tour.SeeNoMore("UIWindowWarning");
  };

  if (trouble == Trouble::IsSilentAfterSignIn)
    co_await tour.Tap("AchievementsButton");  // the platform would show them
  else
    co_await beWarned("AchievementsButton");

  for (int i = 0; i < 3; ++i) co_await player.LeafSeasons(1);
  co_await tour.Tap("polar_station/content/card/lock");
  co_await tour.See("UIWindowSeasonReleaseNotification/card/hint");
  co_await tour.Tap("UIWindowSeasonReleaseNotification/card/button");
  co_await tour.Tap("UIWindowSeasonReleaseNotification/close");
  co_await tour.SeeNoMore("UIWindowSeasonReleaseNotification");
  for (int i = 0; i < 3; ++i) co_await player.LeafSeasons(-1);

  std::ofstream(tour.GetProfile() / "uploads.json") << R"({"MailAddress": "help@example.com"})";
  co_await tour.Tap("Lobby/top/safeArea/settings");
  co_await tour.Tap("game/help/button");
  co_await tour.Wait("the help desk's address",
                     [&project] { return project.Get<IDevice>().GetClipboard().find('@') != std::string::npos; });
  co_await tour.Tap("UIWindowSettings/tabs/account");
  co_await beWarned("account/progress/button");
  co_await beWarned("account/progress/button");
  co_await tour.Tap("UIWindowSettings/close");
  co_await tour.SeeNoMore("UIWindowSettings");

  using game::player_data::ReviewPromptUserModel;
  project.Get<game::player_data::IUserDataProvider<ReviewPromptUserModel>>().GetData().LastPromptSecondsPassedInGame =
      -30 * 60;
  project.Get<MessageBroker>().Publish(game::boosters::MessageCoinStack());
  co_await player.SeeSale("UIWindowReviewPrompt/launch");
  co_await tour.Tap("UIWindowReviewPrompt/launch");
  co_await tour.SeeNoMore("UIWindowReviewPrompt");
  co_await Delay(3);  // the store is asked by then

  tour.GetHost().application.SetVisible(false);
  tour.GetHost().application.SetVisible(true);
  compare("the way into a level", co_await enterLevel(), usualEntry);
}

LISTED_TOUR(silent_platform, false, "third_level") { co_await PlayOn(tour, Trouble::IsSilent); }

LISTED_TOUR(silent_account, false, "third_level") { co_await PlayOn(tour, Trouble::IsSilentAfterSignIn); }

LISTED_TOUR(failing_platform, false, "third_level") {
  tour.AllowErrors();
  co_await PlayOn(tour, Trouble::Fails);
}

}  // namespace
}  // namespace tour
