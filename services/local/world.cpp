#include "services/local/world.hpp"

#include <fstream>

#include "engine/async/waits.hpp"
#include "engine/files/disk.hpp"
#include "engine/log/logger.hpp"
#include "engine/net/crypto.hpp"

namespace services {

// Only a reference to the data folder is kept, so it must outlive this object.
LocalWorld::LocalWorld(const engine::DataFolder& data, std::vector<std::filesystem::path> settingsFiles)
    : _data(data), _files(std::move(settingsFiles)) {
  // Must come first: opening a stream creates a file, but no folder.
  std::filesystem::create_directories(_data.GetPath("services"));
  std::ofstream(_data.GetPath("services/sent.log"));  // begins anew
}

LocalSettings& LocalWorld::GetSettings() {
  const auto times = GetTimes();
  if (times == _times) return _settings;
  // Noted before reading, so a broken file is logged once per change and not at each call.
  _times = times;
  // Back to the defaults first; otherwise a member deleted from a file would keep its old value.
  _settings = {};
  for (const auto& file : _files) {
    // Each file has its own guard, so one that can't be read doesn't keep the later ones from
    // being applied.
    LogErrors(file.string(), [&] {
      if (const auto text = engine::Disk::Real().Read(file)) engine::ReadJson(_settings, *text);
    });
  }
  return _settings;
}

std::vector<std::filesystem::file_time_type> LocalWorld::GetTimes() const {
  std::vector<std::filesystem::file_time_type> times;
  for (const auto& file : _files) {
    std::error_code missing;
    // With an error code, a missing file yields the smallest time instead of throwing. A file that
    // appears or vanishes therefore counts as a change.
    times.push_back(std::filesystem::last_write_time(file, missing));
  }
  return times;
}

engine::DateTime LocalWorld::GetUtcNow() const {
  using Ticks = std::chrono::duration<std::int64_t, std::ratio<1, engine::TimeSpan::kTicksPerSecond>>;
  const auto now = std::chrono::floor<Ticks>(std::chrono::system_clock::now());
  return engine::DateTime::FromUnixSeconds(0) + engine::TimeSpan(now.time_since_epoch().count());
}

void LocalWorld::LogErrors(std::string_view name, const std::function<void()>& access) {
  try {
    access();
  } catch (const std::exception& error) {
    engine::Logger("LocalWorld").Error("{0}: {1}", name, error.what());
  }
}

std::filesystem::path LocalWorld::GetAccountFolder() {
  const auto& settings = GetSettings().savedGames;
  const std::filesystem::path folder =
      settings.folder.empty() ? _data.GetPath("services/saved_games") : std::filesystem::path(settings.folder);
  // Hex has no slashes or dots, so an account name can't lead out of the folder: "a b" becomes
  // "612062".
  return folder / engine::ToHex(settings.account);
}

void LocalWorld::Record(std::string_view service, std::string_view what, const engine::Json& details) {
  std::ofstream lines(_data.GetPath("services/sent.log"), std::ios::app);
  lines << service << ' ' << what;
  if (!details.is_null()) lines << ' ' << engine::WriteJson(details);
  lines << '\n';
}

engine::Task<int> LocalWorld::Ask(Question question, std::optional<int> settled, double seconds) {
  // The answer never comes inside the call.
  co_await engine::DelayReal(seconds);
  // A settled answer wins even if there is a prompt. With neither, the result is 0.
  if (settled || !prompt) co_return settled.value_or(0);
  const int last = int(question.answers.size()) - 1;
  try {
    // An empty result means that the question was dropped. With two answers that gives 1, the same
    // as going back.
    co_return (co_await prompt->Ask(question).Quiet()).value_or(last);
  } catch (const std::exception&) {
    engine::LogException(std::current_exception(), question.text);
  }
  co_return last;
}

}  // namespace services
