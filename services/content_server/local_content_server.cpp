#include "services/content_server/local_content_server.hpp"

#include "engine/async/waits.hpp"
#include "engine/files/data_folder.hpp"
#include "engine/files/disk.hpp"

namespace services {

LocalContentServer::LocalContentServer(LocalWorld& world, std::filesystem::path folder)
    : _world(world), _folder(std::move(folder)) {}

// The file that a request for the address gets, after the hook has had its say.
std::optional<std::filesystem::path> LocalContentServer::Find(const std::string& address) const {
  engine::WebRequest request{.address = address};
  if (_hook) _hook(request);
  try {
    const auto file = engine::GetPathWithin(_folder, request.address);
    if (std::filesystem::is_regular_file(file)) return file;
  } catch (const std::invalid_argument&) {
  }
  return {};
}

engine::Task<std::optional<int64_t>> LocalContentServer::GetSize(std::string address) {
  co_await engine::DelayReal(_world.GetSettings().contentServer.delay);
  if (!_world.HasAnswer()) co_return std::nullopt;
  const auto file = Find(address);
  co_return file ? std::optional(int64_t(std::filesystem::file_size(*file))) : std::nullopt;
}

engine::Task<std::string> LocalContentServer::Download(std::string address, std::function<void(int64_t)> onProgress,
                                                       engine::Token token) {
  const auto settings = _world.GetSettings().contentServer;
  co_await engine::DelayReal(settings.delay).With(token);
  const auto file = Find(address);
  if (!file) throw DownloadFailed(DownloadError::FailedToReceiveData, "Not on the content server: " + address);

  std::string bytes = engine::Disk::Real().Read(*file).value();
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
