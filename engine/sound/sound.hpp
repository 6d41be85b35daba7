#pragma once

struct Mix_Chunk;
typedef struct _Mix_Music Mix_Music;

namespace engine {

/// A baked sound: an effect that lies in memory once it was heard, or a melody that is read from its file while it
/// sounds. Whoever plays or holds it keeps it; null is silence.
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
  explicit Sound(std::string name) : _name(std::move(name)) {}

  /// Null if it is a melody.
  Mix_Chunk* GetEffect() const;

  std::string _name;
  mutable std::filesystem::path _packed;  ///< the file of an effect that nobody has heard yet
  mutable Mix_Chunk* _effect = nullptr;
  Mix_Music* _melody = nullptr;
};

using SoundClip = std::shared_ptr<const Sound>;

}  // namespace engine
