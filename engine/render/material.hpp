#pragma once
#include <map>
#include <string>

#include "engine/draw/sprite.hpp"

namespace engine {

/// Settings that several drawables share. Neighbours with the same material fade as one picture.
class Material {
 public:
  /// 1 shown, 0 hidden.
  static constexpr std::string_view kTint = "_Tint";

  /// 0 for a number that was never set.
  float Get(std::string_view name) const;
  void Set(std::string_view name, float value);
  float GetTint() const { return _tint; }

  /// What particles show in place of their own sprite.
  Sprite sprite;

 private:
  float _tint = 1;  // read at every drawing
  std::map<std::string, float, std::less<>> _numbers;
};

}  // namespace engine
