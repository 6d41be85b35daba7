#pragma once
#include "engine/motion/ease.hpp"
#include "engine/records/fields.hpp"
#include "engine/scene/object.hpp"

namespace engine {

/// What happens to an object and those below it in the course of a few seconds; written as `content/clips/NAME.xml`.
class Clip {
 public:
  /// Shared while anybody holds it; null, and logged, when it can't be read.
  static std::shared_ptr<const Clip> Load(const std::string& name);

  using Values = std::array<float, 4>;
  struct Key {
    float time = 0;
    Values values{};
  };
  /// How one thing changes.
  struct Track {
    std::string object;  ///< the path to it; empty for the animated object
    std::string what;    ///< "at", "x", "y", "rotation", "scale", "size", "active", or "Component.field"
    Ease ease = Ease::InOutSine;
    std::vector<Key> keys;

    Values GetValues(float time) const;
  };
  /// A call to the `IClipEvents` on the animated object.
  struct Event {
    float time = 0;
    std::string call, value;
  };

  std::string name;
  float length = 0;
  bool loop = false;
  std::vector<Track> tracks;
  std::vector<Event> events;
};

/// Templates name clips by their files.
template <>
struct Codec<std::shared_ptr<const Clip>> {
  static bool SetText(std::shared_ptr<const Clip>& clip, std::string_view name);
};

/// What clips on its object can call.
struct IClipEvents {
  virtual ~IClipEvents() = default;
  virtual void OnClipEvent(std::string_view call, std::string_view value) = 0;
};

}  // namespace engine
