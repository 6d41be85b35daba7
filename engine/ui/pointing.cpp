/*
 * Asks the renderer what is at the pointer and accepts the object itself or one below it.
 */
#include "engine/ui/pointing.hpp"

#include "engine/input/input.hpp"
#include "engine/render/renderer.hpp"

namespace engine {

bool IsPointedAt(const Object& object, const Input& input, Renderer& renderer) {
  const Object* hit = renderer.FindAt(input.GetPosition()).object;
  return hit && (hit == &object || hit->IsBelow(object));
}

}  // namespace engine
