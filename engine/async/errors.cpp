#include "engine/async/errors.hpp"

#include <cstdio>

namespace engine {
namespace {

void Print(std::exception_ptr error, std::string_view flow) {
  std::string text = "unknown error";
  try {
    std::rethrow_exception(error);
  } catch (const std::exception& e) {
    text = e.what();
  } catch (...) {
  }
  fmt::print(stderr, "unhandled error{}{}: {}\n", flow.empty() ? "" : " in ", flow, text);
}

ErrorHandler handler = Print;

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
