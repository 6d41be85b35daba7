#pragma once
#include "engine/container/implements.hpp"
#include "services/configuration/remote_configuration.hpp"
#include "services/local/world.hpp"

namespace services {

/// Hands out the values of the settings file.
class LocalConfiguration final : public engine::Implements<IRemoteConfiguration> {
 public:
  explicit LocalConfiguration(LocalWorld& world);

  void SetDefaults(const boost::json::object& values) override { _defaults = values; }
  engine::Task<void> Fetch(double minimumAgeSeconds) override;
  FetchStatus GetLastStatus() const override { return _status; }
  engine::DateTime GetLastFetchTime() const override { return _fetchTime; }
  engine::DateTime GetFirstStart() const override;
  engine::Task<bool> Activate() override;
  std::string GetText(std::string_view key) const override;
  std::optional<double> GetNumber(std::string_view key) const override;

 private:
  using Values = engine::OrderedMap<std::string, engine::Json>;

  LocalWorld& _world;
  boost::json::object _defaults;
  Values _fetched, _active;
  FetchStatus _status = FetchStatus::Pending;
  engine::DateTime _fetchTime;

 public:
  engine::Scope scope;
};

}  // namespace services
