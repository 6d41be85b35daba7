#include "services/device/local_device.hpp"

#include <SDL.h>
#include <sys/utsname.h>

#include "engine/net/crypto.hpp"

namespace services {

LocalDevice::LocalDevice(LocalWorld& world, std::string productName, std::string version)
    : _world(world),
      _productName(std::move(productName)),
      _version(std::move(version)),
      _id(world.Load<std::string>("device")) {
  if (!_id.empty()) return;
  _id = engine::ToHex(engine::RandomBytes(16));
  world.Save("device", _id);
}

std::string LocalDevice::GetPlatformName() const { return SDL_GetPlatform(); }

std::string LocalDevice::GetSystemName() const {
  utsname system{};
  uname(&system);
  return fmt::format("{} {}", system.sysname, system.release);
}

std::string LocalDevice::GetLanguage() const {
  if (auto& language = _world.GetSettings().device.language; !language.empty()) return language;
  const std::unique_ptr<SDL_Locale, decltype(&SDL_free)> preferred(SDL_GetPreferredLocales(), SDL_free);
  if (!preferred || !preferred->language) return {};
  return preferred->country ? fmt::format("{}-{}", preferred->language, preferred->country) : preferred->language;
}

void LocalDevice::OpenStorePage() {
  _world.Record("device", "store page");
  _world.ShowPage("device_page_store");
}

void LocalDevice::OpenSubscriptionsPage() {
  _world.Record("device", "subscriptions page");
  _world.ShowPage("device_page_subscriptions");
}

void LocalDevice::OpenPrivacyPage() {
  _world.Record("device", "privacy page");
  _world.ShowPage("device_page_privacy");
}

void LocalDevice::SetClipboard(const std::string& text) { SDL_SetClipboardText(text.c_str()); }

std::string LocalDevice::GetClipboard() const {
  const std::unique_ptr<char, decltype(&SDL_free)> text(SDL_GetClipboardText(), &SDL_free);
  return text ? text.get() : "";
}

void LocalDevice::ShowMessage(const std::string& text) {
  _world.Record("device", "message", engine::Json(text));
  if (_world.prompt) _world.prompt->Say(text);
}

}  // namespace services
