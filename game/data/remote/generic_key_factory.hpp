#pragma once
#include "engine/container/implements.hpp"
#include "game/core/api/build_settings.hpp"
#include "game/data/api/remote_configuration.hpp"

namespace game::data {

/// "sw_prod_" and the key; developers have values of their own.
class GenericKeyFactory final : public Implements<IGenericKeyFactory> {
 public:
  explicit GenericKeyFactory(const core::BuildSettings& settings) : _settings(settings) {}

  std::string Create(std::string_view key) const override {
    return fmt::format("sw_{}_{}", IsDevelopment() ? "dev" : "prod", key);
  }
  bool IsDevelopment() const override { return _settings.WithDebugFeat && !_settings.IsDebugRunningOnProduction; }

 private:
  const core::BuildSettings& _settings;
};

}  // namespace game::data
