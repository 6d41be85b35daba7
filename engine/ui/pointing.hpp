#pragma once

namespace engine {

class Input;
class Object;
class Renderer;

/// Whether the finger or the mouse is on the object or something below it, and nothing lies between.
bool IsPointedAt(const Object& object, const Input& input, Renderer& renderer);

}  // namespace engine
