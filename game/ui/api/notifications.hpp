#pragma once
#include <any>

#include "engine/async/property.hpp"
#include "engine/records/fields.hpp"
#include "engine/scene/component.hpp"
#include "game/game.hpp"

namespace game::ui {

struct NotificationKey {
  std::string Key;
  BOOST_DESCRIBE_CLASS(NotificationKey, (), (Key), (), ())
};

/// Something new that the player has not looked at yet. Marks show it wherever its key or a category of it is watched.
struct NotificationElement {
  ui::NotificationKey NotificationKey;
  std::vector<std::string> Categories;
  bool HasCategory(std::string_view category) const {
    return std::ranges::find(Categories, category) != Categories.end();
  }
  BOOST_DESCRIBE_CLASS(NotificationElement, (), (NotificationKey, Categories), (), ())
};

/// The template of the usual red mark, at the upper right corner of whatever wears it.
constexpr std::string_view kNotificationMark = "NotificationMark";

/// Keeps what is new, across runs. Categories are plain text. In a template, `<Marked category="Lobby"/>` or
/// `<Marked key="Journey"/>` has its object wear a mark, without any code.
struct INotificationService {
  virtual ~INotificationService() = default;
  /// Does nothing if the key is there already. Without a category it counts under "None".
  virtual void RegistrationNotification(NotificationElement element) = 0;
  /// The player has looked at it.
  virtual void RemoveNotification(const NotificationKey& key) = 0;
  virtual void RemoveNotifications(std::string_view category) = 0;
  virtual const Property<bool>& GetNotificationRequirementObserver(const NotificationKey& key) = 0;
  virtual const Property<bool>& GetNotificationRequirementObserver(std::string_view category) = 0;

  /// Puts a mark made from a template on the parent, once, and takes it away when nothing is new any more. Empty if
  /// nothing is new now.
  virtual Ref<Object> TryNotifyWith(std::string_view markTemplate, const NotificationKey& key, Object& parent) = 0;
  virtual Ref<Object> TryNotifyWith(std::string_view markTemplate, std::string_view category, Object& parent) = 0;
};

/// A message that is shown to the player in a panel that slides in at the top of the screen.
struct INotificationMessage {
  virtual ~INotificationMessage() = default;
  /// The template of the panel; empty if this one is not to be shown.
  virtual std::string_view GetNotificationPanel() const = 0;
  /// The message itself, for the panel.
  virtual std::any GetPayload() const = 0;
  /// Asked when its turn comes, which may be much later. Empty for what is always worth saying.
  virtual std::function<bool()> GetIsNews() const { return {}; }
};

/// Base of every panel. Its template is best made from "NotificationPanel", with its icon and text.
class NotificationPanelBaseView : public Component {
 public:
  /// Before it slides in.
  virtual void Open(const std::any& payload) = 0;
  /// It has arrived.
  virtual void OnOpened() {}
};

/// Base of the panels that show a message.
template <class M>
class PayloadNotificationPanelView : public NotificationPanelBaseView {
 protected:
  virtual void OnInitialize(const M& message) = 0;

 private:
  void Open(const std::any& payload) final { OnInitialize(std::any_cast<const M&>(payload)); }
  BOOST_DESCRIBE_CLASS(PayloadNotificationPanelView, (), (), (), ())
};

/// Shows the panels one after the other while it is enabled; the others wait. Whoever publishes an
/// `INotificationMessage` need not know it.
struct INotificationPanelService {
  virtual ~INotificationPanelService() = default;
  virtual bool IsEnabled() const = 0;
  /// A panel that this cuts short comes again, from its beginning.
  virtual void SetIsEnabled(bool isEnabled) = 0;
  /// See `NotificationPause`.
  virtual void Pause() = 0;
  virtual void Resume() = 0;
  virtual void OpenPanel(std::string_view panelTemplate, std::any payload = {}) = 0;
  virtual void CloseCurrentPanel(bool immediately) = 0;
  /// The one that is shown stays.
  virtual void ClearQueue() = 0;
  virtual const Signal<>& OnPanelOpened() const = 0;
  virtual const Signal<>& OnPanelClosed() const = 0;
};

/// No panel is shown as long as any of these lives, whoever enables them meanwhile.
class [[nodiscard]] NotificationPause {
 public:
  explicit NotificationPause(INotificationPanelService& panels) : _panels(panels) { panels.Pause(); }
  ~NotificationPause() { _panels.Resume(); }
  NotificationPause(const NotificationPause&) = delete;

 private:
  INotificationPanelService& _panels;
};

}  // namespace game::ui
