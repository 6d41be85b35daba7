#include "engine/loop/main_loop.hpp"

#include <thread>

#include "engine/async/timers.hpp"
#include "engine/async/waits.hpp"
#include "engine/container/container.hpp"
#include "engine/motion/motion.hpp"
#include "engine/ui/layout.hpp"

namespace engine {

/// The display sets the pace of the frames. Where it doesn't wait, they still take this long.
constexpr std::chrono::milliseconds kShortestFrame{8};
/// While nobody sees the game, only downloads and the like go on.
constexpr std::chrono::milliseconds kPausedFrame{50};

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
  using Clock = std::chrono::steady_clock;
  auto before = Clock::now();
  while (!_isStopped && !_host.application.IsQuitting()) {
    auto now = Clock::now();
    RunFrame(std::chrono::duration<double>(now - before).count());
    before = now;
    std::this_thread::sleep_until(now + (_host.application.IsPaused() ? kPausedFrame : kShortestFrame));
  }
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
  if (isDrawing && !_host.application.IsPaused()) {
    renderer.Draw(_host.painter);
    drawn.Emit();
    _host.device.Present();
  }

  ResumeEndOfFrameWaits();
  _world.EndFrame();
  _host.preferences.EndFrame();
}

}  // namespace engine
