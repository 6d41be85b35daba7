#include "game/data/remote/cautious_configuration.hpp"

#include "engine/files/preferences.hpp"

namespace game::data {

constexpr std::string_view kTrust = "games.zelmor.remote.trust";

/// How the game has come to think of the values that it has.
enum class Trust { Full, DoneWithout, OnTrial, None };

Trust Judge(Trust before, bool hasCrashed) {
  if (before == Trust::None) return before;
  if (hasCrashed) return before == Trust::OnTrial ? Trust::None : Trust::DoneWithout;
  return before == Trust::DoneWithout ? Trust::OnTrial : Trust::Full;
}

CautiousConfiguration::CautiousConfiguration(Inner<IRemoteConfiguration> inner, core::ILastStart& lastStart,
                                             Preferences& preferences)
    : _inner(inner), _preferences(preferences) {
  const auto before = Trust(preferences.GetInt(kTrust)), now = Judge(before, lastStart.HasCrashed());
  if (now != before) preferences.SetInt(kTrust, int(now));
  if (IsRefusing(preferences))
    Logger("RemoteConfiguration").Warning("A start with the remote values crashed: it goes without them");
}

bool CautiousConfiguration::IsRefusing(const Preferences& preferences) {
  const auto trust = Trust(preferences.GetInt(kTrust));
  return trust == Trust::DoneWithout || trust == Trust::None;
}

void CautiousConfiguration::SetDefaults(const boost::json::object& values) {
  _defaults = values;
  _inner->SetDefaults(values);
}

Task<bool> CautiousConfiguration::Activate() {
  const bool areOthers = co_await _inner->Activate();
  if (areOthers) _preferences.Delete(kTrust);
  co_return areOthers;
}

std::string CautiousConfiguration::GetText(std::string_view key) const {
  if (!IsRefusing(_preferences)) return _inner->GetText(key);
  const Json* value = _defaults.if_contains(key);
  if (!value) return {};
  return value->is_string() ? std::string(value->get_string()) : WriteJson(*value);
}

std::optional<double> CautiousConfiguration::GetNumber(std::string_view key) const {
  if (!IsRefusing(_preferences)) return _inner->GetNumber(key);
  const Json* value = _defaults.if_contains(key);
  return value && value->is_number() ? std::optional(value->to_number<double>()) : std::nullopt;
}

}  // namespace game::data
