#include "engine/async/task.hpp"

namespace engine {

void Outcome::Finish() {
  done = true;
  Coroutine::WakeAll(waiting);
}

void Outcome::Fail() {
  try {
    throw;
  } catch (const Cancelled&) {
  } catch (...) {
    error = std::current_exception();
  }
}

void Outcome::Detach() {
  if (coroutine) coroutine->_outcome = nullptr;
  coroutine = nullptr;
}

void Outcome::Drop() {
  if (Coroutine* running = coroutine) {
    Detach();
    running->Cancel();
  }
  if (error && !seen) ReportError(error, flow);
}

void Outcome::RethrowError() {
  seen = true;
  if (error) std::rethrow_exception(error);
}

}  // namespace engine
