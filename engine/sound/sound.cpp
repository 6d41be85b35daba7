#include "engine/sound/sound.hpp"

#include <SDL_mixer.h>

#include "engine/files/content.hpp"
#include "engine/log/logger.hpp"

namespace engine {

std::shared_ptr<const Sound> Sound::Load(const std::string& name) {
  static std::unordered_map<std::string, std::weak_ptr<const Sound>> loaded;
  auto& entry = loaded[name];
  if (auto sound = entry.lock()) return sound;
  auto file = FindContent("sounds/" + name + ".wav");
  Mix_Chunk* chunk = Mix_LoadWAV(file.c_str());
  if (!chunk) {
    Logger("Sound").Warning("\"{0}\" can't be loaded: {1}", name, Mix_GetError());
    return nullptr;
  }
  std::shared_ptr<const Sound> sound(new Sound(name, chunk));
  entry = sound;
  return sound;
}

Sound::~Sound() { Mix_FreeChunk(_chunk); }

}  // namespace engine
