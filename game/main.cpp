#include <SDL.h>

#include "game/composition/game.hpp"

int main(int, char**) {
  std::unique_ptr<char, decltype(&SDL_free)> data(SDL_GetPrefPath("", "hidden-objects"), SDL_free);
  engine::Host host({.title = "Lost & Clover", .dataFolder = data ? data.get() : "data", .firstAtlas = "loading"});
  while (!host.application.IsQuitting()) {
    game::Game game(host);
    game.Start();
    game.Run();
  }
}
