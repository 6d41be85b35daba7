#include <SDL.h>

#include "engine/log/logger.hpp"
#include "game/composition/game.hpp"

namespace {

constexpr auto kTitle = "Lost & Clover";

std::filesystem::path GetDataFolder() {
  std::unique_ptr<char, decltype(&SDL_free)> folder(SDL_GetPrefPath("", "hidden-objects"), SDL_free);
  if (!folder) throw std::runtime_error(fmt::format("There is no place for saved games. {}", SDL_GetError()));
  return folder.get();
}

}  // namespace

int main(int, char**) try {
  engine::Host host({.title = kTitle, .dataFolder = GetDataFolder(), .firstAtlas = "loading"});
  while (!host.application.IsQuitting()) {
    game::Game game(host);
    game.Start();
    game.Run();
  }
  return 0;
} catch (const std::exception& error) {  // what was open is closed by now, the player's progress saved
  engine::LogException(std::current_exception());
  SDL_ShowSimpleMessageBox(SDL_MESSAGEBOX_ERROR, kTitle, error.what(), nullptr);
  return 1;
}
