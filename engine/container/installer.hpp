#pragma once
#include "engine/container/container.hpp"

namespace engine {

/// Binds what belongs to one feature. `container.Install<ShopInstaller>()` makes and runs it.
class Installer {
 public:
  virtual ~Installer() = default;
  virtual void Install(Container& container) = 0;
};

}  // namespace engine
