#include <SDL.h>

#include "engine/log/logger.hpp"
#include "game/composition/game.hpp"

int main(int, char**) try {
  std::unique_ptr<char, decltype(&SDL_free)> data(SDL_GetPrefPath("", "hidden-objects"), SDL_free);
  engine::Host host({.title = "Lost & Clover", .dataFolder = data ? data.get() : "data", .firstAtlas = "loading"});
  while (!host.application.IsQuitting()) {
    game::Game game(host);
    game.Start();
    game.Run();
  }
  return 0;
} catch (const std::exception&) {  // what was open is closed by now, the player's progress saved
  engine::LogException(std::current_exception());
  return 1;
}
