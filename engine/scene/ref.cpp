/*
 * Gives each Trackable a slot with a generation number, so that a Ref can tell whether its target
 * still exists by comparing two integers, without touching the target's memory.
 */
#include "engine/scene/ref.hpp"

#include <vector>

namespace engine {
namespace {

struct Slots {
  std::vector<std::uint32_t> generations;
  std::vector<std::uint32_t> free;
};

/// Never destroyed: static objects may hold references until the very end.
Slots& GetSlots() {
  static auto& slots = *new Slots;
  return slots;
}

}  // namespace

Trackable::Trackable() {
  auto& slots = GetSlots();
  if (slots.free.empty()) {
    _slot = std::uint32_t(slots.generations.size());
    // Generations start at 1, so the zeros of a default Ref match no slot.
    slots.generations.push_back(1);
  } else {
    _slot = slots.free.back();
    slots.free.pop_back();
  }
  _generation = slots.generations[_slot];
}

Trackable::~Trackable() { Forget(); }

void Trackable::Forget() {
  // A second call, as from the destructor after an early Forget, finds the generation moved on and
  // frees nothing twice.
  if (!IsAlive(_slot, _generation)) return;
  auto& slots = GetSlots();
  ++slots.generations[_slot];
  slots.free.push_back(_slot);
}

bool Trackable::IsAlive(std::uint32_t slot, std::uint32_t generation) {
  auto& generations = GetSlots().generations;
  return slot < generations.size() && generations[slot] == generation;
}

}  // namespace engine
