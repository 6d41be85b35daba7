#pragma once
#include "engine/async/task.hpp"

namespace tour {

/// Notes all triangles that are drawn, and draws them once more without a game around them.
class BareTriangles {
 public:
  BareTriangles();
  ~BareTriangles();
  BareTriangles(const BareTriangles&) = delete;
  BareTriangles& operator=(const BareTriangles&) = delete;

  void DrawAgain() const;
};

/// CPU seconds that this program has used, on all cores. Others on the machine don't disturb it.
double GetCpuSeconds();

}  // namespace tour
