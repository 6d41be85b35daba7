#include "game/data/remote/cautious_configuration.hpp"

#include "engine/files/preferences.hpp"

namespace game::data {

constexpr std::string_view kRefused = "games.zelmor.remote.refused";

CautiousConfiguration::CautiousConfiguration(Inner<IRemoteConfiguration> inner, core::ILastStart& lastStart,
                                             Preferences& preferences)
    : _inner(inner), _preferences(preferences) {
  if (!lastStart.HasCrashed()) return;
  Logger("RemoteConfiguration").Warning("The last start crashed: no remote values until others come");
  preferences.SetInt(kRefused, 1);
}

bool CautiousConfiguration::IsRefused() const { return _preferences.Has(kRefused); }

void CautiousConfiguration::SetDefaults(const boost::json::object& values) {
  _defaults = values;
  _inner->SetDefaults(values);
}

Task<bool> CautiousConfiguration::Activate() {
  const bool areOthers = co_await _inner->Activate();
  if (areOthers) _preferences.Delete(kRefused);
  co_return areOthers;
}

std::string CautiousConfiguration::GetText(std::string_view key) const {
  if (!IsRefused()) return _inner->GetText(key);
  const Json* value = _defaults.if_contains(key);
  if (!value) return {};
  return value->is_string() ? std::string(value->get_string()) : WriteJson(*value);
}

std::optional<double> CautiousConfiguration::GetNumber(std::string_view key) const {
  if (!IsRefused()) return _inner->GetNumber(key);
  const Json* value = _defaults.if_contains(key);
  return value && value->is_number() ? std::optional(value->to_number<double>()) : std::nullopt;
}

}  // namespace game::data
