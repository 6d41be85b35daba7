#include "engine/records/random.hpp"

namespace engine {

Random& Random::Shared() {
  static Random random(std::random_device{}());
  return random;
}

}  // namespace engine
