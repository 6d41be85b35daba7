#include "engine/loop/main_loop.hpp"

#include <thread>

#include "engine/async/pace.hpp"
#include "engine/async/timers.hpp"
#include "engine/async/waits.hpp"
#include "engine/container/container.hpp"
#include "engine/motion/motion.hpp"
#include "engine/ui/layout.hpp"

namespace engine {

/// While nobody sees the game, only downloads and the like go on.
constexpr std::chrono::milliseconds kPausedFrame{50};
/// While the picture is held, nobody sees the frames, and somebody waits for what they carry on.
constexpr std::chrono::milliseconds kHeldFrame{3};
/// After so many seconds without a touch, what moves by itself does so in half as many pictures.
constexpr double kRestAfter = 4;

MainLoop::MainLoop(Host& host, Container& project, World& world, Screen& screen, TouchLock& touchLock)
    : renderer(world, screen),
      _host(host),
      _project(project),
      _world(world),
      _screen(screen),
      _pointers(host.input, touchLock, screen, renderer) {
  // The focus goes before the pause begins, so that what its handlers have saved is on disk then.
  _onPause = host.application.pauseChanged.Subscribe([this](bool isPaused) {
    if (isPaused) _host.preferences.Flush();
  });
}

void MainLoop::Run() {
  while (!_isStopped && !_host.application.IsQuitting()) RunNextFrame();
}

void MainLoop::RunNextFrame() {
  std::this_thread::sleep_until(_next);
  auto before = std::exchange(_begin, Clock::now());
  RunFrame(std::chrono::duration<double>(_begin - before).count());
  // Counted from when it was due, not from when it began: else a display of the same pace would be missed each time.
  _next = std::max(_next + GetFrameLength(), Clock::now());
}

std::chrono::nanoseconds MainLoop::GetFrameLength() {
  if (_host.application.IsPaused()) return kPausedFrame;
  if (renderer.isHeld) return kHeldFrame;
  if (!_host.input.GetTouches().empty() || _host.input.GetWheel() != 0) _lastTouch = Now().real;
  bool isResting = Now().real - _lastTouch > kRestAfter && !Haste::IsNeeded() && !IsAnythingFlying();
  return isResting ? 2 * kFrame : kFrame;
}

void MainLoop::RunFrame(double elapsed) {
  _host.PollEvents();
  _host.queue.Drain();
  Pump();

  AdvanceTime(elapsed, _host.application.IsPaused());
  ResumeWaits();

  _host.input.BeginFrame();
  _pointers.Update();

  _world.Start();
  _project.Tick();
  if (auto* scene = _world.GetActiveScene()) scene->GetContainer().Tick();
  _world.Update();
  EmitEveryFrame();
  Pump();

  StepMotion(float(Now().frame));
  Pump();

  _project.LateTick();
  if (auto* scene = _world.GetActiveScene()) scene->GetContainer().LateTick();
  _world.LateUpdate();
  Pump();

  Texture::FinishLoading();
  _screen.SetSize(_host.device.GetView().Size());
  LayOut();
  _world.TellRectChanges();
  if (isDrawing && !renderer.isHeld && !_host.application.IsPaused()) {
    renderer.Draw(_host.painter);
    drawn.Emit();
    _host.device.Present();
  }

  ResumeEndOfFrameWaits();
  _world.EndFrame();
  _host.preferences.EndFrame();
}

}  // namespace engine
