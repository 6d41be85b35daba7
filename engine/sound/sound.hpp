#pragma once

struct Mix_Chunk;

namespace engine {

/// A baked sound in memory. Whoever plays or holds it keeps it there; null is silence.
class Sound {
 public:
  /// Shared while anybody holds it; null, and logged, when it can't be read.
  static std::shared_ptr<const Sound> Load(const std::string& name);
  ~Sound();
  Sound(const Sound&) = delete;
  Sound& operator=(const Sound&) = delete;

  const std::string& GetName() const { return _name; }

 private:
  friend class SoundLoop;
  friend class SoundEffects;
  Sound(std::string name, Mix_Chunk* chunk) : _name(std::move(name)), _chunk(chunk) {}

  std::string _name;
  Mix_Chunk* _chunk;
};

using SoundClip = std::shared_ptr<const Sound>;

}  // namespace engine
