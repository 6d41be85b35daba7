#pragma once
#include "engine/container/implements.hpp"
#include "engine/files/preferences.hpp"
#include "game/game.hpp"

namespace game::player_data {

enum class ProgressCopy {
  Newest,
  Kept,       ///< what the last start has read
  Unreadable  ///< set aside for whoever can mend it
};

/// Where the progress lies on the device.
struct IProgressStore {
  virtual ~IProgressStore() = default;
  /// Empty when there is none.
  virtual std::string Read(ProgressCopy copy) const = 0;
  virtual void Write(ProgressCopy copy, const std::string& text) = 0;
};

/// Keeps it with all the player's other values.
class PrefsProgressStore final : public Implements<IProgressStore> {
 public:
  explicit PrefsProgressStore(Preferences& preferences) : _preferences(preferences) {}

  std::string Read(ProgressCopy copy) const override;
  void Write(ProgressCopy copy, const std::string& text) override;

 private:
  Preferences& _preferences;
};

/// Keeps it in files of its own. Bind it in the other one's place to have the progress apart.
class FileProgressStore final : public Implements<IProgressStore> {
 public:
  explicit FileProgressStore(DataFolder& folder) : _folder(folder) {}

  std::string Read(ProgressCopy copy) const override;
  void Write(ProgressCopy copy, const std::string& text) override;

 private:
  DataFolder& _folder;
};

}  // namespace game::player_data
