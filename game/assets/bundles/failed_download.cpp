#include "game/assets/bundles/failed_download.hpp"

#include "engine/records/fields.hpp"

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

DownloadError GetDownloadError(std::string_view text) {
  for (auto& entry : EnumEntries<DownloadError>())
    if (GetText(DownloadError(entry.value)) == text) return DownloadError(entry.value);
  return DownloadError::UnknownError;
}

}  // namespace game::assets
