#include "engine/loop/host.hpp"

#include <SDL.h>
#ifdef __GLIBC__
#include <malloc.h>
#endif

#include "engine/files/content.hpp"
#include "engine/input/sdl_input.hpp"
#include "engine/log/logger.hpp"

namespace engine {
namespace {

/// Baked content lies beside the program's folder, wherever the program is started from.
void FindContentFolder() {
  std::unique_ptr<char, decltype(&SDL_free)> folder(SDL_GetBasePath(), SDL_free);
  if (folder) SetContentFolder(std::filesystem::weakly_canonical(std::filesystem::path(folder.get()) / "../content"));
}

/// Large blocks go back to the system when they are freed. By default glibc keeps more and more of them, for each
/// thread.
void GiveMemoryBack() {
#ifdef __GLIBC__
  mallopt(M_MMAP_THRESHOLD, 1 << 20);
#endif
}

std::filesystem::path Prepare(const std::filesystem::path& folder) {
  GiveMemoryBack();
  FindContentFolder();
  return folder;
}

/// Only once the folder is ours: the log of a game that runs goes on.
const DataFolder& StartLog(const DataFolder& folder) {
  StartLogFile(folder.GetPath("log.txt"));
  return folder;
}

}  // namespace

Host::Host(const Options& options)
    : dataFolder(Prepare(options.dataFolder)),
      preferences(StartLog(dataFolder)),
      firstAtlas(options.firstAtlas.empty() ? nullptr : Atlas::Load(options.firstAtlas)),
      device(options.title, options.width, options.height),
      painter(device),
      _cursor(options.cursor),
      _keyboard(ShowKeyboardFor(textInput)),
      _onPause(application.pauseChanged.Subscribe([this](bool isPaused) {
        sound.SetPaused(isPaused);
        input.CancelTouches();
      })) {}

void Host::PollEvents() {
  firstAtlas = nullptr;
  SDL_Event event;
  while (SDL_PollEvent(&event)) {
    TakeInput(event, device, input, backKey);
    TakeText(event, textInput);
    _cursor.Take(event);
    if (event.type == SDL_QUIT) application.Quit();
    if (event.type == SDL_AUDIODEVICEREMOVED && event.adevice.which && !event.adevice.iscapture) sound.Reopen();
    if (event.type != SDL_WINDOWEVENT) continue;
    auto change = event.window.event;
    if (change == SDL_WINDOWEVENT_MINIMIZED || change == SDL_WINDOWEVENT_HIDDEN) application.SetVisible(false);
    if (change == SDL_WINDOWEVENT_RESTORED || change == SDL_WINDOWEVENT_SHOWN) application.SetVisible(true);
  }
}

}  // namespace engine
