#pragma once
#include "engine/container/parameters.hpp"
#include "game/core/api/last_start.hpp"
#include "game/game.hpp"
#include "services/configuration/remote_configuration.hpp"

namespace engine {
class Preferences;
}

namespace game::data {

/// After a start that crashed, the remote values may be to blame: the next one goes on with what the device has kept,
/// and after a second one without that. Then they are tried again; if that crashes too, the game does without them
/// until others come.
class CautiousConfiguration final : public Implements<IRemoteConfiguration> {
 public:
  CautiousConfiguration(Inner<IRemoteConfiguration> inner, core::ILastStart& lastStart, Preferences& preferences);

  void SetDefaults(const boost::json::object& values) override;
  Task<> Fetch(double minimumAgeSeconds) override { return _inner->Fetch(minimumAgeSeconds); }
  FetchStatus GetLastStatus() const override { return _inner->GetLastStatus(); }
  DateTime GetLastFetchTime() const override { return _inner->GetLastFetchTime(); }
  DateTime GetFirstStart() const override { return _inner->GetFirstStart(); }
  Task<bool> Activate() override;
  std::string GetText(std::string_view key) const override;
  std::optional<double> GetNumber(std::string_view key) const override;

  /// The game does without remote values now.
  static bool IsRefusing(const Preferences& preferences);

 private:
  Inner<IRemoteConfiguration> _inner;
  Preferences& _preferences;
  boost::json::object _defaults;

 public:
  Scope scope;
};

}  // namespace game::data
