#include "game/assets/bundles/bundle_cache.hpp"

#include "engine/async/background.hpp"
#include "engine/async/time.hpp"
#include "engine/files/content.hpp"
#include "engine/files/data_folder.hpp"
#include "engine/files/disk.hpp"
#include "engine/log/logger.hpp"
#include "engine/net/crypto.hpp"

namespace game::assets {
namespace {

/// Files that are downloaded side by side: most are so small that asking for them takes longer than getting them.
constexpr int kAtOnce = 8;

/// Bytes of one that are asked for at once, many only where few come within a second. An interruption loses them: over
/// a slow network that must be less than a short visit brings, or the download would never end.
constexpr std::int64_t kSmallPart = 1 << 17, kLargePart = 1 << 19;

/// Bytes that a download leaves free, so that the player's progress can always be saved.
constexpr std::uintmax_t kReserve = 64 << 20;

void NeedSpace(const std::filesystem::path& folder, std::int64_t bytes) {
  if (std::filesystem::space(folder).available < std::uintmax_t(bytes) + kReserve)
    throw std::system_error(std::make_error_code(std::errc::no_space_on_device), folder);
}

/// What an earlier attempt has left would keep the room that others need.
void RemoveUnfinished(const std::filesystem::path& folder) {
  std::vector<std::filesystem::path> unfinished;
  for (auto& file : std::filesystem::recursive_directory_iterator(folder))
    if (file.path().extension() == ".part") unfinished.push_back(file.path());
  for (auto& file : unfinished) std::filesystem::remove(file);
}

std::filesystem::path Unfinished(const std::filesystem::path& file) { return file.string() + ".part"; }

std::int64_t GetFileSize(const std::filesystem::path& file) {
  std::error_code missing;
  const auto size = std::filesystem::file_size(file, missing);
  return missing ? 0 : std::int64_t(size);
}

/// Bundles of another version have another folder.
std::string GetFolderName(const Bundle& bundle) {
  std::string contents;
  for (auto& file : bundle.files) contents += file.path + file.hash;
  return bundle.name + '-' + ToHex(Sha256(contents)).substr(0, 16);
}

bool IsIntact(const std::filesystem::path& path, const std::string& hash) {
  return ToHex(Sha256(Disk::Real().Read(path).value_or(""))) == hash;
}

/// On a thread of its own.
Task<> WriteToDisk(std::function<void()> work) {
  try {
    co_await InBackground(std::move(work));
  } catch (const std::system_error& error) {
    throw DownloadFailed(DownloadError::UnableToWriteData, error.what());
  }
}

}  // namespace

BundleCache::BundleCache(World& world, const DataFolder& data, IContentServer& server, const DownloadSettings& settings)
    : _world(world), _server(server), _settings(settings) {
  const auto folder = data.GetPath("content");
  CallGuarded([&] {
    for (auto& bundle : ReadBundles(GetContentFolder())) {
      Entry& entry = _entries[bundle.name];
      entry.folder = GetPathWithin(folder, GetFolderName(bundle));
      entry.bundle = std::move(bundle);
      if (GetReceivedSize(entry.bundle.name) == GetSize(entry.bundle.name)) Mount(_world, entry.folder);
    }
    RemoveOldVersions(folder);
  });
  scope.Start([this] { return RemoveDamaged(); });
}

Task<> BundleCache::RemoveDamaged() {
  std::vector<std::pair<std::filesystem::path, std::string>> files;
  for (auto& [name, entry] : _entries)
    for (auto& file : entry.bundle.files)
      if (GetReceivedSize(entry, file) == file.size) files.emplace_back(entry.folder / file.path, file.hash);
  co_await WriteToDisk([files] {
    for (auto& [path, hash] : files)
      if (!IsIntact(path, hash)) {
        Logger("BundleCache").Error("{0} is damaged and will be downloaded again", path.string());
        std::filesystem::remove(path);
      }
  });
}

void BundleCache::RemoveOldVersions(const std::filesystem::path& folder) const {
  if (!std::filesystem::exists(folder)) return;
  std::vector<std::filesystem::path> old;
  for (auto& version : std::filesystem::directory_iterator(folder))
    if (std::ranges::none_of(_entries, [&](auto& entry) { return entry.second.folder == version.path(); }))
      old.push_back(version.path());
  for (auto& version : old) std::filesystem::remove_all(version);
}

// ---- what is here

std::int64_t BundleCache::GetSize(const std::string& bundle) const { return GetTotalSize(_entries.at(bundle).bundle); }

std::int64_t BundleCache::GetReceivedSize(const std::string& bundle) const {
  const Entry& entry = _entries.at(bundle);
  std::int64_t size = entry.arriving;
  for (auto& file : entry.bundle.files) size += GetReceivedSize(entry, file);
  return size;
}

std::int64_t BundleCache::GetReceivedSize(const Entry& entry, const Bundle::File& file) {
  const auto path = entry.folder / file.path;
  if (GetFileSize(path) == file.size && std::filesystem::exists(path)) return file.size;
  // One byte less: it is not complete before it was checked.
  return std::min(GetFileSize(Unfinished(path)), file.size - 1);
}

// ---- downloading

Task<> BundleCache::Download(std::string bundle) {
  Entry& entry = _entries.at(bundle);
  if (entry.download.IsDone()) entry.download = Download(&entry);
  co_await entry.download;
}

Task<> BundleCache::Download(Entry* entry) {
  const std::int64_t missing = GetSize(entry->bundle.name) - GetReceivedSize(entry->bundle.name);
  co_await WriteToDisk([&] {
    std::filesystem::create_directories(entry->folder);
    try {
      NeedSpace(entry->folder, missing);
    } catch (const std::system_error&) {
      RemoveUnfinished(entry->folder);
      throw;
    }
  });
  std::span<const Bundle::File> rest = entry->bundle.files;
  std::vector<Task<>> downloads;
  for (int i = 0; i < kAtOnce; ++i) downloads.push_back(DownloadRest(entry, &rest));
  co_await WhenAll(std::move(downloads));
  Mount(_world, entry->folder);
}

Task<> BundleCache::DownloadRest(Entry* entry, std::span<const Bundle::File>* rest) {
  while (!rest->empty()) {
    const Bundle::File& file = rest->front();
    *rest = rest->subspan(1);
    if (GetReceivedSize(*entry, file) == file.size) continue;
    try {
      co_await Download(entry, &file);
    } catch (...) {
      *rest = {};
      throw;
    }
  }
}

Task<> BundleCache::Download(Entry* entry, const Bundle::File* file) {
  struct Arriving {
    ~Arriving() { Set(0); }
    void Set(std::int64_t size) { entry->arriving += size - std::exchange(bytes, size); }
    Entry* entry;
    std::int64_t bytes = 0;
  } arriving{entry};
  const auto path = GetPathWithin(entry->folder, file->path), unfinished = Unfinished(path);
  const std::string address = _settings.GetAddress(entry->bundle.name + '/' + file->path);
  co_await WriteToDisk([folder = path.parent_path()] { std::filesystem::create_directories(folder); });

  for (std::int64_t size; (size = GetFileSize(unfinished)) < file->size;) {
    const ByteRange part{.from = size, .count = std::min(entry->isFast ? kLargePart : kSmallPart, file->size - size)};
    const double start = Now().real;
    const std::string bytes =
        co_await _server.Download(address, part, [&arriving](std::int64_t received) { arriving.Set(received); });
    if (bytes.empty()) throw DownloadFailed(DownloadError::NoDataReceived, "Ended too early: " + address);
    if (part.count >= kSmallPart) entry->isFast = Now().real - start < 1;
    co_await WriteToDisk([&] {
      try {
        NeedSpace(entry->folder, std::ssize(bytes));
        Disk::Real().Append(unfinished, bytes);
      } catch (const std::system_error&) {
        std::filesystem::remove(unfinished);  // it would keep the room that others need
        throw;
      }
    });
    arriving.Set(0);
  }

  bool isIntact = false;
  co_await WriteToDisk([&] {
    isIntact = IsIntact(unfinished, file->hash);
    if (!isIntact) return void(std::filesystem::remove(unfinished));
    std::filesystem::remove_all(path);  // a folder would be in the way
    Disk::Real().Rename(unfinished, path);
  });
  if (!isIntact) throw DownloadFailed(DownloadError::DataProcessingError, "Damaged on the way: " + address);
}

}  // namespace game::assets
