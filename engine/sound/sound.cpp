#include "engine/sound/sound.hpp"

#include <SDL.h>
#include <SDL_mixer.h>

#include "engine/files/content.hpp"
#include "engine/log/logger.hpp"

namespace engine {

std::shared_ptr<const Sound> Sound::Load(const std::string& name) {
  static std::unordered_map<std::string, std::weak_ptr<const Sound>> loaded;
  auto& entry = loaded[name];
  if (auto sound = entry.lock()) return sound;
  std::shared_ptr<Sound> sound(new Sound(name));
  if (auto melody = FindContent("sounds/" + name + ".ogg"); std::filesystem::exists(melody))
    sound->_melody = Mix_LoadMUS(melody.c_str());
  else if (Mix_Chunk* effect = Mix_LoadWAV(FindContent("sounds/" + name + ".flac").c_str())) {
    sound->_effect = effect;
    effect->abuf = static_cast<Uint8*>(SDL_realloc(effect->abuf, effect->alen));  // unpacking took twice the room
  }
  if (!sound->_melody && !sound->_effect) {
    Logger("Sound").Error("\"{0}\" can't be loaded: {1}", name, Mix_GetError());
    return nullptr;
  }
  entry = sound;
  return sound;
}

Sound::~Sound() {
  Mix_FreeChunk(_effect);
  Mix_FreeMusic(_melody);
}

}  // namespace engine
