#include "engine/async/errors.hpp"

#include "engine/log/logger.hpp"

namespace engine {
namespace {

ErrorHandler handler = LogException;

}  // namespace

ErrorHandler OnUnhandledError(ErrorHandler next) { return std::exchange(handler, next); }

void ReportError(std::exception_ptr error, std::string_view flow) {
  try {
    std::rethrow_exception(error);
  } catch (const Cancelled&) {
  } catch (...) {
    handler(error, flow);
  }
}

}  // namespace engine
