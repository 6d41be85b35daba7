#pragma once
#include "engine/container/implements.hpp"
#include "game/assets/api/assets_provider.hpp"
#include "game/ui/api/window_loaders.hpp"

namespace game::ui {

/// Where a window is needed; a row of `content/windows.json`.
struct WindowRule {
  /// Its template.
  std::string windowName;
  /// None means all: it is always loaded.
  std::vector<WindowSceneOwner> windowSceneOwner;
  /// In which modes levels need it; none means all.
  std::vector<level::GameModeType> windowGameSceneContext;
  bool hidesBanner = false;
  BOOST_DESCRIBE_CLASS(WindowRule, (), (windowName, windowSceneOwner, windowGameSceneContext, hidesBanner), (), ())
};

class WindowsAddressesProvider final : public Implements<IWindowsAddressesProvider> {
 public:
  explicit WindowsAddressesProvider(std::vector<WindowRule> rules) : _rules(std::move(rules)) {}
  /// What can't be read is logged, and leaves the windows to be loaded when they are opened.
  static std::vector<WindowRule> ReadRules(const std::filesystem::path& file);

  std::vector<std::string> GetCommonWindowsAddresses() const override;
  std::vector<std::string> GetWindowsAddressesFor(WindowSceneOwner scene) const override;
  std::vector<std::string> GetWindowsAddressesForGameMode(level::GameModeType mode) const override;
  bool HidesBanner(std::string_view window) const override;

 private:
  std::vector<WindowRule> _rules;
};

/// Holds the windows of one scene.
class WindowsHolder : public Implements<assets::IAssetsHolder> {
 public:
  WindowsHolder(IWindowsAddressesProvider& addresses, assets::IAssetsProvider& assets)
      : _addresses(addresses), _assets(assets) {}

 protected:
  Task<> Load(const std::vector<std::string>& addresses);
  void ReleaseAll() { _assets.ReleaseAll(*this); }

  IWindowsAddressesProvider& _addresses;

 private:
  assets::IAssetsProvider& _assets;
};

class LobbyWindowsLoader final : public Extends<WindowsHolder, ILobbyWindowsLoader> {
 public:
  using Extends::Extends;
  Task<> Preload() override { return Load(_addresses.GetWindowsAddressesFor(WindowSceneOwner::Lobby)); }
  void Release() override { ReleaseAll(); }
};

class JourneyWindowsLoader final : public Extends<WindowsHolder, IJourneyWindowsLoader> {
 public:
  using Extends::Extends;
  Task<> Preload() override { return Load(_addresses.GetWindowsAddressesFor(WindowSceneOwner::Journey)); }
  void Release() override { ReleaseAll(); }
};

class GameWindowsLoader final : public Extends<WindowsHolder, IGameWindowsLoader> {
 public:
  using Extends::Extends;
  Task<> Preload(level::GameModeType mode) override { return Load(_addresses.GetWindowsAddressesForGameMode(mode)); }
  void Release() override { ReleaseAll(); }
};

}  // namespace game::ui
