#include "game/ui/windows/window_rules.hpp"

#include <fstream>

#include "engine/log/logger.hpp"
#include "engine/records/json.hpp"

namespace game::ui {
namespace {

std::vector<std::string> ListNames(const std::vector<WindowRule>& rules, auto isWanted) {
  std::vector<std::string> names;
  for (auto& rule : rules)
    if (isWanted(rule)) names.push_back(rule.windowName);
  return names;
}

bool HasOrMeansAll(const auto& list, auto value) { return list.empty() || std::ranges::count(list, value); }

}  // namespace

std::vector<WindowRule> WindowsAddressesProvider::ReadRules(const std::filesystem::path& file) {
  std::vector<WindowRule> rules;
  try {
    std::ifstream in(file, std::ios::binary);
    ReadJson(rules, std::string{std::istreambuf_iterator<char>(in), {}});
  } catch (const std::exception&) {
    LogException(std::current_exception(), file.string());
  }
  return rules;
}

std::vector<std::string> WindowsAddressesProvider::GetCommonWindowsAddresses() const {
  return ListNames(_rules, [](auto& rule) { return rule.windowSceneOwner.empty(); });
}

std::vector<std::string> WindowsAddressesProvider::GetWindowsAddressesFor(WindowSceneOwner scene) const {
  if (scene == WindowSceneOwner::All) return GetCommonWindowsAddresses();
  return ListNames(_rules, [=](auto& rule) { return std::ranges::count(rule.windowSceneOwner, scene) > 0; });
}

std::vector<std::string> WindowsAddressesProvider::GetWindowsAddressesForGameMode(level::GameModeType mode) const {
  return ListNames(_rules, [=](auto& rule) {
    return HasOrMeansAll(rule.windowSceneOwner, WindowSceneOwner::Game) &&
           HasOrMeansAll(rule.windowGameSceneContext, mode);
  });
}

bool WindowsAddressesProvider::HidesBanner(std::string_view window) const {
  return std::ranges::any_of(_rules, [=](auto& rule) { return rule.hidesBanner && rule.windowName == window; });
}

Task<> WindowsHolder::Load(const std::vector<std::string>& addresses) {
  std::vector<assets::LoadRequest> requests;
  for (auto& address : addresses)
    requests.push_back(assets::LoadRequest::CreateSingle(address, assets::AssetType::SceneObject));
  return _assets.PreloadAssetsAsync(*this, std::move(requests));
}

}  // namespace game::ui
