#pragma once
#include <fstream>

#include "engine/async/waits.hpp"
#include "engine/log/logger.hpp"
#include "engine/scene/world.hpp"
#include "game/composition/game.hpp"
#include "game/devtools/developers.hpp"

namespace tour {

using namespace engine;

/// What ends a tour before its time.
struct Failure : std::runtime_error {
  using runtime_error::runtime_error;
};

class Tour;

struct Script {
  Task<> (*play)(Tour&);
  bool startsGame = true;
  /// What the player has done already: a file in `saved_games/`. What it says nothing of is a new player's.
  std::string savedGame = {};
};

/// Plays the game as a person would: looks for things by name, taps what it finds, and waits until something happens.
///
/// An object is named by the end of its path ("ok", "UIWindowWarning/ok"). Waits give up after 30 seconds of the game.
/// A tour also fails if the game has logged an error.
class Tour {
 public:
  /// Pictures, log and profile go to the folder, which is emptied first.
  Tour(std::filesystem::path folder, Vec2 screen, std::string language);
  ~Tour();

  /// Plays the script to its end, frame by frame, as fast as the machine can. False if it failed.
  bool Play(const Script& script);

  // ---- hands
  Task<> Tap(std::string name);
  Task<> TapAt(Vec2 pixel);
  /// Of real time, since the finger of the last tap left the screen: what the player waits.
  double GetSecondsSinceTap() const;
  /// With one finger, from one place to another.
  Task<> Drag(Vec2 from, Vec2 to, float seconds = 0.4f);
  /// With two fingers around a place: above 1 they move apart.
  Task<> Pinch(Vec2 around, float factor, float seconds = 0.4f);
  void PressBack() { _host->backKey.Press(); }
  /// From now on the game runs as on a device, frame by frame at its own pace, so that times can be measured.
  void PlayInRealTime(bool isOn) { _isRealTime = isOn; }
  /// Turns the device, or pulls at the window.
  void Resize(Vec2 screen);

  // ---- eyes
  /// Visible, on the screen and not under the touch lock.
  Object* Find(const std::string& name);
  Task<Object*> See(std::string name);
  Task<> SeeNoMore(std::string name);
  Task<> Wait(std::string what, std::function<bool()> condition, double seconds = 30);
  /// After the next frame; numbered in their order.
  Task<> Picture(std::string name);
  void Expect(bool condition, const std::string& what);
  void Say(const std::string& text);
  Vec2 GetPoint(const Object& object) const;
  Vec2 GetScreen() const { return _screen; }

  /// The outside world is going to fail: errors in the log are no failure of the tour.
  void AllowErrors() { _allowsErrors = true; }

  // ---- the player puts the game away
  /// Ends the program and starts it again.
  Task<> Restart();
  /// The program is killed after this frame: it starts again with what the game has handed to the disk by then.
  Task<> Crash();
  /// The same, and the player has done something else by then.
  Task<> RestartFrom(std::string savedGame);
  /// The same with another program, which differs in what it lets its developers do. Null for the players'.
  using MakeDevelopers = std::function<std::unique_ptr<game::devtools::Developers>()>;
  Task<> TakeProgram(MakeDevelopers makeDevelopers);
  /// Goes on with another device. Each has a profile of its own.
  Task<> TakeDevice(std::string name);

  game::Game& GetGame() { return *_game; }
  Host& GetHost() { return *_host; }
  std::filesystem::path GetProfile() const { return _folder / _device; }

 private:
  void Start();
  void StartGame();
  /// Whatever this machine speaks.
  void SetDeviceLanguage() const;
  void End();

  std::filesystem::path _folder;
  std::string _device = "profile", _savedGame, _language;
  Vec2 _screen;
  std::ofstream _log;
  std::unique_ptr<Host> _host;
  MakeDevelopers _makeDevelopers = [] { return std::make_unique<game::devtools::Developers>(); };
  std::unique_ptr<game::devtools::Developers> _developers;
  std::unique_ptr<game::Game> _game;
  Subscription _onDrawn;
  std::string _nextPicture;
  int _pictures = 0, _frames = 0;
  std::chrono::steady_clock::time_point _lastTap;
  bool _isRestarting = false, _isCrashing = false, _isRealTime = false, _startsGame = false, _allowsErrors = false;
  LogReceiver _logBefore;
  std::vector<std::string> _errors;

 public:
  Scope scope;
};

/// Memory that this program takes. "VmRSS" is all of it; "RssFile" is code, most of it the graphics driver's where
/// there is no graphics card.
int GetMegabytes(const std::string& kind);

/// All tours by name.
std::map<std::string, Script>& GetTours();

}  // namespace tour

/// `TOUR(first_level) { co_await tour.Tap("play"); }`
#define TOUR(name) LISTED_TOUR(name, true)
/// Somebody who has played before: `TOUR_FROM(collections, "third_level")`.
#define TOUR_FROM(name, savedGame) LISTED_TOUR(name, true, savedGame)
/// With all that the game stands on, but no state of it entered.
#define BARE_TOUR(name) LISTED_TOUR(name, false)
#define LISTED_TOUR(name, ...)                                                            \
  static ::engine::Task<> Play_##name(::tour::Tour& tour);                                \
  static const bool isListed_##name =                                                     \
      ::tour::GetTours().emplace(#name, ::tour::Script{Play_##name, __VA_ARGS__}).second; \
  static ::engine::Task<> Play_##name(::tour::Tour& tour)
