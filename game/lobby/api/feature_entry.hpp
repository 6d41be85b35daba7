#pragma once
#include "engine/container/message_broker.hpp"
#include "game/core/api/clocks.hpp"
#include "game/core/api/messages.hpp"
#include "game/lobby/api/tabs.hpp"
#include "game/tutorials/api/tutorials.hpp"
#include "game/ui/api/common_windows.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::lobby {

/// A window that a button on the home screen leads to. Its days are counted by the trusted clock, so it doesn't open
/// without that.
class FeatureEntry : public Implements<IHomeButton> {
 public:
  struct Services {
    Services(const tutorials::IFeatureUnlockProvider& features, const core::IServerTimeProvider& clock,
             ui::IErrorWindowOpenerService& errors, ui::IWaitingScreenService& waiting, ui::IWindowsService& windows,
             MessageBroker& broker)
        : features(features), clock(clock), errors(errors), waiting(waiting), windows(windows), broker(broker) {}

    const tutorials::IFeatureUnlockProvider& features;
    const core::IServerTimeProvider& clock;
    ui::IErrorWindowOpenerService& errors;
    ui::IWaitingScreenService& waiting;
    ui::IWindowsService& windows;
    MessageBroker& broker;
  };

  explicit FeatureEntry(const Services& services) : _services(services) {}

  virtual tutorials::FeatureType GetFeature() const = 0;
  /// Whether something waits there.
  virtual const Property<bool>& IsMarked() const = 0;
  /// The moment of asking for it.
  virtual std::string_view GetPlacement() const = 0;

  bool IsActive() const override { return _services.features.IsUnlocked(GetFeature()); }
  int GetOrder() const override { return int(GetFeature()); }

  /// Ends when it is open, or can't be. `onBack` takes the place of closing it.
  Task<> Open(ui::IWindowsService::Action onBack = {});

 protected:
  /// In place of the topmost window if it leads back there.
  virtual void OpenWindow(ui::IWindowsService& windows, ui::IWindowsService::Action onBack) = 0;

 private:
  const Services& _services;

 public:
  Scope scope;
};

/// Days are counted by the trusted clock: without it there is nothing to see, and the player is told so.
Task<bool> CanSeeDays(FeatureEntry::Services services);

/// The entry of a window that is opened with nothing.
template <class Window>
class FeatureEntryTo : public FeatureEntry {
 public:
  using FeatureEntry::FeatureEntry;

 private:
  void OpenWindow(ui::IWindowsService& windows, ui::IWindowsService::Action onBack) final {
    onBack ? windows.OpenInCurrentLayer<Window>(std::move(onBack)) : windows.OpenInHigherLayer<Window>();
  }
};

}  // namespace game::lobby
