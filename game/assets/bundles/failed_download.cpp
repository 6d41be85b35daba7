#include "game/assets/bundles/failed_download.hpp"

namespace game::assets {

std::optional<DownloadError> TryGetDownloadError(std::exception_ptr exception) {
  while (exception) {
    try {
      std::rethrow_exception(std::exchange(exception, nullptr));
    } catch (const DownloadFailed& failure) {
      return failure.error;
    } catch (const std::nested_exception& outer) {
      exception = outer.nested_ptr();
    } catch (...) {
    }
  }
  return std::nullopt;
}

}  // namespace game::assets
