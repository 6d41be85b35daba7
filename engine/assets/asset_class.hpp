#pragma once
#include "engine/assets/catalogue.hpp"
#include "engine/draw/sprite.hpp"
#include "engine/scene/object.hpp"
#include "engine/sound/sound.hpp"

namespace engine {

/// What kind of asset is asked for by a class, and how to find it in a template: by base class and interface too.
struct AssetClass {
  AssetKind kind;
  void* (*findIn)(const Object& tree) = nullptr;
};

template <class T>
constexpr AssetClass AssetClassOf() {
  if constexpr (std::is_same_v<T, Sprite>)
    return {AssetKind::Sprite};
  else if constexpr (std::is_same_v<T, SoundClip>)
    return {AssetKind::Sound};
  else if constexpr (std::is_same_v<T, std::string>)
    return {AssetKind::Text};
  else if constexpr (std::is_same_v<T, Object>)
    return {AssetKind::Template, [](const Object& tree) -> void* { return const_cast<Object*>(&tree); }};
  else
    return {AssetKind::Template, [](const Object& tree) -> void* { return tree.Get<T>(); }};
}

}  // namespace engine
