#pragma once
#include <functional>

#include "engine/async/waits.hpp"

namespace engine {

/// How far some work has come, from 0 to 1, and the work itself. Copies show the same work.
struct Progress {
  std::shared_ptr<Property<float>> value = std::make_shared<Property<float>>();  ///< ends with the work
  Task<> work;
};

/// Runs the steps one after the other, with short pauses that let a bar be seen moving. The log tells how long they
/// took.
Progress RunSteps(std::vector<std::function<Task<>()>> steps);
/// For work that tells when one of its `count` parts is done.
Progress CountParts(const Signal<>& partDone, int count, Task<> work);
/// Rises with real time, whatever the work does, and ends when both are over.
Progress FollowTime(double seconds, Task<> work);

/// The mean of any number of parts.
class CompositeProgress {
 public:
  /// Returns what reports the new part's progress. After a reset, or the composite's end, it does nothing.
  std::function<void(float)> AddPart();
  /// Forgets all parts.
  void Reset();
  const Property<float>& GetValue() const { return _value; }

 private:
  std::vector<std::shared_ptr<float>> _parts;
  Property<float> _value;
};

}  // namespace engine
