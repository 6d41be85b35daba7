#pragma once
#include "engine/container/parameters.hpp"
#include "engine/input/back_key.hpp"
#include "engine/scene/world.hpp"
#include "engine/texts/localization_provider.hpp"
#include "services/local/world.hpp"

namespace services {

/// A plain sheet from below, above everything that the game shows: it is the device's, not the game's.
class DevicePrompt final : public engine::Implements<IPrompt> {
 public:
  DevicePrompt(LocalWorld& outside, engine::World& world, engine::BackKey& backKey,
               engine::Lazy<engine::ILocalizationProvider> texts);
  ~DevicePrompt() { _outside.prompt = nullptr; }

  engine::Task<int> Ask(Question question) override;
  void Say(const std::string& text) override;
  std::string GetText(const std::string& key) const override { return _texts->GetLocalizationTextByKey(key); }
  std::string GetLanguage() const override { return _texts->GetSelectedLocale().code; }

 private:
  engine::Object& Open(std::string_view part);

  LocalWorld& _outside;
  engine::World& _world;
  engine::BackKey& _backKey;
  engine::Lazy<engine::ILocalizationProvider> _texts;
  engine::Scope _message;

 public:
  engine::Scope scope;
};

}  // namespace services
