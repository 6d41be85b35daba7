#pragma once
#include "game/assets/api/content.hpp"

namespace game::assets {

/// The failed download in an exception, or in those that led to it; nothing if there was none.
std::optional<DownloadError> TryGetDownloadError(std::exception_ptr exception);

/// The failure with exactly this text; `UnknownError` for every other one.
DownloadError GetDownloadError(std::string_view text);

}  // namespace game::assets
