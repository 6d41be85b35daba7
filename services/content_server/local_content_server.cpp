#include "services/content_server/local_content_server.hpp"

#include <fstream>

#include "engine/async/waits.hpp"
#include "engine/files/data_folder.hpp"

namespace services {

LocalContentServer::LocalContentServer(LocalWorld& world, std::filesystem::path folder)
    : _world(world), _folder(std::move(folder)) {}

// What a request for the address gets, after the hook has had its say.
std::string LocalContentServer::Read(const std::string& address, const ByteRange& range) const {
  engine::WebRequest request{.address = address};
  if (_hook) _hook(request);
  try {
    const auto path = engine::GetPathWithin(_folder, request.address);
    if (std::filesystem::is_regular_file(path)) {
      const int64_t size = int64_t(std::filesystem::file_size(path)), from = std::clamp<int64_t>(range.from, 0, size);
      std::string bytes(size_t(std::clamp<int64_t>(range.count.value_or(size), 0, size - from)), '\0');
      std::ifstream file(path, std::ios::binary);
      if (file.seekg(from).read(bytes.data(), std::streamsize(bytes.size()))) return bytes;
    }
  } catch (const std::invalid_argument&) {
  }
  throw DownloadFailed(DownloadError::FailedToReceiveData, "Not on the content server: " + address);
}

engine::Task<std::string> LocalContentServer::Download(std::string address, ByteRange range,
                                                       std::function<void(int64_t)> onProgress, engine::Token token) {
  const auto settings = _world.GetSettings().contentServer;
  co_await engine::DelayReal(settings.delay).With(token);
  std::string bytes = Read(address, range);
  const double start = engine::Now().real;
  for (int64_t received = 0; received < int64_t(bytes.size());) {
    co_await engine::NextFrame().With(token);
    const double sent = (engine::Now().real - start) * settings.bytesPerSecond;
    received = std::min(int64_t(sent), int64_t(bytes.size()));
    if (!_world.HasAnswer()) throw DownloadFailed(DownloadError::NoInternetConnection, "Offline: " + address);
    if (settings.error && received > int64_t(bytes.size() / 2))
      throw DownloadFailed(*settings.error, "Interrupted: " + address);
    if (onProgress) onProgress(received);
  }
  co_return bytes;
}

}  // namespace services
