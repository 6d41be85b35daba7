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
  const auto melody = FindContent("sounds/" + name + ".ogg"), effect = FindContent("sounds/" + name + ".flac");
  if (std::filesystem::exists(effect)) {
    sound->_packed = effect;
  } else if (!(sound->_melody = Mix_LoadMUS(melody.c_str()))) {
    Logger("Sound").Error("\"{0}\" can't be loaded: {1}", name, Mix_GetError());
    return nullptr;
  }
  entry = sound;
  return sound;
}

Mix_Chunk* Sound::GetEffect() const {
  if (_packed.empty()) return _effect;
  _effect = Mix_LoadWAV(std::exchange(_packed, {}).c_str());
  if (_effect)
    _effect->abuf = static_cast<Uint8*>(SDL_realloc(_effect->abuf, _effect->alen));  // unpacking took twice the room
  else
    Logger("Sound").Error("\"{0}\" can't be unpacked: {1}", _name, Mix_GetError());
  return _effect;
}

Sound::~Sound() {
  Mix_FreeChunk(_effect);
  Mix_FreeMusic(_melody);
}

}  // namespace engine
