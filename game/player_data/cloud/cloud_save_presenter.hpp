#pragma once
#include "engine/container/implements.hpp"
#include "engine/files/preferences.hpp"
#include "game/core/api/clocks.hpp"
#include "game/player_data/api/cloud.hpp"
#include "game/player_data/api/saved_progress.hpp"
#include "services/device/device.hpp"
#include "services/saved_games/saved_games.hpp"

namespace game::player_data {

/// What stands beside the copy in the cloud.
struct RecordMetadata {
  /// Who wrote it.
  std::string DeviceID;
  DateTime ModifiedTime;
  int InGameSeconds = 0;
  bool operator==(const RecordMetadata&) const = default;
  BOOST_DESCRIBE_CLASS(RecordMetadata, (), (DeviceID, ModifiedTime, InGameSeconds), (), ())
};

struct RemoteProgress {
  SavedProgress progress;
  RecordMetadata metadata;
};

enum class CloudWrite {
  Written,
  Failed,
  Refused  ///< the copy there isn't the one that was accepted
};

/// The one copy of the whole progress in the player's account.
///
/// A copy can only be replaced after it was accepted: so no device overwrites what another one has written meanwhile.
struct ICloudSavePresenter {
  virtual ~ICloudSavePresenter() = default;
  /// Nothing where there is none, or only damage, which is set aside; throws if the account can't be asked.
  virtual Task<std::optional<RemoteProgress>> GetProgressAsync() = 0;
  virtual Task<CloudWrite> WriteProgress(SavedProgress progress) = 0;
  /// True once it is gone, false if that can't be had.
  virtual Task<bool> DeleteProgress() = 0;
  /// Those that this device has accepted, and those that it is yet to delete.
  virtual std::vector<RecordMetadata> GetOwn() const = 0;
  /// One of them, if it's still there, is deleted when it is seen next.
  virtual void DeleteLater(const std::vector<RecordMetadata>& copies) = 0;

  /// The player's own progress has taken note of this copy.
  virtual void Accept(const RecordMetadata& copy) = 0;
  virtual bool IsAccepted(const RecordMetadata& copy) const = 0;
};

/// Keeps the copy among the saved games of the platform.
class CloudSavePresenter final : public Implements<ICloudSavePresenter> {
 public:
  CloudSavePresenter(ISavedGames& games, IDevice& device, core::ILocalTimeProvider& clock, IInAppTime& time,
                     Preferences& preferences, IUserDataSerializationService& serialization)
      : _games(games),
        _device(device),
        _clock(clock),
        _time(time),
        _preferences(preferences),
        _serialization(serialization) {}

  Task<std::optional<RemoteProgress>> GetProgressAsync() override;
  Task<CloudWrite> WriteProgress(SavedProgress progress) override;
  Task<bool> DeleteProgress() override;
  std::vector<RecordMetadata> GetOwn() const override;
  void DeleteLater(const std::vector<RecordMetadata>& copies) override;
  void Accept(const RecordMetadata& copy) override;
  bool IsAccepted(const RecordMetadata& copy) const override;

 private:
  /// Keeps the copy under another name, so that a new one can be written.
  Task<> SetAside(SavedGame game, std::string bytes);
  /// How many copies were set aside, by all devices.
  Task<int> CountSetAside();
  std::vector<RecordMetadata> Recall(std::string_view key) const;

  ISavedGames& _games;
  IDevice& _device;
  core::ILocalTimeProvider& _clock;
  IInAppTime& _time;
  Preferences& _preferences;
  IUserDataSerializationService& _serialization;

 public:
  Scope scope;
};

}  // namespace game::player_data
