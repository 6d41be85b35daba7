#pragma once

namespace engine {

/// Keeps a flag up as long as it lives, whichever way a flow ends: for what may run only once at a time.
class [[nodiscard]] Raised {
 public:
  explicit Raised(bool& flag) : _flag(flag) { _flag = true; }
  ~Raised() { _flag = false; }
  Raised(const Raised&) = delete;

 private:
  bool& _flag;
};

}  // namespace engine
