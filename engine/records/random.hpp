#pragma once
#include <random>

namespace engine {

/// Draws numbers. The same seed gives the same draws on every platform.
class Random {
 public:
  /// Evenly spread 32-bit numbers.
  using Source = std::function<std::uint32_t()>;

  explicit Random(std::uint32_t seed) : _source(std::mt19937(seed)) {}
  explicit Random(Source source) : _source(std::move(source)) {}

  /// The program's own generator; assign another one to repeat a run.
  static Random& Shared();

  /// From 0 to `end`, which is excluded; 0 where there is nothing to draw from.
  int Below(int end) { return end > 0 ? int(std::uint64_t(_source()) * std::uint32_t(end) >> 32) : 0; }
  /// From `first` to `end`, which is excluded.
  int Range(int first, int end) { return first + Below(end - first); }
  /// Both ends included.
  int Between(int first, int last) { return Range(first, last + 1); }
  float Between(float first, float last) { return first + (last - first) * Share(); }
  /// From 0 to 1, both included.
  float Share() { return float(_source() >> 8) / float(0xffffff); }

  /// One element; the list must not be empty.
  template <class List>
  auto& Pick(List& list) {
    if (std::empty(list)) throw std::out_of_range("Random: nothing to pick from");
    return *std::next(std::begin(list), Below(int(std::size(list))));
  }
  template <class List>
  void Shuffle(List& list) {
    for (int n = int(std::size(list)); n > 1; --n) std::swap(list[std::size_t(n - 1)], list[std::size_t(Below(n))]);
  }

 private:
  Source _source;
};

/// Draws things that come the more often, the more they weigh.
template <class T>
class WeightedRandomHolder {
 public:
  void AddEntry(T item, double weight) { _entries.try_emplace(_accumulatedWeight += weight, std::move(item)); }
  /// The first one where nothing weighs anything; an empty one where there is none.
  T GetRandom(Random& random = Random::Shared()) const {
    const auto drawn = _entries.lower_bound(random.Share() * _accumulatedWeight);
    return drawn == _entries.end() ? T() : drawn->second;
  }

 private:
  std::map<double, T> _entries;  // by their own weight and that of all before them
  double _accumulatedWeight = 0;
};

}  // namespace engine
