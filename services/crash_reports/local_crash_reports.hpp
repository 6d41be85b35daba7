#pragma once
#include "engine/container/implements.hpp"
#include "services/crash_reports/crash_reports.hpp"
#include "services/local/world.hpp"

namespace services {

/// Writes down what it hears.
class LocalCrashReports final : public engine::Implements<ICrashReports> {
 public:
  explicit LocalCrashReports(LocalWorld& world) : _world(world) {}

  void Log(std::string_view line) override { _world.Record("crash reports", line); }
  void Report(std::exception_ptr exception) override;
  void SetValue(std::string_view name, std::string_view value) override {
    _world.Record("crash reports", name, engine::Json(value));
  }

 private:
  LocalWorld& _world;
};

}  // namespace services
