#pragma once
#include "engine/async/time.hpp"
#include "engine/input/pointers.hpp"
#include "engine/loop/host.hpp"
#include "engine/scene/world.hpp"

namespace engine {

/// Runs one composition of the game frame by frame, always in the same order.
class MainLoop {
 public:
  MainLoop(Host& host, Container& project, World& world, Screen& screen, TouchLock& touchLock);

  /// Frames at the pace of the player's time, until the program quits or `Stop` is called.
  void Run();
  /// The next one of them, when it is due.
  void RunNextFrame();
  void Stop() { _isStopped = true; }
  bool IsStopped() const { return _isStopped; }
  /// One frame, so many seconds after the one before.
  void RunFrame(double elapsed);

  Renderer renderer;
  /// Frames that nobody looks at need not be drawn; everything else happens in them as ever.
  bool isDrawing = true;
  /// After a frame was drawn and before it is shown.
  Signal<> drawn;

 private:
  /// At most 60 pictures a second, and 30 when only the scenery moves: a phone's battery pays for each.
  std::chrono::nanoseconds GetFrameLength();
  using Clock = std::chrono::steady_clock;

  Host& _host;
  Container& _project;
  World& _world;
  Screen& _screen;
  Pointers _pointers;
  Subscription _onPause;
  bool _isStopped = false;
  double _lastTouch = Now().real;
  Clock::time_point _begin = Clock::now(), _next = _begin;
};

}  // namespace engine
