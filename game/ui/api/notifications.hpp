#pragma once
#include <any>

#include "engine/async/property.hpp"
#include "engine/records/fields.hpp"
#include "engine/scene/ref.hpp"
#include "game/game.hpp"

namespace engine {
class Object;
}

namespace game::ui {

struct NotificationKey {
  std::string Key;
  BOOST_DESCRIBE_CLASS(NotificationKey, (), (Key), (), ())
};

/// Something new that the player has not looked at yet. Marks show it wherever its key or a category of it is watched.
struct NotificationElement {
  ui::NotificationKey NotificationKey;
  std::vector<std::string> Categories;
  BOOST_DESCRIBE_CLASS(NotificationElement, (), (NotificationKey, Categories), (), ())
};

/// Keeps what is new, across runs. Categories are plain text.
struct INotificationService {
  virtual ~INotificationService() = default;
  /// Does nothing if the key is there already.
  virtual void RegistrationNotification(NotificationElement element) = 0;
  virtual void RemoveNotification(const NotificationKey& key) = 0;
  virtual void RemoveNotifications(std::string_view category) = 0;
  virtual const Property<bool>& GetNotificationRequirementObserver(const NotificationKey& key) = 0;
  virtual const Property<bool>& GetNotificationRequirementObserver(std::string_view category) = 0;

  /// Puts a mark made from a template on the parent while there is something new; empty if there is nothing.
  virtual Ref<Object> TryNotifyWith(std::string_view markTemplate, const NotificationKey& key, Object& parent) = 0;
  virtual Ref<Object> TryNotifyWith(std::string_view markTemplate, std::string_view category, Object& parent) = 0;
};

/// A message that is shown to the player in a panel at the edge of the screen.
struct INotificationMessage {
  virtual ~INotificationMessage() = default;
  /// The template of the panel; empty if this one is not to be shown.
  virtual std::string_view GetNotificationPanel() const = 0;
  /// The message itself, for the panel.
  virtual std::any GetPayload() const = 0;
};

/// Shows the panels one after the other.
struct INotificationPanelService {
  virtual ~INotificationPanelService() = default;
  virtual bool IsEnabled() const = 0;
  virtual void SetIsEnabled(bool isEnabled) = 0;
  virtual void OpenPanel(std::string_view panelTemplate, std::any payload = {}) = 0;
  virtual void CloseCurrentPanel(bool immediately) = 0;
  virtual void ClearQueue() = 0;
  virtual const Signal<>& OnPanelOpened() const = 0;
  virtual const Signal<>& OnPanelClosed() const = 0;
};

}  // namespace game::ui
