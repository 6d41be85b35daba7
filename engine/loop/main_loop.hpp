#pragma once
#include "engine/input/pointers.hpp"
#include "engine/loop/host.hpp"
#include "engine/scene/world.hpp"

namespace engine {

/// Runs one composition of the game frame by frame, always in the same order.
class MainLoop {
 public:
  MainLoop(Host& host, Container& project, World& world, Screen& screen, TouchLock& touchLock);

  /// Frames as fast as the display shows them, until the program quits or `Stop` is called.
  void Run();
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
  Host& _host;
  Container& _project;
  World& _world;
  Screen& _screen;
  Pointers _pointers;
  Subscription _onPause;
  bool _isStopped = false;
};

}  // namespace engine
