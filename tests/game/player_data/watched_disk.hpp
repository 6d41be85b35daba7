#pragma once
#include "tests/game/player_data/profile.hpp"

namespace game::player_data {

/// Keeps what lies on the disk after each of its steps: what a crash would leave there.
struct WatchedDisk final : Disk {
  void Write(const std::filesystem::path& file, std::string_view bytes) override {
    Disk::Write(file, bytes.substr(0, bytes.size() / 2));
    Keep(file);
    Disk::Write(file, bytes);
    Keep(file);
  }
  void Rename(const std::filesystem::path& from, const std::filesystem::path& to) override {
    Disk::Rename(from, to);
    Keep(to);
  }
  void Keep(const std::filesystem::path& file) {
    auto& files = crashes.emplace_back();
    for (auto& entry : std::filesystem::directory_iterator(file.parent_path()))
      if (entry.is_regular_file() && entry.path().filename() != "lock")
        files[entry.path().filename()] = Disk::Read(entry.path()).value();
  }
  std::vector<Profile::Files> crashes;
};

}  // namespace game::player_data
