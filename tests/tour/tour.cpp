#include "tests/tour/tour.hpp"

#include <SDL.h>

#include "engine/async/background.hpp"
#include "engine/files/content.hpp"
#include "engine/files/disk.hpp"
#include "engine/log/logger.hpp"
#include "game/offers/start/offer_cache.hpp"

namespace tour {

constexpr double kFrame = 1.0 / 60;
/// Of the game: half an hour. A tour that goes round in circles ends too.
constexpr double kMostSeconds = 1800;

std::map<std::string, Script>& GetTours() {
  static std::map<std::string, Script> tours;
  return tours;
}

int GetMegabytes(const std::string& kind) {
  std::ifstream status("/proc/self/status");
  for (std::string line; std::getline(status, line);)
    if (line.starts_with(kind + ":")) return std::stoi(line.substr(kind.size() + 1)) / 1024;
  return 0;
}

namespace {

/// Offers come when it is quiet, which is when a tour looks at something else. Those about offers set another record.
void SetOffersAside(Preferences& preferences) {
  using namespace game::offers;
  if (preferences.Has(kOfferCacheKey)) return;
  OffersCacheModel model;
  const Json table = boost::json::parse(*Disk::Real().Read(GetContentFolder() / "tables/OfferConfigData.json"));
  for (auto& row : table.at("sheetData").as_object()) model.RequestedOffers.Cache.emplace_back(row.key());
  preferences.SetRecord(kOfferCacheKey, model);
}

/// Again if a file has gone meanwhile: the game writes to new ones, and renames them.
void CopyFolder(const std::filesystem::path& from, const std::filesystem::path& to) {
  constexpr int kTries = 100;
  std::error_code error;
  for (int i = 0; i < kTries; ++i) {
    std::filesystem::remove_all(to);
    std::filesystem::copy(from, to, std::filesystem::copy_options::recursive, error);
    if (!error) return;
  }
  throw Failure("the profile can't be copied: " + error.message());
}

}  // namespace

Tour::Tour(std::filesystem::path folder, Vec2 screen, std::string language)
    : _folder(std::move(folder)), _language(std::move(language)), _screen(screen) {
  std::filesystem::remove_all(_folder);
  std::filesystem::create_directories(_folder);
  _log.open(_folder / "tour.txt");
  _logBefore = SetLogReceiver([this](const LogEntry& entry) {
    _logBefore(entry);
    // An InformationException is only reported: nothing went wrong.
    if (entry.level >= LogLevel::Error && entry.text.find("[INFO] ") == std::string::npos)
      _errors.push_back(entry.text);
  });
}

Tour::~Tour() {
  End();
  SetLogReceiver(_logBefore);
}

void Tour::Start() {
  const auto content = GetContentFolder();
  _host = std::make_unique<Host>(Host::Options{"Tour", int(_screen.x), int(_screen.y), GetProfile(), "loading"});
  if (content.is_absolute()) SetContentFolder(content);  // a tour has brought its own
  if (std::string game = std::exchange(_savedGame, {}); !game.empty()) {
    const auto text = Disk::Real().Read(GetContentFolder() / "../../tests/tour/saved_games" / (game + ".json"));
    _host->preferences.SetText("UserData", text.value());
    std::filesystem::remove_all(GetProfile() / "services/saved_games");  // the account has no copy of another progress
  }
  SetOffersAside(_host->preferences);
  _developers = _makeDevelopers();
  StartGame();
}

void Tour::StartGame() {
  _onDrawn = {};
  _game.reset();
  SetDeviceLanguage();
  _game =
      std::make_unique<game::Game>(*_host, _developers.get(), GetContentFolder() / "../../tests/tour/services.json");
  if (_startsGame) _game->Start();
  _onDrawn = _game->GetLoop().drawn.Subscribe([this] {
    if (_nextPicture.empty()) return;
    _host->device.Capture().Save(_folder / fmt::format("{:02}-{}.png", ++_pictures, _nextPicture));
    _nextPicture.clear();
  });
}

void Tour::SetDeviceLanguage() const {
  const auto file = GetProfile() / "services.json";
  std::ifstream before(file);
  const std::string text(std::istreambuf_iterator(before), {});
  Json settings = text.empty() ? Json(boost::json::object()) : boost::json::parse(text);
  auto& device = settings.as_object()["device"];
  if (!device.is_object()) device = boost::json::object();
  device.as_object()["language"] = _language;
  std::ofstream(file) << boost::json::serialize(settings);
}

void Tour::End() {
  if (!_host) return;
  _host->application.Quit();
  _onDrawn = {};
  _game.reset();
  _developers.reset();
  _host.reset();
}

bool Tour::Play(const Script& script) {
  _startsGame = script.startsGame;
  _savedGame = script.savedGame;
  Start();
  Task<> played = script.play(*this);
  while (!played.IsDone()) {
    if (Now().unscaled > kMostSeconds) {
      Say("FAILED: it has no end");
      return false;
    }
    if (std::exchange(_isRestarting, false)) {
      const auto killed = _folder / "killed";
      if (_isCrashing) {
        _host->preferences.Flush();  // frames pass faster here than the disk writes what they hand over
        CopyFolder(GetProfile(), killed);
      }
      End();
      if (std::exchange(_isCrashing, false)) {
        std::filesystem::remove_all(GetProfile());
        std::filesystem::rename(killed, GetProfile());
      }
      Start();
    }
    if (_isRealTime) {
      _game->GetLoop().isDrawing = true;
      _game->GetLoop().RunNextFrame();
      if (_game->GetLoop().IsStopped()) StartGame();
      continue;
    }
    // Frames pass faster here than pictures load and files are written.
    Texture::WaitForAll();
    WaitForBackground();
    // Drawing takes nearly all the time, so only now and then a frame is drawn that no picture is taken of.
    _game->GetLoop().isDrawing = !_nextPicture.empty() || ++_frames % 30 == 0;
    _game->RunFrame(kFrame);
    if (_game->GetLoop().IsStopped()) StartGame();
  }
  _game->GetLoop().isDrawing = true;
  try {
    played.GetResult();
    End();
    Expect(_allowsErrors || _errors.empty(), "no errors in the log");
    Say("done");
    return true;
  } catch (...) {
    Say("FAILED: " + GetErrorText(std::current_exception()));
    for (auto& text : _errors) Say("logged: " + text);
    if (!_game) return false;
    _nextPicture = "failed";
    _game->RunFrame(kFrame);
    return false;
  }
}

void Tour::Say(const std::string& text) { _log << fmt::format("{:8.2f} {}", Now().game, text) << std::endl; }

void Tour::Expect(bool condition, const std::string& what) {
  if (!condition) throw Failure(what);
}

// ---- eyes

Object* Tour::Find(const std::string& name) {
  auto& world = _game->GetWorld();
  for (Scene* scene : world.GetScenes()) {
    std::function<Object*(Object&)> search = [&](Object& object) -> Object* {
      if (!object.IsActiveInTree()) return nullptr;
      auto path = "/" + object.GetPath();
      if (&object != &scene->GetRoot() && path.ends_with("/" + name)) return &object;
      for (auto& child : object.GetChildren())
        if (auto* found = search(*child)) return found;
      return nullptr;
    };
    if (auto* found = search(scene->GetRoot())) return found;
  }
  return nullptr;
}

Vec2 Tour::GetPoint(const Object& object) const {
  auto& screen = _game->GetScreen();
  return object.transform.IsRect() ? screen.GetPoint(object, {0.5f, 0.5f}) : screen.GetPoint(object);
}

Task<> Tour::Wait(std::string what, std::function<bool()> condition, double seconds) {
  for (double end = Now().unscaled + seconds; !condition(); co_await NextFrame())
    if (Now().unscaled > end) throw Failure(fmt::format("waited in vain for {}", what));
  Say(what);
}

Task<Object*> Tour::See(std::string name) {
  co_await Wait(name, [this, name] { return Find(name) != nullptr; });
  co_return Find(name);
}

Task<> Tour::SeeNoMore(std::string name) {
  co_await Wait("no more " + name, [this, name] { return Find(name) == nullptr; });
}

Task<> Tour::Picture(std::string name) {
  _nextPicture = std::move(name);
  while (!_nextPicture.empty()) co_await NextFrame();
}

// ---- hands

Task<> Tour::Tap(std::string name) {
  Object* object = co_await See(name);
  co_await Wait(name + " can be touched", [this] { return !_game->GetTouchLock().IsLocked(); });
  object = Find(name);
  Expect(object, name + " has gone before it could be tapped");
  Say("tap " + name);
  co_await TapAt(GetPoint(*object));
}

Task<> Tour::TapAt(Vec2 pixel) {
  _host->input.Add({1, TouchPhase::Began, pixel});
  co_await Frames(3);
  _host->input.Add({1, TouchPhase::Ended, pixel});
  _lastTap = std::chrono::steady_clock::now();
  co_await Frames(2);
}

double Tour::GetSecondsSinceTap() const {
  return std::chrono::duration<double>(std::chrono::steady_clock::now() - _lastTap).count();
}

Task<> Tour::Drag(Vec2 from, Vec2 to, float seconds) {
  _host->input.Add({1, TouchPhase::Began, from});
  int steps = std::max(1, int(seconds / kFrame));
  for (int i = 1; i <= steps; ++i) {
    co_await NextFrame();
    _host->input.Add({1, TouchPhase::Moved, Lerp(from, to, float(i) / float(steps))});
  }
  co_await Frames(2);
  _host->input.Add({1, TouchPhase::Ended, to});
  co_await Frames(2);
}

Task<> Tour::Pinch(Vec2 around, float factor, float seconds) {
  float near = 0.1f * _screen.x, far = near * std::max(factor, 1 / factor);
  float from = factor > 1 ? near : far, to = factor > 1 ? far : near;
  auto move = [&](TouchPhase phase, float distance) {
    _host->input.Add({1, phase, around - Vec2{distance, 0}});
    _host->input.Add({2, phase, around + Vec2{distance, 0}});
  };
  move(TouchPhase::Began, from);
  int steps = std::max(1, int(seconds / kFrame));
  for (int i = 1; i <= steps; ++i) {
    co_await NextFrame();
    move(TouchPhase::Moved, Lerp(from, to, float(i) / float(steps)));
  }
  co_await NextFrame();
  move(TouchPhase::Ended, to);
  co_await Frames(2);
}

void Tour::Resize(Vec2 screen) {
  Say(fmt::format("the screen has {} × {} pixels", screen.x, screen.y));
  SDL_SetWindowSize(_host->device.GetWindow(), int(screen.x), int(screen.y));
  _screen = screen;
}

Task<> Tour::Restart() {
  Say("the program ends and starts again");
  _isRestarting = true;
  while (_isRestarting) co_await NextFrame();
}

Task<> Tour::Crash() {
  Say("the program is killed");
  _isCrashing = true;
  co_await Restart();
}

Task<> Tour::RestartFrom(std::string savedGame) {
  _savedGame = std::move(savedGame);
  co_await Restart();
}
Task<> Tour::TakeProgram(MakeDevelopers makeDevelopers) {
  _makeDevelopers = std::move(makeDevelopers);
  co_await Restart();
}

Task<> Tour::TakeDevice(std::string name) {
  Say("take the " + name);
  _device = name;
  co_await Restart();
}

}  // namespace tour
