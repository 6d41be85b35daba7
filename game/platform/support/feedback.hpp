#pragma once
#include "engine/container/parameters.hpp"
#include "game/ads/api/ads_user_model.hpp"
#include "game/core/api/clocks.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/data/api/all_remote_models.hpp"
#include "game/data/api/remote_models.hpp"
#include "game/platform/api/encryptor.hpp"
#include "game/platform/support/feedback_config.hpp"
#include "game/player_data/api/bind_user_data.hpp"
#include "game/player_data/api/saved_progress.hpp"
#include "services/attribution/attribution.hpp"
#include "services/device/device.hpp"
#include "services/support/support.hpp"
#include "services/uploads/upload_settings.hpp"
#include "services/uploads/uploads.hpp"

namespace game::ui {
struct IWindowsService;
}

namespace game::platform {

/// What is known of the player now.
class PlayerFactsProvider final {
 public:
  template <class Model>
  using Remote = data::IRemoteModelProvider<Model>;

  PlayerFactsProvider(IDevice& device, IPublisher& publisher, IAttribution& attribution,
                      const Remote<data::ExperimentNameRemoteModel>& experiment,
                      const Remote<data::ExperimentCohortRemoteModel>& cohort,
                      player_data::IUserDataProvider<ads::AdsUserModel>& ads,
                      currencies::IUserDataValuableStorageAdapter& valuables, shop::IPaidUserStatusProvider& status);
  PlayerFacts GetFacts() const;

 private:
  IDevice& _device;
  IPublisher& _publisher;
  const Remote<data::ExperimentNameRemoteModel>& _experiment;
  const Remote<data::ExperimentCohortRemoteModel>& _cohort;
  player_data::IUserDataProvider<ads::AdsUserModel>& _ads;
  currencies::IUserDataValuableStorageAdapter& _valuables;
  shop::IPaidUserStatusProvider& _status;
  std::string _advertisingId;

 public:
  Scope scope;
};

/// Leads to the help page, or where there is none to a mail. The help desk gets to see the player's progress.
class Feedback final {
 public:
  using Setting = data::IRemoteModelProvider<data::SupportFeedbackRemoteModel>;

  Feedback(IDevice& device, ui::IWindowsService& windows, ISupport& support, IUploads& uploads, IEncryptor& encryptor,
           const Setting& setting, PlayerFactsProvider& facts, player_data::IDataContainersProvider& progress,
           player_data::IUserDataSerializationService& serialization, core::ILocalTimeProvider& clock,
           const DataFolder& data, All<data::IRemoteModel> models)
      : _device(device),
        _windows(windows),
        _support(support),
        _uploads(uploads),
        _encryptor(encryptor),
        _setting(setting),
        _facts(facts),
        _progress(progress),
        _serialization(serialization),
        _clock(clock),
        _data(data),
        _models(std::move(models)) {}

  void Open();

 private:
  bool OpenPage();
  void OpenMail();
  /// Nobody waits for it. The link to it.
  std::string Upload(std::string_view prefix, const std::function<std::string()>& getText);

  IDevice& _device;
  ui::IWindowsService& _windows;
  ISupport& _support;
  IUploads& _uploads;
  IEncryptor& _encryptor;
  const Setting& _setting;
  PlayerFactsProvider& _facts;
  player_data::IDataContainersProvider& _progress;
  player_data::IUserDataSerializationService& _serialization;
  core::ILocalTimeProvider& _clock;
  const DataFolder& _data;
  All<data::IRemoteModel> _models;

 public:
  Scope scope;
};

}  // namespace game::platform
