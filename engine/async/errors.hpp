#pragma once
#include <exception>
#include <string_view>

namespace engine {

/// The third outcome beside success and error. No std::exception, so that ordinary catch blocks let it pass.
struct Cancelled {};

/// Where errors end that nobody can catch: those of signal handlers and of flows nobody awaits. `flow` is the
/// function's name, or empty. Must not throw. Returns the handler that was there before; the first one logs them.
using ErrorHandler = void (*)(std::exception_ptr error, std::string_view flow);
ErrorHandler OnUnhandledError(ErrorHandler handler);

/// Hands an error to that handler; cancellation is silent.
void ReportError(std::exception_ptr error, std::string_view flow = {});

/// Calls `f` and reports what it throws.
template <class F, class... A>
void CallGuarded(F&& f, const A&... arguments) {
  try {
    f(arguments...);
  } catch (...) {
    ReportError(std::current_exception());
  }
}

}  // namespace engine
