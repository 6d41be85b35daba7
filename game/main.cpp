#include <SDL.h>

#include "engine/log/logger.hpp"
#include "game/composition/game.hpp"
#include "game/devtools/developers.hpp"

namespace {

constexpr auto kTitle = "Lost & Clover";

std::filesystem::path GetDataFolder() {
  std::unique_ptr<char, decltype(&SDL_free)> folder(SDL_GetPrefPath("", "hidden-objects"), SDL_free);
  if (!folder) throw std::runtime_error(fmt::format("There is no place for saved games. {}", SDL_GetError()));
  return folder.get();
}

/// The released program has none; `CMakeLists.txt` names the others.
std::unique_ptr<game::devtools::Developers> MakeDevelopers() {
#if defined(FOR_DEVELOPERS)
  return std::make_unique<game::devtools::Developers>();
#elif defined(PASSWORDS)
  return std::make_unique<game::devtools::Developers>(std::vector<game::devtools::Password>{
#include PASSWORDS
  });
#else
  return nullptr;
#endif
}

}  // namespace

int main(int, char**) try {
  engine::Host host({.title = kTitle, .dataFolder = GetDataFolder(), .firstAtlas = "loading", .cursor = "pointer"});
  const auto developers = MakeDevelopers();
  while (!host.application.IsQuitting()) {
    game::Game game(host, developers.get());
    game.Start();
    game.Run();
  }
  return 0;
} catch (const std::exception& error) {  // what was open is closed by now, the player's progress saved
  engine::LogException(std::current_exception());
  SDL_ShowSimpleMessageBox(SDL_MESSAGEBOX_ERROR, kTitle, error.what(), nullptr);
  return 1;
}
